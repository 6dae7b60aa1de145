export type Device = 'windows' | 'Android' | 'IOS';

/** What the page runs on. An iPad calls itself a Mac, but no Mac has a touch screen. */
export function deviceOf(userAgent: string, touchPoints: number): { device: Device; isMobile: boolean } {
  if (/android/i.test(userAgent)) return { device: 'Android', isMobile: true };
  const isPad = /Macintosh/.test(userAgent) && touchPoints > 1;
  if (/iPhone|iPad|iPod/i.test(userAgent) || isPad) return { device: 'IOS', isMobile: true };
  return { device: 'windows', isMobile: false };
}
