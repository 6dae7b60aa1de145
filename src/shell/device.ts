/**
 * Whether the page runs on a phone or tablet. An iPad calls itself a Mac, but no Mac has a touch screen. On a large Android
 * tablet Chrome's user agent is a desktop's, and only the platform is named truly.
 */
export function isPhoneOrTablet(userAgent: string, touchPoints: number, platform = ''): boolean {
  return /android|iphone|ipad|ipod/i.test(platform + userAgent) || (/Macintosh/.test(userAgent) && touchPoints > 1);
}
