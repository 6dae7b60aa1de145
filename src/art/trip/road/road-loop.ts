/** The park as it streams by, lap after lap: it brings on the gate and the herds, and stops the jeep at each animal. */
import { clip, type Game, metAllAnimals, named, type ParkAnimal, part, type ScriptOf, stepOf } from '../../../library/index.ts';
import { gateHandOver, gates } from './gate.ts';
import { frogsStop, landmarks, meadow } from './meadow.ts';
import { byDepth, lap, type Passing } from './perspective.ts';
import { monkeysTree, type RoadTree, type TreeName, trees, waitingMonkey } from './trees.ts';

type Script = ScriptOf<'step003'>;
type Cue = readonly [frame: number, script: Script];
type Road = Parameters<Script>[0];

/** Each animal's stop, and the frame after it. */
const labels = { giraffe: 0, b2: 1, frog: frogsStop, b_fr: 23, elephant: 28, b1: 29, monkey: 80, b3: 81 };

/** Whether the jeep is bound for this animal, and has begun the first whole lap since it set off. */
const nears = ({ state }: Game, animal: ParkAnimal) => state.currentAnimal?.instanceName === animal && state.loopCntG >= 1;

const stopFor =
  (animal: ParkAnimal): Script =>
  (road, game) => {
    if (!game.state.stopCar || !nears(game, animal)) return;
    road.stop();
    game.setChar();
  };

const callHerd =
  (animal: ParkAnimal, name: 'elephantG' | 'giraffeG'): Script =>
  (_, game) => {
    const herd = stepOf<'Level9'>(game)?.child(name);
    if (!herd || !nears(game, animal)) return;
    herd.visible = true;
    herd.playFrom(1);
  };

function showExit(road: Road): void {
  const [left, right] = [road.child('gate1'), road.child('gate2')];
  left.visible = right.visible = true;
  left.child('g1').goTo(1);
  right.child('g2').goTo(1);
}

/** The trees that stand where the ponds come. */
const givingWayToPond: readonly TreeName[] = ['tree1', 'tree8'];

/** Settles, while nobody sees it, whether a tree is there on this pass, and whether monkeys live in it. */
const dress =
  ({ name }: RoadTree): Script =>
  (road, game) => {
    const tree = road.child(name);
    tree.visible = !(givingWayToPond.includes(name) && nears(game, 'frog'));
    const t1 = tree.child('t1');
    t1.goTo('empty');
    if (name === monkeysTree) road.child('monkey').visible = nears(game, 'monkey');
    if (!nears(game, 'monkey') && !game.state.isMonkey) return;
    t1.goTo('monkey');
    for (const climber of [t1.child('m1'), t1.child('m2')]) {
      climber.stop();
      climber.visible = false;
    }
  };

function climb({ name, climber }: RoadTree): Cue[] {
  if (!climber) return [];
  const script: Script = (road) => {
    const monkey = road.child(name).child('t1').child(climber.name);
    monkey.visible = true;
    monkey.play();
  };
  return [[climber.seenAt, script]];
}

const cues: readonly Cue[] = [
  [0, (_, game) => game.setTree()],
  [labels.giraffe, stopFor('giraffe')],
  [1, (road, game) => metAllAnimals(game.state) && showExit(road)],
  [7, callHerd('elephant', 'elephantG')],
  [
    14,
    (road, game) => {
      if (!metAllAnimals(game.state)) return;
      road.stop();
      game.actionDone_Step3();
    },
  ],
  [15, (_, game) => nears(game, 'frog') && game.grpCame()],
  [
    gateHandOver,
    (road, game) => {
      game.leftMonkeys();
      road.child('gate11').visible = road.child('gate22').visible = road.child('gate1').visible;
    },
  ],
  ...trees.flatMap((tree) => [[tree.unseenAt, dress(tree)] as const, ...climb(tree)]),
  [labels.frog, stopFor('frog')],
  [labels.elephant, stopFor('elephant')],
  [68, callHerd('giraffe', 'giraffeG')],
  [labels.monkey, stopFor('monkey')],
  [
    lap,
    (road, game) => {
      game.lapDriven();
      road.playFrom(0);
    },
  ],
];

const scripts: Record<number, Script> = {};
for (const [frame, script] of cues) {
  const before = scripts[frame];
  scripts[frame] = (road, game) => {
    before?.(road, game);
    script(road, game);
  };
}

/** It lies under all that stands on it, however far off. */
const ground = [named({ ground: part('roadanime_both') }).ground, ...meadow].map((layer): Passing => ({ layer, age: () => lap }));

clip('step003', {
  frames: lap + 1,
  labels,
  layers: byDepth([waitingMonkey(labels.monkey), ...trees, ...gates, ...landmarks, ...ground]),
  scripts,
});
