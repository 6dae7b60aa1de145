/*
 * Runs the farm lesson through two tables that take turns: what the player can do, and the
 * callbacks that carry the scene on. A carry or a tap poses the class and may store the coming
 * step in state.nextActionT; a later callback shows it through teacherWaits, or names a hint
 * itself. Cow, pig and sheep go the same round: from the set to the teacher, an answer, praise,
 * then from her hand to the child who named the animal. Liam's test paper ends the lesson.
 */
import type { FarmCallback } from '../../../library/story/classroom.ts';
import { closeBubble, showHint } from '../../rules/hints.ts';
import { after, celebrate } from '../../rules/timers.ts';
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
  watchCalmly,
} from './class.ts';

/** Cow, pig and sheep: the teacher holds each one up, a child names it and puts it into the toy farm. Liam is tested. */
export function farmLesson(classroom: Classroom): Lesson<FarmCallback> {
  const { state, children: room } = classroom;
  const { baby2, jas2, liam2, bubbleH, hitAnim, toy22 } = room;

  /** Rilou's bubble opens at once, on a thought that asks for nothing. */
  function think(thought: 'think1' | 'think2'): void {
    // One label serves three places: 'think1' is stored as Rilou's next action, is the label her
    // clip goes to and is the picture in her bubble. The farm's actions have no entry of that
    // name, so the thought unlocks nothing.
    state.nextActionH = thought;
    baby2.goTo(thought);
    bubbleH.child('hint').goTo(thought);
    bubbleH.playFrom(1);
  }

  // The class has to come back to rest between two animals, because the child who has just been
  // given one is still at a label such as 'Dcow'.
  function goOnWith(hint: 't_Dpig' | 't_Dsheep'): void {
    pose(classroom, allAtRest);
    showHint(classroom, 'T', hint);
  }

  return {
    begin: () => showHint(classroom, 'T', 't_Dtoy12'),
    actions: {
      t_Dtoy12: { press: room.toy12, showPress: 'pick_toy12', carry: room.Dtoy12, ...toRug(classroom, toy22, 't_Dcow') },

      t_Dcow: { ...fromSet(toy22, room.Dcow), ...toTeacher(classroom, 'Dcow', 't_baby1') },
      t_baby1: answer(classroom, baby2, { baby: 'say_cow', teacher: 'normal_cow' }),
      h_Dcow: { ...fromTeacher(classroom, hitAnim, room.Dcow), onto: baby2, showGoal: 'baby2', done: () => baby2.goTo('Dcow') },

      t_Dpig: { ...fromSet(toy22, room.Dpig), ...toTeacher(classroom, 'Dpig', 't_baby2') },
      t_baby2: answer(classroom, baby2, { baby: 'say_my_piggy', liam: 'raise_hand', teacher: 'normal_pig' }, () => {
        // Rilou's answer isn't accepted, so the turn passes to Liam. toTeacher had stored
        // 't_baby2', and without this line the next hint would ask Rilou again.
        state.nextActionT = 't_liam1';
      }),
      t_liam1: answer(classroom, liam2, { liam: 'say_pig', teacher: 'normal_pig' }),
      l_Dpig: { ...fromTeacher(classroom, hitAnim, room.Dpig), onto: liam2, showGoal: 'liam2', done: () => liam2.goTo('Dpig') },

      t_Dsheep: { ...fromSet(toy22, room.Dsheep), ...toTeacher(classroom, 'Dsheep', 't_jas1') },
      t_jas1: answer(classroom, jas2, { jas: 'say_sheep', baby: 'normal', teacher: 'normal_sheep' }),
      j_Dsheep: {
        ...fromTeacher(classroom, hitAnim, room.Dsheep),
        onto: jas2,
        showGoal: 'jas2',
        done: () => jas2.goTo('Dsheep'),
      },

      t_DtestPaperL: {
        ...fromPile(classroom),
        onto: room.teacher2,
        showGoal: 'teacher2',
        glidesTo: inHand.teachersPaper,
        // The paper makes two trips: from the pile to the teacher here, then out of her hand to
        // Liam in l_DtestPaperT, which liamTestpaper asks for.
        done: () => pose(classroom, { children: 'look_teacher', teacher: 'testLiam' }),
      },
      l_DtestPaperT: {
        ...fromTeacher(classroom, room.hitPaperL, room.DtestPaper),
        showPress: 'test_liam',
        as: 'held',
        onto: liam2,
        showGoal: 'liam2',
        glidesTo: inHand.liamsPaper,
        done() {
          liam2.goTo('normal_testPaper');
          showHint(classroom, 'L', 'l_testPaper');
        },
      },
      l_testPaper: takeTest(classroom, room.hitPaperL2, 'test_liam2', 5),
    },

    story: {
      watIsDisCow() {
        think('think1');
        pose(classroom, { jas: 'raise_hand', liam: 'raise_hand', teacher: 'normal_cow' });
      },
      think1Done_Step2() {
        closeBubble(classroom, 'H');
        pose(classroom, { baby: 'raise_hand', teacher: 'say_rilou' });
      },
      rilouSaidCow() {
        // From here Rilou looks about calmly, with her waiting time back at 0; choose had switched
        // this off when the lesson was picked.
        watchCalmly(classroom);
        baby2.goTo('look_teacher');
        after(classroom, 10, () => pose(classroom, { teacher: 'brilliant' }));
      },
      watIsDisPig() {
        think('think2');
        pose(classroom, { jas: 'think', liam: 'think', teacher: 'normal_pig' });
      },
      think2Done() {
        closeBubble(classroom, 'H');
        baby2.goTo('laugh1');
        // nextActionT has been 't_baby2' since the pig reached the teacher, so the hint after the
        // laughter asks for Rilou's answer.
        celebrate(classroom, { loop: ['laugh'] }, () => teacherWaits(classroom, { baby: 'normal' }));
      },
      rilouMyPig() {
        pose(classroom, { baby: 'look_teacher', jas: 'laugh1', liam: 'laugh', teacher: 'normal_pig' });
        celebrate(classroom, { once: ['jasLaugh', 'liamLaugh'] }, () =>
          pose(classroom, { children: 'look_teacher', teacher: 'no_pig' }),
        );
      },
      watIsDisSheep: () => teacherWaits(classroom, { children: 'normal', teacher: 'normal_sheep' }),
      liamTestpaper() {
        pose(classroom, { liam: 'normal', teacher: 'normal_paper' });
        showHint(classroom, 'L', 'l_DtestPaperT');
      },
      // Of the three OKs, Rilou's is the one that moves the story on: it shows 't_DtestPaperL',
      // stored by jasDroppedAnim, while Jas and Liam merely go back to rest.
      rilouOK: () => teacherWaits(classroom, { baby: 'normal', teacher: 'normal' }),
      jasOK: () => jas2.goTo('normal'),
      liamOK: () => liam2.goTo('normal'),
    },

    replies: {
      brillintRilou() {
        pose(classroom, { baby: 'normal', teacher: 'normal_cow' });
        showHint(classroom, 'H', 'h_Dcow');
      },
      rilouDroppedAnim: () => goOnWith('t_Dpig'),

      liamSaidAnimal() {
        liam2.goTo('look_teacher');
        after(classroom, 10, () => {
          pose(classroom, { baby: 'laughL', jas: 'laugh', teacher: 'laugh_pig' });
          celebrate(classroom, { loop: ['laugh'], once: ['jasLaugh', 'teacherLaugh'] }, () =>
            pose(classroom, { children: 'look_teacher', teacher: 'goodL' }),
          );
        });
      },
      goodLiam() {
        pose(classroom, { liam: 'normal', teacher: 'normal_pig' });
        showHint(classroom, 'L', 'l_Dpig');
      },
      liamDroppedAnim: () => goOnWith('t_Dsheep'),

      jasSaidAnimal() {
        jas2.goTo('look_teacher');
        after(classroom, 10, () => pose(classroom, { teacher: 'niceJ' }));
      },
      niceJas() {
        pose(classroom, { jas: 'normal', liam: 'normal', teacher: 'normal_sheep' });
        showHint(classroom, 'J', 'j_Dsheep');
      },
      // the farm is full: she praises them all, and they answer "OK"
      jasDroppedAnim() {
        pose(classroom, allAtRest);
        // Stored before the praise, because allIntelligent in rules.ts branches on it:
        // 't_DtestPaperL' makes the children answer with 'ok1' instead of clapping for the end of
        // the level.
        state.nextActionT = 't_DtestPaperL';
        after(classroom, 10, () => pose(classroom, { children: 'look_teacher', teacher: 'all_r_intelligent' }));
      },
    },
  };
}
