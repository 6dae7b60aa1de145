/** Rilou from the front: naming the cookie that she wants, eating it, and naming her clay turtle. */

import { clip, type Game, gone, named, part, rest, still } from '../../../library/index.ts';
import { eyes, hand, handling, hanging, withArms } from '../../cast/rilou/figure.ts';
import { caption, inTurn } from '../../shared/motions.ts';
import { finish, playEffect, stopEffect } from '../../shared/scripts.ts';
import { line, telling } from './figure.ts';

/** She says which cookie she wants. */
clip('Babycookiesfish', {
  frames: 47,
  layers: telling('Rilou4st4rtable', [6, 14, 39, 46]),
  scripts: {
    14: (_, game) => {
      const wanted = game.state.nextActionH;
      if (wanted === 'h_DcookieE') game.playSound('rilouElephantSound');
      else if (wanted.includes('h_DcookieF')) game.playSound('rilouFishSound');
      else if (wanted === 'h_DcookieD') game.playSound('rilouDuckSound');
    },
    46: finish('gaveHint'),
  },
});

/** She says what she has made: a turtle. */
clip('BabycookiesTurtle', {
  frames: 47,
  layers: [caption(line(3), [9, 14, 39, 43]), telling('Rilou1Eyefrontblink', [6, 14, 39, 46])],
  scripts: {
    14: (_, game) => game.playSound('rilouTurtleSound'),
    46: finish('saidTurtle'),
  },
});

/** Nine bites; her head goes with them. */
const mouthChewing = (from: number) => inTurn(from - 5, 9, 5, { pose: 3, jump: true }, { pose: 1, jump: true });
const headChewing = (from: number) => inTurn(from - 5, 9, 5, { y: -80.8, turn: 0 }, { y: -78.6, turn: 1.2 });

function stopEating(game: Game): void {
  if (!game.state.eatSND) return;
  stopEffect(game, 'eat');
}

/** She eats her cookie in two bites. */
clip('Babycookieseat', {
  frames: 131,
  layers: withArms(
    handling({
      leftHand: hand(-17, 87, 0, { turn: -166 }),
      ...named({ cookie: part('cookiescopy', -12.3, 53.3, { scale: 0.32 }) }),
      rightHand: hanging.rightHand,
    })
      .with(eyes('Rilou4st4rtable'))
      .smooth({
        cookie: {
          5: { x: -2.8, y: 23.7, turn: -11.2 },
          8: { x: -1.1, y: 7.1 },
          10: still,
          14: { x: -13.6, y: 43.2, turn: 3.9 },
          58: still,
          62: { x: -12.3, y: 53.3, turn: 0 },
          67: { x: -2.8, y: 23.7, turn: -11.2 },
          69: { x: -1.1, y: 7.1 },
          70: gone,
        },
        leftHand: {
          5: { x: -8, y: 58 },
          8: { x: -6, y: 42 },
          10: still,
          14: { x: -19, y: 77 },
          58: still,
          62: { x: -17, y: 87 },
          67: { x: -8, y: 58 },
          69: { x: -6, y: 42 },
          72: still,
          76: { x: -19, y: 77 },
          123: still,
          130: { x: -57, y: 118.1, turn: 0 },
        },
        rightHand: { 5: { y: 111 }, 14: rest, 62: still, 67: { y: 111 }, 76: rest },
        mouth: {
          5: { pose: 8, jump: true },
          8: { pose: 1, jump: true },
          ...mouthChewing(14),
          62: { pose: 1, jump: true },
          67: { pose: 8, jump: true },
          70: { pose: 1, jump: true },
          ...mouthChewing(76),
          130: { pose: 1, jump: true },
        },
        face: {
          5: { y: -78.2 },
          10: still,
          ...headChewing(14),
          62: { y: -81.5, turn: 0 },
          67: { y: -78.2 },
          72: still,
          ...headChewing(76),
          123: { y: -80.8, turn: 0 },
          130: rest,
        },
      }),
  ),
  scripts: {
    0: (clip, { state }) => {
      const wanted = state.currentBaby?.currentLabel;
      if (wanted === 'cookieE') clip.child('cookie').goTo('cookieE1');
      else if (wanted === 'cookieD') clip.child('cookie').goTo('cookieD1');
    },
    8: (clip) => {
      const cookie = clip.child('cookie');
      cookie.goTo(cookie.currentFrame + 1);
    },
    10: (_, game) => playEffect(game, 'eat', true),
    62: (_, game) => stopEating(game),
    76: (_, game) => playEffect(game, 'eat', true),
    120: (_, game) => stopEating(game),
    130: (clip, game) => {
      clip.stop();
      stopEating(game);
      game.randomHint_Inside();
    },
  },
});
