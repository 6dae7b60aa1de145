import { carried } from './carried.ts';
import { hints } from './hints.ts';
import { mom } from './mom.ts';
import { plates } from './plates.ts';
import { rilouFront } from './rilou-front.ts';
import { rilouSide } from './rilou-side.ts';
import { room } from './room.ts';
import { toys } from './toys.ts';
import { vivo } from './vivo.ts';

/** The clips of level 1, at home. */
export const home = {
  ...carried,
  ...hints,
  ...mom,
  ...plates,
  ...rilouFront,
  ...rilouSide,
  ...room,
  ...toys,
  ...vivo,
};
