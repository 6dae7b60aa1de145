/*
 * Builds the single clip that stands for Rilou at the door and at the back table, one labelled
 * frame per action. Going to a label shows that page's clip, and clips such as the hungry one move
 * her on by sending her to the next label themselves. The labels are thus shared with the story
 * clips and must match them.
 */
import { type ClipName, clip, named, type Part, pages, part, standStill } from '../../../library/index.ts';
import { bodyAt } from './figure.ts';

/**
 * The same position goes to each action placed through here, so she doesn't shift when the frame
 * changes.
 */
const does = (name: ClipName): Part => part(name, ...bodyAt);

const idle = does('Babystnd34normalid');
const clap = does('Babystnd34clap');

/** Rilou at the door and at the back table: a frame for everything that she does there. */
clip('Mc_Babystnd34_step1', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', does('Babystnd34watchID')],
    ['tense', does('Babystnd34tenseID')],
    ['sobbing', does('Babystnd34sobingID')],
    ['cry'],
    ['laugh', does('Babystnd34laughID')],
    ['clap', clap],
    ['clap1', clap],
    ['look_cat1', does('Babystnd34normal_lookatcat')],
    ['come_in', named({ b1: part('roomin', -6.2, -33.8) }).b1],
    ['ball1', does('Babystnd34normalidcopy')],
    ['look_cookie', does('Babystnd34looksatcookies')],
    ['gud_mrng', does('Babystnd34normal_say_goodmorningkaty_step1')],
    ['hungry', does('Babystnd34normalid_hungryanimation_step1')],
    ['come_vivo', does('Babystnd34normalid_say_comekatyletseatcookies')],
    ['blank'],
  ],
  // The shadow skips come_in because roomin moves a shadow of its own; both ranges end one frame
  // before blank, which stays empty.
  layers: (at) => [
    named({
      hit: part('hitForSoundBnMusiccopy', -9.7, -16.2, { about: [-0.1, 0], scale: [2.572, 5.684] }).on([0, at.blank - 1]),
    }),
    pages,
    part('shadow000', -14.8, 174.5, { scale: [1.016, 1.318] }).on([0, at.come_in - 1], [at.come_in + 1, at.blank - 1]),
  ],
  scripts: { 0: standStill, normal: standStill },
});
