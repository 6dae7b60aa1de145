/*
 * Carries the story at home from one animation to the next. An action's done starts an animation,
 * and the callback for its end poses the characters again, celebrates, or shows the hint for the
 * next action. That hint is often a name which the action left in state.nextActionH, so it must be
 * stored before the animation ends. The story runs from Rilou's arrival through ball, cookies,
 * clay and train to the level-up panel.
 */
import type { HomeCallback } from '../library/names/game.ts';
import type { Actor } from '../library/names/index.ts';
import { draw } from './chance.ts';
import { standAt } from './characters.ts';
import { actHint, showHint } from './hints.ts';
import type { Room } from './home-actions.ts';
import type { Play } from './play.ts';
import { hush, sound } from './sounds.ts';
import { bring } from './things.ts';
import { after, celebrate, interruptCelebration } from './waits.ts';

/**
 * The record asks for a function under every name in HomeCallback, so the compiler reports one
 * that is left out.
 */
export type HomeCallbacks = Readonly<Record<HomeCallback, () => void>>;

/**
 * In the order of the toys: toy1 is the bird, toy6 the dog.
 */
const animals = ['bird', 'horse', 'hen', 'lion', 'cow', 'dog'] as const;

/** Vivo has finished playing, and her ball rolls to its place. */
function rollAway(ball: Actor<'sball01'>): void {
  ball.visible = true;
  ball.playFrom('rolls');
}

