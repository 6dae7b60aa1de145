/** Liam's eyes, turned a little to the left: how they look and blink. */
import {
  type ClipName,
  clip,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  type Pair,
  part,
  pictures,
  still,
  switching,
} from '../../../library/index.ts';
import { calmingDown } from '../../shared/gestures.ts';
import { mapTrack } from '../../shared/motions.ts';

pictures({
  // both eyes without their eyeballs, open and half shut; a shut lid, an eyeball and a brow
  Symbol57: ['liamEyesOpen', -38, -11, { scale: 0.25 }],
  Symbol58: ['liamEyesHalfShut', -38, -11, { scale: 0.25 }],
  Symbol59: ['_363', 13.4, -10.1, { scale: 0.267, flip: true }],
  Symbol60: ['_365', -7, -7, { scale: 0.154 }],
  Symbol61: ['_367', -8.9, -2.8, { scale: 0.2 }],
});

const openOutline =
  'M-35.1 7a10.6 10.8 0 1 0 21.2 0a10.6 10.8 0 1 0 -21.2 0M11.7 6.2a11.9 12.1 0 1 0 23.8 0a11.9 12.1 0 1 0 -23.8 0';
const halfOutline =
  'M-35.3 7C-34 21-15 21-13.7 7C-18.5 1.2-30.5 1.2-35.3 7zM11.6 6.2C13 21.8 34.2 21.8 35.6 6.2C30.2 0 17 0 11.6 6.2z';

/** Where his left and his right brow stand, and how. */
const browPlaces = {
  calm: [
    [-26.9, -12.5, {}],
    [21.5, -15.1, { flip: true }],
  ],
  worried: [
    [-26.9, -12.4, { skew: [165.6, -14.4] }],
    [18.7, -16.6, { turn: 180.8 }],
  ],
  raised: [
    [-26, -16.5, { turn: -14 }],
    [21.5, -19.5, { turn: 14, flip: true }],
  ],
  high: [
    [-26.6, -16.5, { turn: -4 }],
    [21.5, -19.5, { turn: 4, flip: true }],
  ],
} as const;

/** The frame at which he starts to blink in class, where everybody has another one: half shut, shut, shut, half shut. */
export const blinksInClass = 33;
const blinksOnTrip = 46;

interface Look {
  frames?: number;
  /** where he looks: straight at us from −21, 7 */
  at?: Pair;
  /** how far it has moved sideways from each frame on */
  glances?: Readonly<Record<number, number>>;
  brows?: keyof typeof browPlaces;
  /** the clip of the tear on each lid */
  tears?: ClipName;
  /** they blink as in class and in the quizzes, and not as on the trip */
  inClass?: boolean;
}

/** A pair of eyes, which blink once a pass. */
export function eyes(name: ClipName, look: Look = {}): ClipName {
  const { at: [x, y] = [-22.9, 10.5], glances = {}, tears, inClass } = look;
  const [blinks, frames] = inClass ? [blinksInClass, look.frames ?? 74] : [blinksOnTrip, look.frames ?? 71];
  const [shuts, opens, isOpen] = [blinks + 1, blinks + 3, blinks + 4];
  const brows = browPlaces[look.brows ?? 'calm'].map(([x, y, placement]) => {
    const dip = (by: number) => ({ y: y + by, jump: true });
    const keys = { [blinks]: dip(1.4), [shuts]: dip(3.4), [opens]: dip(1.4), [isOpen]: dip(0) };
    return moving(part('Symbol61', x, y, placement), keys);
  });
  const looking = (offset: number): Keys => ({
    ...mapTrack(glances, (aside) => ({ x: x + offset + aside, jump: true })),
    [shuts]: gone,
    [opens]: still,
  });
  const [open, half] = [part('Symbol57'), part('Symbol58')];
  clip(name, {
    frames,
    layers: [
      tears
        ? [part(tears, -22.8, 18, { scale: [0.533, 0.464] }), part(tears, 19.7, 17.8, { scale: [0.59, 0.511], flip: true })]
        : [],
      brows,
      masked(
        { 0: maskShape(openOutline), [blinks]: maskShape(halfOutline), [isOpen]: maskShape(openOutline) },
        moving(part('Symbol60', x - 2, y, { scale: [1.28, 1.5] }), looking(-2)),
        moving(part('Symbol60', x + 43.2, y, { scale: [1.43, 1.68] }), looking(43.2)),
      ),
      switching({
        0: open,
        [blinks]: half,
        [shuts]: part('liamEyesShut', -37, -11, { scale: 0.25 }),
        [opens]: half,
        [isOpen]: open,
      }),
    ],
  });
  return name;
}

/** A little down. */
eyes('Boy_eyen_1');
/** At us. */
eyes('Boy_eyenfront_1', { at: [-20.8, 6.6] });

/** How far his eyeballs stand aside while he looks about, from each frame on. */
export const roaming = { 24: -1.6, 27: -3, 39: -1.4, 42: -0.4, 56: 0.6, 59: 2.6, 71: 0.6, 74: -0.2 };

/** In class: at us, down at what lies before him, and across at Rilou. */
eyes('Boy_eyenfront', { inClass: true, at: [-21, 6.8] });
eyes('Boy_eyencopy', { inClass: true, at: [-23.6, 9.6] });
eyes('Boy_eyenteacher_lookatrilou', { inClass: true, at: [-25.4, 7] });

/** Screwed up with laughing: the shut lids, arched the other way. */
clip('liamLaughingEyes', {
  layers: [
    part('Symbol61', -26.9, -11.5),
    part('Symbol61', 21.5, -13.5, { flip: true }),
    part('Symbol59', -24.5, 12, { scale: [0.95, 1.3], turn: 180 }),
    part('Symbol59', 23.6, 11.5, { scale: [1.06, 1.4], turn: 180 }),
  ],
});
calmingDown('liamCalmingEyes', 5, { 0: part('liamLaughingEyes'), 3: part('Boy_eyenfront', 0, 0, { pose: blinksInClass }) });
