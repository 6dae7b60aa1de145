/** Those places in Level9 from which other clips work out their own. */
import { part } from '../../../library/index.ts';

export const road = part('step003', 373.8, 285.4);

export const elephant = part('Mc_Elephant', 637.4, 217.8, { scale: 0.777, flip: true });
export const babyElephant = part('elephantbabyall', 657.4, 281.7, { scale: 0.889, about: [102.6, 83.2] });
export const elephantHerd = part('elephantgroopcome', -11.1, 205.9, { scale: 0.889, about: [37.6, 28.8] });

export const giraffe = part('giraffe_main', 100, 387, { scale: 0.675, flip: true, about: [0, 235] });
export const giraffeHerd = part('girafbackbunch', -68, 199, { scale: 0.889 });

/** On the right mudguard, where it hides nobody. */
const perch = [539, 370] as const;
export const flyingEagle = part('Eaglea', ...perch);
export const perchedEagle = part('eagle_sit', ...perch);

export const monkey = part('monkey', 703.6, 190.2, { scale: 0.889 });

export const frog = part('mc_frogpond_step3', 734, 446, { scale: 0.9 });
