/** A card that can be pressed: its panel at rest on frame 0, and on frame 1 a second panel that pulses under the pointer. */
import {
  type ClipName,
  type ClipWith,
  clip,
  type Game,
  type Keys,
  moving,
  named,
  type Part,
  standStill,
} from '../../../library/index.ts';

const cardNumbers = [1, 2, 3, 4, 5] as const;
export type CardNumber = (typeof cardNumbers)[number];

export interface CardDesign {
  /** the panel on the card, the pulse on the card, and the panel in the pulse */
  innerMC(number: CardNumber): Part;
  innerMC2(pulse: ClipName): Part;
  overMC: Part;
  /** the last key is the pulse's last frame */
  pulse: Keys;
  /** The label that was dealt to a card, if it is to show that. */
  dealt(state: Game['state'], number: CardNumber): string | undefined;
}

type CardName = ClipWith<'innerMC2'>;
type PulseName = ClipWith<'overMC'>;

/** The five cards of a quiz with their pulses. A panel starts anew whenever it comes on, so each is given its label again then. */
export function cards(names: readonly (readonly [card: CardName, pulse: PulseName])[], design: CardDesign): void {
  names.forEach(([card, pulse], index) => {
    const number = cardNumbers[index] as CardNumber;
    const showDealt = (panel: { goTo(place: string | number): void }, { state }: Game) => {
      const label = design.dealt(state, number);
      if (label) panel.goTo(label);
    };
    const { innerMC, innerMC2, overMC } = named({
      innerMC: design.innerMC(number),
      innerMC2: design.innerMC2(pulse),
      overMC: design.overMC,
    });
    clip(card, {
      pages: [
        ['', innerMC],
        ['', innerMC2],
      ],
      scripts: {
        0: (self, game) => {
          standStill(self);
          showDealt(self.child('innerMC'), game);
        },
        1: standStill,
      },
    });
    const pulsing = moving(overMC, design.pulse);
    clip(pulse, {
      frames: pulsing.lastFrame + 1,
      layers: pulsing,
      scripts: {
        0: (self, game) => {
          self.stop();
          showDealt(self.child('overMC'), game);
        },
        1: (self, game) => showDealt(self.child('overMC'), game),
        [pulsing.lastFrame]: (self) => self.goTo(0),
      },
    });
  });
}
