import type { Actor } from '../../library/names.ts';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { eases } from '../../stage/tweens.ts';
import { childrenOf, makeClickable, makeDeaf } from '../clips.ts';
import type { Context, Destination, LevelNumber, LevelTable } from '../context.ts';
import { hideBigHand, removeDragObject } from '../rules/drag.ts';
import { playEffect, stopEffects, stopLoopSFX, stopOtherMusic } from '../sounds.ts';
import { resetLevel } from '../state.ts';
import { leaveBy } from './switch.ts';

/** In milliseconds: so long the panel falls, and so much longer what leads back is deaf to a child who is still at play. */
const [fall, tapsGoOn] = [1000, 2000];

/** Lays the panel over the finished level. Its buttons can be pressed when it has come down. */
export function showLevelup(context: Context): void {
  const { state, stage, page } = context;
  removeDragObject(context);
  hideBigHand(context);
  playEffect(context, 'levelup');
  const levelUp = buildSymbol(stage.world, 'Levelup') as Actor<'Levelup'>;
  state.levelUp = levelUp;
  stage.root.add(levelUp);
  const panel = levelUp.child('mc');
  stage.tweens.start(panel).to({ y: 0 }, fall, eases.backOut);
  const { BtnNext, lockMC, BtnHome, BtnReplay } = childrenOf(panel);
  makeClickable(BtnNext, lockMC, BtnHome, BtnReplay);
  makeDeaf(context, fall, BtnNext, lockMC);
  makeDeaf(context, fall + tapsGoOn, BtnHome, BtnReplay);
  stage.tweens.start(levelUp.child('alphaPatch')).to({ alpha: 0.5 }, 500, eases.backOut);
  // the padlock's first frame would shut it again
  stage.settle();
  if (!page.hasAds) levelupLockUnlock(context);
}

export function levelupLockUnlock(context: Context): void {
  context.state.levelUp?.child('mc').child('lockMC').goTo('unlock');
}

/** The level whose page follows this one; none after the last. */
export const levelAfter = (levels: LevelTable, finished: LevelNumber): LevelNumber | undefined =>
  (Object.keys(levels).map(Number) as LevelNumber[]).find((level) => level > finished && levels[level].page !== undefined);

/** Where the panel's buttons lead. */
const ways: Readonly<Record<string, (context: Context) => Destination>> = {
  BtnHome: () => 'welcome',
  BtnReplay: () => 'level',
  BtnNext({ state, levels }) {
    const next = levelAfter(levels, state.currentLevel);
    if (!next) return 'win';
    state.currentLevel = next;
    return 'levelInstruction';
  },
};

export function onDown_LevelUp(context: Context, target: Clip): void {
  const { levelUp } = context.state;
  // the padlock hangs over the edge of Next
  const button = target.name === 'lockMC' ? 'BtnNext' : target.name;
  const destination = ways[button];
  if (!levelUp || !destination) return;
  if (button === 'BtnNext' && levelUp.child('mc').child('lockMC').currentLabel === 'lock') {
    stopEffects(context, 'levelup');
    context.page.playAd('rewardvideo', 'levelup');
    return;
  }
  stopLoopSFX(context);
  // on the way to the next page the music plays on
  if (button !== 'BtnNext') stopOtherMusic(context);
  leaveBy(context, target, levelUp, () => {
    resetLevel(context.state);
    context.navigate(destination(context));
  });
}
