/** The toy monkey with its cymbals. */
import {
  clip,
  figure,
  type Keyframe,
  type Keys,
  pages,
  part,
  pictures,
  pressLayer,
  rectangle,
  rest,
} from '../../../library/index.ts';

// Five of these make up `monkey` below. `monkey01copy` is not among them: it is the single picture
// that Vivo carries in her mouth in `standjumpmachinecopy3`.
pictures({
  monkey01h: ['_92', -0.4, 0.1, { scale: 0.3 }],
  monkey01b: ['_90', -0.5, -0.1, { scale: 0.3 }],
  monkey014: ['_89', -0.3, -1, { scale: 0.3 }],
  monkey01n: ['_93', -0.4, 0.2, { scale: 0.3 }],
  monkey01c: ['_91', 0, -0.6, { scale: 0.3 }],
  monkey01copy: ['_88', -15.8, -21.2, { scale: 0.2 }],
});

const monkey = {
  arm: part('monkey01h', 4.2, 2.8, { scale: [0.314, 0.35], about: [20.6, 12] }),
  nearCymbal: part('monkey01b', -0.9, 3.2, { scale: 0.35, about: [15, 30.3] }),
  head: part('monkey014', 4.9, -4.5, { scale: 0.35, turn: 1.8, about: [18.6, 46.2] }),
  body: part('monkey01n', 3, 8.2, { scale: 0.35, about: [23.6, 38.8] }),
  farCymbal: part('monkey01c', -8.6, 2, { scale: [0.359, 0.35], skew: [-3.1, 0], about: [17.7, 29.6] }),
};

/** It stands still. */
clip('monkey01', { layers: [monkey, part('_7', -8, 16.3, { scale: [0.061, 0.081] })] });

/**
 * Frame 5 holds the clap and frame 10, the last of the clip's 11, is the rest pose again, so the
 * loop closes without a jerk. Both cymbals give way to meet: at rest they are 7.7 apart in x (-0.9
 * and -8.6), at frame 5 just 0.6 (-4.5 and -5.1).
 */
const clapping = (together: Keyframe): Keys => ({ 5: together, 10: rest });

/** It claps its cymbals and nods. */
clip('monkey01copy2', {
  frames: 11,
  layers: figure(monkey).moving({
    arm: clapping({ x: 2.1, scale: [0.42, 0.35], ease: -1 }),
    nearCymbal: clapping({ x: -4.5, y: 2.9, ease: -1 }),
    head: clapping({ turn: -10.2, ease: -1 }),
    farCymbal: clapping({ x: -5.1, y: 2.7, ease: -1 }),
  }),
});

/**
 * `pose: 0` holds the clapping clip on its first frame, where all its parts are at rest. The
 * second page repeats this place, scale and flip, so turning the page starts the clapping without
 * shifting the toy. Change both together.
 */
const dropped = part('monkey01copy2', 0.4, -0.8, { scale: 1.417, flip: true, pose: 0 });

/** On the floor where Vivo dropped it: still, clapping. */
clip('ddwwrwer', {
  pages: [
    ['', dropped],
    ['', part('monkey01copy2', 0.4, -0.8, { scale: 1.417, flip: true })],
  ],
  layers: [pressLayer(rectangle(-75, -50, 95, 100)), pages, part('_7', -5, 28.5, { scale: [0.14, 0.16], about: [178, 37.5] })],
});
