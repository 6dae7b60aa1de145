/*
 * Lays out the whole room as one clip, from front to back: an entry listed earlier covers the
 * later ones, so the hands come first and the backdrop last. Moving a line between groups
 * therefore changes what hides what, as with the front table, which covers whoever stands on the
 * floor behind it. Parts wrapped in named carry the names they are listed under, while the plain
 * ones are mere scenery. Several things are placed more than once, each place under its own name:
 * Rilou's clip is both baby1, just in front of the door, and baby2, nearer and slightly larger at
 * 0.472 against 0.435.
 */
import { clip, named, type PartOptions, part } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';
import { turtleInTheRoom } from '../rilou-front/figure.ts';

/** Invisible squares that stand for places: where something can be put down. */
const hit = (x: number, y: number, scale: [number, number]) => part('hitForSoundBnMusiccopy', x, y, { scale });

/**
 * Mirrors a part while keeping its other options. The given options are spread last, so they are
 * added to the flip and would win over it if they held a flip of their own: flipped({ scale: 0.689
 * }) gives { flip: true, scale: 0.689 }, and flipped() with nothing gives the flip alone, as the
 * hint bubble needs. Both places of Rilou go through here because her clip is drawn facing the
 * other way; a new place for her needs it too, or she would turn her back on the room. Each call
 * makes a new object, so no two parts share their options.
 */
const flipped = (options: PartOptions = {}): PartOptions => ({ flip: true, ...options });

/** Rilou's room: the door and a small shelf at the left, the back table full of toys, the long front table below. */
clip('Level1', {
  layers: [
    named({ bigHand: part('handcursorcopy', 1169.8, 14.3, { scale: 0.689, turn: 14.8, about: [0.3, 0.2] }) }),
    named({ hand: part('hand_step1', 925.7, 331.6, flipped({ scale: 0.951, about: [-0.1, 0.2] })) }),
    named({
      // waiting off stage until something is carried; the last is behind
      Dtoy6: part('Symbol109', 1323.5, 849.7),
      Dtoy5: part('Symbol108', 1125.1, 860.3),
      Dtoy4: part('Symbol107', 1610.4, 710.1),
      Dtoy3: part('Symbol106', 1445.2, 710.6),
      Dtoy2: part('Symbol105', 1295.2, 701.4),
      Dmonkey2: part('Symbol104', 1243.1, 167.9),
      Dtoy1: part('Symbol103', 1169.4, 701.9),
      Dtrain: part('Symbol102', 1324.3, 590.8),
      Dturtle: part('Symbol101', 1175.2, 279.1),
      Dplate1: part('Symbol100', 1273.5, 419.8),
      Dclay4: part('Symbol99', 1251.9, 544.1),
      Dclay3: part('Symbol98', 1198.1, 545),
      Dclay2: part('Symbol97', 1094.2, 545.5),
      Dclay1: part('Symbol96', 985.5, 501.7),
      Dplate: part('Symbol95', 1105.4, 397.7),
      DelephantCookie: part('Symbol94', 1066.3, 311.7),
      DduckCookie: part('Symbol93', 1107.8, 201.3),
      DfishCookie: part('Symbol92', 996.9, 241.5),
      Dball: part('Symbol91', 954.2, 181.2),
      Dbaby: part('Symbol36_1', 1510.5, 171.1),
      Dcat: part('Symbol35_1', 1281.3, 262.4),
    }),
    linkBar(),
    named({
      hitTrain: hit(455, 423, [9.1, 1.5]), // the whole front table
      hitMonkey: hit(169, 225, [1.7, 2.9]),
      hitClayPlate: hit(169, 225, [1.7, 2.9]),
      hitCat2: hit(470, 320, [7.2, 1.651]),
      hitTurtle1: hit(528, 423, [7.2, 1.5]),
      hitPlate2: hit(169, 225, [1.7, 2.9]),
      hitBaby4: hit(510, 225, [7.3, 3.1]), // the back table
      hitBaby3: hit(322, 372, [3.5, 2.8]),
      hitBaby2: hit(497, 257.3, [6.5, 3.451]), // beside Vivo
    }),
    named({
      bubbleC: part('cat_hint_step1', 552.4, 286.8),
      bubbleH: part('hintrilouste01', 222.8, 197.8, flipped()),
    }),
    // on the front table
    named({
      turtle1: turtleInTheRoom,
      plate: part('cornplate', 339.3, 425.5, { scale: 0.812, about: [0.1, 0.1] }),
      clay: part('clayp21', 182, 431.4, { about: [0.1, 0.1] }),
      train1: part('animal1', 400, 381, { scale: 0.7 }),
      cat2: part('catondressingtable', 538.9, 360.9, { scale: [1.453, 1.452] }),
      table1: part('Symbol27_1', 347.4, 479.7, { scale: [1.142, 0.788], about: [417.7, 54.8], cached: true }),
    }),
    // on the floor between the tables
    named({
      baby2: part('Mc_Babystnd34_step1', 488.3, 268.2, flipped({ scale: 0.472, about: [-0.1, 0.1] })),
      baby3: part('Mc_Babystanding', 322, 337.9, { scale: 0.76 }),
      mom1: part('mc_mom_step01', 118.2, 242.6, { scale: 0.739 }),
      cat1: part('catondressingtable_001', 589.4, 315, { scale: 0.784, about: [0, 0.1] }),
      monkey3: part('monkey01', 137, 161.6, flipped({ scale: 0.956 })),
      monkey2: part('ddwwrwer', 521.4, 325.5, { scale: [0.793, 0.791], about: [-0.1, 0.1] }),
    }),
    // on the back table
    named({
      cat5: part('catondressingtablecopy2', 526, 201, { scale: 0.74, about: [0.2, 0.2] }),
      turtle2: part('brownclay_1', 359, 239, { scale: 0.428, turn: -1.6, about: [0.1, 0.1] }),
      toy4: part('dw', 640, 223, { scale: 1.196 }),
      toy5: part('dsde', 697, 220, { scale: 1.148 }),
      toy6: part('fdw', 738, 251, { scale: 1.196 }),
      train: part('animal1copy', 586, 256, { scale: 0.221 }),
      monkey1: part('monkey01', 442.7, 213.6, flipped({ scale: 1.157, about: [0, 0.1] })),
      toy2: part('dsdee', 550, 193, { scale: 1.196 }),
      toy3: part('hen', 590, 221, { scale: 1.196 }),
      toy1: part('dds', 482, 221, { scale: 0.9 }),
    }),
    named({
      cat4: part('catondressingtablecopy', 570.3, 289.9, { scale: 0.784, about: [0.1, 0] }),
      ball: part('sball01', 390.6, 329.9, { scale: 1.241, skew: [-0.1, 179.9], about: [-0.1, 0.1] }),
      ball1: part('sball01', 390.6, 329.9, { scale: 1.241, skew: [-0.1, 179.9], about: [-0.1, 0.1] }),
      baby1: part('Mc_Babystnd34_step1', 181.1, 269.4, flipped({ scale: 0.435, about: [0, 0.1] })),
      door: part('door01', 40.2, 232.9, { scale: [0.986, 0.989], skew: [0, 1.2], about: [0.1, 0.1] }),
    }),
    part('Bitmap20_1', 133.3, 87.6, { scale: 0.475 }),
    named({ shelf: part('NEWSMALLTABLE', 170.6, 249, { scale: 1.285, about: [47.7, 56.7] }) }),
    part('Bitmap19_1', 100.8, 217.2, { scale: 0.475 }),
    part('_1', 0, -13.9),
  ],
});