/** How the story at home goes on when an animation ends, in the order of the story. */
export function homeStory(play: Play, room: Room): HomeCallbacks {
  const { state } = play;

  /** The next cookie by chance; when all are eaten she thinks of the plate. */
  function randomHint(): void {
    // The level begins with three names in randArray and each draw removes one, so the fourth call
    // finds none and goes on to the plate. No bubble opens for that: think1Done calls actHint,
    // which looks up the name stored here.
    const { baby3 } = room();
    const hint = draw(play.chance, state.randArray);
    if (!hint) {
      baby3.goTo('think1');
      state.nextActionH = 'h_Dplate';
      return;
    }
    baby3.goTo('normal');
    showHint(play, hint);
    // Has to follow showHint, which sets it to true. She isn't waiting yet while she says which
    // cookie she wants; gaveHint starts that.
    state.isWaitingH = false;
    state.randArray = state.randArray.filter((other) => other !== hint);
  }

  /** She stands again, and her bubble shows what comes next. */
  function goOn(): void {
    room().baby3.goTo('normal');
    showHint(play, state.nextActionH);
  }

  /** The same after a success: still glad, she doesn't grow impatient over this one. */
  function goOnGladly(): void {
    room().baby3.goTo('normal');
    // Only the bubble is asked for, and it shows the name already in nextActionH. Unlike showHint
    // this leaves isWaitingH alone.
    state.showBubbleH = true;
  }

  // toyCnt is one more than the toy just seated, so case 2 follows toy1 and the default follows
  // toy6.
  function animalSndDone(): void {
    const { baby3, ball, cat4, mom1 } = room();
    switch (state.toyCnt) {
      case 2:
        baby3.goTo('clap1');
        celebrate(play, ['clap'], goOnGladly);
        break;
      // No train hint here, though h_train3 is already stored: Vivo comes in during the laugh and
      // drops the monkey, and h_Dmonkey2 asks for the train when that is done.
      case 3:
        baby3.goTo('laugh6');
        celebrate(play, ['laugh'], () => baby3.goTo('normal'));
        rollAway(ball);
        bring(cat4, 'jump_table2');
        break;
      case 4:
        baby3.goTo('laugh3');
        celebrate(play, ['laugh'], goOnGladly);
        break;
      case 5:
        baby3.goTo('clap2');
        celebrate(play, ['clap'], goOnGladly);
        break;
      // The last stop waits for mom. Her talk with Rilou ends in yesMom, which shows the stored
      // h_train6.
      case 6:
        bring(mom1, 'come_in');
        sound(play, 'appear');
        baby3.goTo('look_mom');
        break;
      default:
        baby3.goTo('look_mom');
        mom1.goTo('well_done');
    }
  }

  return {
    babyComing() {
      after(play, 10, () => {
        const { baby1 } = room();
        standAt(play, 'H', baby1, 'come_in');
        baby1.child('b1').playFrom(1);
        sound(play, 'appear');
      });
    },
    baby1Came() {
      room().baby1.goTo('look_cat1');
      hush(play, 'appear');
    },
    lookCat1Done() {
      const { baby1, ball1, cat1 } = room();
      baby1.goTo('clap');
      celebrate(play, ['clap'], () => {
        baby1.goTo('normal');
        cat1.goTo('normal');
        rollAway(ball1);
        showHint(play, 'h_baby1');
      });
    },
    gudMrng() {
      room().baby2.goTo('normal');
      showHint(play, 'h_Dball1');
    },
    catTookBall() {
      const { baby2, cat1 } = room();
      bring(cat1, 'ball1');
      baby2.goTo('clap1');
      celebrate(play, ['clap'], () => baby2.goTo('hungry'));
    },
    // Serves several actions, so it works on whichever baby is current and tells the steps apart
    // by the action stored as next.
    actionDone() {
      state.currentBaby?.goTo('normal');
      if (state.nextActionH === 'h_baby2') {
        room().cat1.goTo('normal');
        rollAway(room().ball);
      }
      showHint(play, state.nextActionH);
    },
    catOnTable() {
      room().cat2.goTo('normal');
      hush(play, 'jump');
      randomHint();
    },
    // The second half of nameCookie: from here on the plate can be pressed, and her waiting
    // begins.
    gaveHint() {
      room().baby3.goTo('normal');
      state.canActH = true;
      state.isWaitingH = true;
    },
    catAteCookie() {
      room().cat2.goTo('normal');
      room().baby3.goTo('laugh');
      celebrate(play, ['laugh'], randomHint);
    },
    randomHint_Inside: randomHint,
    think1Done() {
      const { baby3 } = room();
      baby3.goTo('laugh1');
      celebrate(play, ['laugh'], () => {
        baby3.goTo('normal');
        after(play, 10, () => actHint(play, 'H'));
      });
    },
    clayDone() {
      const { baby3, table1, turtle1 } = room();
      table1.visible = true;
      turtle1.visible = true;
      // The label was set by the clay action while the turtle was hidden. Pieces 2 and 9 have a
      // scene of their own; after the others she just asks for the next.
      switch (turtle1.currentLabel) {
        case 'clay2':
          baby3.goTo('laugh2');
          celebrate(play, ['laugh'], goOnGladly);
          break;
        case 'clay9':
          baby3.goTo('say_turtle');
          break;
        default:
          goOn();
      }
    },
    saidTurtle() {
      const { baby3 } = room();
      baby3.goTo('clap');
      celebrate(play, ['clap'], () => {
        baby3.goTo('normal');
        showHint(play, 'h_Dclay');
      });
    },
    placedTurtle: () => room().baby3.goTo('look_cat1'),
    lookCat11Done() {
      const { baby3 } = room();
      baby3.goTo('laugh5');
      celebrate(play, ['laugh'], () => baby3.goTo('look_train'));
    },
    think3Done() {
      room().baby3.goTo('normal1');
      showHint(play, 'h_baby4');
    },
    trainStopped() {
      const { baby3 } = room();
      hush(play, 'train');
      baby3.goTo('habitat_name');
      baby3.child('ril11').playFrom(0);
    },
    habitatNameDone() {
      const { baby3 } = room();
      baby3.goTo('look_train1');
      after(play, 40, goOn);
    },
    // Undoes what the toy action hid, then moves the train on by one frame.
    toyDropped() {
      const { baby3, table1, train1 } = room();
      table1.visible = true;
      train1.visible = true;
      train1.goTo(train1.currentFrame + 1);
      baby3.goTo('look_train1');
      // The first toy has already made the count 2, so 2 - 2 gives the bird, and 7 - 2 gives the
      // dog.
      const animal = animals[state.toyCnt - 2] ?? 'dog';
      sound(play, animal);
      after(play, 55, () => {
        // The lion's sound is the one not cut off after the wait.
        if (animal !== 'lion') hush(play, animal);
        animalSndDone();
      });
    },
    catOnTable1() {
      const { cat5, monkey1 } = room();
      standAt(play, 'C', cat5, 'pick_toy');
      monkey1.visible = false;
    },
    // Vivo lands while Rilou may still be laughing over the second toy. Without the interruption
    // the end of that laugh would put her back to normal while she looks at the monkey.
    catOnFloor() {
      const { baby3, cat4 } = room();
      standAt(play, 'C', cat4, 'drop_toy');
      interruptCelebration(play);
      baby3.goTo('look_monkey');
    },
    catDropToy: () => room().cat4.goTo('normal'),
    monkeyLookDone() {
      const { baby3 } = room();
      baby3.goTo('laugh4');
      celebrate(play, ['laugh'], () => {
        baby3.goTo('normal');
        showHint(play, 'h_Dmonkey2');
      });
    },
    mom1Came() {
      room().mom1.goTo('lets_go');
      hush(play, 'appear');
    },
    letsGoRilou() {
      room().baby3.goTo('yes_mom');
      room().mom1.goTo('look_baby');
    },
    yesMom: goOn,
    wellDoneRilou() {
      room().baby3.goTo('thanx');
      room().mom1.goTo('look_baby');
    },
    // The last step: the panel comes only after clapping and mom's laugh are over.
    thankuMom() {
      room().mom1.goTo('laugh');
      room().baby3.goTo('end_laugh');
      celebrate(play, ['clap', 'momLaugh'], () => play.go('levelUp'));
    },
  };
}
