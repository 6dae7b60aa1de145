/*
 * Runs the stop at the pond, which has no mask, no riddle and no herd: it opens with a click on
 * the frog himself. His hop leads to a cheer, then everybody is carried to the pond, and the frog
 * goes from the ground to the teacher's hand. The dive is shown by a separate clip, and after a
 * last cheer everybody is carried back to the jeep, which ends the episode.
 */
import type { FrogCallback } from '../../../library/story/trip.ts';
import { showAt } from '../../clips.ts';
import { actHint, showHint } from '../../rules/hints.ts';
import { playEffect } from '../../sounds.ts';
import { everybodyToPond, lifting, seatEverybody, settlingDown } from './places.ts';
import { allAtRest, cheer, type Episode, endEpisode, pose, type Trip, turnedTo } from './trip.ts';

/** The frog hops, everybody goes to the pond, and he dives into it from the teacher's hand. */
export function frogEpisode(trip: Trip): Episode<FrogCallback> {
  const { state, children: park } = trip;
  const { frog } = park;
  // The diving frog is a clip of the jeep, and parkJeep blanks it at every stop. It is made
  // visible in frogGo and hidden again in frogOnGround.
  const diving = park.car.child('frog2');
  // Shared by the way to the pond and the way back, which differ in where they are pressed and
  // dropped.
  const everybody = { ...lifting(trip, 'T', 'H', 'J', 'L'), carry: park.Dteacher, as: 1 };
  return {
    arrive() {
      pose(trip, { liam: 'look_teacher' });
      // the road has stopped the ponds before their last step, on which they hand the frog over
      park.bg1.child('ground').child('g2').goTo(park.bg1.currentFrame);
      // He waits on frame 0 until click_frog moves him to frame 1, where his hop is.
      showAt(frog, 0);
    },
    begin() {
      pose(trip, { children: 'look_frog', teacher: 'look_frog' });
      // The action is named in the state first, because actHint is given only the letter.
      state.nextActionT = 'click_frog';
      actHint(trip, 'T');
    },
    actions: {
      click_frog: {
        press: park.hitFrog,
        showPress: 'clickFrog',
        done() {
          frog.goTo(1);
          frog.child('frog1').playFrom(1);
        },
      },
      t_teacher1: {
        press: park.hitTeacher,
        ...everybody,
        onto: [park.hitTeacher3, park.hitPond],
        showGoal: 'drop_teacher3',
        ...settlingDown(trip, park.Dteacher.child('everybody'), { x: 656, y: 275 }, () => {
          // Everybody must be at the pond before the next hint, since the frog is to be dropped on
          // the teacher there.
          everybodyToPond(trip);
          showHint(trip, 'T', 't_frog1');
        }),
      },
      t_frog1: {
        press: park.hitFrog,
        carry: park.dragObj,
        as: 'frog',
        leaves: true,
        // The frog on the ground vanishes once the drag object shows him; after the drop he is
        // part of the teacher's pose.
        taken: () => frog.goTo('blank'),
        onto: park.hitTeacherFrog,
        showGoal: 'drop_teacher3',
        glidesTo: { x: 665, y: 277, scale: 0.8, sag: 25 },
        done() {
          pose(trip, { ...turnedTo.lowerRight, baby: 'touch_frog', teacher: 'frog_on_hand' });
          playEffect(trip, 'frog');
        },
      },
      t_teacher2: {
        press: park.hitTeacherFrog,
        ...everybody,
        onto: [park.car, park.hitTeacher1],
        showGoal: 'drop_teacher1',
        // There is no farewell here: the drop seats everybody and ends the episode at once.
        done() {
          seatEverybody(trip);
          endEpisode(trip, 'Frog');
        },
      },
    },
    story: {
      // the frog has hopped
      allExp() {
        // she claps along, but is not heard
        pose(trip, { teacher: 'laugh' });
        cheer(trip, { children: 'clap', baby: 'clap1' }, () => {
          pose(trip, allAtRest);
          showHint(trip, 'T', 't_teacher1');
        });
      },
      frogGo() {
        diving.visible = true;
        diving.playFrom(1);
      },
      frogOnGround() {
        diving.visible = false;
        cheer(trip, { children: 'clap', baby: 'clap7', teacher: 'laugh' }, () => {
          pose(trip, allAtRest);
          showHint(trip, 'T', 't_teacher2');
        });
      },
    },
  };
}
