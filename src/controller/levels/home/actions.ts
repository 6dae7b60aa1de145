/*
 * Builds the table of everything the player can press, carry and drop in the home level, with what
 * changes on each success. Small builders make the entries that repeat: cookies, pieces of clay,
 * train rides and toy animals. A finished action either shows the next hint itself or stores the
 * next action in `state.nextActionH`, and the story callbacks in story.ts pick it up when the
 * animation ends. Objects hidden here while Rilou's own clip shows them are brought back by those
 * callbacks, so the two files must change together.
 */
import type { LabelOf } from '../../../library/names.ts';
import type { Clip } from '../../../stage/clip.ts';
import { blank } from '../../clips.ts';
import type { ActionOf, ActionTable, Glide, LevelContext } from '../../context.ts';
import { standAt } from '../../rules/characters.ts';
import { settling } from '../../rules/drag.ts';
import { showHint } from '../../rules/hints.ts';
import { after } from '../../rules/timers.ts';
import { playEffect, stopEffects } from '../../sounds.ts';

/** No bubble shows the plate, which the hand points at, nor a ride after the last toy. */
type Unpictured = 'h_Dplate' | 'h_train7';

export type Home = LevelContext<'Level1', Unpictured>;
type HomeAction = ActionOf<'Level1'>;
/**
 * Taken from the state's own type, so a builder can't be given a follow-up that `nextActionH`
 * couldn't hold.
 */
type NextAction = Home['state']['nextActionH'];

/** where Rilou's bubble is while she stands at the front table */
const atTable = { x: 388, y: 232 };

/** where she is let down behind the front table */
const overTheEdge = { x: 319.4, y: 239.9, scale: 1.1 };

/** where she takes a toy animal, before she holds it up; from the back table it comes below her chin */
const atHerPalm = { x: 235, y: 312, scale: 0.79, sag: 55 };

/** where she takes a cookie, a ball of clay, a bead and her clay turtle */
const elephantInHerHand = { x: 304, y: 341, scale: 0.73 };
const duckInHerHand = { x: 302, y: 356, scale: 0.65 };
const betweenHerHands = { x: 320, y: 375, scale: 0.63 };
const atHerFingers = { x: 313, y: 361, scale: 0.26 };
const beforeHerChest = { x: 317, y: 355, scale: 0.62 };

