/** The rules and the player on levels made for the purpose: five bubbles, no hint hand, presses of their own, a switch in mid-play. */
import { beforeAll, expect, test } from 'vitest';
import { blank } from '../../src/controller/clips.ts';
import type { Context, LevelTable, Rules } from '../../src/controller/context.ts';
import { levels } from '../../src/controller/levels.ts';
import { letters } from '../../src/controller/rules/characters.ts';
import { showNextHint } from '../../src/controller/rules/hints.ts';
import { after, celebrate } from '../../src/controller/rules/timers.ts';
import { switchLevel } from '../../src/controller/screens/level.ts';
import type { Game } from '../../src/library/game.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { clip } from '../../src/stage/notation/clip.ts';
import { named, part, rectangle, shape } from '../../src/stage/notation/part.ts';
import { accountOf } from './account.ts';
import type { Guide } from './guide.ts';
import { playThrough } from './play-through.ts';
import { Player } from './player.ts';

// Must finish before a test makes a Player: load fills the module's picture lookup, which the
// constructor hands to the Stage.
beforeAll(() => Player.load());

/**
 * The origin is the middle, so a block placed at 700, 300 covers 680 to 720 across and 280 to 320
 * down.
 */
const square = () => shape(rectangle(-20, -20, 40, 40), '#ff0000');
const stop = (self: Clip) => self.stop();
clip('block', { pages: [['normal', square()], ['blank']], scripts: { 0: stop } });
// no hint begins with its character's letter
clip('hints', { pages: letters.map((letter) => [`think_${letter}`, square()]), scripts: { 0: stop } });
// A bubble rests on its first frame until it is sent to canAct; there it stops again and reports
// to the game, so the hint counts as ready to act on only then.
for (const letter of letters) {
  clip(`bubble of ${letter}`, {
    frames: 3,
    labels: { canAct: 2 },
    layers: named({ hint: part('hints') }),
    scripts: {
      0: stop,
      // The method's name is put together from the letter: the bubble of H calls actHintH.
      canAct(self, game: Game) {
        self.stop();
        game[`actHint${letter}`]();
      },
    },
  });
}
// The level's things stand at least 100 apart and are 40 wide, so a press in the middle of one
// can't hit its neighbour. The hand and Dblock wait at x = -99, left of the stage.
clip('five', {
  layers: [
    named({
      bigHand: part('block', -99, 0),
      Dblock: part('block', -99, 0),
      box: part('block', 700, 300),
      late: part('block', 700, 100),
    }),
    letters.map((letter, index) =>
      named({
        [`bubble${letter}`]: part(`bubble of ${letter}`, 100 + 100 * index, 100),
        [`block${letter}`]: part('block', 100 + 100 * index, 300),
      }),
    ),
  ],
});

/**
 * The cast hides a missing step or child, so the rules must be made when the current step already
 * holds the clip's things.
 */
const child = (context: Context, name: string) => context.state.currentStep?.child(name) as Clip;

/** One after the other, everybody wants a block put into the box; then the next level comes by a timer. */
function tidyUp(context: Context): Rules {
  const { state } = context;
  // Asks for one letter at a time. Past the last letter the lookup gives undefined, which is the
  // end of the chain: ten ticks later the level changes.
  function ask(index: number): void {
    const letter = letters[index];
    if (letter) {
      state[`nextAction${letter}`] = `think_${letter}`;
      showNextHint(context, letter);
      return;
    }
    after(context, 10, () => switchLevel(context, 3));
  }
  // All five actions share this one carried block and this one box.
  const [carry, onto] = [child(context, 'Dblock'), child(context, 'box')];
  // Each action's done asks for the next index, so one answered hint brings up the next and no two
  // letters are asked for together.
  return {
    setInitState() {
      state.canPick = true;
    },
    decideFirstAction: () => ask(0),
    actions: Object.fromEntries(
      letters.map((letter, index) => [
        `think_${letter}`,
        { press: child(context, `block${letter}`), carry, onto, showGoal: 0, done: () => ask(index + 1) },
      ]),
    ),
  };
}

/** No hints: a press on the box ends it. */
function chooser(context: Context): Rules {
  const box = child(context, 'box');
  return {
    setInitState: () => blank(child(context, 'late')),
    // False lets a press beside the box go unhandled. The box is blanked before the celebration,
    // as the guide's choose goes by its visibility and would otherwise pick it again during those
    // 100 ticks.
    onMouseDown({ point }) {
      if (!box.isAt(point)) return false;
      blank(box);
      celebrate(context, { loop: ['allClap'], ticks: 100 }, () => context.navigate('levelUp'));
      return true;
    },
  };
}

/**
 * Copies the levels and replaces two entries. Both use the clip five, so what the tests see differ
 * between them comes from the rules.
 */
const table = { ...levels, 2: { ...levels[2], clip: 'five', rules: tidyUp }, 3: { ...levels[3], clip: 'five', rules: chooser } };
/**
 * The first name of each pair is pressed with empty hands, the second while something is carried:
 * blockH, then box.
 */
const guide: Guide = {
  pictures: Object.fromEntries(letters.map((letter) => [`think_${letter}`, [`block${letter}`, 'box']])),
  // Asked only when neither the hand nor a known hint gives a place to press; undefined makes the
  // player wait.
  choose: (player) => (player.game.currentLevel === 3 && player.find('box').visible ? 'box' : undefined),
};

/**
 * The guide is looked up by the level's scene, so it is entered under both scenes that the play
 * passes through.
 */
const following = (one: Guide) => ({ guides: { classroom: one, quizzes: one } });

function start(): Player {
  const player = new Player(1, table as LevelTable);
  player.game.goTo(2);
  return player;
}

test('the player follows all five bubbles into another level, which is set up before it is seen, and chooses there by itself', () => {
  const player = start();
  const seenEarly: boolean[] = [];
  // Looks after every tick from the switch until the level-up panel, so even one tick with the
  // late block in view is recorded.
  player.watch(() => player.game.currentLevel === 3 && !player.game.state.levelUp && seenEarly.push(player.find('late').visible));
  expect(playThrough(player, following(guide))).toEqual(['think_H', 'think_C', 'think_T', 'think_J', 'think_L', 'box']);
  // An empty list fails too: the set must hold false, which proves that there was a look at all.
  expect(new Set(seenEarly)).toEqual(new Set([false]));
  expect(player.page.loops.map(({ id }) => id)).toEqual(['ingameSound21']);
});

test('the account goes on through a change of level', () => {
  // The s flag lets the dots run across lines, so the pattern checks the order of events in the
  // whole account.
  expect(accountOf(start(), following(guide))).toMatch(
    /think_L.*blockL: hidden.*five begins, with ingameSound21.*box.*heard: allClapSound/s,
  );
});

test('a story that wants something else than its bubble shows stalls, and says where', () => {
  // The child picks up blockT, then presses blockJ instead of the box. The block stays in her hand
  // and nothing in the story changes, so followHints gives up once its patience of 144 looks is
  // exceeded; think_T is never listed as done.
  const misled: Guide = { pictures: { ...guide.pictures, think_T: ['blockT', 'blockJ'] } };
  expect(() => playThrough(start(), following(misled))).toThrow(/nothing goes on after think_H, think_C: .*carries Dblock/);
});
