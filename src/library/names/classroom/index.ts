import { captions } from './captions.ts';
import { chooser } from './chooser.ts';
import { farm } from './farm.ts';
import { furniture } from './furniture.ts';
import { hints } from './hints.ts';
import { jas } from './jas.ts';
import { liam } from './liam.ts';
import { pets } from './pets.ts';
import { props } from './props.ts';
import { rilou } from './rilou.ts';
import { room } from './room.ts';
import { teacher } from './teacher.ts';
import { wild } from './wild.ts';

/** The clips of the classroom. */
export const classroom = {
  ...captions,
  ...chooser,
  ...farm,
  ...furniture,
  ...hints,
  ...jas,
  ...liam,
  ...pets,
  ...props,
  ...rilou,
  ...room,
  ...teacher,
  ...wild,
};
