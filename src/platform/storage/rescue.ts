/** Nothing: the snapshot is removed. */
type Unsaved = [name: string, text: string | undefined]

/** Holds, in localStorage, what a closing page could not get into the database any more. */
export function openRescue(database: string) {
  const prefix = `${database}-unsaved:`
  const held = new Set<string>()

  return {
    /** The room is small: a long history must not take it from the changes that wait to be sent. */
    keep(changes: Unsaved[]) {
      const rank = ([name]: Unsaved) => Number(name.includes('/'))
      const size = ([, text = '']: Unsaved) => text.length
      for (const [name, text] of changes.sort((a, b) => rank(a) - rank(b) || size(a) - size(b))) {
        try {
          localStorage.setItem(prefix + name, text ?? '')
          held.add(name)
        } catch {
          // An older text of it would replace a newer one of the database.
          localStorage.removeItem(prefix + name)
        }
      }
    },

    read: () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(prefix))
        .map((key): Unsaved => {
          const name = key.slice(prefix.length)
          held.add(name)
          return [name, localStorage.getItem(key) || undefined]
        }),

    release(name: string) {
      if (held.delete(name)) localStorage.removeItem(prefix + name)
    },
  }
}
