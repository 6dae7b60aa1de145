/** Where things change hands on the trip: their origins and sizes on the stage, the same for who gives and who takes. */

/** `apple1` lies still on Liam's hand until the elephant has it, on `frame` of her "take_apple". */
export const liamsApple = { x: 515, y: 161, scale: 0.95, turn: 0, frame: 19 } as const;

/** `apple1` lies still on Rilou's hand until the baby elephant has it, on `frame` of her "eat_apple". */
export const rilousApple = { x: 653, y: 333, scale: 0.75, turn: 0, frame: 11 } as const;

/** The edge of the giraffe's cheek, while her neck is down. Rilou's hand strokes it from the right, a little up and down. */
export const giraffesCheek = { x: 270, y: 276 } as const;

/** What the monkey sits on: the tops of two branches, over which his legs dangle, and the jeep. At `scale` 1 he is 100 high. */
export const monkeySeats = {
  branch: [720, 270],
  bonnet: [402, 361],
  leftMudguard: [246, 374],
  rightMudguard: [556, 374],
  leftBranch: [54, 248],
  scale: 1.06,
} as const;

/** `Mc_Banana_1` at rest on the bonnet, where the monkey picks it up. It is as large all the way from the child's finger. */
export const thrownBanana = { x: 346, y: 345, scale: 0.5, turn: -28 } as const;

/** The banana's way there, by frames of Rilou's "throw_banana": it leaves her hand, the monkey heads it, and it lands. */
export const bananaFlight = {
  released: { frame: 8, x: 369, y: 232, turn: 66 },
  headed: { frame: 18, x: 406, y: 250, turn: 160 },
  landed: { frame: 29, x: 343, y: 338, turn: 10 },
} as const;

/** `Symbol9bmnb` on the teacher's palm, once she has bent down. `frame` ticks after the drop, `frogGo` shows `frog2` in its place. */
export const frogOnPalm = { x: 665, y: 274, scale: 0.78, flip: true, frame: 12 } as const;

/** `Symbol154` as it leaves the teacher's hand after the photo, for Jas to catch. */
export const returnedCamera = { x: 548, y: 272, scale: 0.76, turn: 14 } as const;
