/*
 * Gathers one guide per scene, each built once and shared.
 */
import type { Scene } from '../../../src/controller/context.ts';
import type { Guide } from '../guide.ts';
import { classroomGuide } from './classroom.ts';
import { homeGuide } from './home.ts';
import { quizGuide } from './quizzes.ts';
import { tripGuide } from './trip.ts';

/**
 * Without a source of chance, quizGuide takes only right cards.
 */
export const guides: { readonly [Name in Scene]?: Guide } = {
  home: homeGuide,
  classroom: classroomGuide(),
  quizzes: quizGuide(),
  trip: tripGuide,
};
