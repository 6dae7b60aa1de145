import type { Actor } from '../library/names/index.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import type { PointerReport } from '../stage/stage.ts';
import { eases } from '../stage/tweens.ts';
import { hideBigHand, letGo } from './carry.ts';
import type { Place, Play } from './play.ts';
import { invite, leaveBy, nameButtons } from './screens.ts';
import { hush, hushAll, sound, stopMusic } from './sounds.ts';
import { makeInert, onFirstTick } from './things.ts';

const nextLevel: Readonly<Record<number, number>> = { 1: 2, 2: 9 };

/** Lays the panel over the finished level. Its buttons can be pressed when it has come down, not by a child still at play. */
export function showLevelup(play: Play): void {
  const { state, stage, page } = play;
  letGo(play);
  hideBigHand(play);
  hush(play, 'laugh');
  sound(play, 'levelup');
  if (state.levelUp) stage.root.remove(state.levelUp);
  const levelUp = buildSymbol(stage.world, 'Levelup') as Actor<'Levelup'>;
  state.levelUp = levelUp;
  stage.root.add(levelUp);
  const panel = levelUp.child('mc');
  makeInert(panel.child('lockMC'));
  stage.tweens
    .start(panel)
    .to({ y: 0 }, 1000, eases.backOut)
    .call(() => nameButtons(panel.child('BtnHome'), panel.child('BtnReplay'), panel.child('BtnNext')));
  stage.tweens.start(levelUp.child('alphaPatch')).to({ alpha: 0.5 }, 500, eases.backOut);
  if (!page.hasAds) onFirstTick(levelUp, () => levelupLockUnlock(play));
}

export function levelupLockUnlock(play: Play): void {
  const panel = play.state.levelUp?.child('mc');
  if (!panel || panel.child('lockMC').currentLabel === 'unlock') return;
  panel.child('lockMC').goTo('unlock');
  invite(play, panel.child('BtnNext'));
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
