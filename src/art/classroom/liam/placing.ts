/** Liam looks at the animal that he is given, leans over and stands it on its board. */
import {
  type ClipName,
  clip,
  figure,
  type Game,
  gone,
  type Keys,
  type Part,
  part,
  pictures,
  rest,
  stepOf,
} from '../../../library/index.ts';
import { eyes } from '../../cast/liam/head.ts';
import { drawnOn, seated } from '../../cast/liam/poses.ts';
import { passes } from '../../shared/motions.ts';
import { leftPalm, lifted } from './figure.ts';

// His seated body in pieces, so that the trunk can lean: trunk, the leg in front, the leg behind it. And his thumb.
pictures({
  new_boy_00_bodycopy2: ['_228', -32.7, -87, { scale: 0.297 }],
  Brumoleg: ['_229', -48, 43, { scale: 0.297 }],
  Brumoleg1: ['_230', -42, 43, { scale: 0.297 }],
  fvdfrr3: ['Bitmap1', -5, -13, { scale: 0.2 }],
});

const leaning = seated.wearing(part('new_boy_00_bodycopy2', 4, 56, { pose: 0 }));

interface Placing {
  /** the animal just as it stands on its board */
  animal: Part;
  /** the frame from which the board shows it, and what makes it do so */
  letsGo: number;
  handOver(game: Game): void;
  /** how far he leans to get there */
  lean: number;
  done(game: Game): void;
}

function placing(name: ClipName, { animal, letsGo, handOver, lean, done }: Placing): void {
  const { x, y, scaleX, scaleY, skewX } = animal.transform;
  const lands = letsGo - 2;
  const shown = Math.round(lands * 0.35);
  const wrist: Keys = {
    [shown]: { x: -47, y: 10, turn: -100 },
    [shown + 3]: { x: -49, y: 9, turn: -100 },
    [lands]: { x: x + 19, y: y - 8, turn: -125 },
    [letsGo]: { x: x + 19, y: y - 8, turn: -125 },
    31: rest,
  };
  const carried: Keys = {
    0: { x: -44, y: 46, scale: [scaleX * 1.2, scaleY * 1.2], turn: skewX - 12 },
    [shown]: { x: -68, y: 6, turn: skewX + 6 },
    [shown + 3]: { x: -70, y: 5 },
    [lands]: animal,
    [letsGo]: gone,
  };
  const bent = { x: 0, y: 58, scale: [1, 0.96], turn: -lean } as const;
  const { rightForearm, rightHand, leftForearm, leftHand, body, ...upper } = leaning.acting({
    eyes: eyes('Boy_eyencopy', { inStep: 11 }),
    gaze: { [shown]: [-1.5, 1], [letsGo]: [-1.5, 1.5], 31: [0, 0] },
    face: { [shown]: { turn: -5 }, [lands]: { turn: -lean * 0.7 }, [letsGo]: { turn: -lean * 0.75 }, 31: rest },
    body: { [shown]: { turn: 2 }, [lands]: bent, [letsGo]: bent, 31: rest },
    left: { keys: wrist, shows: lifted(leftPalm('cupped'), 2, letsGo + 2) },
    right: { keys: { [shown]: rest, [lands]: { x: 8, y: 32, turn: 190 }, [letsGo]: { x: 8, y: 32 }, 31: rest } },
  });
  const thumb = drawnOn(leftHand, part('fvdfrr3').on([2, letsGo - 1]));
  const held = figure({ animal }).smooth({ animal: carried });
  clip(name, {
    frames: 32,
    layers: [rightForearm, rightHand, leftForearm, thumb, held, leftHand, upper, part('Brumoleg'), part('Brumoleg1'), body],
    scripts: { [letsGo]: (_, game) => handOver(game), 31: passes(1, done) },
  });
}

function sitsUp(game: Game): void {
  game.state.currentLiam?.goTo('normal');
  game.liamDroppedAnim();
}

placing('Mc_Liamnomalsetcopy3', {
  animal: part('pigacopy', -77, 67, { scale: 0.13, turn: 4.5 }),
  letsGo: 26,
  lean: 27,
  handOver(game) {
    stepOf<'Level2'>(game)?.child('toy32').goTo('pig');
    game.state.pigSND = game.playSound('pigSound');
  },
  done: (game) => game.liamDroppedAnim(),
});

placing('Mc_Liamnomalsetlion', {
  animal: part('loinpuzz', -73, 66, { scale: 0.92 }),
  letsGo: 22,
  lean: 26,
  handOver({ state, playSound }) {
    if (state.currentAnimal) state.currentAnimal.visible = true;
    state.lionSND = playSound('lionSound');
  },
  done: sitsUp,
});

placing('Mc_Liamnomalsetrabbit', {
  animal: part('rabbit_001', -80, 80),
  letsGo: 22,
  lean: 36,
  handOver(game) {
    const wheel = stepOf<'Level2'>(game)?.child('toy33').child('t1');
    if (wheel) wheel.child('rabbit1').visible = true;
  },
  done: sitsUp,
});
