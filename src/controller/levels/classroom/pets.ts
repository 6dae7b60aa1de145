/*
 * Plays the pet lesson, whose order is drawn by lot: randomSpinHint picks a spin, the player taps
 * the wheel, and the label it stops at decides which pet the teacher asks for. A pet goes from the
 * wheel to her, is talked about, then goes to its child, whose drop leads to the next draw.
 * state.nextActionT carries the coming step from actions to callbacks. randomCnt counts the draws
 * and loopCnt1 the laps of the current spin; together they start the interlude with the book. When
 * no spin is left, Rilou gets the test paper.
 */
import type { LabelOf } from '../../../library/names.ts';
import type { PetCallback } from '../../../library/story/classroom.ts';
import type { Clip } from '../../../stage/clip.ts';
import { flyHome } from '../../clips.ts';
import type { Hint } from '../../context.ts';
import { pickRandom } from '../../random.ts';
import { closeBubble, showHint } from '../../rules/hints.ts';
import { after, afterFrames, celebrate } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import {
  allAtRest,
  answer,
  type ClassAction,
  type Classroom,
  fromPile,
  fromTeacher,
  inHand,
  type Lesson,
  pose,
  takeTest,
  teacherWaits,
  toTeacher,
  watchCalmly,
} from './class.ts';

type TeacherHint = Hint<'Level2', 'T'>;

/** a spin for each child: Liam's rabbit, Jas's mouse, Rilou's dog */
const spins = ['t_spinL', 't_spinJ', 't_spinH'] as const;

/** What the teacher asks for, by the label at which the wheel has stopped. */
const petAt: Readonly<Record<string, TeacherHint>> = {
  liamRabbit: 't_Drabbit',
  jasMouse: 't_Dmouse',
  babyParrot: 't_Ddog',
} satisfies { [Label in LabelOf<'petspin01liam'>]?: TeacherHint };

