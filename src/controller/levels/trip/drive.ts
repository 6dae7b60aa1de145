/** The jeep comes through the gate, drives from one animal to the next, and stops at the exit. */
import type { Letter } from '../../../library/state.ts';
import { type DriveCallback, metAllAnimals, type ParkAnimal } from '../../../library/story/trip.ts';
import type { Clip } from '../../../stage/clip.ts';
import { blank, childrenOf } from '../../clips.ts';
import { drawRandom } from '../../random.ts';
import { current } from '../../rules/characters.ts';
import { showHint } from '../../rules/hints.ts';
import { afterFrames } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import { seatEverybody } from './places.ts';
import { beginLap, startRoad, stopRoad } from './road.ts';
import {
  allAtRest,
  animalNow,
  cheer,
  type Episode,
  follow,
  listening,
  type Poses,
  pose,
  type Sequence,
  type Trip,
} from './trip.ts';

/** The jeep's frames. */
const jeep = { far: 0, driving: 1, parked: 2 };

/** The hint hand's frame for it, which has no label. */
const handOnParkedJeep = 3;

/**
 * Set on the jeep's sound when it parks; setOff starts the sound afresh.
 */
const idlingVolume = 0.2;
const monkeysCallTicks = 25;

/** The teacher points out the animals of each land so long after she has begun to speak, and the children look there. */
const pointsOutTicks = 28;
/**
 * stopForAnimal looks up the current animal here, so every ParkAnimal needs an entry.
 */
const sights: Readonly<Record<ParkAnimal, Poses>> = {
  elephant: { children: 'look_giraffe' },
  giraffe: { children: 'look_giraffe' },
  monkey: { children: 'look_monkey1', baby: 'look_monkey' },
  frog: { children: 'look_frog' },
};

/**
 * A stop takes several callbacks. setOff draws the next animal and starts the road, and lapDriven
 * counts the laps. When the animal is near, stopCar is set, and setChar then finds the jeep
 * driving and parks it. reachedAnimalZone finally hands over to the animal's own episode, and
 * t_car1 sets the jeep off again.
 */
