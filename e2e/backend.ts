// A backend for the browser tests, with nothing left of earlier runs. Playwright ends it by force, so
// its data stay until the next one starts.
import { rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { runBackend } from '../server/main'
import { readSettings } from '../server/settings'

const settings = readSettings(process.env)
const dataDir = join(tmpdir(), `trenvo-browser-tests-${settings.port}`)
rmSync(dataDir, { recursive: true, force: true })
await runBackend({ ...settings, dataDir })
