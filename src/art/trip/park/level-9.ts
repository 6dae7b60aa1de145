import { clip, named, part } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';
import { car } from '../jeep/layout.ts';
import { hitAreas } from './hit-areas.ts';
import * as places from './layout.ts';

/** Empty until a look through the binoculars is put into it. */
clip('Symbol149', { layers: [] });

/** The wildlife park: the jeep on its road, and the animals that wait beside it. */
clip('Level9', {
  labels: { mainScreen: 0 },
  layers: [
    named({ bigHand: part('handcursorcopy', 1102.1, 47.6, { scale: 0.725, turn: 14.8 }) }),
    named({ hand: part('hand_step9', 962.6, 362.4, { flip: true }) }),
    named({
      // waiting off stage until something is carried
      Dteacher: part('mc_teacherdragobjectstep2__', 1327, 253.3),
      Djas: part('Symbol76', 1214.5, 296),
      Dliam: part('Symbol75', 1121.4, 290.3),
      Dbaby: part('mc_babyriloudragobjectstep3copyggggggggggg', 1030.3, 279.8),
      dragObj: part('drag_object_3rd_step', 1223.1, 62.8),
    }),
    linkBar(),
    named({ blankMC: part('Symbol149', 694.9, 41.5) }),
    hitAreas,
    named({
      bubbleJ: part('hintjasmineste03', 315, 182),
      bubbleL: part('hintliamstep03', 458, 117, { flip: true }),
      bubbleT: part('hintteacherstep03', 462, 206, { flip: true }),
      bubbleH: part('hintrilouste03', 270, 258),
    }),
    named({
      camera_flash: part('Baby_take_flash_01', 404.7, 204.7),
      eagle1: places.perchedEagle,
      eagle: places.flyingEagle,
      giraffe: places.giraffe,
      monkey: places.monkey,
      car: car,
      elephant1: places.babyElephant,
      elephant: places.elephant,
    }),
    // it comes after the jeep and before the road, either of which may stop the drive
    part('parkSpeed'),
    named({
      frog: places.frog,
      bg1: places.road,
      giraffeG: places.giraffeHerd,
      elephantG: places.elephantHerd,
    }),
    // what never moves: the road and the hill under all that streams by, the plain and the sky
    part('Bitmap90', 138.2, 192.5, { scale: [1.4, 1] }),
    part('Bitmap92', -23.3, 194.1),
    part('_408', 0, 0),
  ],
});
