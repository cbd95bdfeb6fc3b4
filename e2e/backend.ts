// A backend for the browser tests: nothing is left of earlier runs, and nothing stays.
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runBackend } from '../server/main'
import { readSettings } from '../server/settings'

const dataDir = mkdtempSync(join(tmpdir(), 'trenvo-'))
process.on('exit', () => rmSync(dataDir, { recursive: true, force: true }))
await runBackend({ ...readSettings(process.env), dataDir })
