/** Whether the page runs on a phone or tablet. An iPad calls itself a Mac, but no Mac has a touch screen. */
export function isPhoneOrTablet(userAgent: string, touchPoints: number): boolean {
  return /android|iphone|ipad|ipod/i.test(userAgent) || (/Macintosh/.test(userAgent) && touchPoints > 1);
}
