/** What the animals give, and two things that none of them gives. Each has its origin in its middle. */
import { centred, clip } from '../../../library/index.ts';

const products = [
  ['Symbol15_1', '_257', 0.25], // sausages on a plate
  ['Symbol128', '_258', 0.25], // honey
  ['EGG', '_259', 0.3],
  ['Mc_milkbottlecopy3', '_260', 0.25],
  ['Symbol129', '_261', 0.25], // wool
  ['mc_haybox', '_262', 0.25],
  ['SUNFLOWER', '_264', 0.31],
] as const;

for (const [name, picture, scale] of products) clip(name, { layers: centred(picture, 0, 0, { scale }) });