/** Rabbit, mouse and dog, as the wheel gives them. In the second spin Rilou reads a book instead. Rilou is tested. */
export function petLesson(classroom: Classroom): Lesson<PetCallback> {
  const { state, children: room } = classroom;
  const { baby2, jas2, liam2, hitAnim, toy33 } = room;
  const wheel = toy33.child('t1');

  /** The next spin, at random; after the last one the test paper. */
  function randomSpinHint(): void {
    // Draws among the spins still in randArray, then strikes out the one drawn, so none comes
    // twice. With 't_spinJ' and 't_spinH' left, drawing 't_spinJ' leaves 't_spinH'. An empty list
    // yields no spin, and the fallback below asks for the test paper.
    const spin = pickRandom(
      classroom.random,
      spins.filter((hint) => state.randArray.includes(hint)),
    );
    state.randArray = state.randArray.filter((other) => other !== spin);
    state.randomCnt++;
    pose(classroom, { teacher: 'normal' });
    showHint(classroom, 'T', spin ?? 't_DtestPaperH');
  }

  function restAndSpin(): void {
    pose(classroom, allAtRest);
    randomSpinHint();
  }

  /** In the second spin Rilou's mind wanders to her book. The teacher's hint is put aside, so the wheel turns on until it is back. */
  function thinkSpinBook(): void {
    // Kept in nextAction1 because rilouSaidSorry has to put the same spin back, for example
    // 't_spinH', once the book is dealt with.
    state.nextAction1 = state.nextActionT;
    state.nextActionT = '';
    baby2.goTo('thinkB');
    showHint(classroom, 'H', 'think_book');
  }

  // One object serves the three spin actions: the key tells whose spin it is, while the handling
  // is the same.
  const spin: ClassAction = {
    press: toy33,
    asked: () => watchCalmly(classroom),
    done() {
      watchCalmly(classroom, false);
      // Starting one frame further on gets the wheel off the frame at which it last stopped.
      wheel.playFrom(wheel.currentFrame + 1);
      playEffect(classroom, 'rotation', true);
      pose(classroom, { children: 'look_spin', teacher: 'normal' });
    },
  };

  function fromWheel(pet: 'rabbit' | 'mouse' | 'dog', carry: Clip) {
    return {
      press: wheel.child(pet),
      carry,
      leaves: true,
      // Two children of the wheel belong to a pet: 'rabbit' takes the press, and 'rabbit1' is
      // hidden once the carry starts, so the pet isn't seen in two places.
      taken() {
        wheel.child(`${pet}1`).visible = false;
        state.cAnim = pet;
      },
    };
  }

  /** After a child's answer the teacher will ask for this. */
  const then = (hint: TeacherHint) => () => {
    // This merely stores the step; the hint comes with a later callback. After Liam's answer
    // 't_rabbit' is stored, and goodLiam shows it through teacherWaits.
    state.nextActionT = hint;
  };
  const holdingPet = { teacher: 'normal_spinAnim' } as const;
  const watIsDisSpin = () => teacherWaits(classroom, holdingPet);

  return {
    begin() {
      // The constant itself can be assigned, since randomSpinHint replaces randArray with a
      // filtered copy and leaves spins as it was.
      state.randArray = spins;
      randomSpinHint();
    },
    actions: {
      t_spinL: spin,
      t_spinJ: spin,
      t_spinH: spin,

      t_Drabbit: { ...fromWheel('rabbit', room.Drabbit), ...toTeacher(classroom, 'can_u_tell', 't_liam3') },
      t_liam3: answer(classroom, liam2, { liam: 'say_rabbit', ...holdingPet }, then('t_rabbit')),
      t_rabbit: {
        ...fromTeacher(classroom, hitAnim, room.Drabbit),
        onto: liam2,
        showGoal: 'liam2',
        done: () => pose(classroom, { liam: 'drop_rabbit', teacher: 'normal' }),
      },

      t_Dmouse: { ...fromWheel('mouse', room.Dmouse), ...toTeacher(classroom, 'Dmouse', 't_jas3') },
      t_jas3: answer(classroom, jas2, { jas: 'say_black_rabbit', ...holdingPet }, then('t_baby6')),
      t_baby6: answer(classroom, baby2, { baby: 'no', ...holdingPet }, () => {
        playEffect(classroom, 'rilouNo');
        // The mouse goes round the class before it is given away: nextActionT runs from 't_jas3'
        // to 't_baby6', 't_liam4' and at last 't_mouse', when Jas gets it although her answer was
        // wrong.
        state.nextActionT = 't_liam4';
      }),
      t_liam4: answer(classroom, liam2, { liam: 'no', ...holdingPet }, () => {
        playEffect(classroom, 'noLiam');
        state.nextActionT = 't_mouse';
      }),
      t_mouse: {
        ...fromTeacher(classroom, hitAnim, room.Dmouse),
        onto: jas2,
        showGoal: 'jas2',
        done: () => pose(classroom, { jas: 'drop_mouse', teacher: 'normal' }),
      },

      t_Ddog: { ...fromWheel('dog', room.Ddog), ...toTeacher(classroom, 'Ddog', 't_baby5') },
      t_baby5: answer(classroom, baby2, { baby: 'say_parrot', ...holdingPet }, then('t_dog')),
      t_dog: {
        ...fromTeacher(classroom, hitAnim, room.Ddog),
        onto: baby2,
        showGoal: 'baby2',
        done: () => pose(classroom, { baby: 'drop_dog', teacher: 'normal' }),
      },

      h_Dbook: { press: room.book, carry: room.Dbook, onto: baby2, showGoal: 'baby2', done: () => baby2.goTo('Dbook') },

      t_DtestPaperH: {
        ...fromPile(classroom),
        onto: baby2,
        showGoal: 'baby2',
        glidesTo: inHand.rilousPaper,
        // This paper goes straight from the pile to Rilou. The teacher speaks after a pause, and
        // the hint to tap the paper waits until yesTeacher.
        done() {
          pose(classroom, { baby: 'DtestPaper', teacher: 'normal' });
          after(classroom, 10, () => pose(classroom, { teacher: 'ready_rilou' }));
        },
      },
      h_testPaper: takeTest(classroom, room.hitPaperH, 'test_rilou', 3),
    },

    story: {
      spinDone() {
        state.loopCnt1 = 0;
        stopEffects(classroom, 'rotation');
        // The label where the wheel stands is turned into the next request: 'jasMouse' gives
        // 't_Dmouse'. No label, or one missing from petAt, gives an empty action. This has to come
        // before teacherWaits, which shows what is stored.
        state.nextActionT = petAt[wheel.currentLabel ?? ''] ?? '';
        teacherWaits(classroom, { teacher: 'normal' });
      },
      watIsDisSpin,
      CanUTell: watIsDisSpin,
      saidSpinAnimal: () => pose(classroom, { baby: 'look_teacher', teacher: 'goodRilou' }),
      whoKnows: () => teacherWaits(classroom, { baby: 'normal', ...holdingPet }),
      rilouSaidNo: () => teacherWaits(classroom, { baby: 'look_teacher', ...holdingPet }),
      actionDoneL: () => pose(classroom, { liam: 'look_teacher', teacher: 'say_mouse' }),

      lapSpun() {
        state.loopCnt1++;
        // The book comes up at the end of the first lap of the second spin. Testing for exactly 1
        // keeps it from starting again: while Rilou is busy the wheel turns on and the count goes
        // to 2, 3 and so forth, until spinDone sets it back to 0.
        if (state.randomCnt === 2 && state.loopCnt1 === 1) thinkSpinBook();
      },
      thinkBDone() {
        closeBubble(classroom, 'H');
        baby2.goTo('normal');
        showHint(classroom, 'H', 'h_Dbook');
      },
      scoldBaby() {
        // she holds it out first
        afterFrames(classroom, 7, () => flyHome(classroom, room.book, inHand.rilousBook));
        pose(classroom, { baby: 'say_sorry', teacher: 'normal' });
      },
      rilouSaidSorry() {
        pose(classroom, { baby: 'normal', teacher: 'normal' });
        // Looking the stored value up in spins, rather than assigning it directly, narrows it to a
        // spin hint; a value that isn't one becomes the empty action.
        state.nextActionT = spins.find((hint) => hint === state.nextAction1) ?? '';
        // one more lap
        state.loopCnt1 = 2;
      },

      readyRilou: () => pose(classroom, { baby: 'yes_teacher', teacher: 'normal' }),
      yesTeacher() {
        pose(classroom, { baby: 'normal_testPaper', teacher: 'normal' });
        showHint(classroom, 'H', 'h_testPaper');
      },
    },

    replies: {
      liamSaidAnimal: () => pose(classroom, { liam: 'look_teacher', teacher: 'correct_liam' }),
      goodLiam: () => teacherWaits(classroom, { liam: 'normal', ...holdingPet }),
      liamDroppedAnim: randomSpinHint,

      jasSaidAnimal() {
        pose(classroom, { baby: 'laugh5', jas: 'look_teacher', liam: 'laugh' });
        celebrate(classroom, { loop: ['laugh'], once: ['liamLaugh'] }, () =>
          pose(classroom, { children: 'look_teacher', teacher: 'no_spinAnim' }),
        );
      },
      jasDroppedAnim: restAndSpin,

      brillintRilou: () => teacherWaits(classroom, { baby: 'normal', ...holdingPet }),
      rilouDroppedAnim: restAndSpin,
    },
  };
}
