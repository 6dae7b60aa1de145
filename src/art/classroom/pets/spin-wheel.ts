/** The pet lesson's wheel: the pets ride round, and the arrow runs after them until it has caught up with one. */
import {
  type ClipName,
  centred,
  clip,
  type Layers,
  moving,
  named,
  type Pair,
  type Part,
  type PartOptions,
  type Placement,
  part,
  rest,
  type ScriptOf,
  shape,
  smooth,
  standStill,
  switching,
} from '../../../library/index.ts';
import { angleOf, radians } from '../../shared/geometry.ts';

/** The wheel lies on the floor: its circles are seen this much less high than wide. */
const flatness = 0.58;
const trackRadius = 70;

type Pet = 'rabbit' | 'mouse' | 'dog';

/** Where each pet starts, in degrees clockwise from the right; the frame at which the wheel stops for it, and on whose hint. */
const pets = {
  rabbit: { start: 19, stop: 3, hint: 't_spinL' },
  mouse: { start: 259, stop: 13, hint: 't_spinJ' },
  dog: { start: 139, stop: 38, hint: 't_spinH' },
} as const;
const petNames = Object.keys(pets) as Pet[];

function onTrack(angle: number): Pair {
  return [trackRadius * Math.cos(radians(angle)), flatness * trackRadius * Math.sin(radians(angle))];
}

/** A thing that lies flat on the wheel, turned by an angle. */
function lyingFlat(angle: number): Placement {
  const [cos, sin] = [Math.cos(radians(angle)), Math.sin(radians(angle))];
  return {
    scale: [Math.hypot(cos, flatness * sin), Math.hypot(sin, flatness * cos)],
    skew: [angleOf(flatness * cos, sin), angleOf(cos, flatness * sin)],
  };
}

const oval = (x: number, y: number) => `M${-x} 0a${x} ${y} 0 0 0 ${2 * x} 0a${x} ${y} 0 0 0 ${-2 * x} 0Z`;

/** A pet's seat, which rides on empty while the pet is away. */
clip('petSeat', { layers: [shape(oval(22, 11), '#FFFBF4'), shape(oval(22, 11), '#D3B4D6', 0, 2.5)] });

/** Where the wheel has stopped, the board lights up from hub to rim. A wheel that only passes shows just the first, unseen frame. */
clip('stopLight', {
  frames: 5,
  layers: moving(
    shape('M0 0L73 -51A89 89 0 0 1 73 51Z', { fill: '#FFE23F', stroke: { colour: '#FFFFFF', width: 3 } }, 0, 0, {
      alpha: 0,
    }),
    { 4: { alpha: 1, ease: 1 } },
  ),
  scripts: { 4: (self) => self.stop() },
});

/** The arrow swings past the pet and back, less each time. A wheel that only passes shows just the first frame. */
clip('settlingArrow', {
  frames: 22,
  layers: smooth(part('fdfdr', 0, 0, { pose: 0 }), {
    4: { turn: -42, ease: 1 },
    10: { turn: 20 },
    15: { turn: -8 },
    18: { turn: 3 },
    21: rest,
  }),
  scripts: { 21: (self) => self.stop() },
});

/** The arrow turns on a post, so high that no pet hides it. */
const postHeight = 17;

interface Wheel {
  frames: number;
  board: '_239' | '_242';
  riders: Record<Pet, Part>;
  /** how far the pets have ridden at a frame, and where the arrow points, in degrees */
  ridden(frame: number): number;
  pointing(frame: number): number;
  /** the frames at which it may stop */
  stops?: readonly number[];
  /** what lies on the board, under all that moves */
  lights?: Layers;
}

/** A wheel's layers. On each frame the nearer pet is in front. */
function wheel({ frames, board, riders, ridden, pointing, stops = [], lights = [] }: Wheel): Layers {
  const cap = centred('Bitmap18', 0, -postHeight - 1, { scale: 0.75 });
  const post = shape(`M-4 ${-postHeight}h8V-2a4 2.5 0 0 1 -8 0Z`, '#E89A25');
  const arrow = (look?: PartOptions) => {
    const [turning, settling] = [part('fdfdr', 0, 0, { ...look, inStep: 0 }), part('settlingArrow', 0, 0, look)];
    return (frame: number, y: number) => (stops.includes(frame) ? settling : turning).at(0, y, lyingFlat(pointing(frame)));
  };
  const [arrowTop, arrowEdge] = [arrow(), arrow({ tint: { multiply: [0.62, 0.4, 0.75] } })];
  const seats = petNames.map((pet) => ({ pet, seat: part('petSeat', 0, 0, { cached: true }) }));
  const everyFrame = (things: (frame: number) => Layers) =>
    switching(Array.from({ length: frames }, (_, frame) => things(frame)));
  const place = (pet: Pet, frame: number) => onTrack(pets[pet].start - ridden(frame));
  return [
    everyFrame((frame) => [
      cap,
      arrowTop(frame, -postHeight),
      arrowEdge(frame, 3 - postHeight),
      petNames.map((pet) => riders[pet].at(...place(pet, frame))).sort((one, other) => other.transform.y - one.transform.y),
      post,
      seats.map(({ pet, seat }) => seat.at(...place(pet, frame))),
    ]),
    part('vdfr', 0, 0, { scale: [1.08, 1.08 * flatness], flip: true, inStep: 0 }),
    lights,
    centred(board, 0, 0, { scale: 0.37, cached: true }),
    centred('_7', 2, 9, { scale: [0.66, 1.85], cached: true }),
  ];
}

