/** What all parts of the trip's story share: who is there, and the moves that every episode has. */
import type { LabelOf } from '../../../library/names.ts';
import type { Letter } from '../../../library/state.ts';
import type { ParkAnimal, RiddleCallback } from '../../../library/story/trip.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { ActionOf, ActionTable, LevelContext } from '../../context.ts';
import { type Poses as PosesOf, takePoses } from '../../rules/characters.ts';
import { showHint } from '../../rules/hints.ts';
import { afterFrames, celebrate, everybodyLaughs } from '../../rules/timers.ts';

/** No bubble shows the frog at first: the hand points at it. */
type Unpictured = 'click_frog';

export type Trip = LevelContext<'Level9', Unpictured>;
type TripAction = ActionOf<'Level9'>;
type TripActions = ActionTable<'Level9', Unpictured>;

/** A stretch of the story: what the player does in it, and what its own clips call. */
export interface Sequence<Callback extends string> {
  actions: TripActions;
  story: Readonly<Record<Callback, () => void>>;
}

/** All that happens at one animal's stop. */
export interface Episode<Callback extends string> extends Sequence<Callback> {
  /** the animals of its kind that cross the horizon while the jeep comes */
  herd?: Clip;
  /** the jeep has stopped, and the teacher is about to say where */
  arrive?(): void;
  /** she has said it */
  begin(): void;
  /** how it goes on after a riddle, and after its animal has come, called or gone */
  replies?: Readonly<Record<RiddleCallback, () => void>>;
}

/** The animal that the jeep is bound for, or at whose stop it stands. */
export const animalNow = ({ state }: Trip) => (state.currentAnimal as Clip).instanceName as ParkAnimal;

export type Poses = PosesOf<
  LabelOf<'Mc_Babystandingstep03'>,
  LabelOf<'Jasminecopy2'>,
  LabelOf<'Mc_Liam'>,
  LabelOf<'teachercar' | 'Mc_teacher_3rdlevelstand'>
>;

/** What the four do next, wherever they are. */
export const pose: (trip: Trip, poses: Poses) => void = takePoses;

/** They follow something that is on its way: each turn comes so many of its frames after the one before. */
export function follow(trip: Trip, ...[turn, ...later]: (readonly [frames: number, poses: Poses])[]): void {
  if (!turn) return;
  const [frames, poses] = turn;
  afterFrames(trip, frames, () => {
    pose(trip, poses);
    follow(trip, ...later);
  });
}

export const allAtRest = { children: 'normal', teacher: 'normal' } as const satisfies Poses;

/** The children turn to the teacher. */
export const listening = { children: 'look_teacher', liam: 'look_teacher1' } as const satisfies Poses;

/** The others in the jeep turn to one of the children; all four turn to a side. A label is named after one thing that is seen that way. */
export const turnedTo = {
  rilou: { jas: 'look_baby', liam: 'look_baby', teacher: 'look_baby' },
  jas: { baby: 'look_liam', liam: 'look_jas', teacher: 'look_back' },
  liam: { baby: 'look_liam', jas: 'look_liam', teacher: 'look_back' },
  upperLeft: { children: 'look_giraffe', teacher: 'look_giraffe' },
  upperRight: { baby: 'look_liam', jas: 'look_monkey1', liam: 'look_elephant', teacher: 'look_monkey' },
  lowerRight: { children: 'look_elephant1', teacher: 'look_jas3' },
} as const satisfies Record<string, Poses>;

/** They clap, and if the teacher laughs she is heard; then the story goes on. */
export function cheer(trip: Trip, poses: Poses, then: () => void): void {
  pose(trip, poses);
  celebrate(trip, { loop: ['allClap'], once: poses.teacher === 'laugh' ? ['teacherLaugh'] : [] }, then);
}

export function laugh(trip: Trip, poses: Poses, then: () => void): void {
  pose(trip, poses);
  celebrate(trip, everybodyLaughs, then);
}

/** Where the flash of each one's camera is, while it is raised. */
const flashes = { baby: { x: 362, y: 274 }, jas: { x: 324, y: 160 }, teacher: { x: 558, y: 252 } };

export function takePhoto({ page, children: park }: Trip, who: keyof typeof flashes): void {
  Object.assign(park.camera_flash, flashes[who]);
  page.playSound('cameraSound');
  park.camera_flash.playFrom(1);
}

/** Jas and Liam count their patience from the moment at which their bubble is open. */
export const waitsAnew = ({ state }: Trip, letter: Extract<Letter, 'J' | 'L'>) => ({
  asked() {
    state[`waitingTime${letter}`] = 0;
  },
});

type Mask = 'maskE' | 'maskG';
type InBag = Mask | 'apple' | 'apple1' | 'banana';

/** The parked and the driving jeep have a bag each, and both hold the same. */
function showInBag({ children: { car } }: Trip, thing: InBag, visible: boolean): void {
  for (const bag of [car.child('bag'), car.child('c2').child('c11').child('bag')]) bag.child(thing).visible = visible;
}

/** The start of a carry out of the bag, in which the thing is no longer seen. */
export function fromBag(trip: Trip, thing: InBag) {
  const { hitStuff, dragObj } = trip.children;
  return {
    press: hitStuff,
    showPress: 'pick_fruit',
    carry: dragObj,
    as: thing,
    leaves: true,
    taken: () => showInBag(trip, thing, false),
  } satisfies Partial<TripAction>;
}

/** A riddle begins: the children listen, and the teacher thinks of its mask. */
export function askForMask(trip: Trip, mask: Mask): void {
  pose(trip, { ...listening, teacher: 'normal' });
  showHint(trip, 'T', `t_D${mask}`);
}

/** A mask is carried from the bag to the teacher, and glides on to her face. */
export const maskToTeacher = (trip: Trip, mask: Mask) => ({
  ...fromBag(trip, mask),
  showPress: 'pick_mask' as const,
  onto: trip.children.hitTeacher,
  showGoal: 'teacher1' as const,
  glidesTo: { x: 473, y: 311, scale: 1.28 },
});

/** Food is eaten, but a mask comes back when its riddle is solved. */
export function putBack(trip: Trip, mask: Mask): void {
  showInBag(trip, mask, true);
}

/** The teacher asks for the jeep; but once, at the first stop at which all is done, Liam for his binoculars. */
export function decideFirstAction(trip: Trip): void {
  if (trip.state.currentAnimal && !trip.state.isBino) {
    pose(trip, turnedTo.liam);
    showHint(trip, 'L', 'l_Dbino');
  } else {
    pose(trip, { teacher: 'normal' });
    showHint(trip, 'T', 't_car1');
  }
}

export function endEpisode(trip: Trip, animal: Capitalize<ParkAnimal>): void {
  pose(trip, allAtRest);
  trip.state[`is${animal}Done`] = true;
  decideFirstAction(trip);
}
