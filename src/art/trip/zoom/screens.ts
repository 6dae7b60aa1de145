import { clip, standStill } from '../../../library/index.ts';
import { lineScripts } from '../../shared/scripts.ts';

clip('LiamZoomScreen', {
  frames: 111,
  layers: [],
  scripts: { 0: standStill, ...lineScripts(111, ['leopardLSound', 52], 'sawLeopard') },
});
clip('RilouZoomScreen', {
  frames: 85,
  layers: [],
  scripts: { 0: standStill, ...lineScripts(85, ['hippoHSound', 53], 'sawHippo') },
});
