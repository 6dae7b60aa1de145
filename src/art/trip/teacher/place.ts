/** The teacher in the jeep: a frame for each thing that she does. */
import { clip, named, standStill } from '../../../library/index.ts';
import { inSeat } from './seated.ts';

/**
 * The unlabelled first page and `normal` share this one part, so a change to it shows on both.
 */
const resting = named({ t1: inSeat('teachernormal') });

// The labels are what `goTo` is given elsewhere: when `teachernormlmaskw`, shown by `maskE`,
// reaches its frame 31, it sends her on to `ask_elephant`, so a renamed label must be renamed
// there too. Clip names are no guide to what a page shows: `look_eagle` plays
// `teachernormalLOOKMKOMKEYJIP`, in which she watches the bonnet, while the eagle's own clip,
// `teacherLooksAtPerch`, is on `look_perch`. Each page places its clip through `inSeat`, so she
// keeps one position and size, and the wheel in her clips stays on the one in the jeep.
clip('teachercar', {
  blend: 5,
  pages: [
    ['', resting],
    ['normal', resting],
    ['tense', named({ t2: inSeat('teacher_tense') })],
    ['laugh', named({ t3: inSeat('teachernormal_001') })],
    ['animal_safari', named({ t4: inSeat('Youallarestarscopy') })],
    ['animal_zone', named({ t5: inSeat('Youallarestarscopy2') })],
    ['maskE', named({ t6: inSeat('teachernormlmaskw') })],
    ['ask_elephant', named({ t7: inSeat('teachersayelephant') })],
    ['normal_elephant', named({ t8: inSeat('teachernormal2') })],
    ['camera', named({ t9: inSeat('teacher_photo_01') })],
    ['maskG', named({ t10: inSeat('teachergiraffemask') })],
    ['ask_giraffe', named({ t11: inSeat('Iamtallestanimal') })],
    ['normal_giraffe', named({ t12: inSeat('teachernormal_g_mask') })],
    ['wat_learnt', named({ t13: inSeat('Sokidswhathaveyoulearntonanimals') })],
    ['good', named({ t14: inSeat('good') })],
    ['u_r_star', named({ t15: inSeat('Youallarestars') })],
    ['look_frog', named({ t16: inSeat('teachernormal_LOOKFROG') })],
    ['look_jas3', named({ t17: inSeat('teachernormal_LLOKJASMIN') })],
    ['look_giraffe', named({ t18: inSeat('teachernormal_00GIRAF') })],
    ['look_monkey', named({ t19: inSeat('teachernormal_LLOKMONKEY_001') })],
    ['look_eagle', named({ t20: inSeat('teachernormalLOOKMKOMKEYJIP') })],
    ['look_baby', named({ t21: inSeat('teachernormalcopy') })],
    ['animal_zone_right', inSeat('teacherAnnouncesAtRight')],
    ['look_back', inSeat('teacherLooksBack')],
    ['look_perch', inSeat('teacherLooksAtPerch')],
    ['hurray', inSeat('teacherCheers')],
    ['clap', inSeat('teacherClapsForChildren')],
    ['clap_elephant', inSeat('teacherClapsForElephant')],
    ['clap_giraffe', inSeat('teacherClapsForGiraffe')],
    ['bye_elephant', inSeat('teacherWavesToElephants')],
    ['bye_giraffe', inSeat('teacherWavesToGiraffe')],
    ['stow_maskE', inSeat('teacherPutsElephantMaskAway')],
    ['stow_maskG', inSeat('teacherPutsGiraffeMaskAway')],
  ],
  scripts: { 0: standStill, normal: standStill },
});
