/** Listeners by the name of their event. */
export class Listeners<Event extends string, Details extends unknown[] = []> {
  private readonly listeners: [Event, (...details: Details) => void][] = [];

  add(event: Event, listener: (...details: Details) => void): void {
    this.listeners.push([event, listener]);
  }

  /**
   * Calls the listeners at once, in the order they were added; one added twice is called twice,
   * and one that throws stops the rest.
   */
  emit(event: Event, ...details: Details): void {
    for (const [subscribed, listener] of this.listeners) if (subscribed === event) listener(...details);
  }
}
