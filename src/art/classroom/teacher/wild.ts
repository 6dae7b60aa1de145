/** The wild lesson: the teacher with lion, tiger and elephant on their sticks. */
import { part } from '../../../library/index.ts';
import { mouthAt } from '../../cast/teacher/head.ts';
import { sayingNo } from '../../cast/teacher/lips.ts';
import { moved } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { askingOfStick, praisingWithStick, prancing, shaking, toward, upright, wagging, warning } from './gestures.ts';
import { waits, waitsFor } from './moods.ts';
import { withStick } from './seated.ts';
import { goesOn, speaks } from './talking.ts';

// The animal is heard, and she says "oh".
for (const [name, stick, question] of [
  ['Tchr_soundqq', 'lion', 'watZDisL'],
  ['Tchr_soundtiger', 'tiger', 'watZDisT'],
  ['Tchr_soundelephant', 'elephant', 'watZDisE'],
] as const) {
  // There is no `says`, so the mouth is given by hand: it opens at frame 10, just after the animal
  // is heard, and smiles from 24. On frame 30 she goes on to the label whose clip asks the
  // question.
  speaks(name, {
    frames: 31,
    gesture: prancing(stick),
    mouth: { 0: 'closed', 10: part('liptchr_1', ...mouthAt, { pose: 2 }), 24: 'smiling' },
    scripts: {
      // Played as an effect and not through `says`, which would make her own lips speak the
      // animal's voice.
      9: (_, game) => game.playEffect(stick),
    },
    ends: goesOn(question),
  });
}

for (const [name, stick, child, voice, text, ends] of [
  ['Tchr_soundloin', 'lion', 'liam', 'whichAnimTSound', 'whichAnimal', 'watIsDisLStick'],
  ['Tchr_soundtiger1', 'tiger', 'rilou', 'watZDisSound', 'whatIsThis', 'watIsDisTStick'],
  ['Tchr_soundtiger1copy', 'elephant', 'everybody', 'whichAnimTSound', 'whichAnimal', 'watIsDisEStick'],
] as const) {
  // The caption is full at frame 8, just before the voice at 9, and gone by 48, before the
  // callback on frame 52.
  speaks(name, {
    frames: 53,
    gesture: askingOfStick(stick, toward[child]),
    says: [voice, 9],
    caption: [text, 4, 8, 44, 48],
    ends,
  });
}

waits('Tchr_l_normal', 'Tchr_l_tense', { ...withStick, left: upright('lion'), look: 'right' });
waits('Tchr_T_normalcopy', 'Tchr_T_tense', { ...withStick, left: upright('tiger'), look: 'left' });
// Of these four clips the first and the last are pages of Mc_teachersitting, under normal_stickE
// and tense_stickE.
waitsFor('baby2', ['teacherHasElephant', 'Tchr_e_normalcopy', 'teacherCaresWithElephant', 'Tchr_e_tensecopy'], {
  ...withStick,
  left: upright('elephant'),
  look: 'left',
});

/**
 * `as const` keeps the cue and the caption as tuples of exact names, which `speaks` asks for;
 * plain arrays would not fit its types.
 */
const veryGood = { frames: 42, says: ['veryGoodTSound', 12], caption: ['veryGood', 4, 8, 33, 37] } as const;
speaks('Tchr_soundgood', { ...veryGood, gesture: praisingWithStick('lion', toward.liam), ends: 'goodLiam' });
speaks('Tchr_soundgoodcopy2', {
  ...veryGood,
  gesture: praisingWithStick('elephant', toward.rilou),
  ends: 'brillintRilou',
});
speaks('Tchr_soundgoodcopy', {
  frames: 55,
  says: ['yesTSound', 11],
  caption: ['yes', 4, 8, 46, 50],
  gesture: praisingWithStick('tiger', toward.jas),
  ends: 'niceJas',
});

/**
 * Overrides whatever lean the bearing toward Rilou has, so she refuses sitting upright.
 */
const toRilou = { ...toward.rilou, lean: 0 };

/** It is no leopard. */
speaks('Tchr_soundno', {
  frames: 53,
  says: ['noTSound', 8],
  mouth: sayingNo(8, 44),
  caption: ['no', 4, 8, 44, 48],
  // She starts and ends looking left with her right hand in her lap, as she waits with the tiger.
  // The stick stays upright in her left hand throughout, and the right one does the wagging.
  gesture: (last) => ({
    poses: { 0: { look: 'left' }, ...shaking(toRilou, 7, 32), 43: { ...toRilou, tilt: 4 }, [last]: { look: 'left' } },
    ...withStick,
    left: { 0: upright('tiger') },
    right: { 0: inLap, ...wagging(moved(warning('warning'), -6, 52), 9, 39), [last]: inLap },
  }),
  ends: 'noLeopardT',
});
