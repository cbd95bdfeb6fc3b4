import { SessionEndedError } from '#/api/sessionEndedError'

interface WithId {
  id: string
}

/** The record takes the place of the one with its id; a new one goes to the given end. */
export function withRecord<T extends WithId>(list: T[], record: T, end: 'first' | 'last'): T[] {
  if (list.some(({ id }) => id === record.id)) return changeRecord(list, record.id, () => record)
  return end === 'first' ? [record, ...list] : [...list, record]
}

export function changeRecord<T extends WithId>(list: T[], id: string, change: (held: T) => T): T[] {
  return list.map((held) => (held.id === id ? change(held) : held))
}

export function withoutRecord<T extends WithId>(list: T[], id: string): T[] {
  return list.filter((held) => held.id !== id)
}

export function indexById<T extends WithId>(list: readonly T[]): Map<string, T> {
  return new Map(list.map((record) => [record.id, record]))
}

export function isSameRecord(a: unknown, b: unknown) {
  return a === b || JSON.stringify(a) === JSON.stringify(b)
}

let questions = 0

/** By which question the device got a record. One that it has changed since is another object. */
const broughtBy = new WeakMap<WithId, number>()

/**
 * To be called when the request for a list leaves. What it gives adds to the answer what was added,
 * changed and removed on the device meanwhile: that is newer. So is what a later question has
 * brought, but not an earlier one.
 */
export function ask<T extends WithId>(listOnDevice: () => readonly T[]) {
  const before = indexById(listOnDevice())
  const question = ++questions

  return function withChangesSince(fetched: readonly T[]): T[] {
    const now = listOnDevice()
    const [held, listed] = [indexById(now), indexById(fetched)]
    const isOutdated = (own: T | undefined) =>
      own !== undefined && (broughtBy.get(own) ?? question) < question
    const isChanged = (id: string) =>
      !isOutdated(held.get(id)) && !isSameRecord(before.get(id), held.get(id))
    return [
      ...now.filter((own) => !listed.has(own.id) && !before.has(own.id) && !isOutdated(own)),
      ...fetched.flatMap((record) => {
        const own = held.get(record.id)
        if (isChanged(record.id)) return own ?? []
        // The same object again, so that its row is not drawn anew.
        const brought = own && isSameRecord(own, record) ? own : record
        broughtBy.set(brought, question)
        return brought
      }),
    ]
  }
}

/** Sets right what is shown when a change fails, and rejects as its request does. */
export async function orUndo<T>(request: Promise<T>, undo: () => void): Promise<T> {
  try {
    return await request
  } catch (failure) {
    // After a sign-out it would put the last user's record into the emptied store.
    if (!(failure instanceof SessionEndedError)) undo()
    throw failure
  }
}