/** This frame is never seen: it counts the lap and goes on as frame 1. */
const lapEnd = 45;
const lap = lapEnd - 1;
const ridden = (frame: number) => (360 * Math.max(0, frame - 1)) / lap;
const angleAtStop = (pet: Pet) => pets[pet].start - ridden(pets[pet].stop);

/** The arrow makes two turns a lap, the pets' way round, now a little faster and now slower, so that at each stop it points straight at the pet. */
function pointing(frame: number): number {
  const meetings: Pair[] = [
    [pets.dog.stop - lap, angleAtStop('dog') + 360],
    [pets.rabbit.stop, angleAtStop('rabbit')],
    [pets.mouse.stop, angleAtStop('mouse') - 360],
    [pets.dog.stop, angleAtStop('dog') - 360],
    [pets.rabbit.stop + lap, angleAtStop('rabbit') - 720],
  ];
  const now = Math.max(1, frame);
  const next = meetings.findIndex(([at]) => at > now);
  const [[from, fromAngle], [to, toAngle]] = meetings.slice(next - 1) as [Pair, Pair];
  return fromAngle + ((toAngle - fromAngle) * (now - from)) / (to - from);
}

const onlyAtStop = (pet: Pet, thing: Part) => thing.on([pets[pet].stop, pets[pet].stop]);

/** The square by which a pet is taken; its middle is so far above the seat. */
function hitArea(pet: Pet, symbol: ClipName, above: number): Part {
  const [x, y] = onTrack(angleAtStop(pet));
  return onlyAtStop(pet, part(symbol, x, y - above));
}

/** The wheel stops after its third lap, at the pet that the teacher has asked for. That one hops; the jolt rocks the others. */
const stopsFor =
  (pet: Pet): ScriptOf<'petspin01liam'> =>
  (self, game) => {
    if (game.state.nextActionT !== pets[pet].hint || game.state.loopCnt1 !== 3) return;
    self.stop();
    for (const rider of petNames)
      self
        .child(`${rider}1`)
        .child('body')
        .playFrom(rider === pet ? 'hop' : 'rock');
    game.spinDone();
  };

const { rabbit1, mouse1, dog1 } = named({ rabbit1: part('Rabbit_00SHADOW'), mouse1: part('fdfte'), dog1: part('ddsf') });

/** The wheel that the child spins. `babyParrot` is the dog's stop. */
clip('petspin01liam', {
  frames: lapEnd + 1,
  labels: { liamRabbit: pets.rabbit.stop, jasMouse: pets.mouse.stop, b2: 14, babyParrot: pets.dog.stop, b3: 39 },
  layers: [
    named({
      rabbit: hitArea('rabbit', 'hitForSoundBnMusiccopy3', 25),
      mouse: hitArea('mouse', 'hitForSoundBnMusiccopy4', 20),
      dog: hitArea('dog', 'hitForSoundBnMusiccopy5', 23),
    }),
    wheel({
      frames: lapEnd + 1,
      board: '_239',
      riders: { rabbit: rabbit1, mouse: mouse1, dog: dog1 },
      ridden,
      pointing,
      stops: petNames.map((pet) => pets[pet].stop),
      lights: petNames.map((pet) => onlyAtStop(pet, part('stopLight', 0, 0, lyingFlat(angleAtStop(pet))))),
    }),
  ],
  scripts: {
    0: (self) => self.stop(),
    liamRabbit: stopsFor('rabbit'),
    jasMouse: stopsFor('mouse'),
    babyParrot: stopsFor('dog'),
    [lapEnd]: (self, game) => {
      game.lapSpun();
      self.playFrom(1);
    },
  },
});

/** A wheel that turns for ever. */
clip('petspin01rilou', {
  frames: 33,
  layers: wheel({
    frames: 33,
    board: '_242',
    riders: { rabbit: part('Rabbit', 0, 0, { scale: 0.6, about: [0, 47] }), mouse: part('fdfte'), dog: part('ddsf') },
    ridden: (frame) => (360 * frame) / 33,
    pointing: (frame) => (-720 * frame) / 33,
  }),
});

clip('spinwheel', {
  pages: [['start1', named({ t1: part('petspin01liam', 0, 0.2) })], ['dwd', part('petspin01rilou', 0, 0.2)], ['blank']],
  scripts: { 0: standStill },
});
