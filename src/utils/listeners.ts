/** Everybody who wants to hear of one thing; for several there is the `Emitter`. */
export function createListeners<News = void>() {
  const listeners = new Set<(news: News) => void>()
  return {
    /** Gives the function that ends the subscription. */
    add(listener: (news: News) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
    tell(news: News) {
      for (const listener of listeners) listener(news)
    },
  }
}
