/*
 * Runs the animal puzzle lesson as three linked tables: what the player can press and carry, what
 * happens when a story animation ends, and how the class reacts to an answer or a placed piece.
 * Each round goes from a stick brought to the teacher, through a child's spoken answer, to a piece
 * carried from the set to that child. The tables drive each other by name: a hint or
 * `state.nextActionT` names an entry in `actions`, so renaming a key means changing the strings
 * that point to it. The lesson ends with a test paper for Jas.
 */
import type { WildCallback } from '../../../library/story/classroom.ts';
import { flyHome } from '../../clips.ts';
import { showHint } from '../../rules/hints.ts';
import { after, celebrate, everybodyLaughs } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import {
  allAtRest,
  answer,
  type Classroom,
  fromPile,
  fromSet,
  fromTeacher,
  inHand,
  type Lesson,
  pose,
  takeTest,
  teacherWaits,
  toRug,
  toTeacher,
} from './class.ts';

/** in the order in which they are placed */
const pieces = ['lion', 'tiger', 'elephant'] as const;

/** Lion, tiger and elephant: the teacher shows each on a stick, a child names it and puts it into the puzzle. Jas is tested. */
export function wildLesson(classroom: Classroom): Lesson<WildCallback> {
  const { state, children: room } = classroom;
  const { baby2, jas2, liam2, stickL, stickT, stickE, toy21, toy31 } = room;

  /** The puzzle shows the pieces before this one. The child's clip shows it, too, as it leaves her hand. */
  function place(piece: (typeof pieces)[number]): void {
    // For 'tiger' the index is 1, so `slice(1)` hides the tiger and the elephant and leaves the
    // lion in sight. This works only while `pieces` stays in placing order.
    toy31.goTo('all_animals');
    for (const missing of pieces.slice(pieces.indexOf(piece))) toy31.child(missing).visible = false;
    state.currentAnimal = toy31.child(piece);
  }

  return {
    begin: () => showHint(classroom, 'T', 't_Dtoy11'),
    actions: {
      t_Dtoy11: { press: room.toy11, showPress: 'pick_toy11', carry: room.Dtoy11, ...toRug(classroom, toy21, 't_DstickL') },

      t_DstickL: { press: stickL, showPress: 'pick_stickL', carry: room.DstickL, ...toTeacher(classroom, 'DstickL', 't_liam2') },
      t_liam2: answer(classroom, liam2, { liam: 'say_lion', teacher: 'normal_stickL' }),
      l_Dlion: {
        ...fromSet(toy21, room.Dlion),
        onto: liam2,
        showGoal: 'liam2',
        done() {
          // The puzzle is set before Liam's own clip changes, so `currentAnimal` already names the
          // lion when his 'Dlion' pose begins. The other two children follow the same order.
          place('lion');
          liam2.goTo('Dlion');
        },
      },

      t_DstickT: { press: stickT, showPress: 'pick_stickT', carry: room.DstickT, ...toTeacher(classroom, 'DstickT', 't_baby3') },
      t_baby3: answer(classroom, baby2, { baby: 'say_leopard', teacher: 'normal_stickT' }, () => {
        // The answer here is the leopard, so the question passes to Jas with the tiger stick still
        // in the teacher's hand. No new stick is fetched between the two answers.
        state.nextActionT = 't_jas2';
      }),
      t_jas2: answer(classroom, jas2, { jas: 'say_tiger', teacher: 'normal_stickT' }),
      j_Dtiger: {
        ...fromSet(toy21, room.Dtiger),
        onto: jas2,
        showGoal: 'jas2',
        done() {
          place('tiger');
          jas2.goTo('Dtiger');
        },
      },

      t_DstickE: { press: stickE, showPress: 'pick_stickE', carry: room.DstickE, ...toTeacher(classroom, 'DstickE', 't_baby4') },
      t_baby4: answer(classroom, baby2, { baby: 'say_elephant', teacher: 'normal_stickE' }, () =>
        stopEffects(classroom, 'laugh'),
      ),
      h_Delephant: {
        ...fromSet(toy21, room.Delephant),
        onto: baby2,
        showGoal: 'baby2',
        done() {
          place('elephant');
          baby2.goTo('Delephant');
        },
      },
      t_DstickE1: {
        ...fromTeacher(classroom, room.hitE, room.DstickE),
        showPress: 'pickE',
        onto: baby2,
        showGoal: 'baby2',
        // The stick changes hands in one pose: the baby's label gains it while the teacher's drops
        // it. From here on it belongs to the baby, which is why it later flies home from her hand.
        done: () => pose(classroom, { baby: 'DstickE', teacher: 'normal' }),
      },

      t_DtestPaperJ: {
        ...fromPile(classroom),
        onto: jas2,
        showGoal: 'jas2',
        glidesTo: inHand.jasPaper,
        done() {
          // Jas's label must follow the spread, because later keys win: put first, it would be
          // lost to any resting label for her in `allAtRest`.
          pose(classroom, { ...allAtRest, jas: 'normal_testPaper' });
          showHint(classroom, 'J', 'j_testPaper');
        },
      },
      j_testPaper: takeTest(classroom, room.hitPaperJ, 'test_jas', 7),
    },

    story: {
      watIsDisLStick: () => teacherWaits(classroom, { liam: 'normal', teacher: 'normal_stickL' }),
      watIsDisTStick: () => teacherWaits(classroom, { baby: 'normal', teacher: 'normal_stickT' }),
      rilouSaidLeopard: () => pose(classroom, { baby: 'look_teacher', teacher: 'no_leopard' }),
      noLeopardT: () => teacherWaits(classroom, { teacher: 'normal_stickT' }),
      watIsDisEStick() {
        // This laugh goes on while the class waits for the baby; the callback passed to `t_baby4`
        // stops it by the same name.
        playEffect(classroom, 'laugh');
        teacherWaits(classroom, { baby: 'raise_laugh', teacher: 'normal_stickE' });
      },
      rilouSaidElephant: () => pose(classroom, { baby: 'look_teacher', teacher: 'good_stickE' }),
      stickERilou() {
        // The lion and tiger sticks fly home from the teacher's hand, but this one starts from
        // Rilou's, since `t_DstickE1` gave it to her.
        flyHome(classroom, stickE, inHand.rilousElephant);
        pose(classroom, { children: 'laugh', baby: 'laugh3', teacher: 'laugh' });
        celebrate(classroom, everybodyLaughs, () => {
          pose(classroom, allAtRest);
          // The next action is set before the teacher speaks, so it is already in place when her
          // 'great_kids' clip, started 10 ticks later, comes to its end.
          state.nextActionT = 't_DtestPaperJ';
          after(classroom, 10, () => pose(classroom, { teacher: 'great_kids' }));
        });
      },
    },

    replies: {
      liamSaidAnimal() {
        liam2.goTo('look_teacher');
        after(classroom, 10, () => pose(classroom, { teacher: 'good_lion' }));
      },
      goodLiam() {
        flyHome(classroom, stickL, inHand.teachersLion);
        pose(classroom, { liam: 'normal', teacher: 'normal' });
        // Liam gets his piece as soon as the stick is away, and the clapping waits until he has
        // placed it. With Jas it is the other way round: she is applauded first and gets her hint
        // when that ends.
        showHint(classroom, 'L', 'l_Dlion');
      },
      liamDroppedAnim() {
        pose(classroom, { baby: 'clap1', jas: 'clap', teacher: 'laugh' });
        celebrate(classroom, { loop: ['allClap'], once: ['teacherLaugh'] }, () => {
          pose(classroom, { baby: 'look_teacher', jas: 'look_teacher', teacher: 'normal' });
          showHint(classroom, 'T', 't_DstickT');
        });
      },

      jasSaidAnimal: () => pose(classroom, { jas: 'look_teacher', teacher: 'good_stickT' }),
      niceJas() {
        flyHome(classroom, stickT, inHand.teachersTiger);
        pose(classroom, { children: 'clap', jas: 'laugh', teacher: 'laugh' });
        celebrate(classroom, { loop: ['allClap'], once: ['teacherLaugh', 'jasLaugh'] }, () => {
          pose(classroom, allAtRest);
          showHint(classroom, 'J', 'j_Dtiger');
        });
      },
      jasDroppedAnim() {
        pose(classroom, allAtRest);
        showHint(classroom, 'T', 't_DstickE');
      },

      brillintRilou() {
        // The teacher keeps the elephant stick through the praise and the placing, because
        // `t_DstickE1` still has to take it from her.
        pose(classroom, { baby: 'laugh2', teacher: 'normal_stickE' });
        celebrate(classroom, { loop: ['laugh'] }, () => {
          baby2.goTo('normal');
          showHint(classroom, 'H', 'h_Delephant');
        });
      },
      rilouDroppedAnim() {
        pose(classroom, { children: 'normal', teacher: 'normal_stickE' });
        showHint(classroom, 'T', 't_DstickE1');
      },
    },
  };
}
