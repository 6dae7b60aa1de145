/*
 * Builds the table of what the player can do at home: what to press, what is then carried, where
 * it goes and what follows. Hints look an action up by the name held in state.nextActionH or
 * state.nextActionC. A done poses the characters and may ask for the next action at once with
 * showHint, or only store its name for the callbacks of homeStory to show when an animation has
 * ended. Both halves share state.toyCnt and the frames of turtle1 and train1, so a name or label
 * changed here must change there too.
 */
import type { LabelOf, TypeOf } from '../library/names/index.ts';
import type { Clip } from '../stage/clip.ts';
import { standAt } from './characters.ts';
import { showHint } from './hints.ts';
import type { Action, Play } from './play.ts';
import { hush, sound } from './sounds.ts';
import { dismiss } from './things.ts';
import { after } from './waits.ts';

/**
 * A function, not the parts themselves: the table can be built before there is a scene, and each
 * call reads the one in state at that moment.
 */
export type Room = () => TypeOf<'Level1'>['children'];

type HomeAction = Action<keyof ReturnType<Room>, LabelOf<'hand_step1'>>;
type ClayLabel = 'clay1' | 'clay2' | 'clay3' | 'clay4' | 'clay5' | 'clay6' | 'clay7' | 'clay8' | 'clay9';
type ToyName = 'toy1' | 'toy2' | 'toy3' | 'toy4' | 'toy5' | 'toy6';

/**
 * One number ties a stop to its toy: h_train3 is followed by h_Dtoy3, and that by h_train4.
 */
const six = [1, 2, 3, 4, 5, 6] as const;
/** where Rilou's bubble is while she stands at the front table */
const atTable = { x: 445.75, y: 206.4 };

