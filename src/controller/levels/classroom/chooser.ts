import { type LessonButton, lessonButtons } from '../../../library/story/classroom.ts';
import type { Point } from '../../../stage/transform.ts';
import { popUp, showAt } from '../../clips.ts';
import { type Classroom, pose, watchCalmly } from './class.ts';

/** For each card of the chooser: the board of its lesson, and the banner with its name. */
const cards = {
  toy1: { board: 'toy31', title: 'm1' },
  toy2: { board: 'toy32', title: 'm2' },
  toy3: { board: 'toy33', title: 'm3' },
} as const;

/** The three cards come; those of the lessons that are over are ticked. */
export function showChooser(classroom: Classroom): void {
  const { state, children: room } = classroom;
  room.toy_hud.goTo(0);
  popUp(classroom, room.toy_hud);
  for (const button of lessonButtons) room.toy_hud.child(button).goTo(state.hudArray.includes(button) ? 0 : 1);
  watchCalmly(classroom);
}

function choose(classroom: Classroom, button: LessonButton): void {
  const { state, page, children: room } = classroom;
  const { board, title } = cards[button];
  state.currentToy = button;
  state.hudArray = state.hudArray.filter((other) => other !== button);
  watchCalmly(classroom, false);
  room.toy_hud.visible = false;
  room[board].goTo(0);
  popUp(classroom, room[board]);
  showAt(room.animal_msg, button);
  room.animal_msg.child(title).playFrom(1);
  page.playSound('clickSound');
  pose(classroom, { baby: 'normal', teacher: 'say_type' });
}

/** A press on the card of a lesson that is still to come chooses it. */
export function pressChooser(classroom: Classroom, point: Point): boolean {
  const { state, children: room } = classroom;
  const button = room.toy_hud.visible && state.hudArray.find((name) => room.toy_hud.child(name).isAt(point));
  if (button) choose(classroom, button);
  return Boolean(button);
}
