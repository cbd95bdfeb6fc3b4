import { mkdtempDisposableSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, it } from 'vitest'
import { isUpToDate } from './build'

it('builds anew what a power cut has left empty', () => {
  using folder = mkdtempDisposableSync(join(tmpdir(), 'trenvo-build-'))
  writeFileSync(join(folder.path, '.build.json'), '')
  expect(isUpToDate(folder.path)).toBe(false)
})
