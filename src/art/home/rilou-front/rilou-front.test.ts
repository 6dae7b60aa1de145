import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { findAll } from '../../../../tools/player/seen.ts';
import type { ClipSymbol } from '../../../stage/clip-symbol.ts';
import { clipSymbol } from '../../../stage/symbols.ts';
import { multiply } from '../../../stage/transform.ts';
import { lips } from '../../shared/lips.ts';

beforeAll(() => loadScene('home'));

/** The children of a clip's frame that show the symbol, or bear the name. */
function placed(name: string, frame: number, child: string) {
  const symbol = clipSymbol(name) as ClipSymbol;
  const found = symbol.list(frame).entries.filter((entry) => {
    const { name: own, source } = symbol.instances[entry.child] as ClipSymbol['instances'][number];
    return own === child || ('symbol' in source && source.symbol === child);
  });
  expect(found.length, `${child} in ${name}`).toBe(1);
  return found[0] as (typeof found)[number];
}

/** What she works on at the table, and what it shows when she begins and when she is done. */
const works: readonly [label: string, thing: string, symbol: string, first: number, last: number][] = [
  ['clay1', 'turtle1', 'brownclay_1', 0, 2],
  ...[2, 3, 4, 5, 6, 7, 8, 9].map((piece): (typeof works)[number] => [
    `clay${piece}`,
    'turtle1',
    'brownclay_1',
    piece,
    piece + 1,
  ]),
  ...[49, 99, 148, 197, 246, 295].map((stop, index): (typeof works)[number] => [
    `toy${index + 1}`,
    'train1',
    'animal1',
    stop,
    stop + 1,
  ]),
];

test.each(works)('at %s table and %s are drawn exactly over the room’s own', (label, thing, symbol, first, last) => {
  const her = clipSymbol('Mc_Babystanding') as ClipSymbol;
  const [doing] = her.list(her.labels[label] as number).entries.flatMap(({ child, transform }) => {
    const source = her.instances[child]?.source;
    return source && 'symbol' in source && source.symbol.startsWith('Baby') ? [{ name: source.symbol, transform }] : [];
  });
  if (!doing) throw new Error(`she does nothing at ${label}`);
  const { name, transform } = doing;
  const end = (clipSymbol(name) as ClipSymbol).length - 1;
  const toRoom = multiply(placed('Level1', 0, 'baby3').transform.matrix, transform.matrix);
  const off = (inRoom: string, inClip: string, frame: number) => {
    const room = placed('Level1', 0, inRoom).transform.matrix;
    const hers = multiply(toRoom, placed(name, frame, inClip).transform.matrix);
    return Math.max(...hers.map((value, index) => Math.abs(value - (room[index] as number))));
  };
  for (const frame of [0, end]) {
    expect(off('table1', 'Symbol27_1', frame)).toBeLessThan(0.01);
    expect(off(thing, symbol, frame)).toBeLessThan(0.01);
  }
  expect([placed(name, 0, symbol).frame, placed(name, end, symbol).frame]).toEqual([first, last]);
});

test('while she eats and models her arms are no longer than they hang', () => {
  // a limb keeps its thickness, so its area tells its length
  const lengths = (name: string) => {
    const symbol = clipSymbol(name) as ClipSymbol;
    const frames = Array.from({ length: symbol.length }, (_, frame) => symbol.list(frame).entries);
    return frames.flat().flatMap(({ child, transform }) => {
      const source = symbol.instances[child]?.source;
      const isLimb = source && 'symbol' in source && ['Babyhand01copy', 'handwww'].includes(source.symbol);
      const [a, b, c, d] = transform.matrix;
      return isLimb ? [Math.abs(a * d - b * c)] : [];
    });
  };
  const works = (clipSymbol('Mc_Babystanding') as ClipSymbol).instances.flatMap(({ source }) =>
    'symbol' in source && /^Baby(clayani|cookieseat)/.test(source.symbol) ? [source.symbol] : [],
  );
  expect(works).toHaveLength(10);
  expect(works.filter((name) => Math.max(...lengths(name)) > 1.06)).toEqual([]);
});

test('at the back table she lets go of her turtle exactly where the room’s own appears', () => {
  const frame = (clipSymbol('Mc_Babystanding') as ClipSymbol).labels.place_turtle as number;
  const held = [
    placed('Level1', 0, 'baby3'),
    placed('Mc_Babystanding', frame, 'blurrilou_back_claydroop'),
    placed('blurrilou_back_claydroop', 14, 'brownclay_1'),
  ]
    .map(({ transform }) => transform.matrix)
    .reduce((outer, inner) => multiply(outer, inner));
  const room = placed('Level1', 0, 'turtle2').transform.matrix;
  expect(Math.max(...held.map((value, index) => Math.abs(value - (room[index] as number))))).toBeLessThan(0.1);
});

