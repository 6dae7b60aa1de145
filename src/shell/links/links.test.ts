/*
 * Pins down how the link bar gets its settings from the link site: first the pure steps (finding
 * and escaping the domain, choosing a picture, reading the verdict), then the whole exchange.
 * `checkLinkStatus` takes its `send` as a parameter, so a fake one hands out prepared answers in
 * order and no request leaves the test. The result is written into the choice object passed in,
 * which is why the later tests look at that object and not at a return value.
 */
import { expect, test, vi } from 'vitest';
import { domainOf, escapedDomain } from './domain.ts';
import { allowsLinks, checkLinkStatus, videoIconOf } from './links.ts';

test.each([
  ['https://games.example/rilou?a=1', 'games.example'],
  ['http://games.example:8080#top', 'games.example:8080'],
  ['https://partner.example/', 'site.example'],
  ['https://x.cdn.example/?a=1&REF=abc123games.example%2Frilou&b', 'games.example%2Frilou'],
  ['https://x.cdn.example/?ref=abc', ''],
  ['https://x.cdn.example/', undefined],
  ['file:///storage/index.html', 'file:'],
])('the domain of %s', (url, domain) => {
  // The alias renames only a host that equals its left side. In the `ref` rows the first six
  // characters are cut off: `abc123games…` leaves `games…`, while `abc` leaves an empty string,
  // which unlike undefined still counts as a domain.
  expect(domainOf(url, 'partner.example=site.example')).toBe(domain);
});

test('a domain cannot add parameters to the request', () => {
  expect(escapedDomain('games.example%2Frilou')).toBe('games.example%2Frilou');
  // `%c` is no valid escape, so decoding throws and the raw text is encoded whole.
  expect(escapedDomain('a&b=%c')).toBe('a%26b%3D%25c');
});

const store = { amazon_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'https://pictures.example/store.png' };

test.each([
  [{ youtube_Link: 'true', youtube_icon_link: 'http://pictures.example/tube.png' }, 'http://pictures.example/tube.png'],
  [store, 'https://pictures.example/store.png'],
  [{ ...store, amazon_logo: undefined }, undefined],
  [{ ...store, playstore_icon_link: 'javascript:alert(1)' }, undefined],
  [{ youtube_Link: true, youtube_icon_link: 'https://pictures.example/tube.png' }, undefined],
])('the video icon of %j', (settings, icon) => {
  // Flags count only as strings, so the boolean `true` gives no icon, and a missing `amazon_logo`
  // is not the same as 'false'.
  expect(videoIconOf(settings)).toBe(icon);
});

test.each([
  [{ adcode: '0' }, true],
  [{ adcode: 1 }, false],
  [{ adcode: 'yes' }, undefined],
  [{}, undefined],
])('what %j says about links', (answer, allowed) => {
  expect(allowsLinks(answer)).toBe(allowed);
});

const page = 'https://games.example/rilou';
const site = 'https://links.example';

/** A site that gives these answers one after the other. */
function fakeSite(...answers: (Response | Error)[]) {
  return vi.fn<typeof fetch>(async () => {
    // Once the prepared answers are used up, a further request fails like a lost connection.
    const answer = answers.shift() ?? new Error('nobody there');
    if (answer instanceof Error) throw answer;
    return answer;
  });
}

test('both requests are sent, and their answers kept', async () => {
  const send = fakeSite(Response.json({ ...store, web_url: 'https://games.example/?a=1&b=2' }), Response.json({ adcode: '1' }));
  const choice = { showLink: true, btn2Img: undefined };
  await checkLinkStatus(choice, { site, page, send });
  expect(choice).toEqual({ showLink: false, btn2Img: 'https://pictures.example/store.png' });
  expect(send.mock.calls[0]?.[0]).toBe(`${site}/check_access/check_link.php?domain_name=games.example`);
  expect(send.mock.calls[1]?.[0]).toBe(`${site}/check_access/check_adstext.php`);
  // The form encoding keeps `&b=2` inside the value of `url`.
  expect(String(send.mock.calls[1]?.[1]?.body)).toBe('url=https%3A%2F%2Fgames.example%2F%3Fa%3D1%26b%3D2');
});

test.each([
  ['no connection', [new Error('offline')]],
  ['an error page', [new Response('{"youtube_Link":"true"}', { status: 500 })]],
  ['no JSON', [new Response('<html>')]],
  ['no object', [Response.json(null)]],
  ['a broken second answer', [Response.json({}), new Response('<html>')]],
])('with %s everything stays as it is', async (_, answers) => {
  // Swallows the one message that `checkLinkStatus` logs when it gives up.
  vi.spyOn(console, 'info').mockReturnValueOnce();
  const choice = { showLink: true, btn2Img: undefined };
  await checkLinkStatus(choice, { site, page, send: fakeSite(...answers) });
  expect(choice).toEqual({ showLink: true, btn2Img: undefined });
});

test('without a site nothing is sent', async () => {
  const send = fakeSite();
  await checkLinkStatus({ showLink: true, btn2Img: undefined }, { site: '', page, send });
  expect(send).not.toHaveBeenCalled();
});
