import { execFile } from 'node:child_process'
import { promisify } from 'node:util'

export const expoSettings = {
  EXPO_NO_TELEMETRY: '1',
  // Otherwise Expo rewrites the project's tsconfig.json.
  EXPO_NO_TYPESCRIPT_SETUP: '1',
}

/** Says nothing unless it fails. */
export async function exportWebApp(project: string, output: string, settings = {}) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', output, project]
  const env = { ...process.env, ...expoSettings, CI: '1', EXPO_OFFLINE: '1', ...settings }
  await promisify(execFile)('npx', args, { env, maxBuffer: 2 ** 26 })
}
