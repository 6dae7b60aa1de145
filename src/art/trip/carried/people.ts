/** Whoever is carried from the jeep to the animals, and back. */
import { centred } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

const rilou = centred('Bitmap47', 0, 0, { scale: 0.26 });
const jas = centred('Bitmap75_1', 0, 0, { scale: 0.5 });
const liam = centred('Bitmap76', 0, 0, { scale: 0.5 });
const teacher = centred('Bitmap48', 0, 0, { scale: 0.5 });

carried('mc_babyriloudragobjectstep3copyggggggggggg', ['', rilou, 0.26], ['', rilou, 0.26]);
carried('Symbol76', ['', jas, 0.5], ['', jas, 0.5]);
carried('Symbol75', ['', liam, 0.5]);
carried('mc_teacherdragobjectstep2__', ['', teacher, 0.5], ['', teacher, 0.5]);
