/** The animal sticks: in their pot, and carried. */
import { type ClipName, clip, inverse, part, pressLayer, shape, standStill, transformed } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

interface Stick {
  art: ClipName;
  inPot: ClipName;
  atPointer: ClipName;
  /** where the level puts its clip, and how it turns it */
  placed: readonly [x: number, y: number, turn: number];
  /** on the stage: its lower end in the pot, how far it leans, and the distance from there to the middle of its face */
  foot: number;
  lean: number;
  length: number;
  /** so much more of it is free beyond the face */
  room: number;
  /** how far it hangs above the finger: the tiger would else lie on the maker's mark */
  above?: number;
}

// They fan out so far that no face, and no room for a finger round it, touches the next: on the stage the lion's is at
// (594, 118), the tiger's at (646, 94), the elephant's at (701, 118).
const sticks: readonly Stick[] = [
  {
    art: 'lionOnStick',
    inPot: 'loinstick',
    atPointer: 'lionStick_drag_object_2nd_step',
    placed: [632.7, 159.3, -108.5],
    foot: 641,
    lean: -40,
    length: 73,
    room: 26,
  },
  {
    art: 'tigerOnStick',
    inPot: 'tigerstick',
    atPointer: 'tigerStick_drag_object_2nd_step',
    placed: [644.5, 154.5, -89.8],
    foot: 646,
    lean: 0,
    length: 80,
    room: 0,
    above: 10,
  },
  {
    art: 'elephantOnStick',
    inPot: 'elephantstick',
    atPointer: 'elephntStick_drag_object_2nd_step',
    placed: [659.7, 156.1, -79.3],
    foot: 651,
    lean: 42,
    length: 75,
    room: 26,
  },
];

const levelScale = 1.034;
const insidePot = 174;
const size = 0.74;
const face = [0, -70] as const;
const finger = 28;
const wood = {
  linear: [-2.1, 0, 2.1, 0],
  stops: [
    [0, '#F3C88A'],
    [0.5, '#DDA05C'],
    [1, '#B9743F'],
  ],
} as const;

for (const { art, inPot, atPointer, placed, foot, lean, length, room, above = 40 } of sticks) {
  const [levelX, levelY, levelTurn] = placed;
  const level = part(inPot, levelX, levelY, { scale: levelScale, turn: levelTurn }).transform;
  const { x, y } = transformed(inverse(level.matrix), { x: foot, y: insidePot });
  const leaning = { turn: lean - levelTurn, scale: 1 / levelScale };
  clip(inPot, {
    layers: [
      // the face with a finger's room round it and outwards, and the stick
      pressLayer(`M0-34L${-finger} ${-length}v${-room}a${finger} ${finger} 0 0 1 ${2 * finger} 0v${room}Z`).at(x, y, leaning),
      part(art, x, y, { turn: leaning.turn, scale: size / levelScale, about: [0, face[1] + length / size] }),
      // the picture's stick is too short to reach into the pot
      shape('M-2.1 0v-30h4.2V0Z', wood, x, y, leaning),
    ],
    scripts: { 0: standStill },
  });
  carried(atPointer, ['', part(art, 0, 0, { scale: size, turn: lean, about: face }), 0.82, 0, above]);
}
