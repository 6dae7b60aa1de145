/** The jeep on its way. */
import { clip, moving, named, part } from '../../../library/index.ts';
import { bag, body, chassis } from '../../cast/jeep/assembly.ts';
import { seated } from './layout.ts';

const riding = { ...seated(), bag: bag() };
named({ teacher1: riding.teacher, baby2: riding.rilou, jas2: riding.jas, liam2: riding.liam, bag: riding.bag });

clip('carani', { layers: body(riding) });

/** A wheel that turns. */
clip('cartair', { layers: part('cartani') });

clip('caranimation1', {
  frames: 2,
  layers: [moving(named({ c11: part('carani') }), { c11: { 1: { y: -0.4 } } }), chassis('cartair')],
});
