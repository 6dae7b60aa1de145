/*
 * Joins the opening and the three lessons into one set of rules for the level. Actions and story
 * callbacks are merged into flat tables, while the replies that lessons share are sent to the
 * lesson named by state.currentToy. state.backToMainScreen decides whether the class begins with
 * the children's arrival or resumes with everybody seated, and state.hudArray tells which lessons
 * remain. The chooser sets currentToy, and the end of its banner starts the lesson.
 */
import { type ClassroomCallback, type LessonCallback, lessonCallbacks } from '../../../library/story/classroom.ts';
import { blank } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { standAt } from '../../rules/characters.ts';
import { showHint, showNextHint } from '../../rules/hints.ts';
import { after, celebrate, everybodyLaughs } from '../../rules/timers.ts';
import { playEffect } from '../../sounds.ts';
import { pressChooser, showChooser } from './chooser.ts';
import { allAtRest, type Classroom, pose, teacherWaits } from './class.ts';
import { farmLesson } from './farm.ts';
import { openingActions, openingStory, seats } from './opening.ts';
import { petLesson } from './pets.ts';
import { wildLesson } from './wild.ts';

/** Level 2: the morning in class and its three lessons. The room is built anew after each lesson's quizzes. */
export function classroomRules(classroom: Classroom): Rules {
  const { state, children: room } = classroom;
  const [wild, farm, pets] = [wildLesson(classroom), farmLesson(classroom), petLesson(classroom)];
  const lesson = () => state.currentToy && { toy1: wild, toy2: farm, toy3: pets }[state.currentToy];
  // The lesson is looked up when the reply is called, since currentToy changes after these rules
  // are built. 'liamDroppedAnim' asks for the sheep in the farm lesson but draws a spin in the pet
  // lesson; a reply that the current lesson lacks does nothing.
  const replies = Object.fromEntries(lessonCallbacks.map((name) => [name, () => lesson()?.replies[name]?.()]));

  function arrive(): void {
    blank(room.turtle2);
    standAt(classroom, 'J', room.jas1, 'normal');
    standAt(classroom, 'H', room.baby1, 'normal_turtle');
    standAt(classroom, 'L', room.liam1, 'normal');
  }

  function comeBack(): void {
    const seat = seats(classroom);
    seat.jas();
    seat.baby('normal');
    seat.liam();
    seat.teacher();
    room.flash1.playFrom('ani1');
  }

  /** The teacher offers another lesson, or praises the class after the last one. */
  function goOnTeaching(): void {
    // choose strikes a lesson out as soon as it is picked, so this counts those not yet begun: 2
    // gives 'learn_another', 1 gives 'learn_another1', and 0 gives 'intelligent' without the
    // sound.
    const left = state.hudArray.length;
    pose(classroom, { children: 'look_teacher', teacher: left > 1 ? 'learn_another' : left ? 'learn_another1' : 'intelligent' });
    if (left) playEffect(classroom, 'focus');
  }

  const callbacks: Readonly<Record<ClassroomCallback, () => void>> = {
    ...openingStory(classroom),
    ...wild.story,
    ...farm.story,
    ...pets.story,
    ...(replies as Record<LessonCallback, () => void>),
    showHintT: () => showNextHint(classroom, 'T'),
    letsStratClass() {
      pose(classroom, allAtRest);
      after(classroom, 15, () => showChooser(classroom));
    },
    // choose must have set currentToy before the banner plays, because this is where the chosen
    // lesson begins.
    msgGone() {
      pose(classroom, allAtRest);
      lesson()?.begin();
    },
    // her praise comes before Jas's and Liam's test papers, and after the last lesson
    allIntelligent() {
      // The stored action tells which praise this is. The two test papers return early; anything
      // else is the end of the level, with clapping and the safari.
      if (state.nextActionT === 't_DtestPaperJ') return teacherWaits(classroom, { children: 'look_teacher', teacher: 'normal' });
      if (state.nextActionT === 't_DtestPaperL') return pose(classroom, { children: 'ok1', teacher: 'normal' });
      pose(classroom, { children: 'clap', baby: 'clap2', teacher: 'normal' });
      celebrate(classroom, { loop: ['allClap'] }, () => pose(classroom, { children: 'look_teacher', teacher: 'animal_safari' }));
    },
    letsAnimalSafari() {
      pose(classroom, { children: 'hurray', teacher: 'normal' });
      playEffect(classroom, 'cheer');
    },
    hurrayDone() {
      pose(classroom, { children: 'laugh', baby: 'end_laugh', teacher: 'laugh' });
      // ticks stands after the spread so that 100 wins over a value everybodyLaughs may bring; the
      // level is left when the laughter is over.
      celebrate(classroom, { ...everybodyLaughs, ticks: 100 }, () => classroom.navigate('levelUp'));
    },
  };

  const standing = [room.teacher1, room.baby1, room.jas1, room.liam1];
  const seated = [room.jas2, room.liam2, room.baby2, room.teacher2];
  return {
    setInitState() {
      // Both clips of each person are blanked before arrive or comeBack shows the set that is
      // needed; in the other order they would be hidden again.
      blank(...standing, ...seated, room.knock, room.turtle1);
      blank(room.toy_hud, room.animal_msg, room.toy21, room.toy22, room.toy31, room.toy32, room.toy33);
      state.canPick = true;
      if (state.backToMainScreen) comeBack();
      else arrive();
    },
    decideFirstAction: () => (state.backToMainScreen ? goOnTeaching() : showHint(classroom, 'J', 'j_jas1')),
    actions: { ...openingActions(classroom), ...wild.actions, ...farm.actions, ...pets.actions },
    callbacks,
    moodPeriod: { H: 90, T: 90, J: 90, L: 90 },
    overlapping: [...seated, ...standing, room.stickT, room.stickE, room.stickL],
    onMouseDown: ({ point }) => pressChooser(classroom, point),
  };
}
