import { carried } from './carried.ts';
import { eagle } from './eagle.ts';
import { elephants } from './elephants.ts';
import { friends } from './friends.ts';
import { frog } from './frog.ts';
import { giraffe } from './giraffe.ts';
import { hints } from './hints.ts';
import { jas } from './jas.ts';
import { jeep } from './jeep.ts';
import { liam } from './liam.ts';
import { monkey } from './monkey.ts';
import { park } from './park.ts';
import { rilou } from './rilou.ts';
import { road } from './road.ts';
import { teacher } from './teacher.ts';
import { zoom } from './zoom.ts';

/** The clips of the jeep trip. */
export const trip = {
  ...elephants,
  ...carried,
  ...eagle,
  ...friends,
  ...frog,
  ...giraffe,
  ...hints,
  ...jas,
  ...jeep,
  ...liam,
  ...monkey,
  ...park,
  ...rilou,
  ...road,
  ...teacher,
  ...zoom,
};
