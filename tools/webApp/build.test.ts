/*
 * Checks that an empty or cut-off receipt makes a build count as out of date, where parsing it
 * would otherwise throw.
 */
import { mkdtempDisposableSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import { isUpToDate } from './build'

it.each(['', '{"sources":'])('builds anew what a power cut has left as "%s"', (receipt) => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'trenvo-build-'))
  writeFileSync(join(folder.path, '.build.json'), receipt)
  expect(isUpToDate(folder.path)).toBe(false)
})
