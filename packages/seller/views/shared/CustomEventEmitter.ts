/** Tells of events to whoever listens at that moment. */
export class CustomEventEmitter<Events extends object> {
  /**
   * Handlers of all names share one map, which can't tell their payloads apart; the signatures of
   * `on` and `emit` tie a name to its payload.
   */
  private readonly handlers = new Map<keyof Events, ((payload: never) => void)[]>();

  /** The answer ends it. */
  on<Name extends keyof Events>(event: Name, handler: (payload: Events[Name]) => void): () => void {
    // A new array replaces the old one, so a handler that subscribes during an emit isn't called
    // by that same emit.
    this.handlers.set(event, [...(this.handlers.get(event) ?? []), handler]);
    return () => {
      // Handlers are told apart by identity: a function that was added twice for an event is gone
      // entirely after one call of either answer.
      const others = this.handlers.get(event)?.filter((one) => one !== handler) ?? [];
      this.handlers.set(event, others);
    };
  }

  /**
   * Handlers run at once, in the order in which they were added, and one that throws keeps the
   * later ones from running. With nobody listening the payload is dropped, not kept for later.
   */
  emit<Name extends keyof Events>(event: Name, payload: Events[Name]): void {
    this.handlers.get(event)?.forEach((handle) => handle(payload as never));
  }

  /**
   * Ends every subscription to this event, whoever made it. The answers of `on` may still be
   * called afterwards: they find no list and store an empty one.
   */
  off(event: keyof Events): void {
    this.handlers.delete(event);
  }

  clear(): void {
    this.handlers.clear();
  }
}
