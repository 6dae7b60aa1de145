/*
 * Types Liam's quiz clips around one speaking mouth. Several poses hold `liamSpeech` directly as
 * `lips`, while the asking and introducing clips reach it through a `gesture`. `test_li` joins the
 * shared child labels with his two captions.
 */
import type { ClipNames } from '../index.ts';
import { childLabels } from './story.ts';

/**
 * The mouth's labels are the lines he can say, twelve in all; `quest3LiamSound`, for one, is
 * reached from `Mc_Liamaskquestion_test` by `gesture`, then `lips`.
 */
export const liam = {
  Boy_pam_Lcopy: {},
  Boy_pam_Rcopy: {},
  cdfdf: {},
  fdee_1: {},
  fe_1: {},
  ffdfd_1: {},
  liamAsking: { children: { lips: 'liamSpeech' } },
  liamEagerEyes: {},
  liamEyesOnCards: {},
  liamIntroducing: { children: { lips: 'liamSpeech' } },
  liamKindEyes: {},
  liamSpeech: { labels: ['oddInFarmSound','productLiamSound','quest1LiamSound','quest2LiamSound','quest3LiamSound','quest4LiamSound','quest5LiamSound','superbLSound','correctLSound','awesomeLSound','noLiamSound','wrongLSound'] },
  liamWinkingEyes: {},
  Mc_boy1lipcopy: {},
  Mc_Liamaskquestion_test: { labels: ['playA', 'b1'], children: { gesture: 'liamAsking' } },
  Mc_Liamclap_02: {},
  Mc_Liamintrooftest2_step_02: { labels: ['playA'], children: { gesture: 'liamIntroducing' } },
  Mc_Liamlaugh_withoutbino_01: {},
  Mc_Liamnomalset_1: { children: { lips: 'liamSpeech' } },
  Mc_Liamsaycorrect_step2_01: { children: { lips: 'liamSpeech' } },
  Mc_Liamsuperb_step2_01: { children: { lips: 'liamSpeech' } },
  Mc_Liamsuperb_step2_01copy: { children: { lips: 'liamSpeech' } },
  Mc_Liamwrong_01: { children: { lips: 'liamSpeech' } },
  test_li: { labels: childLabels, children: { msg1: 'texttest_expall_step2', msg2: 'questionapper' } },
} as const satisfies ClipNames;
