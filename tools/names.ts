/** Writes down which labels and named children each clip of the art has, for the compiler: npm run names */
import { writeFileSync } from 'node:fs';
import type { ClipSymbol } from '../src/stage/clip-symbol.ts';
import type { Instance } from '../src/stage/layer.ts';
import { clipNames, clipSymbol } from '../src/stage/symbols.ts';
import { importArt, useNodeCanvas } from './offscreen.ts';

const { compare } = new Intl.Collator('en', { numeric: true });
const key = (name: string) => (/^[\p{L}_$][\p{L}\d_$]*$/u.test(name) ? name : `'${name}'`);

/** A clip or picture by its name, or `words`. */
function kindOf({ name, source }: Instance): string {
  if ('shape' in source) throw new Error(`the shape ${name} has a name: put it into a clip`);
  return 'symbol' in source ? source.symbol : 'words';
}

function rowOf(name: string): string {
  const { labels, instances } = clipSymbol(name) as ClipSymbol;
  const children = instances.filter((instance) => instance.name).map((child) => `${key(child.name)}: '${kindOf(child)}'`);
  const facts = [
    ...(Object.keys(labels).length > 0
      ? [
          `labels: ${Object.keys(labels)
            .map((label) => `'${label}'`)
            .join(' | ')}`,
        ]
      : []),
    ...(children.length > 0 ? [`children: { ${children.join('; ')} }`] : []),
  ];
  return `  ${key(name)}: ${facts.length > 0 ? `{ ${facts.join('; ')} }` : 'object'};`;
}

useNodeCanvas();
await importArt();
// sorted twice, as to the second one "01" and "001" are the same
const rows = clipNames().sort().sort(compare).map(rowOf);
writeFileSync(
  'src/library/clips.ts',
  `/** Each clip's labels and named children. \`npm run names\` writes this from the art: don't edit it. */\nexport interface Clips {\n${rows.join('\n')}\n}\n`,
);
