/** Levels 4, 6 and 8: questions, each answered by carrying one of five cards to it. */
import type { Actor } from '../../../library/names.ts';
import type { Answer } from '../../../library/story/quizzes.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { PointerReport } from '../../../stage/stage.ts';
import type { Point } from '../../../stage/transform.ts';
import { popUp, shrinkAway } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { drawRandom, pickRandom, type Random } from '../../random.ts';
import { attachDragObject, carryTo, hideBigHand, isGiven, removeDragObject } from '../../rules/drag.ts';
import { after, happyTicks } from '../../rules/timers.ts';
import { switchLevel } from '../../screens/level.ts';
import { playEffect } from '../../sounds.ts';
import type { QuizChild } from './children.ts';
import { cardAt, cardsOf, highlight, labelOf } from './pointer.ts';
import { ask, beginQuiz, clapping, losePoints, playersTurn, praise, type Quiz, rejoice, reply, takeBack } from './quiz.ts';

/** The labels of the five cards: the answer anywhere, and four that are wrong, each drawn from the first four of what is left. */
function dealAround(random: Random, answer: Answer, { answers, distractors }: QuizChild): string[] {
  const place = Math.floor(random.next() * 5);
  const right: readonly string[] = [answer, ...(answers[answer]?.alsoRight ?? [])];
  let left = Object.keys({ ...answers, ...distractors }).filter((label) => !right.includes(label));
  return Array.from({ length: 5 }, (_, card) => {
    if (card === place) return answer;
    const label = pickRandom(random, left.slice(0, 4)) as string;
    left = left.filter((other) => other !== label);
    return label;
  });
}

