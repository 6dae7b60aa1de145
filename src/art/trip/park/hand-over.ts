/** Where things change hands on the trip: places and sizes on the stage, the same for who gives and who takes. */

/** Liam's apple (`apple1`, by its origin). It lies still on his hand until the elephant has it, on `frame` of her "take_apple". */
export const liamsApple = { x: 515, y: 161, scale: 0.95, turn: 0, frame: 19 } as const;

/**
 * The frog (`Symbol9bmnb`, by its origin, mirrored to face the pond) on the teacher's palm. She shows it from the drop on;
 * `frame` ticks later `frogGo` shows `frog2` in its place.
 */
export const frogOnPalm = { x: 629, y: 205, scale: 0.78, flip: true, frame: 12 } as const;

/** What the monkey sits on: the top of his branch, over which his legs dangle, and the bonnet. At `scale` 1 he is 100 high. */
export const monkeySeats = { branch: [720, 270], bonnet: [402, 361], scale: 1.06 } as const;

/** The thrown banana (`Mc_Banana_1`, by its origin) at rest on the bonnet, where the monkey picks it up. */
export const thrownBanana = { x: 352, y: 351, scale: 0.3, turn: -28 } as const;

/** Rilou's apple (`apple1`, by its origin). It lies still on her hand until the baby elephant has it, on `frame` of "eat_apple". */
export const rilousApple = { x: 653, y: 333, scale: 0.75, turn: 0, frame: 11 } as const;

/** The edge of the giraffe's cheek, while her neck is down. Rilou's hand strokes it from the right, a little up and down. */
export const giraffesCheek = { x: 270, y: 276 } as const;
