/** Rilou from the front as the room places her: a frame for everything that she does, large at the front table, small at the back one. */
import { type ClipName, clip, gone, moving, named, type Part, pages, part, standStill } from '../../../library/index.ts';
import { atTheBack, bodyAt } from './figure.ts';

/**
 * The offset is the same bodyAt that fromTheRoom takes off by default, so a table or toy drawn
 * inside her clip lands exactly on the room's own; a clip placed here by other numbers would show
 * it doubled or shifted.
 */
const does = (name: ClipName): Part => part(name, ...bodyAt);
/**
 * The new place and scale stand instead of bodyAt, not on top of it. The clay turtle that she puts
 * down is worked out from the same atTheBack: 0.76 * 0.579 makes her about 0.44 of her drawn size
 * in the room.
 */
const atBackTable = (doing: Part): Part => doing.at(atTheBack.x, atTheBack.y, { scale: atTheBack.scale });

const idle = does('Babynormal');
const watch = does('Babywatch');
const tense = does('Babywatchtense_001');
const sob = does('Babysobbing_001');
const laugh = does('Babylaugh_001');
const clap = does('Babyhappy_clap_001');
/**
 * Serves look_cat1 and look_monkey alike: its last frame reads the current label to choose which
 * of the two the story goes on with.
 */
const lookAtPets = does('Babylookatherpets');
const answerMom = does('Babylookatmom');
/**
 * Named, so that each can be reached as a child by that name.
 */
const { h1, h2, ril11 } = named({
  h1: does('Babycookiesfish'),
  h2: does('Babycookieseat'),
  ril11: does('Babysay_habitatname_step1'),
});

// Scripts steer her by these labels and read them back, as with normal and think3, so a new name
// must be changed there too. A label without a part, such as cry, shows no clip of her.
clip('Mc_Babystanding', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['step_near', does('rilouStepsNear')],
    ['watch', watch],
    ['tense', tense],
    ['sobbing', sob],
    ['cry'],
    ['laugh', laugh],
    ['laugh1', laugh],
    ['laugh2', laugh],
    ['laugh3', laugh],
    ['laugh4', laugh],
    ['laugh6', laugh],
    ['clap', clap],
    ['clap1', clap],
    ['clap2', clap],
    ['give_hint', h1],
    ['cookieE', h2],
    ['cookieD', h2],
    ['think1', does('Babythink')],
    ['think2', does('Babythinkcopy')],
    ['clay1', does('Babyclayanicopy')],
    ['clay2', does('Babyclayani')],
    ['clay3', does('Babyclayanicopy2')],
    ['clay4', does('Babyclayanicopy3')],
    ['clay5', does('Babyclayanicopy5')],
    ['clay6', does('Babyclayanicopy6')],
    ['clay7', does('Babyclayanicopy7')],
    ['clay8', does('Babyclayanicopy8')],
    ['clay9', does('Babyclayanicopy9')],
    ['say_turtle', does('BabycookiesTurtle')],
    ['normal_turtle', does('rilouTakesTurtle')],
    ['tense_turtle', does('Babywatchtense_with_turtles')],
    ['sobbing_turtle', does('Babysobbing_with_turtles')],
    ['normal_turtle1', atBackTable(does('blurrilou_back_clay'))],
    ['place_turtle', atBackTable(does('blurrilou_back_claydroop'))],
    ['normal1', atBackTable(idle)],
    ['watch1', atBackTable(watch)],
    ['tense1', atBackTable(tense)],
    ['sobbing1', atBackTable(sob)],
    ['cry1'],
    ['think3', atBackTable(does('Babythink_side'))],
    ['look_cat1', atBackTable(lookAtPets)],
    ['look_train', atBackTable(does('Babylookattoytrainside_step1'))],
    ['laugh5', atBackTable(laugh)],
    ['toy1', does('Babynormalcopy2')],
    ['toy2', does('Babynormalhorse')],
    ['toy3', does('BabynormalHen')],
    ['toy4', does('BabynormalLion')],
    ['toy5', does('Babynormalcow')],
    ['toy6', does('Babynormaldog')],
    ['last_coach', answerMom],
    ['look_monkey', lookAtPets],
    ['look_mom', does('Babynormal_look_mom_step111')],
    ['yes_mom', answerMom],
    ['end_laugh', does('Babylaughfinal_withclap')],
    ['look_vivo', does('Babynormal_look_katyontable_step1')],
    ['look_train1', does('Babynormal_look_trainonfronttable_step1')],
    ['habitat_name', ril11],
    ['think_animal', does('Babythinkcopy2')],
    ['finger_clap', does('Babynormal_finger_twoclap_animation_step1')],
    ['thanx', does('Babysay_thankyoumom_step1')],
    ['blank'],
  ],
  // The order of the pages counts here: everything from normal_turtle1 to laugh5 is at the back
  // table, and toy1 brings the press area back to the front. A page for the front table put in
  // between would get the small area, and blank has to stay last.
  layers: (at) => [
    named({
      // presses find her where she stands
      hit: moving(part('hitForSoundBnMusiccopy', -5.3, -75.4, { scale: [3.3, 3.876] }), {
        [at.normal_turtle1]: { x: -35.9, y: -175, scale: [1.9, 2.244], jump: true },
        [at.toy1]: { x: -5.3, y: -75.4, scale: [3.3, 3.876], jump: true },
        [at.blank]: gone,
      }),
    }),
    pages,
    part('_7', -69.8, -32, { scale: [0.2, 0.37] }).on([at.normal_turtle1, at.laugh5]),
    part('_7', -69.8, 166, { scale: [0.39, 0.379] }).on([0, at.blank - 1]),
  ],
  scripts: { 0: standStill, normal: standStill },
});
