import type { Actor, ClipName } from '../library/names/index.ts';
import type { SoundId } from '../library/sounds.ts';
import { buildSymbol, type Clip } from '../stage/clip.ts';
import type { PointerReport } from '../stage/stage.ts';
import { eases } from '../stage/tweens.ts';
import { invite, leaveBy, nameButtons, pressButton } from './buttons.ts';
import type { Place, Play } from './play.ts';
import { menuOf, showSoundSetting, slideMenu } from './settings-menu.ts';
import { hushAll, playMusic, sound } from './sounds.ts';
import { resetGame } from './state.ts';
import { makeInert } from './things.ts';

/** The link bar's buttons, which every screen and level has, and the maker's link among the credits. */
export const linkNames: ReadonlySet<string> = new Set([
  'BtnFacebook',
  'BtnYouTube',
  'BtnZTQ',
  'moreBtn',
  'fullScreenBtn',
  'velmorURL',
]);

/** Where the buttons lead. */
const ways: Readonly<Record<string, Place>> = {
  BtnPlay: 'levelInstruction',
  BtnInstruction: 'howToPlay',
  BtnCredit: 'credits',
  BtnBack: 'welcome',
  BtnStart: 'level',
};

/** The levels of the story in their order, which is that of the pages before them. The others are quizzes in class. */
export const storyLevels: readonly number[] = [1, 2, 9];

const levelMusic: Readonly<Record<number, SoundId>> = { 1: 'ingameSound1', 2: 'ingameSound2', 9: 'ingameSound3' };
const quizMusic: SoundId = 'ingameSound21';

/** Takes off what is shown and builds the screen or level clip in its place. */
export function show<Name extends ClipName>({ state, stage, page }: Play, name: Name): Actor<Name> {
  const { currentScreen, levelUp } = state;
  if (currentScreen) stage.root.remove(currentScreen);
  if (levelUp) stage.root.remove(levelUp);
  state.levelUp = undefined;
  state.currentStep = undefined;
  state.setting_open = false;
  const screen = buildSymbol(stage.world, name) as Clip;
  state.currentScreen = screen;
  stage.root.add(screen);
  // the second half of a double tap doesn't reach what comes next
  makeInert(screen);
  stage.tweens
    .start(screen)
    .wait(250)
    .call(() => {
      screen.mouseEnabled = true;
    });
  page.allBtnName(screen);
  page.toogleFullScreenBtn(screen);
  return screen as Actor<Name>;
}

export function createWelcome(play: Play): void {
  const { state, page } = play;
  page.showMouse();
  hushAll(play);
  resetGame(state);
  playMusic(play, 'welcomeSound');
  const welcome = show(play, 'Welcome');
  nameButtons(welcome.child('BtnPlay'), welcome.child('BtnSetting'), ...menuOf(welcome));
  invite(play, welcome.child('BtnPlay'));
  for (const hidden of menuOf(welcome)) hidden.visible = false;
  showSoundSetting(play);
  page.loadAd('rewardvideo', false);
}

export function createInstruction(play: Play): void {
  nameButtons(show(play, 'InstructionScreen').child('BtnBack'));
}

export function createCreditScreen(play: Play): void {
  const credits = show(play, 'CreditScreen');
  nameButtons(credits.child('BtnBack'));
  if (play.page.showLink) nameButtons(credits.child('velmorURL'));
  else makeInert(credits.child('velmorURL'));
}

export function decideMusic(play: Play): void {
  playMusic(play, levelMusic[play.state.currentLevel] ?? quizMusic, 0.5);
}

export function createLevelInstruction(play: Play): void {
  hushAll(play);
  decideMusic(play);
  const instruction = show(play, 'LevelInstruction');
  instruction.goTo(storyLevels.indexOf(play.state.currentLevel));
  nameButtons(instruction.child('BtnStart'));
  invite(play, instruction.child('BtnStart'));
}

export function createWinScreen(play: Play): void {
  hushAll(play);
  playMusic(play, 'winSound');
  sound(play, 'laugh');
  const again = show(play, 'YouWinScreen').child('BtnPlayAgain');
  const { x } = again;
  again.x = 1000;
  makeInert(again);
  play.stage.tweens
    .start(again)
    .wait(1500)
    .call(() => sound(play, 'appear'))
    .to({ x }, 300, eases.sineOut)
    .call(() => {
      nameButtons(again);
      invite(play, again);
    });
}

export function clickScreen(play: Play, { target }: PointerReport): void {
  const { state, page } = play;
  const button = target as Clip;
  const name = target?.name ?? '';
  const way = ways[name];
  if (linkNames.has(name)) page.allBtnLinks(name);
  if (way) leaveBy(play, button, state.currentScreen as Clip, () => play.go(way));
  else if (name === 'BtnPlayAgain') {
    page.playAd('interstitial', 'welcome');
    page.playSound('clickSound');
    play.go('welcome');
  } else if (name === 'BtnSound') {
    pressButton(play, button, () => {
      state.isSound = !state.isSound;
      showSoundSetting(play);
    });
  } else if (name === 'BtnSetting') {
    page.playSound('clickSound');
    pressButton(play, button);
    slideMenu(play, !state.setting_open);
  } else if (state.setting_open) slideMenu(play, false);
}
