/*
 * Shows the panel over a finished level and acts on its buttons. showLevelup builds it, stores it
 * in state.levelUp and lets it slide in; the other two functions do nothing without it. The lock's
 * label decides whether BtnNext leads on or plays an ad.
 */
import type { Actor } from '../library/names/index.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import type { PointerReport } from '../stage/stage.ts';
import { eases } from '../stage/tweens.ts';
import { invite, leaveBy, nameButtons } from './buttons.ts';
import { hideBigHand, letGo } from './carry.ts';
import type { Place, Play } from './play.ts';
import { storyLevels } from './screens.ts';
import { hush, hushAll, sound, stopMusic } from './sounds.ts';
import { resetLevel } from './state.ts';
import { makeInert, onFirstTick } from './things.ts';

/** Lays the panel over the finished level. Its buttons can be pressed when it has come down, not by a child still at play. */
export function showLevelup(play: Play): void {
  // A button counts by its name in ways, and the names are given only after the slide, so an
  // earlier press finds no way and is dropped.
  const { state, stage, page } = play;
  letGo(play);
  hideBigHand(play);
  sound(play, 'levelup');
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

/**
 * Can be called again without harm: once the label is unlock it returns at once and doesn't invite
 * twice.
 */
export function levelupLockUnlock(play: Play): void {
  const panel = play.state.levelUp?.child('mc');
  if (!panel || panel.child('lockMC').currentLabel === 'unlock') return;
  panel.child('lockMC').goTo('unlock');
  invite(play, panel.child('BtnNext'));
}

/** Where the panel's buttons lead. */
const ways: Readonly<Record<string, (play: Play) => Place>> = {
  BtnHome: () => 'welcome',
  BtnReplay: () => 'level',
  BtnNext({ state }) {
    // From level 1 this is the first entry of storyLevels above 1; with none left the game is won.
    const next = storyLevels.find((level) => level > state.currentLevel);
    if (!next) return 'win';
    state.currentLevel = next;
    return 'levelInstruction';
  },
};

export function pressLevelUp(play: Play, { target }: PointerReport): void {
  const { levelUp } = play.state;
  const way = ways[target?.name ?? ''];
  if (!levelUp || !way) return;
  if (target?.name === 'BtnNext' && levelUp.child('mc').child('lockMC').currentLabel === 'lock') {
    hush(play, 'levelup');
    play.page.playAd('rewardvideo', 'levelup');
    return;
  }
  hushAll(play);
  stopMusic(play);
  // The level is reset first, and only then may BtnNext change currentLevel, the same order as in
  // goTo.
  leaveBy(play, target as Clip, levelUp, () => {
    resetLevel(play.state);
    play.go(way(play));
  });
}
