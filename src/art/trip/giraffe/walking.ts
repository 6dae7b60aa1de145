import { clip, part, stepOf } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

const her = part('giraffeneckanicopy');
clip('mc_giraffe_come_in_screen_step3', { frames: 19, layers: her, scripts: { 0: finish(), 18: finish('animalCame') } });
clip('mc_giraffe_out_in_screen_step3', { frames: 110, layers: her, scripts: { 0: finish(), 109: finish('animalGone') } });
clip('giraffeneckani_makesound_step3', { frames: 35, layers: her, scripts: { 34: finish('animalSound') } });
clip('giraffeneckani', {
  frames: 28,
  labels: { playA: 15, b1: 16 },
  layers: her,
  scripts: { 27: (clip) => clip.playFrom('playA') },
});
clip('giraffeneckaniBACK', {
  frames: 20,
  layers: her,
  scripts: { 19: finish((game) => stepOf<'Level9'>(game)?.child('giraffe').goTo('normal')) },
});
clip('girafbackbunch', {
  frames: 21,
  labels: { blank: 20 },
  scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
});
