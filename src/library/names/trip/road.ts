/*
 * Describes the road as one large clip, `step003`, which places the ground, four gate halves and
 * seventeen trees. Gates and trees repeat the same inner structure, so their entries share
 * constants.
 */
import type { ClipNames } from '../index.ts';

/**
 * g1 is the left half's only child, shared by gate1 and gate11.
 */
const leftHalf = { children: { g1: 'arch_exit' } } as const;
/**
 * The right half calls its child g2, so code that looks for g1 finds none in gate2 or gate22.
 */
const rightHalf = { children: { g2: 'arch_exitcopy2' } } as const;
/**
 * One object serves all seventeen tree clips, so a change here reaches each of them.
 */
const roadTree = { children: { t1: 'tree019' } } as const;

/**
 * Tree numbers don't follow the copy numbers: tree1 is treeanicopy5 and tree17 is treeanicopy. A
 * monkey is found through tree1, t1, then m1, which is monkeyontreeclimp_002.
 */
export const road = {
  arch_exit: {},
  arch_exitcopy2: {},
  archanime_01: leftHalf,
  archanime_01copy: leftHalf,
  archanimecopy: rightHalf,
  archanimecopy2: rightHalf,
  monkeyontreeclimp: {},
  monkeyontreeclimp_002: {},
  road01ani: {},
  road01aniWITHPOND: {},
  roadanime_both: { labels: ['other', 'frog'], children: { g1: 'road01ani', g2: 'road01aniWITHPOND' } },
  step003: {
 labels: ['giraffe','b2','frog','b_fr','elephant','b1','monkey','b3'], children: {
 ground: 'roadanime_both', gate1: 'archanime_01', gate2: 'archanimecopy', gate11: 'archanime_01copy', gate22: 'archanimecopy2', tree1: 'treeanicopy5', tree2: 'treeanicopy7', tree3: 'treeanicopy8', tree4: 'treeanicopy4', tree5: 'treeanicopy6', tree6: 'treeanicopy14', tree7: 'treeanicopy15', tree8: 'treeanicopy11', tree9: 'treeanicopy10', tree10: 'treeanicopy16', tree11: 'treeanicopy13', tree12: 'treeanicopy12', tree13: 'treeanicopy18', tree14: 'treeanicopy19', tree15: 'treeanicopy20', tree16: 'treeanicopy17', tree17: 'treeanicopy'}},
  Symbol146: {},
  tree019: { labels: ['empty','monkey'], children: { m1: 'monkeyontreeclimp_002', m2: 'monkeyontreeclimp' } },
  treeanicopy: roadTree,
  treeanicopy4: roadTree,
  treeanicopy5: roadTree,
  treeanicopy6: roadTree,
  treeanicopy7: roadTree,
  treeanicopy8: roadTree,
  treeanicopy10: roadTree,
  treeanicopy11: roadTree,
  treeanicopy12: roadTree,
  treeanicopy13: roadTree,
  treeanicopy14: roadTree,
  treeanicopy15: roadTree,
  treeanicopy16: roadTree,
  treeanicopy17: roadTree,
  treeanicopy18: roadTree,
  treeanicopy19: roadTree,
  treeanicopy20: roadTree,
  WOODENFANCES: {},
} as const satisfies ClipNames;