/** What the player does at home, in the order of the story. */
export function homeActions(home: Home): ActionTable<'Level1', Unpictured> {
  // `hitTrain` does double duty: it takes the train and also counts as a place to let Rilou down,
  // hence the name `frontTable`.
  const { state, children: room } = home;
  const { baby2, baby3, ball, cat1, cat2, cat4, hitTrain: frontTable, table1, train1, turtle1 } = room;

  function vivoJumpsOnTable(): void {
    // The negative `scaleX` mirrors Vivo, so she faces the other way on the table.
    standAt(home, 'C', cat2, 'jump_table', { x: 537.35, y: 332.35, scaleX: -1 });
    ball.visible = true;
  }

  /** She says which cookie it is; only then can the plate be pressed. */
  function nameCookie(): void {
    // The lock is opened again by `gaveHint` in the story. Without that callback the player could
    // never take the cookie.
    state.canActH = false;
    baby3.goTo('give_hint');
    baby3.child('h1').playFrom(0);
  }

  // The three cookies share one plate and differ in which child clip vanishes from it. The target
  // and `done` are left to each entry, because the fish goes to the cat and the other two go to
  // Rilou.
  function cookie(child: 'cookieE' | 'cookieD' | 'cookieF', carry: Clip) {
    return {
      press: room.plate,
      asked: nameCookie,
      carry,
      leaves: true,
      taken() {
        room.plate.child(child).visible = false;
      },
    };
  }

  function eatCookie(label: 'cookieE' | 'cookieD'): void {
    baby3.goTo(label);
    baby3.child('h2').playFrom(0);
  }

  /** A piece of clay for the turtle; while she works it in, her own clip shows the table. */
  function clay(piece: LabelOf<'clayp21'>, carry: Clip, next: NextAction, glidesTo?: Glide) {
    // The same carried clip serves several pieces, `Dclay3` for clay3 to clay7, so `as` has to say
    // which one is meant. The target is Rilou unless an entry overrides it after the spread, as
    // `h_Dclay1` does to start the turtle on the table.
    return {
      press: room.clay,
      carry,
      as: piece,
      leaves: true,
      // the frame after a piece's label shows the tray without it
      taken: () => room.clay.goTo((room.clay.symbol.frameOf(piece) as number) + 1),
      onto: baby3.child('hit'),
      showGoal: 'give_baby3',
      glidesTo,
      // The turtle moves to its new label while hidden. `clayDone` shows it again and reads that
      // label to decide how Rilou reacts, so the label must be set here, before her animation
      // ends.
      done() {
        table1.visible = false;
        turtle1.visible = false;
        turtle1.goTo(piece);
        baby3.goTo(piece);
        state.nextActionH = next;
      },
    } satisfies HomeAction;
  }

  /** A tap sends the toy train to its next stop. */
  function ride(next: NextAction): HomeAction {
    return {
      press: train1.child('hitT'),
      // Starting one frame after the present one lets the same code serve each stop, wherever the
      // train stands. The 'train' effect runs until `trainStopped` ends it.
      done() {
        baby3.goTo('look_train1');
        train1.playFrom(train1.currentFrame + 1);
        playEffect(home, 'train', true);
        state.nextActionH = next;
      },
    };
  }

  /** A toy animal for her; while she seats it, her own clip shows table and train. */
  function toy(name: `toy${1 | 2 | 3 | 4 | 5 | 6}`, next: NextAction): HomeAction {
    // The name gives both clips: 'toy3' is pressed as `room.toy3` and carried as `room.Dtoy3`.
    return {
      press: room[name],
      carry: room[`D${name}`],
      onto: baby3.child('hit'),
      showGoal: 'give_baby3',
      glidesTo: atHerPalm,
      done() {
        table1.visible = false;
        train1.visible = false;
        baby3.goTo(name);
        // The count goes up before Rilou's animation can end, because `toyDropped` uses the new
        // value to choose the animal's call and, later, the reaction.
        state.toyCnt++;
        state.nextActionH = next;
      },
    };
  }

  // Where an entry spreads a builder's result, its own `onto` and `showGoal` come after the spread
  // so that they win. Keep that order when adding entries.
  return {
    c_Dball: { press: ball, carry: room.Dball, as: 'ball', onto: cat1, showGoal: 'give_cat1', done: () => cat1.goTo('ball') },
    h_baby1: {
      press: room.baby1,
      carry: room.Dbaby,
      onto: room.hitBaby2,
      showGoal: 'drop_baby2',
      ...settling(home, { x: 488, y: 274, scale: 0.95 }, () => {
        standAt(home, 'H', baby2, 'normal', { x: 530.5, y: 210.45 });
        after(home, 10, () => {
          baby2.goTo('gud_mrng');
          cat1.goTo('look_baby');
        });
      }),
    },
    h_Dball1: {
      press: room.ball1,
      carry: room.Dball,
      as: 'ball1',
      onto: baby2.child('hit'),
      showGoal: 'give_baby2',
      done() {
        // Vivo stays blank while Rilou's 'ball1' clip plays; `catTookBall` shows her again. The
        // next action set below also matters to `actionDone`, which compares it with 'h_baby2' to
        // send the second ball rolling.
        blank(cat1);
        baby2.goTo('ball1');
        state.nextActionH = 'h_baby2';
      },
    },
    h_baby2: {
      press: baby2,
      carry: room.Dbaby,
      as: 2,
      onto: [room.hitBaby3, frontTable],
      showGoal: 'drop_baby3',
      glidesTo: overTheEdge,
      done() {
        standAt(home, 'H', baby3, 'step_near', atTable);
        // Vivo's jump is what starts the cookies: when she has landed, `catOnTable` asks for the
        // first one.
        after(home, 15, vivoJumpsOnTable);
      },
    },
    h_DcookieE: {
      ...cookie('cookieE', room.DelephantCookie),
      onto: baby3.child('hit'),
      showGoal: 'give_baby3',
      glidesTo: elephantInHerHand,
      done: () => eatCookie('cookieE'),
    },
    h_DcookieD: {
      ...cookie('cookieD', room.DduckCookie),
      onto: baby3.child('hit'),
      showGoal: 'give_baby3',
      glidesTo: duckInHerHand,
      done: () => eatCookie('cookieD'),
    },
    h_DcookieF1: {
      ...cookie('cookieF', room.DfishCookie),
      onto: cat2,
      showGoal: 'give_cat2',
      done() {
        // Rilou only watches here, so the story goes on from the cat's clip through
        // `catAteCookie`, not from hers.
        baby3.goTo('look_vivo');
        cat2.goTo('cookieF');
      },
    },
    h_Dplate: {
      press: room.plate,
      showPress: 'pick_plate',
      carry: room.Dplate,
      onto: room.hitPlate2,
      showGoal: 'drop_plate',
      ...settling(home, { x: 185, y: 232, scale: 0.42 }, () => {
        // `shelf_obj` has been hidden since the level was set up; it appears now that the plate
        // has landed on the shelf.
        const put = room.shelf.child('shelf_obj');
        put.visible = true;
        put.child('plate').goTo('endF');
        baby3.goTo('normal');
        state.nextActionH = 'h_Dclay1';
        after(home, 10, () => baby3.goTo('think2'));
      }),
    },
    h_Dclay1: { ...clay('clay1', room.Dclay1, 'h_Dclay2'), onto: room.hitTurtle1, showGoal: 'drop_clay1' },
    h_Dclay2: clay('clay2', room.Dclay2, 'h_Dclay3', betweenHerHands),
    h_Dclay3: clay('clay3', room.Dclay3, 'h_Dclay4', betweenHerHands),
    h_Dclay4: clay('clay4', room.Dclay3, 'h_Dclay5', betweenHerHands),
    h_Dclay5: clay('clay5', room.Dclay3, 'h_Dclay6', betweenHerHands),
    h_Dclay6: clay('clay6', room.Dclay3, 'h_Dclay7', betweenHerHands),
    h_Dclay7: clay('clay7', room.Dclay3, 'h_Dclay8', betweenHerHands),
    h_Dclay8: clay('clay8', room.Dclay4, 'h_Dclay9', atHerFingers),
    h_Dclay9: clay('clay9', room.Dclay4, 'h_Dclay', atHerFingers),
    h_Dclay: {
      press: room.clay,
      carry: room.Dplate1,
      onto: room.hitClayPlate,
      showGoal: 'drop_clayPlate',
      ...settling(home, { x: 193, y: 279, scale: 0.33 }, () => {
        room.shelf.child('shelf_obj').goTo(1);
        baby3.goTo('normal');
        showHint(home, 'C', 'c_cat1');
      }),
    },
    c_cat1: {
      press: cat2,
      carry: room.Dcat,
      onto: room.hitCat2,
      showGoal: 'drop_cat2',
      ...settling(home, { x: 578, y: 357, scale: 0.9 }, () => {
        // Vivo's 'ball1' pose takes over from the loose ball. It comes back through `rollAway`
        // when the toy count reaches 3.
        ball.visible = false;
        standAt(home, 'C', cat4, 'ball1');
        showHint(home, 'H', 'h_Dturtle1');
      }),
    },
    h_Dturtle1: {
      press: turtle1,
      carry: room.Dturtle,
      onto: baby3.child('hit'),
      showGoal: 'give_baby3',
      glidesTo: beforeHerChest,
      done() {
        baby3.goTo('normal_turtle');
        showHint(home, 'H', 'h_baby3');
      },
    },
    h_baby3: {
      press: baby3,
      carry: room.Dbaby,
      as: 1,
      onto: room.hitBaby4,
      showGoal: 'drop_baby4',
      ...settling(home, { x: 315, y: 248, scale: 0.94 }, () => {
        // The same clip is moved to the new spot, unlike the first carry, where `baby2` took over
        // from `baby1`.
        standAt(home, 'H', baby3, 'normal_turtle1', { x: 335, y: 183 });
        after(home, 10, () => baby3.goTo('place_turtle'));
      }),
    },
    h_baby4: {
      press: baby3,
      carry: room.Dbaby,
      as: 2,
      onto: [room.hitBaby3, frontTable],
      showGoal: 'drop_baby3',
      glidesTo: overTheEdge,
      done() {
        // Rilou lands exactly as after `h_baby2`, but this time the train follows instead of
        // Vivo's jump.
        standAt(home, 'H', baby3, 'step_near', atTable);
        showHint(home, 'H', 'h_Dtrain');
      },
    },
    h_Dtrain: {
      press: room.train,
      showPress: 'pick_train',
      carry: room.Dtrain,
      onto: frontTable,
      showGoal: 'drop_train',
      done() {
        // The train clip has been blank since the start, so it must be made visible before its
        // arrival can be seen.
        train1.visible = true;
        train1.goTo('arrives');
        baby3.goTo('normal');
        showHint(home, 'H', 'h_train1');
      },
    },
    h_train1: ride('h_Dtoy1'),
    h_Dtoy1: toy('toy1', 'h_train2'),
    h_train2: ride('h_Dtoy2'),
    h_Dtoy2: toy('toy2', 'h_train3'),
    h_Dmonkey2: {
      press: room.monkey2,
      // The toy returns to frame 0 and its sound ends, so it is still and quiet when it is to be
      // carried.
      asked() {
        room.monkey2.goTo(0);
        stopEffects(home, 'monkeyToy');
      },
      carry: room.Dmonkey2,
      onto: room.hitMonkey,
      showGoal: 'drop_monkey2',
      ...settling(home, { x: 137, y: 170, scale: 0.48 }, () => {
        room.monkey3.visible = true;
        baby3.goTo('normal');
        cat4.goTo('jump_out');
        // The monkey is a detour that no `next` value leads to: `monkeyLookDone` asks for it. Its
        // end therefore has to name the third ride itself to rejoin the chain.
        showHint(home, 'H', 'h_train3');
      }),
    },
    h_train3: ride('h_Dtoy3'),
    h_Dtoy3: toy('toy3', 'h_train4'),
    h_train4: ride('h_Dtoy4'),
    h_Dtoy4: toy('toy4', 'h_train5'),
    h_train5: ride('h_Dtoy5'),
    h_Dtoy5: toy('toy5', 'h_train6'),
    h_train6: ride('h_Dtoy6'),
    h_Dtoy6: toy('toy6', 'h_train7'),
  };
}
