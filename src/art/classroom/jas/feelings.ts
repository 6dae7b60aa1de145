/** What Jas's body does when she is worried or sad, seated or standing. Places are measured from her neck. */
import type { FigureChanges, Keys, Part } from '../../../library/index.ts';
import { hand, type Rig } from '../../cast/jas/rig.ts';
import { mapTrack, type Track, thereAndBack } from '../../shared/motions.ts';

export type Feeling = (her: Rig) => FigureChanges<Rig>;

/** Her shoulders rise so far and draw in, and her head sinks between them, turned as `turn` says for each height. */
export function shrugging(her: Rig, heights: Track<number>, turn: (height: number) => number): FigureChanges<Rig> {
  const moved = ({ transform: { x, y } }: Part, right: number, down: number): Keys =>
    mapTrack(heights, (height) => ({ x: x + right * height, y: y + down * height }));
  const tall = her.body.transform.y - her.face.transform.y;
  return {
    nearUpperArm: moved(her.nearUpperArm, -0.2, -1),
    farUpperArm: moved(her.farUpperArm, 0.2, -1),
    face: mapTrack(heights, (height) => ({ y: her.face.transform.y + 0.5 * height, turn: turn(height) })),
    body: mapTrack(heights, (height) => ({ scale: [1, 1 + (0.8 * height - 2) / tall] })),
  };
}

const fromNeck = ({ face: { transform } }: Rig, x: number, y: number) => ({ x: transform.x + x, y: transform.y + y });

/** She hunches up and wrings her hands. 25 frames. */
export const fretting: Feeling = (her) => {
  const wringing = thereAndBack(0, 12, 24);
  return {
    ...shrugging(her, wringing(3, 4.5), (height) => 2 * height - 8),
    nearHand: wringing({ ...fromNeck(her, 8, 40), turn: 128, pose: hand.cupped }, { ...fromNeck(her, 6, 37), turn: 108 }),
    farHand: wringing({ ...fromNeck(her, -13, 38), turn: -135, pose: hand.fist }, { ...fromNeck(her, -12, 40), turn: -150 }),
  };
};

/** Two catches of breath and a long sigh, while she rubs an eye with her fist. 20 frames. */
export const weeping: Feeling = (her) => {
  const rubbing = thereAndBack(0, 9, 19);
  return {
    ...shrugging(her, { 0: 0.5, 2: 4, 5: 2, 7: 5.5, 19: 0.5 }, (height) => 0.7 * height - 2),
    nearHand: rubbing(
      { ...fromNeck(her, 28, -13), turn: 150, scale: 1.15, pose: hand.fist },
      { ...fromNeck(her, 26, -12), turn: 172 },
    ),
    farHand: { 0: { ...fromNeck(her, -13, 42), turn: -125, pose: hand.fist } },
  };
};
