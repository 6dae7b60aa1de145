import { domainOf, escapedDomain } from './domain.ts';

/** What the site decides about the link bar; until it answers, or if it never does, the built-in choice holds. */
export interface LinkChoice {
  /** promotion links are allowed */
  showLink: boolean;
  /** the URL of the video button's picture, if it has one of its own */
  btn2Img: string | undefined;
}

type Answer = Readonly<Record<string, unknown>>;

function pictureUrl(value: unknown): string | undefined {
  return typeof value === 'string' && /^https?:\/\//i.test(value) ? value : undefined;
}

/** Which picture the settings give the video button. */
export function videoIconOf(settings: Answer): string | undefined {
  if (settings.youtube_Link === 'true') return pictureUrl(settings.youtube_icon_link);
  const store = settings.amazon_logo === 'false' && settings.playstore_logo === 'true';
  return store ? pictureUrl(settings.playstore_icon_link) : undefined;
}

/** Whether the answer allows links; undefined when it doesn't say. */
export function allowsLinks({ adcode }: Answer): boolean | undefined {
  if (String(adcode) === '0') return true;
  return String(adcode) === '1' ? false : undefined;
}

async function readJson(response: Response): Promise<Answer> {
  if (response.status !== 200) throw new Error(`the link site answered ${response.status}`);
  const answer: unknown = await response.json();
  if (typeof answer !== 'object' || answer === null) throw new Error('the link site answered no object');
  return answer as Answer;
}

/** Asks the site for the link settings of the hosting page, then whether links are allowed; writes what it learns. */
export async function checkLinkStatus(
  choice: LinkChoice,
  { site, page, alias, send = fetch }: { site: string; page: string; alias?: string; send?: typeof fetch },
): Promise<void> {
  const domain = domainOf(page, alias);
  if (!site || domain === undefined) return;
  try {
    const settings = await readJson(await send(`${site}/check_access/check_link.php?domain_name=${escapedDomain(domain)}`));
    choice.btn2Img = videoIconOf(settings);
    const body = new URLSearchParams({ url: typeof settings.web_url === 'string' ? settings.web_url : '' });
    const answer = await readJson(await send(`${site}/check_access/check_adstext.php`, { method: 'POST', body }));
    choice.showLink = allowsLinks(answer) ?? choice.showLink;
  } catch (error) {
    console.info(`The link bar keeps its settings: ${error}`);
  }
}
