import { createHmac, timingSafeEqual } from 'node:crypto'

export function sign(key: string, text: string): string {
  return createHmac('sha256', key).update(text).digest('hex')
}

/** Takes as long for a nearly right signature as for a wrong one. */
export function isSame(given: string, expected: string): boolean {
  const [a, b] = [Buffer.from(given), Buffer.from(expected)]
  return a.length === b.length && timingSafeEqual(a, b)
}
