/** Calls the listeners of an event at once, in the order in which they subscribed. */
export class Emitter<Events> {
  private readonly listeners: { [Event in keyof Events]?: ((payload: Events[Event]) => void)[] } =
    {}

  /** Returns the function that ends this subscription. */
  on<Event extends keyof Events>(event: Event, listener: (payload: Events[Event]) => void) {
    const own = (payload: Events[Event]) => listener(payload)
    this.listeners[event] = [...(this.listeners[event] ?? []), own]
    return () => {
      this.listeners[event] = this.listeners[event]?.filter((other) => other !== own)
    }
  }

  emit<Event extends keyof Events>(event: Event, payload: Events[Event]) {
    for (const listener of this.listeners[event] ?? []) listener(payload)
  }
}
