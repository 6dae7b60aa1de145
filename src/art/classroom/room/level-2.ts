/*
 * Assembles the classroom as one clip, `Level2`, out of layers of placed parts. Names given
 * through `named` are how other code reaches a part: the hand-overs ask for `toy32` and `toy33`,
 * and the tests look up squares such as `hitAnim`, so a rename has to be made there too. Seats,
 * boards and the lessons' drag objects come from the layout, because the hand-overs work out their
 * places from the same boards; typing a board's numbers here instead would let the two drift
 * apart. The order of the layers decides what covers what, so a new part must go in at its proper
 * depth.
 */
import { centred, clip, named, type Pair, part } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';
import { dragObjects, farm, puzzle, seats, wheel } from './layout.ts';

/** Invisible squares that stand for places: where something is put down, or taken out of somebody's hands. */
const hit = (x: number, y: number, scale: Pair) => part('hitForSoundBnMusiccopy_1', x, y, { scale });

/**
 * Spread into both the teacher and her pouf, so the two share one origin and scale and move
 * together; `as const` keeps it a tuple, which the spread into `part` needs. The squares around
 * her have numbers of their own and don't follow: with x raised by 10 to 409.9, `hitAnim` would
 * stay at 399.8, though what she holds must lie within it to less than a pixel. The clay turtle
 * she sets down is likewise compared with `turtle2`, fixed at 503.1, 171.4, so moving her means
 * checking that as well.
 */
const onHerPouf = [399.9, 240.3, { scale: 0.851 }] as const;

