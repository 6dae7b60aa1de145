import { animals } from './animals.ts';
import { elephant } from './elephant.ts';
import { jas } from './jas.ts';
import { jeep } from './jeep.ts';
import { liam } from './liam.ts';
import { props } from './props.ts';
import { rilou } from './rilou.ts';
import { rilouSide } from './rilou-side.ts';
import { teacher } from './teacher.ts';
import { toys } from './toys.ts';
import { vivo } from './vivo.ts';

/** Whoever appears in more than one scene. */
export const cast = {
  ...animals,
  ...elephant,
  ...jas,
  ...jeep,
  ...liam,
  ...props,
  ...rilou,
  ...rilouSide,
  ...teacher,
  ...toys,
  ...vivo,
};
