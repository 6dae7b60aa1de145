import type { State } from './state.ts';

/** What frame scripts are given: the shared state, the sounds, and the callbacks by which a clip says how far it is. */
export interface Game {
  readonly state: State;
}
