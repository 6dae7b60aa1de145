/*
 * Gathers what Liam does on the trip as the named pages of one clip, and tells his gestures where
 * they are on the stage. Each page places its clip with `does`, and `inJeep` goes through the
 * jeep, his seat and that same offset, so a gesture can aim at a point of the stage. Gestures that
 * end pass a page name to `goesOn`, so renaming a page means changing those calls too.
 */
import { type ClipName, clip, pages, part, standStill } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { goingOn } from '../../shared/scripts.ts';
import { car, riders } from '../jeep/layout.ts';

/**
 * The drive places his loop with this as well, so he sits at the same spot in both jeeps.
 */
export const does = (name: ClipName) => part(name, -3.3, 1.9);

/** From the stage into his clips, while he sits in the jeep. */
export const inJeep = localSpace(car, riders.liam1, does('Mc_Liamnomal'));

export const goesOn = goingOn<'Mc_Liam'>('currentLiam');

const idle = does('Mc_Liamnomalcopy2');
const listening = does('Mc_Liam_lookatteacher');
const lookingDown = does('Mc_Liamnomal');

/** Liam on the trip: each frame holds one thing that he does. In the jeep he is seen mirrored, beside it he isn't. */
clip('Mc_Liam', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', does('Mc_Liamwatchcopy')],
    ['tense', does('Mc_Liamtense')],
    ['sobbing', does('Mc_Liamsobbing')],
    ['laugh', does('Mc_Liamlaugh')],
    ['clap', does('Mc_Liamclap')],
    ['say_elephant', does('Mc_LiamsayElephant')],
    ['apple', does('Mc_Liamapple')],
    ['scare', does('Mc_Liamshock')],
    ['banana', does('Mc_Liam_throw_banana')],
    ['see_bino', does('Mc_with_binocular')],
    ['saw_leopard', does('Mc_Liamsay_isawleopard')],
    ['normal1', lookingDown],
    ['diff_kinds', does('Mc_Therearedifferentkindsofanimals')],
    ['look_teacher', listening],
    ['look_teacher1', listening],
    ['look_baby', does('Mc_Liam_lookatteache_rilou')],
    ['look_elephant', does('Mc_Liamnomal_look_elephant')],
    ['bye_elephant', does('Mc_LiamsayElephantbye')],
    ['look_giraffe', does('Mc_Liamnomal_giraf')],
    ['look_eagle', does('liamLookingAtEagle')],
    ['bye_giraffe', does('Mc_Liamsaygiraffebyestep3')],
    ['clap_giraffe', does('Mc_Liamclapgiraf')],
    ['clap_monkey', does('Mc_Liamclap_1')],
    ['look_frog', lookingDown],
    ['look_monkey', does('liamLookingAtMonkey')],
    ['look_monkey1', does('Mc_Liamnomalcopy3')],
    ['hurray', does('Mc_Liamyeahh')],
    ['look_elephant1', does('Mc_Liamnomal_look_elephantbb')],
    ['pose', does('liamPosing')],
    ['laugh1', does('liamLaughingAtGiraffe')],
    ['blank'],
    ['normal_woBinoculars', does('liamWithoutBinoculars')],
    ['look_jas', does('liamLookingAtJas')],
  ],
  // The shadow lies behind the pages and ends just before `blank`. The order of the pages
  // therefore matters: one added after `blank` gets no shadow.
  layers: (at) => [pages, part('shadow000', 1, 108, { scale: [0.6, 0.6] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, 1: standStill },
});
