/** The teacher on her pouf: a frame for each thing that she does. */
import { clip, hitArea, named, pages, part, rectangle, standStill, switching } from '../../../library/index.ts';

/** It stands in the room, where she sits down on it. */
clip('pouf', { layers: [part('teacherPouf', -75, 66, { scale: 0.3 }), part('_7', -92, 118, { scale: [0.52, 0.6] })] });

/**
 * Stands on both the unnamed first page and "normal", frames 0 and 1. The clip stands still on
 * either, so she looks the same before the first label is sent and when she is sent back to
 * waiting.
 */
const resting = part('teacherAttends');
/**
 * One part serves six labels, because its clip looks up the teacher's current label to choose pet,
 * caption, voice and callback. A new label that uses it needs an entry in `lines` in pets.ts.
 * Without one she asks "wat_is_dis" about the pet last given, which is what Dmouse and Drabbit
 * want.
 */
const aboutPet = named({ t2: part('Tchr_sound_newanimal') });

/** What she holds out counts as part of her, with the space round it. */
const { cow } = named({ cow: part('hitForSoundBnMusiccopy_1', -11.1, -33.8) });

// While she waits, the rules send her from a label with "normal" to the one with "tense" in its place.
clip('Mc_teachersitting', {
  blend: 5,
  pages: [
    ['', resting],
    ['normal', resting],
    ['tense', part('Tchr_tense')],
    ['no', part('Tchr_nono')],
    ['laugh', part('Tchr_laugh')],
    ['gud_mrng', part('Tchr_goodmorn')],
    ['lets_pray', part('Tchr_goodmorncopy')],
    ['Dturtle', part('Tchr_sound')],
    ['look_babyTurtle', part('Tchr_normalcopy4')],
    ['good', part('Tchr_soundcopy')],
    ['lets_start_class', part('Tchr_beginclass')],
    ['Dcow', part('Tchr_soundcopy2')],
    ['say_rilou', part('Tchr_sound_syarilou_step222222222')],
    ['normal_cow', part('Tchr_normalcopy2')],
    ['tense_cow', part('Tchr_normal_tense_01')],
    ['brilliant', named({ bt: part('Tchr_soundBrilliant') })],
    ['Dpig', part('Tchr_soundpig')],
    ['no_pig', part('Tchr_soundpigno_step_02')],
    ['normal_pig', part('teacherHasPig')],
    ['tense_pig', part('Tchr_normalpigcopy')],
    ['laugh_pig', part('Tchr_normalpig_laugh')],
    ['goodL', part('Tchr_soundpiggood')],
    ['Dsheep', part('Tchr_soundSheep')],
    ['normal_sheep', part('teacherHasSheep')],
    ['tense_sheep', part('Tchr_tenselSheep')],
    ['niceJ', part('Tchr_soundNice')],
    ['all_r_intelligent', part('Tchr_Youallareintelligent')],
    ['normal_paper', part('teacherHasTest')],
    ['testLiam', part('Tchr_thisfarmtest')],
    ['learn_another', part('Tchr_YLetslearnanother')],
    ['learn_another1', part('Tchr_Yanotherkindofanimals')],
    ['DstickL', part('Tchr_soundqq')],
    ['watZDisL', part('Tchr_soundloin')],
    ['normal_stickL', part('Tchr_l_normal')],
    ['tense_stickL', part('Tchr_l_tense')],
    ['good_lion', part('Tchr_soundgood')],
    ['DstickT', part('Tchr_soundtiger')],
    ['watZDisT', part('Tchr_soundtiger1')],
    ['normal_stickT', part('Tchr_T_normalcopy')],
    ['tense_stickT', part('Tchr_T_tense')],
    ['no_leopard', part('Tchr_soundno')],
    ['good_stickT', part('Tchr_soundgoodcopy')],
    ['DstickE', part('Tchr_soundelephant')],
    ['watZDisE', part('Tchr_soundtiger1copy')],
    ['normal_stickE', part('teacherHasElephant')],
    ['tense_stickE', part('Tchr_e_tensecopy')],
    ['good_stickE', part('Tchr_soundgoodcopy2')],
    ['great_kids', part('Tchr_YGreatkids')],
    ['scold_baby', part('Tchr_Wrongpindra')],
    ['ready_rilou', part('Tchr_soundareyouready')],
    ['animal_safari', part('Tchr_soundareyoureadycopy')],
    ['prayer', part('Tchr_normal_PRAYER')],
    ['can_u_tell', named({ t3: part('Tchr_sound_newanimalcopy') })],
    ['correct_liam', part('Tchr_sound_newanimalcopy2')],
    ['say_type', named({ t1: part('Tchr_sound_say_animaltype') })],
    ['intelligent', part('Tchr_say_kidsuallrintelligent_step2222')],
    ['Ddog', aboutPet],
    ['Dmouse', aboutPet],
    ['Drabbit', aboutPet],
    ['goodRilou', aboutPet],
    ['who_knw', aboutPet],
    ['say_mouse', aboutPet],
    ['normal_spinAnim', part('Tchr_normal_newanimal')],
    ['tense_spinAnim', part('Tchr_normal_tense_001')],
    ['no_spinAnim', part('Tchr_soundmouseno_step_02MOUNSHAND')],
    ['blank'],
  ],
  // `at` gives the frame of a label, which is its place in the list of pages. The ranges take in
  // both ends, so the order of pages matters: normal_cow and tense_cow are frames 13 and 14, and a
  // page put between them would get the cow's area too. The paper and the elephant have areas of
  // their own size, switched in from frames 27 and 44. "blank" is frame 65, so the hit area covers
  // 0 to 64; a page added after "blank" would have none, while one added before it is covered
  // without further change.
  layers: (at) => [
    switching({
      0: cow.on([at.normal_cow, at.tense_cow], [at.normal_pig, at.tense_pig], [at.normal_sheep, at.tense_sheep]),
      [at.normal_paper]: cow.at(-39.2, -24.8, { scale: [1.33, 0.97] }).on([at.normal_paper, at.normal_paper]),
      [at.normal_stickE]: cow.at(-56.2, -51.6, { scale: [0.94, 1.21] }).on([at.normal_stickE, at.tense_stickE]),
    }),
    pages,
    hitArea(rectangle(-68, 70, 136, 76)).on([0, at.blank - 1]), // what is put on her pouf is given to her
  ],
  scripts: { 0: standStill, normal: standStill },
});
