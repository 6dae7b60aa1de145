import type { Actor } from '../library/names/index.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import type { PointerReport } from '../stage/stage.ts';
import { eases } from '../stage/tweens.ts';
import { hideBigHand } from './carry.ts';
import type { Place, Play } from './play.ts';
import { leaveBy, nameButtons } from './screens.ts';
import { hush, hushAll, sound, stopMusic } from './sounds.ts';
import { makeInert, onFirstTick } from './things.ts';

const nextLevel: Readonly<Record<number, number>> = { 1: 2, 2: 9 };

/** Lays the panel over the finished level. */
export function showLevelup(play: Play): void {
  const { state, stage, page } = play;
  hideBigHand(play);
  hush(play, 'laugh');
  sound(play, 'levelup');
  if (state.levelUp) stage.root.remove(state.levelUp);
  const levelUp = buildSymbol(stage.world, 'Levelup') as Actor<'Levelup'>;
  state.levelUp = levelUp;
  stage.root.add(levelUp);
  const panel = levelUp.child('mc');
  nameButtons(panel.child('BtnHome'), panel.child('BtnReplay'), panel.child('BtnNext'));
  makeInert(panel.child('lockMC'));
  stage.tweens.start(panel).to({ y: 0 }, 1000, eases.backOut);
  stage.tweens.start(levelUp.child('alphaPatch')).to({ alpha: 0.5 }, 500, eases.backOut);
  if (!page.hasAds) onFirstTick(levelUp, () => levelupLockUnlock(play));
}

export function levelupLockUnlock({ state }: Play): void {
  state.levelUp?.child('mc').child('lockMC').goTo('unlock');
}

export function pressLevelUp(play: Play, { target }: PointerReport): void {
  const { state, page } = play;
  const { levelUp } = state;
  if (!levelUp || !target) return;
  const leave = (place: () => Place) => {
    hushAll(play);
    leaveBy(play, target as Clip, levelUp, () => play.go(place()));
  };
  if (target.name === 'BtnHome') {
    stopMusic(play);
    leave(() => 'welcome');
  } else if (target.name === 'BtnReplay') {
    stopMusic(play);
    leave(() => 'level');
  } else if (target.name === 'BtnNext') {
    if (levelUp.child('mc').child('lockMC').currentLabel === 'unlock') {
      leave(() => {
        const next = nextLevel[state.currentLevel];
        if (next) state.currentLevel = next;
        return next ? 'levelInstruction' : 'win';
      });
    } else {
      hush(play, 'levelup');
      page.playAd('rewardvideo', 'levelup');
    }
  }
}
