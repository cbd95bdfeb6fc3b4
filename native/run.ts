// Runs the app under Expo's iOS and Android presets, against a backend that lives as long as the run:
//   npm run test:phones -- --selectProjects iOS -t Feed
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { PASSWORD } from '../e2e/environment'
import { startBackend } from '../server/backend'
import { readSettings } from '../server/host/settings'

const dataDir = mkdtempSync(join(tmpdir(), 'trenvo-phones-'))
const passwords = {
  ADMINISTRATOR_PASSWORD: PASSWORD,
  COACH_PASSWORD: PASSWORD,
  SAMPLE_PASSWORD: PASSWORD,
}

try {
  const settings = readSettings({ PORT: '0', DATA_DIR: dataDir, ...passwords })
  const { url, stop } = await startBackend(settings, { log: () => {} })
  const jest = fileURLToPath(import.meta.resolve('jest/bin/jest'))
  const tests = spawn(
    process.execPath,
    [jest, '--config', 'native/jest.config.cjs', ...process.argv.slice(2)],
    {
      stdio: 'inherit',
      env: { ...process.env, ...passwords, APP_URL: url, EXPO_PUBLIC_API_URL: url },
    },
  )
  const [code] = await once(tests, 'exit')
  process.exitCode = code ?? 1
  await stop()
} finally {
  rmSync(dataDir, { recursive: true, force: true })
}
