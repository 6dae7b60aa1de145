/*
 * Runs the monkey's stop as a relay between the player's actions and the callbacks in `story`. An
 * action's `done` sets a character or the monkey going, and a later callback settles the scene and
 * offers the next action: teasing, throwing the banana, pressing the monkey, taking the photo.
 * `monkeyGone` ends the chain and hands over to `endEpisode`.
 */
import type { MonkeyCallback } from '../../../library/story/trip.ts';
import { blank, showAt } from '../../clips.ts';
import { actHint, showHint } from '../../rules/hints.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import {
  allAtRest,
  cheer,
  type Episode,
  endEpisode,
  follow,
  fromBag,
  laugh,
  pose,
  type Trip,
  takePhoto,
  turnedTo,
} from './trip.ts';

/** So long after he has begun to leave, the monkey flies past Rilou. */
const leapTicks = 16;

/** Rilou teases the monkey, lures him onto the jeep with a banana, and takes his photo. */
export function monkeyEpisode(trip: Trip): Episode<MonkeyCallback> {
  const { state, children: park } = trip;
  const { monkey } = park;
  return {
    // He is invisible since `setInitState`, so he has to be on show here, before the later steps
    // send him from label to label.
    arrive() {
      state.isMonkey = true;
      showAt(monkey, 'normal');
    },
    begin: () => pose(trip, { children: 'look_monkey1', teacher: 'look_monkey' }),
    actions: {
      h_baby3: {
        press: park.hitBaby,
        showPress: 'baby1',
        done() {
          pose(trip, { ...turnedTo.rilou, baby: 'tease_monkey' });
          monkey.goTo('teased');
          playEffect(trip, 'tease', true);
        },
      },
      h_Dbanana: {
        ...fromBag(trip, 'banana'),
        onto: park.hitBaby,
        showGoal: 'baby1',
        glidesTo: { x: 368, y: 321, sag: 50 },
        // `putDown` calls this before the glide starts, so Rilou has changed her pose while the
        // banana is still on its way to her.
        done() {
          pose(trip, { baby: 'banana' });
          monkey.goTo('tempted');
        },
      },
      h_monkey1: { press: monkey, showPress: 'click_monkey', done: () => monkey.goTo('take_banana') },
      h_Dcamera: {
        press: park.hitBaby,
        showPress: 'baby1',
        done() {
          pose(trip, { baby: 'take_photo' });
          takePhoto(trip, 'baby');
        },
      },
    },
    story: {
      lookMonkeyDone() {
        pose(trip, { baby: 'normal' });
        showHint(trip, 'H', 'h_baby3');
      },
      monkeyNoise() {
        monkey.goTo('make_noise');
        pose(trip, { jas: 'look_monkey1', liam: 'look_monkey1', teacher: 'look_monkey' });
      },
      teasedMonkey() {
        stopEffects(trip, 'tease', 'monkeyShout');
        cheer(trip, { baby: 'clap8', jas: 'clap_monkey', liam: 'clap', teacher: 'laugh' }, () => {
          monkey.goTo('normal');
          stopEffects(trip, 'monkeyShout');
          // `children` fills in only for those who aren't named: Jas and Liam look at the monkey,
          // while Rilou is back at 'normal'.
          pose(trip, { children: 'look_monkey1', baby: 'normal', teacher: 'look_monkey' });
          showHint(trip, 'H', 'h_Dbanana');
        });
      },
      monkeyOnCar() {
        monkey.goTo('watch_banana');
        pose(trip, { baby: 'throw_banana' });
        const banana = park.car.child('banana1');
        banana.visible = true;
        banana.playFrom(1);
      },
      // the hand alone asks for this one
      bananaThrown() {
        monkey.goTo('normal_car');
        // Set by hand instead of through `showHint`; the name has to be a key of `actions`, where
        // the next press finds what to do.
        state.nextActionH = 'h_monkey1';
        actHint(trip, 'H');
      },
      ateBanana() {
        monkey.goTo('normal_car');
        cheer(trip, { baby: 'clap2', jas: 'clap_elephant', liam: 'clap_monkey', teacher: 'laugh' }, () => {
          pose(trip, { children: 'look_monkey', baby: 'normal', teacher: 'look_eagle' });
          showHint(trip, 'H', 'h_Dcamera');
        });
      },
      rilouTookPic() {
        pose(trip, { baby: 'look_eagle' });
        monkey.goTo('jump_out');
        // The count starts with 'jump_out': Rilou alone looks up at once, and 16 frames later all
        // four turn to the upper left.
        follow(trip, [leapTicks, turnedTo.upperLeft]);
      },
      monkeyGone() {
        blank(monkey);
        // 'Monkey' becomes the flag `isMonkeyDone`; then comes Liam's hint if `isBino` isn't set
        // yet, otherwise the teacher's for the jeep.
        cheer(trip, { baby: 'clap11', jas: 'clap', liam: 'clap_giraffe', teacher: 'laugh' }, () => endEpisode(trip, 'Monkey'));
      },
      // Stands outside the chain: after the laugh they only come to rest, and no hint follows.
      jasSaidMonkey: () => laugh(trip, { children: 'laugh', baby: 'laugh1', teacher: 'laugh' }, () => pose(trip, allAtRest)),
    },
  };
}
