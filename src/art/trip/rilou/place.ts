/*
 * Gathers Rilou's clips into one clip with a labelled page for each thing she can be told to do.
 * Other code picks a label, and clips that play once name the next one through goesOn: after
 * 'touch_giraffe' comes 'touch_loop'. The clips are named here by string, not imported, because
 * the files that make them import goesOn from here.
 */
import { type ClipName, clip, pages, part, standStill } from '../../../library/index.ts';
import { goingOn } from '../../shared/scripts.ts';
import { bodyAt } from './layout.ts';

/**
 * Typed by the clip below, so a label that is renamed there has to be renamed in the endings that
 * use it.
 */
export const goesOn = goingOn<'Mc_Babystandingstep03'>('currentBaby');

/**
 * Every clip stands at the point from which layout.ts works out the ways from the stage. Her reach
 * to the cheek, the frog and the apple depends on both using the same one.
 */
const does = (name: ClipName) => part(name, ...bodyAt);

/**
 * These parts serve more than one label, so a change to one shows under all of them: lookDown is
 * her look at the eagle and at the frog.
 */
const idle = does('Babynormalcopy');
const laugh = does('Babylaugh');
const clap = does('Babyhappy_clap');
const lookAcross = does('Babynormal_lookelephant');
const lookDown = does('Babynormal_lookegle');

/** Rilou on the trip: in the jeep, beside the elephants and at the pond. Happy moments are told apart by their labels. */
clip('Mc_Babystandingstep03', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', does('Babyhappy')],
    ['tense', does('Babywatchtense')],
    ['sobbing', does('Babysobbing')],
    ['cry'],
    ['laugh', laugh],
    ['laugh1', laugh],
    ['laugh2', laugh],
    ['clap', clap],
    ['clap1', clap],
    ['clap2', clap],
    ['clap3', clap],
    ['clap4', clap],
    ['clap5', does('Babyhappy_claplookgiraffe')],
    ['clap6', clap],
    ['clap7', clap],
    ['clap8', clap],
    ['clap9', clap],
    ['clap10', clap],
    ['clap11', clap],
    ['say_giraffe', does('Baby_saygiraffe')],
    ['touch_giraffe', does('Baby_touch_giraffe')],
    ['touch_loop', does('Baby_touch_giraffecopy')],
    ['scare', does('Baby_shock')],
    ['take_photo', does('Baby_take_photo')],
    ['bino', does('Baby_binocular')],
    ['saw_hippo', does('Baby_say_isawhippo')],
    ['useful_things', does('Baby_say')],
    ['end_laugh', does('Babylaughfinal')],
    ['look_teacher', lookAcross],
    ['look_monkey', lookAcross],
    ['look_elephant', lookAcross],
    ['look_monkey1', does('Babynormal_lookelephantcopy')],
    ['say_babyE', does('Babynormal_say_elephantbabay')],
    ['bye_elephant', does('Babynormal_say_elephantBYE')],
    ['look_giraffe', does('Babynormal_lookgiraffestep3')],
    ['look_eagle', lookDown],
    ['look_frog', lookDown],
    ['bye_giraffe', does('Babynormal_say_giraffebyestep3')],
    ['touch_frog', does('Babynormal_trytotuchafrog')],
    ['tease_monkey', does('Babynormal_lookmomkayandfunyface')],
    ['banana', does('Babynormal_showbanana')],
    ['banana1', does('Babynormal_showbananacopy')],
    ['throw_banana', does('Babynormal_throw_banana')],
    ['think1', does('Babythink_sidestep3333333333')],
    ['check_leopard', does('Babynormal_checklepord')],
    ['hurray', does('Babynormalcopy3_hurrayanimation_step3')],
    ['look_liam', does('Babynormal_lookliaminjeep_step3')],
    ['look_elephant1', does('Babynormal_lookbabyelephantinjeep_step3')],
    ['apple1', does('Babynormal_giveappletobabyelphant_12')],
    ['pose', does('rilouPosing')],
    ['blank'],
  ],
  // Picture _7 lies behind the pages and ends one frame before 'blank'. That label has to stay
  // last, or pages after it would lack the picture.
  layers: (at) => [pages, part('_7', -72, 181, { scale: [0.39, 0.375] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, 1: standStill },
});
