import { execFile } from 'node:child_process'
import { promisify } from 'node:util'
import { HostProblem } from '../../server/host/hostProblem'

export const expoSettings = { EXPO_NO_TELEMETRY: '1' }

/** `.env` is for phones: their app may have another backend and another sign-in than this machine's. */
export const webSettings = { ...expoSettings, EXPO_NO_DOTENV: '1' }

/** Says nothing unless it fails. */
export async function exportWebApp(project: string, output: string, settings = {}) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', output, project]
  const env = { ...process.env, ...webSettings, CI: '1', EXPO_OFFLINE: '1', ...settings }
  try {
    await promisify(execFile)('npx', args, { env, maxBuffer: 2 ** 26 })
  } catch (failure) {
    const { stderr, message } = failure as { stderr?: string; message: string }
    throw new HostProblem(`The web app can’t be built in ${output}.\n${stderr || message}`)
  }
}
