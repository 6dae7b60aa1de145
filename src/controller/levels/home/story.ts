/*
 * Carries the home story forward whenever an animation ends: it changes poses, starts and stops
 * sounds, and asks for the player's next action. Most steps end in a short celebration or delay
 * whose callback gives the next hint. What to do next comes from state that the actions wrote
 * earlier, chiefly `nextActionH`, `toyCnt` and the turtle's label. Clips that the actions hid are
 * shown again here.
 */
import type { Actor } from '../../../library/names.ts';
import type { HomeCallback } from '../../../library/story/home.ts';
import { showAt } from '../../clips.ts';
import { pickRandom } from '../../random.ts';
import { standAt } from '../../rules/characters.ts';
import { actHint, showHint, showNextHint } from '../../rules/hints.ts';
import { after, celebrate, type HappyMoment, stopCelebrating } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';
import type { Home } from './actions.ts';

export const cookieHints = ['h_DcookieE', 'h_DcookieF1', 'h_DcookieD'] as const;
/**
 * The order must match the order of the toys, because the toy count less 2 is the index: a count
 * of 4 gives 'hen'.
 */
const animals = ['bird', 'horse', 'hen', 'lion', 'cow', 'dog'] as const;

const clapping: HappyMoment = { loop: ['clap'] };
const laughing: HappyMoment = { loop: ['laugh'] };

/** Vivo has finished playing, and her ball rolls to its place. */
function rollAway(ball: Actor<'sball01'>): void {
  ball.visible = true;
  ball.playFrom('rolls');
}

