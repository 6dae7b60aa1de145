/*
 * Describes the how-to-play screen, with the shared link buttons and its own back button, and
 * lists the pictures that go with it.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

export const howToPlay = {
  ballThought: {},
  bass: {},
  howToPlayRilou: {},
  InstructionScreen: {
    children: {
      ...linkButtons,
      BtnBack: 'Symbol159_1',
    },
  },
  lacedBoard: {},
  rilouWithBall: {},
  Symbol2: {},
} as const satisfies ClipNames;