test('whatever she does begins and ends with her head where it is while she waits', () => {
  const waiting = placed('Babynormal', 0, 'Babyface1_1').transform.matrix;
  const doings = (clipSymbol('Mc_Babystanding') as ClipSymbol).instances.flatMap(({ source }) =>
    'symbol' in source && /^(Baby|blur)/.test(source.symbol) ? [source.symbol] : [],
  );
  expect(doings.length).toBeGreaterThan(30);
  const jumps = doings.flatMap((name) =>
    [0, (clipSymbol(name) as ClipSymbol).length - 1]
      .filter((frame) => {
        const { matrix } = placed(name, frame, 'Babyface1_1').transform;
        return matrix.some((value, index) => Math.abs(value - (waiting[index] as number)) > 1);
      })
      .map((frame) => `${name} at ${frame}`),
  );
  // the story never shows this one
  expect(jumps).toEqual(['Babynormal_finger_twoclap_animation_step1 at 29']);
});

test.each(['cookieE', 'cookieD'])('her last bite leaves nothing of the cookie at %s', (currentLabel) => {
  const { thing, wait } = playAlone('Babycookieseat', () => ({ currentBaby: { currentLabel } }));
  wait(100);
  expect(thing.child('cookie').currentLabel).not.toBe(`${currentLabel}3`);
  wait(31);
  expect(thing.child('cookie').currentLabel).toBe(`${currentLabel}3`);
});

/** A clip while she is at a label. */
function doing(name: string, label: string, nextActionH = '') {
  return playAlone(name, (note) => {
    const train1 = { currentLabel: 'toy3' };
    const turtle2 = { visible: false, goTo: (place: string) => note(`turtle to ${place}`) };
    return {
      nextActionH,
      currentBaby: { currentLabel: label, goTo: (place: string) => note(`to ${place}`) },
      currentStep: { child: (child: string) => ({ train1, turtle2 })[child] },
    };
  });
}

test.each([
  ['Babylookatherpets', 'look_cat1', '', ['62 lookCat11Done']],
  ['Babylookatherpets', 'look_monkey', '', ['62 monkeyLookDone']],
  ['Babylookattoytrainside_step1', 'look_train', '', ['74 to think3']],
  ['Babythink', 'think1', '', ['86 think1Done']],
  ['Babythinkcopy', 'think2', '', ['74 actionDone']],
  ['Babythink_side', 'think3', '', ['99 think3Done']],
  ['Babythink_side', 'normal1', '', []],
  ['blurrilou_back_claydroop', 'place_turtle', '', ['15 turtle to clay9', '24 placedTurtle']],
  ['Babycookiesfish', 'give_hint', 'h_DcookieE', ['14 rilouElephantSound', '46 gaveHint']],
  ['Babycookiesfish', 'give_hint', 'h_DcookieF1', ['14 rilouFishSound', '46 gaveHint']],
  ['Babycookiesfish', 'give_hint', 'h_DcookieD', ['14 rilouDuckSound', '46 gaveHint']],
  [
    'Babycookieseat',
    'cookieE',
    '',
    ['10 eatSound on and on', '62 no eatSound', '76 eatSound on and on', '120 no eatSound', '130 randomHint_Inside'],
  ],
  ['BabycookiesTurtle', 'say_turtle', '', ['14 rilouTurtleSound', '46 saidTurtle']],
  ['Babyclayanicopy', 'clay1', '', ['54 clayDone']],
  ['Babyclayanicopy7', 'clay7', '', ['32 clayDone']],
  ['Babyclayanicopy9', 'clay9', '', ['33 clayDone']],
  ['Babynormalcopy2', 'toy1', '', ['23 rilouBirdSound', '104 toyDropped']],
  ['Babynormalhorse', 'toy2', '', ['20 rilouHorseSound', '100 toyDropped']],
  ['Babynormaldog', 'toy6', '', ['20 rilouDogSound', '97 toyDropped']],
  ['Babylookatmom', 'yes_mom', '', ['21 yesSound', '69 yesMom']],
  ['Babysay_habitatname_step1', 'habitat_name', '', ['17 coopSound', '53 habitatNameDone']],
  ['Babysay_thankyoumom_step1', 'thanx', '', ['14 thankuSound', '46 thankuMom']],
])('%s at %s %s tells the story on, once', (name, label, nextActionH, notes) => {
  const clip = doing(name, label, nextActionH);
  clip.wait(400);
  expect(clip.notes).toEqual(notes);
});

test.each([
  ['Babycookiesfish', 'rilouFishSound', 'h_DcookieF1'],
  ['BabycookiesTurtle', 'rilouTurtleSound'],
  ['Babynormalcopy2', 'rilouBirdSound'],
  ['Babylookatmom', 'yesSound'],
  ['Babysay_habitatname_step1', 'coopSound'],
  ['Babysay_thankyoumom_step1', 'thankuSound'],
] as const)('in %s her lips say %s', (name, voice, nextActionH?: string) => {
  const { thing, notes, wait } = doing(name, '', nextActionH);
  while (notes.length === 0) wait(1);
  const seen = Array.from(lips[voice], () => {
    const shut = findAll(thing, '_45').length > 0;
    wait(1);
    return shut ? '.' : 'x';
  });
  expect(seen.join('')).toBe(lips[voice].replace(/\w/g, 'x'));
});
