/** What makes slips show while a game is being made. */

interface Checks {
  /** labels that are sent on purpose to clips that may lack them; any other unknown label throws */
  optionalLabels: readonly string[];
  /** where to define a clip or picture that is missing */
  symbolAdvice: string;
}

let checks: Checks | undefined;

/** Without checks, a go-to with an unknown label does nothing. */
export function useChecks(wanted: Checks | undefined): void {
  checks = wanted;
}

export function missingLabel(clip: string, label: string, labels: readonly string[]): undefined {
  if (checks && !checks.optionalLabels.includes(label))
    throw new Error(`clip ${clip} has no label "${label}"; its labels are: ${labels.join(', ') || 'none'}`);
}

export function unknownSymbol(name: string): Error {
  return new Error(`there is no clip or picture named ${name}${checks ? `: ${checks.symbolAdvice}` : ''}`);
}

export function refuse(clip: string, reason: string): never {
  throw new Error(`clip ${clip}: ${reason}`);
}

export function doubled<Item>(items: readonly Item[]): Item | undefined {
  return items.find((item, index) => items.indexOf(item) < index);
}
