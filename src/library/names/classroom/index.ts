import { room } from './room.ts';

/** The clips of the classroom. */
export const classroom = {
  ...room,
};