/** The classroom: the door at the back, a shelf at the left, a cupboard at the right, and the rug on which everybody sits. */
clip('Level2', {
  labels: { mainScreen: 0 },
  layers: [
    named({ bigHand: part('handcursorcopy', 1205, 32.9, { scale: 0.725, turn: 14.8 }) }),
    named({ hand: part('hand_step2', 962.6, 362.4, { flip: true }) }),
    named({
      // waiting off stage until something is carried
      ...dragObjects,
      Dbook: part('drag_object_2nd_stepcopy2', 1114.4, 59.2, { scale: 2.062 }),
      DstickT: part('tigerStick_drag_object_2nd_step', 1354.3, -4.3, { scale: 1.031 }),
      DstickL: part('lionStick_drag_object_2nd_step', 1366.7, -109.5, { scale: 1.031 }),
      DstickE: part('elephntStick_drag_object_2nd_step', 1278, -60, { scale: 1.031 }),
      DtestPaper: part('mc_testpaperdragobject_Step2', 1128.3, 113),
      Dtoy12: part('mc_farmanimalsdragobjectstep2', 1475.6, 465.4, { scale: 1.031 }),
      Dtoy11: part('mc_wildanimalstoystep2', 1310.6, 461.3, { scale: 1.031 }),
      Dturtle: part('mc_turtledragobjectstep2', 1174.5, 457.1, { scale: 1.031 }),
      Djas: part('mc_jasminedragobjectstep2', 1476.4, 267.2),
      Dliam: part('mc_liamdragobjectstep2', 1351.8, 265.5),
      Dteacher: part('mc_teacherdragobjectstep2___1', 1246.6, 194.2),
      Dbaby: part('mc_babyriloudragobjectstep1', 1136.9, 267.3),
    }),
    linkBar(),
    named({
      // what somebody holds
      hitPaperL2: hit(489.2, 348, [1.261, 1.079]),
      hitPaperL: hit(380, 220, [1.261, 1.079]),
      hitPaperH: hit(294, 320, [1.261, 1.079]),
      hitPaperJ: hit(204.7, 372, [1.261, 1.079]),
      hitE: hit(349.1, 180.1, [1.268, 1.186]),
      hitPickTurtle: hit(260.5, 310.3, [1.146, 0.981]),
      hitAnim: hit(399.8, 225.3, [1.268, 1.186]),
      // places on the rug
      hitToy: hit(403, 402, [7.8, 2]), // the whole rug
      hitTurtle1: hit(356.3, 420.1, [1.49, 1.275]),
      hitLiam2: hit(524.9, 304.8, [1.877, 3.176]),
      hitTeacher2: hit(393.2, 239.4, [1.706, 3.438]),
      hitJas2: hit(170.6, 337.6, [2.048, 3.423]),
      hitBaby2: hit(263.5, 278.6, [1.877, 3.138]),
    }),
    named({
      flash1: part('tran_anime', 407.1, 259.8, { scale: 1.031, about: [39.4, 23.8] }),
      bubbleJ: part('hintjasmineste02', 311.9, 137.7, { flip: true }),
      bubbleL: part('hintliamstep02', 467.1, 167.4, { flip: true }),
      bubbleT: part('hintteacherstep02', 382.4, 131.4),
      bubbleH: part('hintrilouste02', 371.4, 142.5, { flip: true }),
      knock: part('knock', 367.8, 179.6, { scale: 0.956 }),
      animal_msg: part('hud0019', 394.8, 245.5, { scale: 0.795 }),
    }),
    // on the rug
    named({
      toy_hud: part('mc_hudstep2', 391.9, 428.4, { scale: 0.956 }),
      jas2: seats.jas,
      liam2: seats.liam,
      toy22: part('farmani', 591.2, 446.4, { scale: 1.229 }),
      toy32: farm,
      toy33: wheel,
      baby2: seats.rilou,
      toy21: part('ffrrcopy', 575.8, 436.8, { scale: 0.778 }),
      toy31: puzzle,
      turtle1: part('brownclaycopy', 356.8, 418.6, { scale: 0.594, skew: [-0.7, 179.3] }),
      teacher2: part('Mc_teachersitting', ...onHerPouf),
    }),
    part('pouf', ...onHerPouf),
    // at the door
    named({
      openingDoor: part('openingDoor', 371.9, 167.6, { scale: 0.956 }),
      teacher1: part('Mc_teachertesp4', 420.5, 155.1, { scale: 0.6, flip: true }),
      baby1: part('Mc_Babystandingstep02', 373.9, 219.6, { scale: 0.352 }),
      jas1: part('Jasmine', 305.8, 202.9, { scale: 0.524, flip: true }),
      liam1: part('Mc_Japnijboystep4', 433.4, 218.9, { scale: 0.688 }),
    }),
    // what waits for the lessons
    named({
      testPaper: part('Symbol110', 636.7, 388.6),
      toy11: part('ffrr', 89.9, 213.3, { scale: [0.73, 0.537], skew: [28.8, 0] }),
      toy12: part('farmanicopy', 557.3, 171.6, { scale: 0.57 }),
    }),
    // Liam's cushion, on the rug
    centred('_231', 524.7, 402.4, { scale: [0.496, 0.547] }),
    part('Symbol21', 359.2, 432),
    named({ turtle2: part('brownclaycopy2', 503.1, 171.4, { scale: 0.559, skew: [-0.7, 179.3] }) }),
    // the sticks in their pot
    part('_250', 629.5, 163.9, { scale: 0.297 }),
    part('Bitmap25', 629.5, 194.6, { scale: 0.5 }),
    named({
      stickT: part('tigerstick', 644.5, 154.5, { scale: 1.034, turn: -89.8 }),
      stickE: part('elephantstick', 659.7, 156.1, { scale: 1.034, turn: -79.3 }),
      stickL: part('loinstick', 632.7, 159.3, { scale: 1.034, turn: -108.5 }),
    }),
    part('Bitmap26', 629.7, 160.9, { scale: 0.25 }),
    named({ book: part('feffecopy', 634.4, 270.2, { scale: [0.769, 0.655], skew: [-59.6, 178.5] }) }),
    part('_251', 470.1, 70.2, { scale: 0.608 }),
    part('_252', 649.7, 11.5, { scale: 0.5 }),
    part('shelljdjd', 82.5, 212.5, { scale: 0.956 }),
    named({ door1: part('door011', 371.9, 167.6, { scale: 0.956 }) }),
    part('_104', 0, 0),
  ],
});
