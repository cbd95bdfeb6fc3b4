import { SessionEndedError } from '#/api'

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

/**
 * A fetched list, with what was added, changed and removed on the device while it was under way:
 * that is newer than the answer. `asked` is the device's list as it was when the request left.
 */
export function withChangesSince<T extends WithId>(
  fetched: T[],
  { asked, now }: { asked: T[]; now: T[] },
): T[] {
  if (asked === now) return fetched
  const [before, held, listed] = [indexById(asked), indexById(now), indexById(fetched)]
  const isChanged = ({ id }: T) => !isSameRecord(before.get(id), held.get(id))
  return [
    ...now.filter((record) => !listed.has(record.id) && !before.has(record.id)),
    ...fetched.flatMap((record) => (isChanged(record) ? (held.get(record.id) ?? []) : record)),
  ]
}

/** For a change that is shown before the backend has it. Rejects as the request does. */
export async function orUndo<T>(request: Promise<T>, undo: () => void): Promise<T> {
  try {
    return await request
  } catch (failure) {
    // After a sign-out it would put the last user's record into the emptied store.
    if (!(failure instanceof SessionEndedError)) undo()
    throw failure
  }
}
