/*
 * Names the clips of plates, clay and cookies at home, some nested.
 */
import type { ClipNames } from '../index.ts';

/**
 * From `insidetoy_01`, `plate` leads to `cornplate`, and its `cookieF` to `fishcoockie`; the
 * cookies themselves have no labels.
 */
export const plates = {
  blackclay: {},
  clayp21: { labels: ['clay1', 'clay2', 'clay3', 'clay4', 'clay5', 'clay6', 'clay7', 'clay8', 'clay9'] },
  cookiescopy: { labels: ['cookieE1', 'cookieE2', 'cookieE3', 'cookieD1', 'cookieD2', 'cookieD3'] },
  cornplate: { labels: ['endF'], children: { cookieF: 'fishcoockie', cookieE: 'penguincoockie', cookieD: 'tigercoockie' } },
  fishcoockie: {},
  fishcoockiecopy: {},
  fwe: {},
  Gclay: {},
  insidetoy_01: { children: { plate: 'cornplate' } },
  penguincoockie: {},
  Plate000: {},
  tigercoockie: {},
  zebracoockie: {},
} as const satisfies ClipNames;
