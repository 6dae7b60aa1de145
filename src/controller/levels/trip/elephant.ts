/*
 * Runs the stop at the elephants as a chain in which each action's done sets a pose or starts a
 * clip, and a callback from story or replies picks up from there and shows the hint for the next
 * action. The chain goes from the mask and the guess to the two apples, the photo and the
 * farewell. Rilou first, and then Jas and Liam, are carried from the jeep to the elephants, and
 * all three go back together at the end. Hints that follow a cheer or a laugh are given in its
 * closing function, so the player is not called on before it is over.
 */
import type { ElephantCallback } from '../../../library/story/trip.ts';
import { blank, showAt } from '../../clips.ts';
import { glideTicks } from '../../rules/drag.ts';
import { showHint } from '../../rules/hints.ts';
import { afterFrames } from '../../rules/timers.ts';
import { stopEffects } from '../../sounds.ts';
import { babyToElephant, friendsToElephant, lifting, seatChildren, settlingDown } from './places.ts';
import {
  allAtRest,
  askForMask,
  cheer,
  type Episode,
  endEpisode,
  fromBag,
  laugh,
  listening,
  maskToTeacher,
  pose,
  putBack,
  type Trip,
  takePhoto,
  turnedTo,
  waitsAnew,
} from './trip.ts';

