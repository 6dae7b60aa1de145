/** Levels 3, 5 and 7: of five animals, tap the one that doesn't belong. */
import type { StepTimer } from '../../../library/state.ts';
import type { Clip } from '../../../stage/clip.ts';
import { popUp, shrinkAway } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { shuffled } from '../../random.ts';
import { after, cancel } from '../../rules/timers.ts';
import { switchLevel } from '../../screens/level.ts';
import { playEffect } from '../../sounds.ts';
import type { QuizChild } from './children.ts';
import { cardAt, cardsOf, highlight, labelOf, pressCard } from './pointer.ts';
import { ask, beginQuiz, clapping, losePoints, playersTurn, praise, type Quiz, rejoice, reply, takeBack } from './quiz.ts';

/** From card to card: the last one has come just before the player's turn begins. */
const dealTicks = 7;

/**
 * A round runs from askQuestion to askedQuest, which deals the cards, then to playersTurn, which
 * lets them be pressed. A wrong card brings a reply and another try. The right one brings praise,
 * whose testNextQuest leads through the clapping to the second quiz.
 */
export function oddOneOutRules(quiz: Quiz<'Level3' | 'Level5' | 'Level7'>, child: QuizChild): Rules {
  const { state, random, children: level } = quiz;
  const cards = cardsOf(state.currentStep as Clip);
  // The timers of the latest deal, kept so that heldUp can cancel the cards still to come.
  let deal: readonly StepTimer[] = [];

  // The label a card shows is also its answer, since judge reads it back from the card. The order
  // needs no other record for the judging.
  function decideTest1(): void {
    state.labelArray = shuffled(random, Object.keys(child.animals));
    cards.forEach((card, index) => {
      card.visible = false;
      card.child('innerMC').goTo(state.labelArray[index] as string);
    });
  }

  const askQuestion = () => ask(quiz, 'msg1', `${child.name}Test1`);

  function showOn({ x, y }: Clip, ...marks: Pick<Clip, 'x' | 'y' | 'playFrom'>[]): void {
    for (const mark of marks) Object.assign(mark, { x, y }).playFrom(1);
  }

  function rightAns1(card: Clip): void {
    showOn(card, level.rightSign);
    playEffect(quiz, 'rightAns');
    after(quiz, 40, () => praise(quiz, child));
  }

  // From 50 points the first five mistakes lead to 40, 30, 20, 10 and 0, each with the sign and
  // the star. A sixth would make -10, so losePoints refuses it and only her reply follows.
  function wrongAns1(card: Clip): void {
    if (losePoints(quiz, 10)) {
      showOn(card, level.wrongSign, level.wrongstar);
      playEffect(quiz, 'wrongAns');
    }
    reply(quiz, child);
  }

  function judge(card: Clip): void {
    const label = labelOf(card) as keyof QuizChild['animals'];
    if (label === 'rightOpt') rightAns1(card);
    else wrongAns1(card);
    const { call } = child.animals[label];
    if (call) playEffect(quiz, call);
  }

  function toSecondQuiz(): void {
    // Both delays count from the same moment, so the cards have 8 ticks to shrink before the level
    // changes.
    after(quiz, 22, () => {
      for (const card of cards) shrinkAway(quiz, card);
    });
    after(quiz, 30, () => {
      // Taken before the switch, because currentChar is read again afterwards as the figure to
      // blend into.
      const before = state.currentChar as Clip;
      switchLevel(quiz, child.secondQuiz);
      state.currentChar?.blendFrom(before);
    });
  }

  return {
    setInitState() {
      beginQuiz(quiz, child, `${child.name}3`, 'normal');
      decideTest1();
      level.flash1.playFrom('ani1');
    },
    decideFirstAction: askQuestion,
    heldUp() {
      // Unless she is still asking, a hold-up leaves the cards and their timers as they are.
      if (!takeBack(quiz)) return;
      for (const timer of deal) cancel(quiz, timer);
      for (const card of cards) card.visible = false;
      after(quiz, 10, askQuestion);
    },
    callbacks: {
      askedQuest() {
        // With 7 ticks a card, the first pops up after 7 ticks and the fifth after 35.
        deal = cards.map((card, index) => after(quiz, dealTicks * (index + 1), () => popUp(quiz, card)));
      },
      testNextQuest: () => rejoice(quiz, 'clap', clapping, toSecondQuiz),
      playersTurn: () => playersTurn(quiz),
    },
    onMouseDown({ point }) {
      const card = cardAt(quiz, cards, point);
      if (card) pressCard(quiz, card, () => judge(card));
      return card !== undefined;
    },
    onMouseMove: ({ point }) => highlight(quiz, cardAt(quiz, cards, point)),
  };
}
