import { centred, type Part } from '../../../library/index.ts';

const pictureWidth = 356;

/** The shadow where an animal or a thing touches the ground. */
export const shadow = (x: number, y: number, width: number): Part =>
  centred('_7', x, y, { scale: [width / pictureWidth, 0.13], alpha: 0.8 });