/** Liam guesses the elephant and feeds her, Rilou feeds her baby, and the teacher takes a photo of them all. */
export function elephantEpisode(trip: Trip): Episode<ElephantCallback> {
  const { children: park } = trip;
  const { elephant, elephant1 } = park;
  return {
    herd: park.elephantG,
    // The mask comes first; the guess is asked for only in whoAmI.
    begin: () => askForMask(trip, 'maskE'),
    actions: {
      t_DmaskE: { ...maskToTeacher(trip, 'maskE'), done: () => pose(trip, { ...listening, teacher: 'maskE' }) },
      t_liam1: {
        press: park.hitLiam,
        done: () => pose(trip, { baby: 'look_liam', jas: 'look_liam', liam: 'say_elephant', teacher: 'normal_elephant' }),
      },
      l_Dapple: {
        ...fromBag(trip, 'apple'),
        ...waitsAnew(trip, 'L'),
        onto: park.hitLiam,
        showGoal: 'liam1',
        glidesTo: { x: 480, y: 210, scale: 0.5, sag: 30 },
        done: () => pose(trip, { ...turnedTo.liam, liam: 'apple', teacher: 'look_monkey' }),
      },
      h_baby1: {
        press: park.hitBaby,
        ...lifting(trip, 'H'),
        carry: park.Dbaby,
        onto: [elephant1, park.hitBaby3],
        showGoal: 'drop_baby3',
        ...settlingDown(trip, park.Dbaby, { x: 599, y: 371 }, () => {
          // Rilou is moved before the hint appears, because the apple of h_Dapple1 has to be
          // dropped on hitBaby3, her place beside the elephant.
          babyToElephant(trip);
          showHint(trip, 'H', 'h_Dapple1');
        }),
      },
      h_Dapple1: {
        ...fromBag(trip, 'apple1'),
        onto: park.hitBaby3,
        showGoal: 'drop_baby3',
        glidesTo: { x: 646, y: 355, scale: 0.4, sag: 50 },
        // Elephant and child begin to eat together; babyEAteApple carries on from there.
        done() {
          elephant1.goTo('eat_apple');
          pose(trip, { baby: 'apple1' });
        },
      },
      j_jas1: {
        press: [park.hitJas, park.hitLiam],
        ...waitsAnew(trip, 'J'),
        ...lifting(trip, 'J', 'L'),
        carry: park.Djas,
        as: 1,
        onto: [elephant1, park.hitJas3, park.hitLiam3],
        showGoal: 'drop_jas3',
        ...settlingDown(trip, park.Djas.child('friends'), { x: 718, y: 395 }, () => {
          // The friends change places first, so that the poses reach the figures beside the
          // elephant. The camera's hint waits for canClickPic.
          friendsToElephant(trip);
          pose(trip, { baby: 'normal', jas: 'click_pic', teacher: 'look_jas3' });
        }),
      },
      t_Dcamera: {
        press: park.hitJas3,
        showPress: 'pick_camera',
        carry: park.dragObj,
        as: 'camera',
        leaves: true,
        // Jas loses the camera as soon as it is in the player's hand, so that it isn't seen twice.
        // She gets it back with catch_camera after the photo.
        taken: () => pose(trip, { jas: 'normal_woCamera' }),
        onto: park.hitTeacher,
        showGoal: 'teacher1',
        glidesTo: { x: 560, y: 262.6, scale: 0.69, sag: 60 },
        done() {
          pose(trip, { children: 'pose', teacher: 'camera' });
          // both begin their waiting anew, so that they look at the camera with open eyes
          blank(elephant, elephant1);
          showAt(elephant, 'normal');
          showAt(elephant1, 'normal');
          // the camera has to reach her first
          afterFrames(trip, glideTicks, () => takePhoto(trip, 'teacher'));
        },
      },
      h_baby2: {
        press: park.hitBaby3,
        ...lifting(trip, 'H', 'J', 'L'),
        carry: park.Dbaby,
        as: 1,
        onto: [park.car, park.hitBaby1],
        showGoal: 'drop_baby1',
        // The children are seated before the pose, so that they wave goodbye from the jeep. The
        // episode itself ends later, in animalGone.
        done() {
          seatChildren(trip);
          pose(trip, { children: 'bye_elephant', teacher: 'bye_elephant' });
        },
      },
    },
    story: {
      // The right guess brings the elephant in while the teacher stows the mask.
      liamAnimalName() {
        pose(trip, { children: 'look_elephant', teacher: 'stow_maskE' });
        showAt(elephant, 'come_in');
      },
      // The calf's entry is shown first, and then its inner clip e1 is started from its first
      // step.
      babyEComing() {
        showAt(elephant1, 'come_in');
        elephant1.child('e1').playFrom(1);
        pose(trip, turnedTo.lowerRight);
      },
      // Brings the elephant back to rest and passes the turn to Rilou, who names the calf before
      // she is carried over.
      elephantAteApple() {
        elephant.goTo('normal');
        pose(trip, { ...turnedTo.rilou, baby: 'say_babyE' });
      },
      saidBabyE() {
        pose(trip, { ...turnedTo.lowerRight, baby: 'normal' });
        showHint(trip, 'H', 'h_baby1');
      },
      babyEAteApple() {
        elephant1.goTo('loved');
        cheer(trip, { baby: 'clap9', jas: 'clap_elephant', liam: 'clap', teacher: 'laugh' }, () => {
          pose(trip, { ...turnedTo.lowerRight, jas: 'normal' });
          showHint(trip, 'J', 'j_jas1');
        });
      },
      canClickPic() {
        pose(trip, allAtRest);
        showHint(trip, 'T', 't_Dcamera');
      },
      // The photo is taken by now. Only when the laughing is over does the hint offer the way back
      // to the jeep.
      teacherPic: () =>
        laugh(trip, { children: 'laugh', baby: 'laugh2', jas: 'catch_camera', teacher: 'laugh' }, () => {
          pose(trip, { ...allAtRest, teacher: 'look_jas3' });
          showHint(trip, 'H', 'h_baby2');
        }),
    },
    replies: {
      // The teacher has asked her riddle, and t_liam1 lets the player choose Liam to answer it.
      whoAmI() {
        pose(trip, { teacher: 'normal_elephant' });
        showHint(trip, 'T', 't_liam1');
      },
      maskInBag: () => putBack(trip, 'maskE'),
      animalCame() {
        elephant.goTo('make_sound');
        pose(trip, { children: 'look_elephant' });
      },
      // The call is stopped before the cheer begins, so that the two don't sound together.
      animalSound() {
        stopEffects(trip, 'elephant');
        elephant.goTo('normal');
        cheer(trip, { children: 'clap', jas: 'clap_elephant', teacher: 'clap_elephant' }, () => {
          pose(trip, { children: 'look_elephant', liam: 'normal', teacher: 'look_monkey' });
          showHint(trip, 'L', 'l_Dapple');
        });
      },
      // Both animals go blank before the cheer, and the episode ends only after it, so the jeep
      // can't be sent on while they clap.
      animalGone() {
        blank(elephant, elephant1);
        cheer(trip, { children: 'clap', baby: 'clap10', teacher: 'clap' }, () => endEpisode(trip, 'Elephant'));
      },
    },
  };
}
