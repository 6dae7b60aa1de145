import { linkNames } from '../../controller/screens/switch.ts';
import type { Clip } from '../../stage/clip.ts';
import { Picture } from '../../stage/picture.ts';
import type { Thing } from '../../stage/thing.ts';
import type { LinkChoice } from './links.ts';

/** How wide and high the video button is. */
const videoSize = 61;

/** A loaded picture that a link button shows in place of its own. */
export interface Icon {
  id: string;
  width: number;
  height: number;
}

function hide(thing: Thing | undefined): void {
  if (thing) thing.visible = false;
}

/** The icon as large as the button, whatever its own size. */
function fitted({ world }: Clip, { id, width, height }: Icon): Picture {
  const scale = Math.min(videoSize / width, videoSize / height);
  const picture = new Picture(world, id, [scale * width, scale * height]);
  return Object.assign(picture, { name: id, x: (-scale * width) / 2, y: (-scale * height) / 2, mouseEnabled: false });
}

function setMouseEnabled(thing: Thing | undefined, enabled: boolean): void {
  if (thing) thing.mouseEnabled = enabled;
}

/** Sets up the link bar of a screen or level; a button that it lacks is skipped. No link button opens a URL. */
export function setLinkBar(screen: Clip, { showLink }: LinkChoice, icon: Icon | undefined): void {
  for (const name of linkNames) {
    const button = screen.find(name);
    if (button) button.name = name;
  }
  const video = screen.find('BtnYouTube') as Clip | undefined;
  if (video && icon && !video.onShow.some((thing) => thing.name === icon.id)) {
    video.add(fitted(video, icon));
  }
  hide(screen.find('BtnFacebook'));
  if (showLink) {
    hide(video);
    hide(screen.find('moreBtn'));
  }
  for (const name of ['BtnYouTube', 'moreBtn', 'BtnZTQ']) setMouseEnabled(screen.find(name), showLink);
  const brand = screen.find('BtnZTQ') as Clip | undefined;
  if (brand) brand.mouseChildren = false;
}

/** Full screen is the browser's own business: the button for it never shows. */
export function hideFullScreenButton(screen: Clip): void {
  hide(screen.find('fullScreenBtn'));
}
