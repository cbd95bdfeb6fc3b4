import { globSync, readFileSync } from 'node:fs'
import { expect, it } from 'vitest'
import { Database } from './database'

/** What may be read from one end to the other. */
const harmless = [
  // Few records, or all of them are the answer.
  'featuredRoutines',
  'versions',
  'exercises',
  // The feed ends at its limit.
  'posts USING INDEX postsByTime',
  // A search looks for a part of any name, and this holds little else.
  'users USING COVERING INDEX userNames',
  // What these statements have found themselves.
  'readers',
  'counted',
  'weeks',
]

const folder = new URL('..', import.meta.url)
const files = globSync('{context,sync,areas/!(admin)}/*.ts', {
  cwd: folder,
  exclude: ['**/*.test.ts'],
})
const statements = files.flatMap((file) => {
  const code = readFileSync(new URL(file, folder), 'utf8')
  return Array.from(code.matchAll(/database\s*\.\w+(?:<[^`]+>)?`([^`]+)`/g), ([, sql = '']) => sql)
})

it('finds what an operation needs without going through the records of everybody', () => {
  const database = new Database(':memory:')
  const scans = statements.flatMap((sql) => {
    const parts = `EXPLAIN QUERY PLAN ${sql}`.split(/\$\{[^}]+\}/)
    const values = parts.slice(1).map(() => undefined)
    const steps = database.all<{ detail: string }>(Object.assign(parts, { raw: parts }), ...values)
    return steps
      .map(({ detail }) => /^SCAN ([a-z]\w+( USING .+)?)$/.exec(detail)?.[1])
      .filter((table) => table && !harmless.includes(table))
      .map((table) => `${table}: ${sql}`)
  })
  database.close()
  expect(scans).toEqual([])
  expect(statements.length).toBeGreaterThan(150)
})
