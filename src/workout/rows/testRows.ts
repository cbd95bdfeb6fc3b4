import { produce } from 'immer'

/**
 * Rows as short texts: "a [b +c d] e:3" is a plain row, a superset of three, and a plain row with
 * three sets. Marks that don't fit together can be written, and read, just as well.
 */
export function parseRows(text: string) {
  return text.split(' ').map((word, index) => {
    const [, start, key = '', count, end] = /^([[+]?)(\w)(?::(\d))?(\]?)$/.exec(word)!
    return {
      key,
      sequence: index + 1,
      isSuperset: Boolean(start || end),
      supersetStarts: start === '[' ? true : end ? false : null,
      sets: Array.from({ length: Number(count ?? 1) }, (_, position) => ({
        key: `${key}${position + 1}`,
        sequence: position + 1,
        wasDone: false,
      })),
    }
  })
}

export type TestRow = ReturnType<typeof parseRows>[number]

/** Writes the row's position before it when its `sequence` says something else. */
export function printRows(rows: readonly TestRow[]) {
  const words = rows.map(({ key, sequence, isSuperset, supersetStarts }, index) => {
    const [start, end] = isSuperset
      ? marks(supersetStarts)
      : ['', supersetStarts === null ? '' : '!']
    return `${sequence === index + 1 ? '' : `${sequence}?`}${start}${key}${end}`
  })
  return words.join(' ')
}

function marks(supersetStarts: boolean | null) {
  if (supersetStarts === null) return ['+', '']
  return supersetStarts ? ['[', ''] : ['', ']']
}

/** Changes the rows as a store does. */
export function edit(text: string, change: (rows: TestRow[]) => void) {
  return produce(parseRows(text), (rows) => change(rows))
}
