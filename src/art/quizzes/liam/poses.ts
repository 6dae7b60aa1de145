/** What Liam's arms do in several clips. */
import { hand } from '../../cast/liam/standing.ts';

/** The drawings of his upper arms and forearms while he gestures. */
export const leftArm = ['Boy_arm1copy3', 'Boy_hand'] as const;
export const rightArm = ['Boy_armlcopy3', 'Boy_handl'] as const;

export const onHip = hand(-30, 32, -225);
