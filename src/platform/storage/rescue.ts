import type { Snapshot } from './database'

/** Holds, in localStorage, what a page that is left could not get into the database. */
export function openRescue(prefix: string) {
  const names = () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => key.slice(prefix.length))

  return {
    /** The room is small: a long history, which is read `late`, must not take it from all else. */
    keep(changes: Snapshot[], late: string) {
      const rank = ([name]: Snapshot) => Number(name.startsWith(late))
      const size = ([, text = '']: Snapshot) => text.length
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

    names,

    read: () =>
      names().map((name): Snapshot => [name, localStorage.getItem(prefix + name) || undefined]),

    /** The database has a newer text by now, even if another window has left this one. */
    release: (name: string) => localStorage.removeItem(prefix + name),
  }
}
