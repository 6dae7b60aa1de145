/*
 * Gives each state of Jas a labelled page showing one looping or speaking clip, and stays stopped
 * on the first two until it is sent to another. States that look alike share one part, so changing
 * that part changes all of them. `goesOn` lets a spoken line name the page that follows it.
 */
import { clip, pages, part, standStill } from '../../../library/index.ts';
import { goingOn } from '../../shared/scripts.ts';

/**
 * The farewells in talking.ts end through this with labels such as 'look_elephant', so a renamed
 * page has to be renamed there too.
 */
export const goesOn = goingOn<'Jasminecopy2'>('currentJas');

/**
 * These four parts each serve more than one label; the other pages make their own.
 */
const idle = part('J_normal04copy4');
const clapping = part('J_clapp_giraf');
const lookingAcross = part('J_normal_lookelephant');
const lookingDown = part('J_normal04copy2');

/** Jas on the trip, in the jeep or beside it: each frame holds one thing that she does. */
clip('Jasminecopy2', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', part('J_watch_01')],
    ['tense', part('J_tence')],
    ['sobbing', part('J_sobbing')],
    ['laugh', part('J_laugh')],
    ['clap', clapping],
    ['clap_giraffe', clapping],
    ['look_up', part('J_lookup')],
    ['say_eagle', part('mc_jasminesayheylookeagle_step3')],
    ['take_pic', part('J_take_photo')],
    ['scare', part('J_normal04copy')],
    ['say_monkey', part('mc_jasminesays_itsmonkey_step3')],
    ['diff_places', part('Differentanimalslivesindifferentplace')],
    ['look_teacher', part('J_normal0lookatteacher')],
    ['look_elephant', lookingAcross],
    ['look_liam', lookingAcross],
    ['click_pic', part('mc_jasminesaytakeaphoto')],
    ['normal_woCamera', part('J_normal04copy3')],
    ['bye_elephant', part('mc_jasminesaybye')],
    ['look_giraffe', part('J_normal04_giraf')],
    ['look_eagle', lookingDown],
    ['look_frog', lookingDown],
    ['look_monkey', lookingDown],
    ['look_monkey1', part('J_normal04copy5')],
    ['bye_giraffe', part('mc_jasminesaybye_giraffestep3')],
    ['hurray', part('J_normal04_hurryanimation')],
    ['clap_elephant', part('J_clapp')],
    ['clap_monkey', part('J_clappcopy2')],
    ['look_elephant1', part('J_normal_lookelephantcopy')],
    ['pose', part('jasPosing')],
    ['catch_camera', part('jasCatchingCamera')],
    ['look_baby', part('jasLookingAtRilou')],
    ['blank'],
  ],
  // Shown up to the frame before `blank`, so `blank` must stay the last page.
  layers: (at) => [pages, part('_7', -45.7, 135, { scale: [0.23, 0.315] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, 1: standStill },
});
