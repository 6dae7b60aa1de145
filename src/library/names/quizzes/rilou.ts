/*
 * Types Rilou's quiz clips around one speaking mouth, `rilouSpeech`. Poses hold it as `lips`, or
 * have a `gesture` that does, and the clip that the levels use adds the captions.
 */
import type { ClipNames } from '../index.ts';
import { childLabels } from './story.ts';

/**
 * `rilouSpeech` has its own names, such as `comeonSound`, so a label of Liam's mouth doesn't
 * compile on it. `riloutest_petoddmanout_step2` has twelve labels, the ten shared ones with
 * `thumbs_up` and `common`; code meant for all three children can count on the ten only.
 */
export const rilou = {
  baby34sitting_no_test: { children: { lips: 'rilouSpeech' } },
  Babystnd34clap_01: {},
  Babystnd34laughID_01: {},
  Babystnd34normalid_01: {},
  Babystnd34normalL_askoddmantestquestion_step2_01: { labels: ['playA', 'b1'], children: { gesture: 'rilouAsking' } },
  Babystnd34normalL_askoddmantestquestion_step_01: { children: { lips: 'rilouSpeech' } },
  Babystnd34normalL_babysayawesome_step_01: { children: { lips: 'rilouSpeech' } },
  Babystnd34normalL_babysaycorrect_01: { children: { lips: 'rilouSpeech' } },
  Babystnd34normalL_cammon_step_03_001: { children: { lips: 'rilouSpeech' } },
  Babystnd34normalL_giveintrofortest2_step222: { labels: ['playA'], children: { gesture: 'rilouIntroducing' } },
  Babystnd34normalL_saywrong_step2: { children: { lips: 'rilouSpeech' } },
  Babystndthumbsupanime_01: {},
  EyebkinkConcerned: {},
  rilouAsking: { children: { lips: 'rilouSpeech' } },
  rilouDress: {},
  rilouIntroducing: { children: { lips: 'rilouSpeech' } },
  rilouSpeech: {
    labels: [
      'oddInPetSound',
      'foodRilouSound',
      'quest1RilouSound',
      'quest2RilouSound',
      'quest3RilouSound',
      'quest4RilouSound',
      'quest5RilouSound',
      'superbHSound',
      'awesomeHSound',
      'correctHSound',
      'wrongHSound',
      'comeonSound',
      'rilouNoSound',
    ],
  },
  riloutest_petoddmanout_step2: {
    labels: [...childLabels, 'thumbs_up', 'common'],
    children: { msg1: 'texttest_expall_step2', msg2: 'questionapper_02' },
  },
} as const satisfies ClipNames;
