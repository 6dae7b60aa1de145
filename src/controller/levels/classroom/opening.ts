/*
 * Leads the morning from the children's arrival to the start of lessons. The player's actions and
 * the callbacks at the end of animations take turns: the children are carried to their seats and
 * the turtle to the rug, a knock brings the teacher, and greeting, prayer and turtle talk follow.
 * Many steps name their successor with showHint, while the door and the prayer write
 * state.nextActionH themselves. The people have one clip for standing and another for sitting, so
 * a finished carry calls a seat function to show the seated one.
 */
import type { LabelOf } from '../../../library/names.ts';
import type { OpeningCallback } from '../../../library/story/classroom.ts';
import { blank, showAt } from '../../clips.ts';
import { standAt } from '../../rules/characters.ts';
import { settling } from '../../rules/drag.ts';
import { actHint, showHint } from '../../rules/hints.ts';
import { after, celebrate } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import { allAtRest, type ClassActions, type Classroom, pose, watchCalmly } from './class.ts';

/** Each one sits down, and the thought bubble comes along. */
export function seats(classroom: Classroom) {
  const { baby2, jas2, liam2, teacher2 } = classroom.children;
  // These are functions so that nobody sits down until called: openingActions seats one person
  // after each carry, while comeBack in rules.ts seats all four at once. Rilou's takes a label
  // because she first sits down with the turtle and later returns without it.
  return {
    jas: () => standAt(classroom, 'J', jas2, 'normal', { x: 159.55, y: 243.55, scaleX: -1 }),
    baby: (label: LabelOf<'Mc_baby34sitting_4'>) => standAt(classroom, 'H', baby2, label, { x: 246.65, y: 188.05, scaleX: -1 }),
    liam: () => standAt(classroom, 'L', liam2, 'normal', { x: 551.15, y: 234.3 }),
    // her thoughts begin at her hair, above the sticks that she holds up, and stay beside the buttons
    teacher: () => standAt(classroom, 'T', teacher2, 'normal', { x: 373.8, y: 134.85 }),
  };
}

/** What the player does before the first lesson: seats, the door, the prayer and the clay turtle. */
export function openingActions(classroom: Classroom): ClassActions {
  const { state, children: room } = classroom;
  const { baby2, hitToy: rug, knock, teacher1, turtle1 } = room;
  const seat = seats(classroom);

  /** Whoever is set down glides to a seat, where the head is as large and in the same place as that of who then sits there. */
  const toSeat = (x: number, y: number) => ({ x, y, scale: 1.2 });

  // Shared by h_Dturtle and t_Dturtle, which both take the turtle out of Rilou's hands and differ
  // in where it goes. The const assertion keeps labels such as 'pick_turtle' as literal types, so
  // the spread still fits the action table.
  const turtleFromRilou = {
    press: room.hitPickTurtle,
    showPress: 'pick_turtle',
    carry: room.Dturtle,
    as: 'held',
    leaves: true,
    // Her clip changes to the label without the turtle as the carry begins, or the turtle would be
    // seen both in her hands and on its way.
    taken() {
      baby2.goTo('normal');
      state.waitingTimeH = 0;
    },
  } as const;

  // Both delays count from this call: the knock shows after 10 and the hand after 25, so the
  // knocking has 15 to itself before the player is pointed to the door.
  function knockAtDoor(): void {
    state.knockStart = true;
    state.nextActionH = 'open_door1';
    after(classroom, 10, () => {
      knock.visible = true;
      knock.playFrom(2);
    });
    after(classroom, 25, () => actHint(classroom, 'H'));
  }

  function letTeacherIn(): void {
    // Takes back what knockAtDoor set up (flag, next action, picture and sound) before the door
    // starts to move.
    state.knockStart = false;
    state.nextActionH = '';
    blank(knock);
    stopEffects(classroom, 'knock');
    room.door1.play();
    room.openingDoor.play();
    playEffect(classroom, 'doorOpen');
    standAt(classroom, 'T', teacher1, 'come_in');
    after(classroom, 10, () => {
      teacher1.child('t1').playFrom(1);
      playEffect(classroom, 'appear');
    });
  }

  return {
    j_jas1: {
      press: room.jas1,
      carry: room.Djas,
      onto: [room.hitJas2, rug],
      showGoal: 'drop_jas2',
      ...settling(classroom, toSeat(169, 374), () => {
        // The carried clip glides to (169, 374) at scale 1.2, and then jas2 appears at (159.55,
        // 243.55). The two points differ because they place different clips; change one and the
        // head will jump.
        seat.jas();
        showHint(classroom, 'H', 'h_baby1');
      }),
    },
    h_baby1: {
      press: room.baby1,
      carry: room.Dbaby,
      onto: [room.hitBaby2, rug],
      showGoal: 'drop_baby2',
      ...settling(classroom, toSeat(268, 312), () => {
        seat.baby('normal_turtle');
        showHint(classroom, 'L', 'l_liam1');
      }),
    },
    l_liam1: {
      press: room.liam1,
      carry: room.Dliam,
      onto: [room.hitLiam2, rug],
      showGoal: 'drop_liam2',
      ...settling(classroom, toSeat(526, 341), () => {
        seat.liam();
        showHint(classroom, 'H', 'h_Dturtle');
      }),
    },
    h_Dturtle: {
      ...turtleFromRilou,
      onto: [room.hitTurtle1, rug],
      showGoal: 'drop_turtle1',
      ...settling(classroom, { x: 320, y: 423, scale: 0.84 }, () => {
        showAt(turtle1, 'normal');
        baby2.goTo('normal');
        knockAtDoor();
      }),
    },
    open_door1: { press: room.door1, showPress: 'open_door1', done: letTeacherIn },
    t_teacher1: {
      press: teacher1,
      asked: () => watchCalmly(classroom),
      carry: room.Dteacher,
      onto: [room.hitTeacher2, rug],
      showGoal: 'drop_teacher2',
      ...settling(classroom, toSeat(394, 242), () => {
        seat.teacher();
        // Ends the calm watching that began when this step was asked for.
        watchCalmly(classroom, false);
        baby2.goTo('normal');
        after(classroom, 10, () => pose(classroom, { children: 'gud_mrng' }));
      }),
    },
    h_baby2: {
      press: baby2,
      showPress: 'baby2',
      asked: () => watchCalmly(classroom),
      done() {
        pose(classroom, { children: 'prayer', teacher: 'prayer' });
        playEffect(classroom, 'prayer');
      },
    },
    h_Dturtle1: {
      press: turtle1,
      carry: room.Dturtle,
      onto: baby2,
      showGoal: 'baby2',
      done: () => baby2.goTo('c_teacher'),
    },
    t_Dturtle: {
      ...turtleFromRilou,
      onto: room.teacher2,
      showGoal: 'teacher2',
      done: () => pose(classroom, { children: 'look_teacher', teacher: 'Dturtle' }),
    },
  };
}

