/*
 * Describes the jeep as nested clips: the car holds two driving animations, and these hold further
 * clips with passengers of their own.
 */
import type { ClipNames } from '../index.ts';

/**
 * Spread into the front view only. The jeep on the road has the same child names with other clips:
 * baby2 is Mc_Babystandingstep03 here but rilouOnTheRoad in `carani`.
 */
const passengers = { baby2: 'Mc_Babystandingstep03', jas2: 'Jasminecopy2', liam2: 'Mc_Liam', bag: 'paperbag' } as const;

/**
 * The road passengers sit deep: car, c2, c11, then baby2 gives rilouOnTheRoad. Through c1 the path
 * has one more c11, as the front view holds `caranimation1` itself.
 */
export const jeep = {
  bananaanime: {},
  car: {
    children: {
      c1: 'mc_carcominginfrontanimation_step3',
      c2: 'caranimation1',
      bag: 'paperbag',
      front: 'jeepFront',
      cabin: 'jeepCabin',
      rear: 'jeepRear',
      wheel: 'fdd',
      banana1: 'bananaanime',
      frog2: 'frogjumponpond',
      baby1: 'Mc_Babystandingstep03',
      baby3: 'Mc_Babystandingstep03',
      baby4: 'Mc_Babystandingstep03',
      jas1: 'Jasminecopy2',
      jas3: 'Jasminecopy2',
      jas4: 'Jasminecopy2',
      liam1: 'Mc_Liam',
      liam3: 'Mc_Liam',
      liam4: 'Mc_Liam',
      teacher1: 'teachercar',
      teacher3: 'Mc_teacher_3rdlevelstand',
    },
  },
  carani: {
    children: {
      baby2: 'rilouOnTheRoad',
      jas2: 'jasOnTheRoad',
      liam2: 'liamOnTheRoad',
      teacher1: 'teacherOnTheRoad',
      bag: 'paperbag',
    },
  },
  caranimation1: { children: { c11: 'carani' } },
  cartair: {},
  dustCloud: {},
  jeepBraking: {},
  jeepCabin: {},
  jeepFront: {},
  jeepRear: {},
  mc_carcominginfrontanimation_step3: { children: { ...passengers, teacher2: 'teacher', c11: 'caranimation1' } },
  sandOnTyre: {},
  sandyWheel: {},
} as const satisfies ClipNames;