export function drive(trip: Trip, episodes: Readonly<Record<ParkAnimal, Episode<never>>>): Sequence<DriveCallback> {
  const { state, children: park } = trip;
  const { car } = park;
  // Looked up at each call, because the current animal changes with every departure.
  const episode = () => episodes[animalNow(trip)];

  /** The next animal is drawn by lot; the eagle stands for none. */
  function randomHint(): void {
    // hudAnimalArr keeps only the animals not yet drawn: each draw puts the others back in its
    // place, so no animal comes twice.
    if (metAllAnimals(state)) state.currentAnimal = park.eagle;
    else [state.currentAnimal, state.hudAnimalArr] = drawRandom(trip.random, state.hudAnimalArr);
  }

  /** The four in the jeep that is under way. */
  function ridersOnRoad() {
    // The riders sit in c1 while the jeep is far and in c2 otherwise, so the result depends on the
    // frame at the time of the call. Ask for them only while the jeep is on a road frame.
    const underWay = car.currentFrame === jeep.far ? car.child('c1').child('c11') : car.child('c2');
    const { baby2, jas2, liam2, teacher1 } = childrenOf(underWay.child('c11'));
    return Object.entries({ H: baby2, J: jas2, L: liam2, T: teacher1 }) as [Letter, Clip][];
  }

  // The way in through the gate draws no animal; a departure from the parked frame does.
  function setOff(): void {
    playEffect(trip, 'jeep', true);
    if (car.currentFrame === jeep.far) car.child('c1').playFrom(1);
    else {
      car.goTo(jeep.driving);
      randomHint();
    }
    // This comes after the change of frame, so that the riders of the new frame take over from the
    // characters who were current until now.
    for (const [letter, rider] of ridersOnRoad()) rider.blendFrom(current(state, letter) as Clip);
    startRoad(trip);
  }

  function parkJeep(): void {
    // The riders must be fetched before the jeep goes to its parked frame, or the figures to blend
    // from would be looked for in the wrong place.
    const riders = ridersOnRoad();
    car.goTo(jeep.parked);
    if (state.jeepSND) state.jeepSND.volume = idlingVolume;
    const { teacher3, baby3, baby4, jas3, jas4, liam3, liam4, banana1, frog2 } = childrenOf(car);
    blank(teacher3, baby3, baby4, jas3, jas4, liam3, liam4, banana1, frog2);
    stopRoad(trip);
    seatEverybody(trip);
    // The current characters are read only after seatEverybody, so the blend runs from the riders
    // on the road to the figures now seated.
    for (const [letter, rider] of riders) current(state, letter)?.blendFrom(rider);
  }

  // Clearing stopCar and the lap count here lets the next drive begin from zero. The order of the
  // poses matters too: arrive comes after the listening pose, so that an episode can change it, as
  // the frog's and the giraffe's do for Liam.
  function stopForAnimal(): void {
    state.stopCar = false;
    state.loopCntG = 0;
    parkJeep();
    pose(trip, { ...listening, teacher: episode().herd ? 'animal_zone' : 'animal_zone_right' });
    episode().arrive?.();
    follow(trip, [pointsOutTicks, sights[animalNow(trip)]]);
  }

  /** The jeep stops if it is driving, and sets off if it stands. */
  const setChar = () => (car.currentFrame === jeep.driving ? stopForAnimal() : setOff());

  return {
    actions: {
      t_car1: {
        press: car,
        showPress: () => (car.currentFrame === jeep.far ? 'click_car' : handOnParkedJeep),
        done() {
          pose(trip, { teacher: 'normal' });
          park.frog.visible = false;
          setChar();
        },
      },
    },
    story: {
      setChar,
      // Only parks, without stopForAnimal: no animal has been drawn on the way in, so there is no
      // episode to arrive at.
      cameInFront() {
        parkJeep();
        pose(trip, { ...listening, teacher: 'animal_safari' });
      },
      letsAnimalSafari() {
        pose(trip, { children: 'hurray', teacher: 'hurray' });
        playEffect(trip, 'cheer');
      },
      hurrayDone_Step9() {
        stopEffects(trip, 'cheer');
        cheer(trip, { baby: 'clap4', jas: 'clap_elephant', liam: 'clap', teacher: 'clap' }, () => {
          pose(trip, allAtRest);
          showHint(trip, 'T', 't_car1');
        });
      },
      setTree() {
        beginLap(trip);
        // loopCntG is 1 after one lapDriven since the last stop, so the monkeys are met on the
        // second lap.
        if (state.currentAnimal === park.monkey && state.loopCntG === 1) {
          state.stopCar = true;
          playEffect(trip, 'monkeyEntry');
          playEffect(trip, 'monkeyShout');
          afterFrames(trip, monkeysCallTicks, () => stopEffects(trip, 'monkeyEntry', 'monkeyShout'));
        }
      },
      // the herd is in sight
      grpCame() {
        state.stopCar = true;
      },
      reachedAnimalZone() {
        const { herd, begin } = episode();
        // The herd goes on from the frame after the one it stands on: from frame 12 it would play
        // from 13. The frog's episode has no herd, and then only begin runs.
        herd?.playFrom(herd.currentFrame + 1);
        begin();
      },
      grpGone() {
        const { herd } = episode();
        if (herd) herd.visible = false;
      },
      leftMonkeys() {
        state.isMonkey = false;
      },
      lapDriven() {
        state.loopCntG++;
      },
      // the exit is reached
      actionDone_Step3() {
        // Parks without touching stopCar or the lap count, since no further animal follows.
        parkJeep();
        pose(trip, { children: 'look_teacher', teacher: 'wat_learnt' });
      },
    },
  };
}
