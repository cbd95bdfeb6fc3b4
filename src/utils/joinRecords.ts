/**
 * All members in one record that inherits nothing. An id from outside may be "constructor" or
 * "toString", and has to be as unknown as any other that nobody has put there.
 */
export function joinRecords<T>(...records: Readonly<Record<string, T>>[]): Record<string, T> {
  return Object.assign(Object.create(null), ...records)
}