/** How the morning goes on when an animation ends. */
export function openingStory(classroom: Classroom): Readonly<Record<OpeningCallback, () => void>> {
  const { state, children: room } = classroom;
  return {
    teacherCame() {
      // This is the second play of door1: the first, in letTeacherIn, opened it, and this one goes
      // with the closing sound.
      room.door1.play();
      playEffect(classroom, 'doorClose');
      room.teacher1.goTo('normal');
      showHint(classroom, 'T', 't_teacher1');
    },
    kidsSaidGMT: () => pose(classroom, { children: 'look_teacher', teacher: 'gud_mrng' }),
    letsPray() {
      pose(classroom, allAtRest);
      // actHint is given just the letter of the child, so the action has to be stored before the
      // delayed call reads it.
      state.nextActionH = 'h_baby2';
      after(classroom, 10, () => actHint(classroom, 'H'));
    },
    prayerDone() {
      stopEffects(classroom, 'prayer');
      pose(classroom, allAtRest);
      showHint(classroom, 'H', 'h_Dturtle1');
    },
    cTeacher() {
      // The label for baby takes precedence over the one for children, so Rilou has the turtle
      // again while the others look up; t_Dturtle then takes it from her.
      pose(classroom, { children: 'look_teacher', baby: 'normal_turtle', teacher: 'normal' });
      showHint(classroom, 'T', 't_Dturtle');
    },
    whichAnimal1: () => pose(classroom, { baby: 'say_turtle', jas: 'look_baby', liam: 'look_baby', teacher: 'look_babyTurtle' }),
    rilouSaidTurtle: () => pose(classroom, { children: 'look_teacher', teacher: 'good' }),
    teaherSaidGoodH() {
      showAt(room.turtle2, 0);
      pose(classroom, { children: 'clap', baby: 'laugh4', teacher: 'laugh' });
      celebrate(classroom, { loop: ['laugh', 'allClap'], once: ['teacherLaugh'] }, () =>
        pose(classroom, { children: 'look_teacher', teacher: 'lets_start_class' }),
      );
    },
  };
}