export function dragTheAnswerRules(quiz: Quiz<'Level4' | 'Level6' | 'Level8'>, child: QuizChild): Rules {
  const { state, stage, random, children: level } = quiz;
  const step = state.currentStep as Clip;
  const [quest, opt]: [Clip, Clip] = [step.child('quest'), step.child('opt')];
  const cards = cardsOf(opt);
  const dragObject = step.child(`Doption${child.letter}`);
  /** Liam's animals don't act in the question's picture: a clip of its own shows each with what it gives. */
  const finalAns = step.find('finalAns') as Actor<'foodanswer_anime'> | undefined;
  const showsHomes = child.name === 'jas';
  /** After the last press: the carried card is held by it, still lies where it was, or flies back. */
  let carried: 'held' | 'lies' | 'flies' = 'lies';

  function decideTest2(): void {
    if (state.questArray2.length > 0) drawQuestion();
    else backToClass();
  }

  function drawQuestion(): void {
    [state.currentQuest, state.questArray2] = drawRandom(random, state.questArray2);
    state.currentRightAns = state.currentQuest.replace('quest', 'ans');
    state.abc1 = false;
    quest.child('questMC').goTo(state.currentQuest);
    dealAround(random, state.currentRightAns as Answer, child).forEach((label, index) => {
      state[`cLabel${(index + 1) as 1 | 2 | 3 | 4 | 5}`] = label;
      cards[index]?.child('innerMC').goTo(label);
    });
    after(quiz, 10, askQuestion);
  }

  const askQuestion = () => ask(quiz, 'msg2', state.currentQuest);

  function backToClass(): void {
    hideBigHand(quiz);
    state.backToMainScreen = true;
    level.flash1.playFrom(1);
    after(quiz, 10, () => switchLevel(quiz, 2));
  }

  /** None for a distractor. */
  const answerAt = (label: string) => child.answers[label as Answer];

  function pickUp(card: Clip, point: Point): void {
    highlight(quiz, undefined);
    const label = labelOf(card);
    const protest = child.protests && label !== state.currentRightAns && answerAt(label)?.call;
    if (protest) playEffect(quiz, protest);
    card.visible = false;
    state.targetObject = card;
    state.canPick = false;
    carried = 'held';
    dragObject.child('innerMC').goTo(label);
    attachDragObject(quiz, dragObject, point);
  }

  const isRight = () => labelOf(dragObject) === state.currentRightAns;

  /** The right card counts as soon as it is seen on the question, any other one only if the press is there. */
  const isRightAt = (point: Point) => isRight() && isGiven(quiz, level.hitAns, point);

  function putDown(card: Clip, { point, byFinger }: PointerReport): void {
    if (isRightAt(point)) rightAns2();
    else if (carried === 'flies') return;
    else if (level.hitAns.isAt(point)) {
      wrongAns2();
      flyBack(card, point);
    } else {
      // a mouse has the card always with it: only a second click where it was taken is meant for it
      carried = dragObject.isAt(point) && (byFinger || state.takenAt) ? 'held' : 'lies';
    }
  }

  /** The card goes back after a tap beside it, and after any press on another one, which is wanted in exchange. */
  function letGo({ point, pressedAt, isTap }: PointerReport): void {
    const { dragObject: inHand, targetObject: card } = state;
    if (!inHand || !card || carried === 'flies') return;
    const isOnOther = cards.some((other) => other.isInSight && other.isAt(pressedAt));
    const goesBack = carried === 'held' ? isOnOther && isTap : isTap || (isOnOther && !isRightAt(point));
    if (goesBack) flyBack(card, point);
  }

  function flyBack(card: Clip, from: Point): void {
    carried = 'flies';
    carryTo(quiz, dragObject, from);
    stage.tweens
      .start(dragObject)
      .to(card.toStage({ x: 0, y: 0 }), 50)
      .call(() => onMotionFinish(card));
  }

  function endDrag(): void {
    stage.tweens.stop(dragObject);
    removeDragObject(quiz);
  }

  function onMotionFinish(card: Clip): void {
    endDrag();
    card.visible = true;
    state.canPick = true;
  }

  function wrongAns2(): void {
    reply(quiz, child);
    if (!losePoints(quiz, 2)) return;
    level.wrongstar.x = level.hitAns.x;
    level.wrongstar.playFrom(1);
    playEffect(quiz, 'negative');
  }

  function rightAns2(): void {
    endDrag();
    state.abc1 = true;
    if (!finalAns) quest.child('questMC').goTo(state.currentRightAns);
    const answer = answerAt(state.currentRightAns);
    if (answer?.greets) playEffect(quiz, answer.call);
    quest.playFrom(1);
    opt.play();
  }

  function putAway(clip: Clip | undefined): void {
    if (!clip) return;
    clip.visible = false;
    clip.goTo(0);
  }

  function showFinalAns(): void {
    putAway(quest);
    if (!finalAns) return;
    finalAns.visible = true;
    finalAns.playFrom(1);
  }

  /** The pop-up has closed, but the right card comes out again in the question's place, with its animal at home. */
  function showAtHome(card: Clip): void {
    card.child('innerMC').goTo(`${state.currentRightAns}1`);
    Object.assign(card, opt.fromStage(level.hitAns), { alpha: 1, scaleX: 1.85, scaleY: 1.85 });
    popUp(quiz, card, 0.5);
  }

  function test2Done(): void {
    praise(quiz, child);
    putAway(finalAns ?? quest);
    if (showsHomes && state.targetObject) showAtHome(state.targetObject);
  }

  function testNextQuest(): void {
    const laughs = state.questArray2.length > 0 && random.next() < 0.5;
    rejoice(quiz, laughs ? 'laugh' : 'clap', laughs ? child.laugh : clapping, test2NextQuest);
    const card = state.targetObject;
    if (showsHomes && card) after(quiz, happyTicks - 7, () => shrinkAway(quiz, card));
  }

  function test2NextQuest(): void {
    // unseen, like the others in the closed pop-up
    if (state.targetObject) Object.assign(state.targetObject, { visible: true, alpha: 0 });
    decideTest2();
  }

  return {
    setInitState() {
      beginQuiz(quiz, child, `${child.name}4`, 'give_intro');
      state.questArray2 = Object.keys(child.answers).map((answer) => answer.replace('ans', 'quest'));
      putAway(quest);
      putAway(finalAns);
    },
    heldUp() {
      if (!takeBack(quiz)) return;
      putAway(quest);
      opt.goTo(0);
      after(quiz, 10, askQuestion);
    },
    callbacks: {
      decideTest2,
      showQuestion: () => popUp(quiz, quest),
      askedQuest() {
        opt.playFrom(1);
        playEffect(quiz, 'iconAppear2');
      },
      showFinalAns,
      test2Done,
      testNextQuest,
      playersTurn: () => playersTurn(quiz),
    },
    onMouseDown(report) {
      const card = cardAt(quiz, cards, report.point);
      if (card) pickUp(card, report.point);
      else if (state.dragObject && state.targetObject) putDown(state.targetObject, report);
      else return false;
      return true;
    },
    /** Another card is wanted in exchange only once this one was moved: before, the rest of the hand is still landing. */
    get goals() {
      return state.takenAt ? [level.hitAns] : [level.hitAns, ...cards];
    },
    /** A thumb that holds the tablet may have taken a wrong one, while the other hand plays. */
    get alternatives() {
      return isRight() ? [] : cards;
    },
    onMouseUp: letGo,
    onMouseMove: ({ point }) => highlight(quiz, cardAt(quiz, cards, point)),
  };
}