/** What the player does at home, in the order of the story. */
export function homeActions(play: Play, room: Room): Record<string, HomeAction> {
  const { state } = play;
  /** things are given to the baby anywhere on her */
  const baby = () => state.currentBaby?.child('hit') as Clip;

  // The coordinates are for his bubble, mirrored by scaleX -1. When he has landed, catOnTable
  // draws the first cookie.
  function vivoJumpsOnTable(): void {
    const { ball, cat2 } = room();
    standAt(play, 'C', cat2, 'jump_table', { x: 537.35, y: 332.35, scaleX: -1 });
    ball.visible = true;
  }

  /** She says which cookie it is; only then can the plate be pressed. */
  function nameCookie(): void {
    // actHint sets canActH just before it calls asked, so this takes it back; gaveHint sets it
    // again once she has spoken.
    state.canActH = false;
    const { baby3 } = room();
    baby3.goTo('give_hint');
    baby3.child('h1').playFrom(0);
  }

  // The part the three cookies have in common. It is spread into an action that adds its own onto
  // and done, and hides one cookie while the plate stays for the others.
  function cookie(child: 'cookieE' | 'cookieD' | 'cookieF', carry: HomeAction['carry']) {
    return {
      press: 'plate',
      asked: nameCookie,
      carry,
      leaves: true,
      taken() {
        room().plate.child(child).visible = false;
      },
    } as const;
  }

  function eatCookie(label: 'cookieE' | 'cookieD'): void {
    const { baby3 } = room();
    baby3.goTo(label);
    baby3.child('h2').playFrom(0);
  }

  /** A piece of clay for the turtle, given to her or put on it; while she works it in, her own clip shows the table. */
  function clay(piece: number, carry: HomeAction['carry']): HomeAction {
    // The same label serves the carried piece, the turtle and Rilou. The cast is unchecked, so
    // piece must stay within 1 to 9.
    const label = `clay${piece}` as ClayLabel;
    return {
      press: 'clay',
      carry,
      as: label,
      leaves: true,
      taken: () => room().clay.goTo(piece + 1),
      onto: [baby, 'hitTurtle1'],
      // The turtle gets its label although it is hidden: clayDone shows table and turtle again and
      // reads that label to tell which piece was worked in.
      done() {
        const { baby3, table1, turtle1 } = room();
        table1.visible = false;
        turtle1.visible = false;
        turtle1.goTo(label);
        baby3.goTo(label);
        // Only stored here, since she is still busy. Piece 8 leads to h_Dclay9; piece 9 leads to
        // h_Dclay, which puts the finished work away.
        state.nextActionH = piece < 9 ? `h_Dclay${piece + 1}` : 'h_Dclay';
      },
    };
  }

  // The first letter of a key says who waits, c for Vivo and h for Rilou. The keys must match the
  // names given to showHint and nextActionH exactly, as a name without an entry gives no action.
  return {
    c_Dball: { press: 'ball', carry: 'Dball', as: 'ball', onto: 'cat1', done: () => room().cat1.goTo('ball') },
    h_baby1: {
      press: 'baby1',
      carry: 'Dbaby',
      onto: 'hitBaby2',
      showGoal: 'drop_baby2',
      done() {
        standAt(play, 'H', room().baby2, 'normal', { x: 530.5, y: 210.45 });
        after(play, 10, () => {
          room().baby2.goTo('gud_mrng');
          room().cat1.goTo('look_baby');
        });
      },
    },
    h_Dball1: {
      press: 'ball1',
      carry: 'Dball',
      as: 'ball1',
      onto: baby,
      // actionDone recognises this step by the name h_baby2, and then poses the cat and lets the
      // ball roll. The cat dismissed here comes back in catTookBall.
      done() {
        const { baby2, cat1 } = room();
        dismiss(cat1);
        baby2.goTo('ball1');
        state.nextActionH = 'h_baby2';
      },
    },
    h_baby2: {
      press: 'baby2',
      carry: 'Dbaby',
      onto: 'hitBaby3',
      showGoal: 'drop_baby3',
      done() {
        standAt(play, 'H', room().baby3, 'normal', atTable);
        after(play, 15, vivoJumpsOnTable);
      },
    },
    h_DcookieE: { ...cookie('cookieE', 'DelephantCookie'), onto: baby, done: () => eatCookie('cookieE') },
    h_DcookieD: { ...cookie('cookieD', 'DduckCookie'), onto: baby, done: () => eatCookie('cookieD') },
    h_DcookieF1: {
      ...cookie('cookieF', 'DfishCookie'),
      onto: 'cat2',
      showGoal: 'give_cat2',
      done() {
        room().baby3.goTo('look_vivo');
        // The hint was Rilou's, and taking it back clears her counts alone, so Vivo's is cleared
        // here.
        state.loopCntC = 0;
        room().cat2.goTo('cookieF');
      },
    },
    h_Dplate: {
      press: 'plate',
      showPress: 'pick_plate',
      carry: 'Dplate',
      onto: 'hitPlate2',
      showGoal: 'drop_plate',
      done() {
        const put = room().shelf.child('shelf_obj');
        put.visible = true;
        put.child('plate').goTo('endF');
        room().baby3.goTo('normal');
        // Stored before she begins to think, so that the hint shown afterwards is the first piece
        // of clay.
        state.nextActionH = 'h_Dclay1';
        after(play, 10, () => room().baby3.goTo('think2'));
      },
    },
    h_Dclay1: { ...clay(1, 'Dclay1'), onto: 'hitTurtle1', showGoal: 'drop_clay1' },
    h_Dclay2: clay(2, 'Dclay2'),
    ...Object.fromEntries([3, 4, 5, 6, 7].map((piece) => [`h_Dclay${piece}`, clay(piece, 'Dclay3')])),
    h_Dclay8: clay(8, 'Dclay4'),
    h_Dclay9: clay(9, 'Dclay4'),
    h_Dclay: {
      press: 'clay',
      carry: 'Dplate1',
      onto: 'hitClayPlate',
      showGoal: 'drop_clayPlate',
      done() {
        room().shelf.child('shelf_obj').goTo(1);
        room().baby3.goTo('normal');
        showHint(play, 'c_cat1');
      },
    },
    c_cat1: {
      press: 'cat2',
      carry: 'Dcat',
      onto: 'hitCat2',
      showGoal: 'drop_cat2',
      // The loose ball is hidden while Vivo has his at ball1; rollAway shows it again after the
      // second toy.
      done() {
        const { ball, cat4 } = room();
        ball.visible = false;
        standAt(play, 'C', cat4, 'ball1');
        showHint(play, 'h_Dturtle1');
      },
    },
    h_Dturtle1: {
      press: 'turtle1',
      carry: 'Dturtle',
      onto: baby,
      done() {
        room().baby3.goTo('normal_turtle');
        showHint(play, 'h_baby3');
      },
    },
    h_baby3: {
      press: 'baby3',
      carry: 'Dbaby',
      as: 1,
      onto: 'hitBaby4',
      showGoal: 'drop_baby4',
      // She keeps the clip baby3 and only her bubble moves; h_baby4 later brings it back to
      // atTable.
      done() {
        standAt(play, 'H', room().baby3, 'normal_turtle1', { x: 334, y: 196 });
        after(play, 10, () => room().baby3.goTo('place_turtle'));
      },
    },
    h_baby4: {
      press: 'baby3',
      carry: 'Dbaby',
      onto: 'hitBaby3',
      showGoal: 'drop_baby3',
      done() {
        standAt(play, 'H', room().baby3, 'normal', atTable);
        showHint(play, 'h_Dtrain');
      },
    },
    h_Dtrain: {
      press: 'train',
      showPress: 'pick_train',
      carry: 'Dtrain',
      onto: 'hitTrain',
      showGoal: 'drop_train',
      done() {
        room().train1.visible = true;
        room().train1.goTo('arrives');
        room().baby3.goTo('normal');
        showHint(play, 'h_train1');
      },
    },
    ...Object.fromEntries(six.map((stop) => [`h_train${stop}`, trainTo(stop)])),
    ...Object.fromEntries(six.map((stop) => [`h_Dtoy${stop}`, toy(stop)])),
    h_Dmonkey2: {
      press: 'monkey2',
      asked() {
        room().monkey2.goTo(0);
        hush(play, 'monkeyToy');
      },
      carry: 'Dmonkey2',
      onto: 'hitMonkey',
      showGoal: 'drop_monkey2',
      // Vivo's visit falls between the second toy and the third stop: toyCnt is 3 by now, so the
      // story resumes with h_train3.
      done() {
        room().monkey3.visible = true;
        room().baby3.goTo('normal');
        room().cat4.goTo('jump_out');
        showHint(play, `h_train${state.toyCnt}`);
      },
    },
  };

  /** A tap sends the toy train to its next stop. */
  function trainTo(stop: number): HomeAction {
    return {
      press: 'train1',
      done() {
        const { baby3, train1 } = room();
        baby3.goTo('look_train1');
        // The train goes on from wherever it stands, so the stops depend on their order;
        // toyDropped moves it one frame further for each toy.
        train1.playFrom(train1.currentFrame + 1);
        sound(play, 'train', true);
        state.nextActionH = `h_Dtoy${stop}`;
      },
    };
  }

  /** A toy animal, given to her or put on the train; while she seats it, her own clip shows table and train. */
  function toy(stop: number): HomeAction {
    const name = `toy${stop}` as ToyName;
    return {
      press: name,
      carry: `D${name}`,
      onto: [baby, 'hitTrain'],
      done() {
        const { baby3, table1, train1 } = room();
        table1.visible = false;
        train1.visible = false;
        baby3.goTo(name);
        // One ahead of the toy just given. After toy2 the count is 3 and the next action h_train3;
        // after toy6 it is 7, which animalSndDone takes as the end, and h_train7 has no action.
        state.toyCnt = stop + 1;
        state.nextActionH = `h_train${stop + 1}`;
      },
    };
  }
}
