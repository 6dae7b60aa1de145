import { clip, stepOf } from '../../../library/index.ts';

clip('road01aniWITHPOND', {
  frames: 86,
  layers: [],
  scripts: { 85: (_, game) => stepOf<'Level9'>(game)?.child('bg1').child('ground').goTo('other') },
});
