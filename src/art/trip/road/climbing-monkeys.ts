import { clip } from '../../../library/index.ts';

clip('monkeyontreeclimp_002', { frames: 19, layers: [], scripts: { 18: (clip) => clip.stop() } });
clip('monkeyontreeclimp', { frames: 16, layers: [], scripts: { 15: (clip) => clip.stop() } });
