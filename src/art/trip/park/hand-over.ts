/** Where things change hands on the trip: places and sizes on the stage, the same for who gives and who takes. */

/** Liam's apple (`apple1`, by its origin). It lies still on his hand until the elephant has it, on `frame` of her "take_apple". */
export const liamsApple = { x: 497, y: 180, scale: 0.9, turn: 0, frame: 19 } as const;
