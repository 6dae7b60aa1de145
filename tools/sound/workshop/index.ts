export * from './filters.ts';
export * from './loudness.ts';
export * from './score.ts';
export * from './sound.ts';
export * from './tones.ts';
export * from './wav.ts';
