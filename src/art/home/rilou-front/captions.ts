/** What Rilou says and thinks at home when she is seen from the front. */
import { clip, type Part, part, words } from '../../../library/index.ts';
import { captions, speech, tail } from '../../shared/bubbles/speech.ts';

/** All her words have one size. */
const size = 33;
const bubble = speech('textbox', size);
/** Her bubbles and clouds are larger than their pictures. */
const larger = 1.22;
const says = (text: string, width: number, height = 0.96) => bubble(text, larger * width, larger * height);

const cloud = part('_102_1', ...tail, { about: [333, 262], flip: true });
/** What she thinks of, in a cloud. `thing` is told where the cloud's middle is. */
function thinks(width: number, thing: (x: number, y: number) => Part): Part[] {
  const scale = [larger * width, larger * 0.66] as const;
  return [thing(tail[0] + 164 * scale[0], tail[1] - 160 * scale[1]), cloud.at(...tail, { scale })];
}

/** Her lines and thoughts, a frame each. */
export const lines = captions(
  'texbrilou1',
  {
    turtle: says('Turtle', 0.66, 0.78),
    clayTurtle: thinks(0.62, (x, y) => part('brownclay_1', x, y, { scale: 1.6, pose: 11 })),
    yes: says('Yes, yes!', 0.74, 0.78),
    plateGoes: thinks(0.7, (x, y) => words('All gone!|The plate goes|on the shelf.', x, y, { size })),
    bird: says('The little bird|says tweet!', 0.92),
    horse: says('The horse|says neigh!', 0.8),
    hen: says('The hen|says cluck!', 0.8),
    lion: says('The great lion|says roar!', 0.92),
    cow: says('The cow|says moo!', 0.76),
    dog: says('The dog|says woof!', 0.8),
    thanksMom: says('Thank you,|Mom!', 0.76),
    trainRide: thinks(0.76, (x, y) => words('Choo, choo!|My little animals|want to ride!', x, y, { size })),
  },
  { first: 3 },
);

/** The homes of the six animals, in the order of the train's stops. */
clip('texbrilou1copy', {
  pages: [
    ['toy1', says('Nest', 0.56, 0.78)],
    ['toy2', says('Stable', 0.62, 0.78)],
    ['toy3', says('Coop', 0.56, 0.78)],
    ['toy4', says('Den', 0.56, 0.78)],
    ['toy5', says('Shed', 0.56, 0.78)],
    ['toy6', says('Kennel', 0.64, 0.78)],
  ],
});
