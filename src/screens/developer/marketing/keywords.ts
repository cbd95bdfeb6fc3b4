const MATCH_TYPES = ['EXACT', 'BOARD']

function isCSV(text: string) {
  const lines = text.split('\n')
  return lines.length > 1 && Boolean(lines[0]?.includes(','))
}

/** Some exports have the keyword in the second cell and its match type in the third. */
function csvToKeys(text: string): string[] {
  const [_header, ...lines] = text.split('\n')
  return lines.flatMap((line) => {
    const [, second, third] = line.split(',').map((cell) => cell.trim())
    if (second === undefined || third === undefined) return []
    return MATCH_TYPES.includes(third) ? second : third
  })
}

/** A store's export, or a plain list with this separator. */
export const readKeys = (text: string, separator: '\n' | ',') =>
  isCSV(text) ? csvToKeys(text) : text.split(separator).map((key) => key.trim())

export const without = (keys: readonly string[], others: readonly string[]) =>
  keys.filter((key) => !others.includes(key))

export const toggleKey = (keys: readonly string[], key: string) =>
  keys.includes(key) ? without(keys, [key]) : [...keys, key].sort()
