/** Levels 4, 6 and 8: questions, each answered by carrying one of five cards to it. */
import type { Actor } from '../../../library/names.ts';
import { type Answer, type AnswerCard, distractorLabels } from '../../../library/story/quizzes.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { PointerReport } from '../../../stage/stage.ts';
import type { Point } from '../../../stage/transform.ts';
import type { Tween } from '../../../stage/tweens.ts';
import { popUp, shrinkAway } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { drawRandom, pickRandom, type Random } from '../../random.ts';
import { attachDragObject, doubleTap, follow, hideBigHand, isDoubleTap, liesOn, removeDragObject } from '../../rules/drag.ts';
import { after, afterFrames, happyTicks } from '../../rules/timers.ts';
import { switchLevel } from '../../screens/level.ts';
import { playEffect } from '../../sounds.ts';
import type { QuizChild } from './children.ts';
import { cardAt, cardsOf, highlight, isTap, labelOf, type PressStart, takesAgain } from './pointer.ts';
import { ask, beginQuiz, clapping, losePoints, playersTurn, praise, type Quiz, rejoice, reply, takeBack } from './quiz.ts';

/** The labels of the five cards: the answer anywhere, and four that are wrong, each drawn from the first four of what is left. */
function dealAround(random: Random, answer: Answer, { answers }: QuizChild): string[] {
  const place = Math.floor(random.next() * 5);
  const right: readonly string[] = [answer, ...(answers[answer] as AnswerCard[])];
  let left = [...Object.keys(answers), ...distractorLabels].filter((label) => !right.includes(label));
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
  let flightBack: Tween | undefined;
  /** A press beside the question. The card goes back if it proves to be a tap, or was on another card, which is wanted in exchange. */
  let pressBeside: (PressStart & { card: Clip; isExchange: boolean }) | undefined;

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

  function pickUp(card: Clip, point: Point): void {
    highlight(quiz, undefined);
    const label = labelOf(card);
    const protest = label !== state.currentRightAns && child.protests?.[label as Answer];
    if (protest) playEffect(quiz, protest);
    card.visible = false;
    state.targetObject = card;
    state.canPick = false;
    dragObject.child('innerMC').goTo(label);
    attachDragObject(quiz, dragObject, point);
  }

  const isRight = () => labelOf(dragObject) === state.currentRightAns;

  /** The right card counts as soon as it is seen on the question, any other one only if the press is there. */
  const isAnswer = (point: Point) => level.hitAns.isAt(point) || (isRight() && liesOn(quiz, dragObject, level.hitAns));

  function putDown(card: Clip, report: PointerReport): void {
    const { point, byFinger } = report;
    const time = state.dragTime;
    pressBeside = undefined;
    if (isDoubleTap(quiz)) return;
    if (isRight() && isAnswer(point)) rightAns2();
    else if (flightBack) return;
    else if (isAnswer(point)) {
      wrongAns2();
      flyBack(card, point, time);
    } else {
      const isOnOther = cards.some((other) => other.isInSight && other.isAt(point));
      const isHeld = takesAgain(quiz, card, report);
      if (isOnOther || !isHeld) pressBeside = { card, point, time, isExchange: isOnOther && !(byFinger && isHeld) };
    }
  }

  /** A wrist that lands before the finger, or a finger that carries the card on, is no tap. */
  function letGo({ point }: PointerReport): void {
    if (!pressBeside) return;
    const { card, time, isExchange } = pressBeside;
    const goesBack = isTap(quiz, pressBeside, point) || (isExchange && !(isRight() && isAnswer(point)));
    pressBeside = undefined;
    if (goesBack) flyBack(card, point, time);
  }

  /** `time` is when the press came that sends the card back. */
  function flyBack(card: Clip, from: Point, time: number): void {
    follow(dragObject, from);
    flightBack = stage.tweens.start(dragObject).to(card.toStage({ x: 0, y: 0 }), 50);
    flightBack.call(() => card.onStage && onMotionFinish(card, time));
  }

  function endDrag(): void {
    flightBack?.stop();
    flightBack = undefined;
    removeDragObject(quiz);
  }

  function onMotionFinish(card: Clip, time: number): void {
    endDrag();
    card.visible = true;
    // the second half of a double tap doesn't pick up the card that lies there
    afterFrames(quiz, doubleTap - (state.dragTime - time), () => {
      state.canPick = true;
    });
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
    const greeting = child.greetings?.[state.currentRightAns as Answer];
    if (greeting) playEffect(quiz, greeting);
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
      return true;
    },
    isAnswer,
    onMouseUp: letGo,
    onMouseMove: ({ point }) => highlight(quiz, cardAt(quiz, cards, point)),
  };
}
