import { Clip } from '../stage/clip.ts';
import { Container } from '../stage/container.ts';
import { Lettering } from '../stage/lettering.ts';
import { Picture } from '../stage/picture.ts';
import { Shape } from '../stage/shape.ts';
import type { Thing } from '../stage/thing.ts';

function nameOf(thing: Thing): string {
  const { instanceName: name } = thing;
  if (thing instanceof Clip) return name ? `${name}: ${thing.symbol.name}` : thing.symbol.name;
  return thing instanceof Picture ? thing.id : thing instanceof Lettering ? `"${thing.text}"` : 'a shape';
}

/** What is seen at a point of the stage, from the level down to the picture: each clip by its name in its parent and in the art. */
export function namesAt(root: Container, x: number, y: number): string[] {
  const find = (thing: Thing, ownX: number, ownY: number, alpha: number): Thing | undefined => {
    if (thing instanceof Container) return thing.search(ownX, ownY, alpha, find);
    const isUnseen = thing instanceof Shape && thing.art.unseen;
    return !isUnseen && thing.covers(ownX, ownY, alpha) ? thing : undefined;
  };
  const names: string[] = [];
  for (let thing = find(root, x, y, 1); thing && thing !== root; thing = thing.parent) names.unshift(nameOf(thing));
  return names;
}
