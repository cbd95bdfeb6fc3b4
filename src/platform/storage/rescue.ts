/** Nothing: the snapshot is removed. */
export type Unsaved = [name: string, text: string | undefined]

/** Holds, in localStorage, what a page that is left could not get into the database. */
export function openRescue(prefix: string) {
  return {
    /** The room is small: a long history must not take it from the changes that wait to be sent. */
    keep(changes: Unsaved[]) {
      const rank = ([name]: Unsaved) => Number(name.includes('/'))
      const size = ([, text = '']: Unsaved) => text.length
      // What was kept earlier has no claim to it either, and its text is no longer the newest.
      for (const [name] of changes) localStorage.removeItem(prefix + name)
      for (const [name, text] of changes.sort((a, b) => rank(a) - rank(b) || size(a) - size(b))) {
        try {
          localStorage.setItem(prefix + name, text ?? '')
        } catch {
          // Shorter ones may still fit.
        }
      }
    },

    read: () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key): Unsaved => [key.slice(prefix.length), localStorage.getItem(key) || undefined]),

    /** The database has a newer text by now, even if another window has left this one. */
    release: (name: string) => localStorage.removeItem(prefix + name),
  }
}
