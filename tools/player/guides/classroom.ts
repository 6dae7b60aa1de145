/*
 * Says which clip to press, and whom to give it to, for each picture in the classroom's bubbles,
 * and picks a lesson card where no bubble hints. The table is fixed; only the order of liked
 * lessons varies between guides.
 */
import type { Guide } from '../guide.ts';

/** The teacher calls on somebody, at one time or another. */
const calls = (who: string) =>
  Object.fromEntries(Array.from({ length: 9 }, (_, index) => [`t_${who}${index + 1}`, [`${who}2`] as const]));

/**
 * The calls add rows numbered 1 to 9 for each name: t_baby1 to t_baby9 all lead to baby2. A dotted
 * path such as toy33.t1.rabbit1 is walked clip by clip in Eyes.find.
 */
const pictures: Guide['pictures'] = {
  j_jas1: ['jas1'],
  h_baby1: ['baby1'],
  l_liam1: ['liam1'],
  h_Dturtle: ['baby2'],
  t_teacher1: ['teacher1'],
  h_Dturtle1: ['turtle1', 'baby2'],
  t_Dturtle: ['baby2', 'teacher2'],
  ...calls('baby'),
  ...calls('jas'),
  ...calls('liam'),

  t_Dtoy12: ['toy12'],
  t_Dcow: ['toy22', 'teacher2'],
  t_Dpig: ['toy22', 'teacher2'],
  t_Dsheep: ['toy22', 'teacher2'],
  h_Dcow: ['hitAnim', 'baby2'],
  l_Dpig: ['hitAnim', 'liam2'],
  j_Dsheep: ['hitAnim', 'jas2'],
  t_DtestPaperL: ['testPaper', 'teacher2'],
  l_DtestPaperT: ['teacher2', 'liam2'],
  l_testPaper: ['liam2'],

  t_Dtoy11: ['toy11'],
  t_DstickL: ['stickL', 'teacher2'],
  t_DstickT: ['stickT', 'teacher2'],
  t_DstickE: ['stickE', 'teacher2'],
  l_Dlion: ['toy21', 'liam2'],
  j_Dtiger: ['toy21', 'jas2'],
  h_Delephant: ['toy21', 'baby2'],
  t_DstickE1: ['teacher2', 'baby2'],
  t_DtestPaperJ: ['testPaper', 'jas2'],
  j_testPaper: ['jas2'],

  t_spinL: ['toy33'],
  t_spinJ: ['toy33'],
  t_spinH: ['toy33'],
  t_Drabbit: ['toy33.t1.rabbit1', 'teacher2'],
  t_Dmouse: ['toy33.t1.mouse1', 'teacher2'],
  t_Ddog: ['toy33.t1.dog1', 'teacher2'],
  t_rabbit: ['hitAnim', 'liam2'],
  t_mouse: ['hitAnim', 'jas2'],
  t_dog: ['hitAnim', 'baby2'],
  h_Dbook: ['book', 'baby2'],
  t_DtestPaperH: ['testPaper', 'baby2'],
  h_testPaper: ['baby2'],
};

/**
 * LessonName follows from these keys, but a lesson added here is chosen only once the liked order
 * names it too.
 */
export const cards = { wild: 'toy_hud.toy1', farm: 'toy_hud.toy2', pets: 'toy_hud.toy3' } as const;
export type LessonName = keyof typeof cards;

/** A child who likes the lessons in this order: of the cards without a tick she takes her favourite. */
export function classroomGuide(liked: readonly LessonName[] = ['farm', 'wild', 'pets']): Guide {
  return {
    pictures,
    // Frame 0 means no tick yet: with farm ticked, the default order falls to wild, toy_hud.toy1.
    // With no card left it gives undefined.
    choose: (child) =>
      liked.map((lesson) => cards[lesson]).find((card) => child.find(card).isInSight && child.find(card).currentFrame === 0),
  };
}
