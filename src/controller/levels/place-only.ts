import type { Context, Rules } from '../context.ts';
import { after } from '../rules/timers.ts';

const shownTicks = 48;

/** A level whose story isn't told yet. It ends by itself, so that no child is left in an empty room. */
export function placeOnly(context: Context): Rules {
  return {
    setInitState() {},
    decideFirstAction: () => after(context, shownTicks, () => context.navigate('levelUp')),
  };
}