/** How the story at home goes on when an animation ends, in the order of the story. */
export function homeStory(home: Home): Readonly<Record<HomeCallback, () => void>> {
  const { state } = home;
  const { baby1, baby2, baby3, cat1, cat2, cat4, cat5, mom1 } = home.children;
  const { ball, ball1, monkey1, table1, train1, turtle1 } = home.children;

  /** The next cookie, at random; when all are eaten she thinks of the plate. */
  function randomHint(): void {
    // `randArray` holds the cookies still to come. After the fish is drawn, for instance, the
    // filter leaves 'h_DcookieE' and 'h_DcookieD'; with an empty list there is no hint, and the
    // branch below moves on to the plate.
    const hint = pickRandom(
      home.random,
      cookieHints.filter((cookie) => state.randArray.includes(cookie)),
    );
    if (!hint) {
      baby3.goTo('think1');
      // No hint is shown yet. The plate is only stored, and `think1Done` prompts for it after the
      // laugh.
      state.nextActionH = 'h_Dplate';
      return;
    }
    baby3.goTo('normal');
    showHint(home, 'H', hint);
    // Waiting is off while Rilou names the cookie; `gaveHint` turns it on again together with
    // `canActH`.
    state.isWaitingH = false;
    state.randArray = state.randArray.filter((other) => other !== hint);
  }

  /** She stands again, and her bubble shows what comes next. */
  function goOn(): void {
    baby3.goTo('normal');
    showNextHint(home, 'H');
  }

  /** The same after a success: still glad, she doesn't grow impatient over this one. */
  function goOnGladly(): void {
    baby3.goTo('normal');
    state.showBubbleH = true;
  }

  /** She has named a home and looked at the train for a while. */
  function habitatNameDone1(): void {
    baby3.goTo('normal');
    thinkAnimalDone();
  }

  /** Now she thinks of the animal that lives there. */
  function thinkAnimalDone(): void {
    showNextHint(home, 'H');
  }

  function animalSndDone(): void {
    // The count chooses the reaction and also who carries the story on. At 2, 4 and 5 Rilou's
    // bubble leads on, at 3 Vivo and the monkey take over, at 6 mom comes in, and any other count
    // begins the farewell.
    switch (state.toyCnt) {
      case 2:
        baby3.goTo('clap1');
        celebrate(home, clapping, goOnGladly);
        break;
      case 3:
        baby3.goTo('laugh6');
        // No bubble follows this laugh, because Vivo is on her way to drop the monkey, and
        // `monkeyLookDone` gives the next hint.
        celebrate(home, laughing, () => baby3.goTo('normal'));
        rollAway(ball);
        showAt(cat4, 'jump_table2');
        break;
      case 4:
        baby3.goTo('laugh3');
        celebrate(home, laughing, goOnGladly);
        break;
      case 5:
        baby3.goTo('clap2');
        celebrate(home, clapping, goOnGladly);
        break;
      case 6:
        showAt(mom1, 'come_in');
        playEffect(home, 'appear');
        baby3.goTo('look_mom');
        break;
      default:
        baby3.goTo('look_mom');
        mom1.goTo('well_done');
    }
  }

  return {
    babyComing() {
      after(home, 10, () => {
        standAt(home, 'H', baby1, 'come_in');
        baby1.child('b1').playFrom(1);
        playEffect(home, 'appear');
      });
    },
    baby1Came() {
      baby1.goTo('look_cat1');
      stopEffects(home, 'appear');
    },
    lookCat1Done() {
      baby1.goTo('clap');
      celebrate(home, clapping, () => {
        baby1.goTo('normal');
        cat1.goTo('normal');
        rollAway(ball1);
        showHint(home, 'H', 'h_baby1');
      });
    },
    gudMrng() {
      baby2.goTo('normal');
      showHint(home, 'H', 'h_Dball1');
    },
    catTookBall() {
      // `h_Dball1` blanked this clip when Rilou got the ball, so it is shown again here.
      showAt(cat1, 'ball1');
      baby2.goTo('clap1');
      celebrate(home, clapping, () => baby2.goTo('hungry'));
    },
    actionDone() {
      state.currentBaby?.goTo('normal');
      // This follow-up is set when Rilou gets the ball, so the second ball rolls out only at that
      // point; after other actions she just goes on to the next hint.
      if (state.nextActionH === 'h_baby2') {
        cat1.goTo('normal');
        rollAway(ball);
      }
      showNextHint(home, 'H');
    },
    catOnTable() {
      cat2.goTo('normal');
      stopEffects(home, 'jump');
      randomHint();
    },
    gaveHint() {
      baby3.goTo('normal');
      state.canActH = true;
      state.isWaitingH = true;
    },
    catAteCookie() {
      cat2.goTo('normal');
      baby3.goTo('laugh');
      celebrate(home, laughing, randomHint);
    },
    randomHint_Inside: randomHint,
    think1Done() {
      baby3.goTo('laugh1');
      celebrate(home, laughing, () => {
        baby3.goTo('normal');
        after(home, 10, () => actHint(home, 'H'));
      });
    },
    clayDone() {
      table1.visible = true;
      turtle1.visible = true;
      // The label is the piece just added. The second piece earns a laugh and the ninth makes
      // Rilou name the turtle, after which `saidTurtle` asks for the plate; the rest lead straight
      // to the next piece.
      switch (turtle1.currentLabel) {
        case 'clay2':
          baby3.goTo('laugh2');
          celebrate(home, laughing, goOnGladly);
          break;
        case 'clay9':
          baby3.goTo('say_turtle');
          break;
        default:
          goOn();
      }
    },
    saidTurtle() {
      baby3.goTo('clap');
      celebrate(home, clapping, () => {
        baby3.goTo('normal');
        showHint(home, 'H', 'h_Dclay');
      });
    },
    placedTurtle: () => baby3.goTo('look_cat1'),
    lookCat11Done() {
      baby3.goTo('laugh5');
      celebrate(home, laughing, () => baby3.goTo('look_train'));
    },
    think3Done() {
      baby3.goTo('normal1');
      showHint(home, 'H', 'h_baby4');
    },
    trainStopped() {
      stopEffects(home, 'train');
      baby3.goTo('habitat_name');
      baby3.child('ril11').playFrom(0);
    },
    habitatNameDone() {
      baby3.goTo('look_train1');
      after(home, 40, habitatNameDone1);
    },
    toyDropped() {
      table1.visible = true;
      train1.visible = true;
      // The train moves one frame on now that the toy is seated, and the next ride starts from the
      // frame after this one.
      train1.goTo(train1.currentFrame + 1);
      baby3.goTo('look_train1');
      // A count of 7 gives index 5, 'dog'; a count outside 2 to 7 finds nothing and also falls
      // back to 'dog'.
      const animal = animals[state.toyCnt - 2] ?? 'dog';
      playEffect(home, animal);
      after(home, 55, () => {
        // The lion's call is left to run on, while the others are cut after 55 ticks. The name is
        // kept in a constant, so the sound stopped is the one that was started.
        if (animal !== 'lion') stopEffects(home, animal);
        animalSndDone();
      });
    },
    catOnTable1() {
      standAt(home, 'C', cat5, 'pick_toy');
      monkey1.visible = false;
    },
    catOnFloor() {
      standAt(home, 'C', cat4, 'drop_toy');
      // The laugh begun at the third count may still be going when Vivo reaches the floor, so it
      // is ended before Rilou turns to the monkey.
      stopCelebrating(home);
      baby3.goTo('look_monkey');
    },
    catDropToy: () => cat4.goTo('normal'),
    monkeyLookDone() {
      baby3.goTo('laugh4');
      celebrate(home, laughing, () => {
        baby3.goTo('normal');
        showHint(home, 'H', 'h_Dmonkey2');
      });
    },
    mom1Came() {
      mom1.goTo('lets_go');
      stopEffects(home, 'appear');
    },
    letsGoRilou() {
      baby3.goTo('yes_mom');
      mom1.goTo('look_baby');
    },
    yesMom: goOn,
    wellDoneRilou() {
      baby3.goTo('thanx');
      mom1.goTo('look_baby');
    },
    thankuMom() {
      mom1.goTo('laugh');
      baby3.goTo('end_laugh');
      // The level is left only when this last celebration ends, so the clapping and mom's laugh
      // are heard first.
      celebrate(home, { ...clapping, once: ['momLaugh'] }, () => home.navigate('levelUp'));
    },
  };
}
