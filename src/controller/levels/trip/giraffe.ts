/*
 * Runs the stop at the giraffe: mask, riddle and guess, then a photo by Jas and the visit of an
 * eagle. Actions start poses and clips, and the callbacks in story and replies lead on to the next
 * hint. Nobody leaves the jeep, so no one has to be carried or seated again. Two clips share the
 * part of the eagle, one for the flights and one for the perch, and the callbacks must swap them
 * so that one is seen at a time.
 */
import type { GiraffeCallback } from '../../../library/story/trip.ts';
import { blank, showAt } from '../../clips.ts';
import { showHint } from '../../rules/hints.ts';
import {
  askForMask,
  cheer,
  type Episode,
  endEpisode,
  follow,
  laugh,
  maskToTeacher,
  pose,
  putBack,
  type Trip,
  takePhoto,
  turnedTo,
  waitsAnew,
} from './trip.ts';

/** The eagle is noticed, and then is at the teacher's shoulder; on its way out it rises, and then passes overhead. */
const eagleTicks = { noticed: 8, near: 16, rising: 5, overhead: 9 };
/**
 * A base for several poses, in which later entries win: in eagleCame Jas's look_elephant1 is
 * replaced by say_eagle.
 */
const turnedToPerch = { children: 'look_eagle', jas: 'look_elephant1', teacher: 'look_perch' } as const;

/** Rilou guesses the giraffe and strokes her, Jas takes a photo, and an eagle comes to see. */
export function giraffeEpisode(trip: Trip): Episode<GiraffeCallback> {
  const { children: park } = trip;
  const { giraffe, eagle, eagle1 } = park;
  const allLookAtGiraffe = () => pose(trip, turnedTo.upperLeft);

  // The clip is hidden after each flight, so it has to be made visible before it plays.
  function eagleFlies(way: 'come_in' | 'go_out'): void {
    eagle.visible = true;
    eagle.playFrom(way);
  }

  return {
    herd: park.giraffeG,
    // Runs after the jeep's own listening pose and changes only Liam.
    arrive: () => pose(trip, { liam: 'look_teacher' }),
    begin: () => askForMask(trip, 'maskG'),
    actions: {
      t_DmaskG: {
        ...maskToTeacher(trip, 'maskG'),
        done: () => pose(trip, { children: 'look_teacher', teacher: 'maskG' }),
      },
      t_baby1: {
        press: park.hitBaby,
        done: () => pose(trip, { ...turnedTo.rilou, baby: 'say_giraffe', teacher: 'normal_giraffe' }),
      },
      j_Dcamera: {
        press: park.hitJas,
        showPress: 'jas1',
        ...waitsAnew(trip, 'J'),
        // Nothing is carried to anyone here, so the photo can be taken at once, without the wait
        // that the teacher's photo of the elephants needs.
        done() {
          pose(trip, { jas: 'take_pic' });
          takePhoto(trip, 'jas');
        },
      },
      h_eagle: {
        press: eagle1,
        done() {
          // The perched eagle goes blank before the flying one appears in its place.
          blank(eagle1);
          eagleFlies('go_out');
          pose(trip, turnedToPerch);
          follow(
            trip,
            [eagleTicks.rising, turnedTo.upperRight],
            [eagleTicks.overhead, { ...turnedTo.upperLeft, jas: 'look_up' }],
          );
        },
      },
    },
    story: {
      babyAnimalName() {
        pose(trip, { children: 'look_giraffe' });
        showAt(giraffe, 'come_in');
        giraffe.child('g1').playFrom(1);
      },
      tookPic() {
        // Ends the neck_down that animalSound began. The eagle sets out only when the laughing is
        // over.
        giraffe.goTo('neck_up');
        laugh(trip, { children: 'laugh', liam: 'laugh1', teacher: 'laugh' }, () => {
          allLookAtGiraffe();
          eagleFlies('come_in');
          follow(trip, [eagleTicks.noticed, turnedTo.upperRight], [eagleTicks.near, turnedToPerch]);
        });
      },
      // The flight in is over: the flying clip gives way to the perched one, which is also what
      // h_eagle lets the player press.
      eagleCame() {
        eagle.visible = false;
        eagle1.visible = true;
        eagle1.playFrom(0);
        pose(trip, { ...turnedToPerch, jas: 'say_eagle' });
      },
      jasEagle() {
        pose(trip, { ...turnedToPerch, baby: 'normal' });
        showHint(trip, 'H', 'h_eagle');
      },
      // The cheer for the whole stop comes here, before the farewell, so animalGone needs none.
      eagleGone() {
        eagle.visible = false;
        cheer(trip, { baby: 'clap6', jas: 'clap_giraffe', liam: 'clap_giraffe', teacher: 'clap_giraffe' }, () =>
          pose(trip, { children: 'bye_giraffe', teacher: 'bye_giraffe' }),
        );
      },
    },
    replies: {
      whoAmI() {
        pose(trip, { teacher: 'normal_giraffe' });
        showHint(trip, 'T', 't_baby1');
      },
      maskInBag: () => putBack(trip, 'maskG'),
      // The mask is stowed only now, when the giraffe has come, and not already at the guess as
      // with the elephant.
      animalCame() {
        giraffe.goTo('make_sound');
        pose(trip, { children: 'look_giraffe', teacher: 'stow_maskG' });
      },
      animalSound() {
        giraffe.goTo('normal');
        cheer(trip, { baby: 'clap5', jas: 'clap_giraffe', liam: 'clap_giraffe', teacher: 'clap_giraffe' }, () => {
          // Rilou strokes the giraffe while its neck is down, and both stay so until the photo is
          // taken.
          pose(trip, { baby: 'touch_giraffe', jas: 'normal', liam: 'look_giraffe', teacher: 'look_giraffe' });
          giraffe.goTo('neck_down');
          showHint(trip, 'J', 'j_Dcamera');
        });
      },
      // The herd is blanked along with the giraffe before the episode ends.
      animalGone() {
        blank(giraffe, park.giraffeG);
        endEpisode(trip, 'Giraffe');
      },
    },
  };
}
