import { execFile } from 'node:child_process'
import { promisify } from 'node:util'

export const expoSettings = {
  EXPO_NO_TELEMETRY: '1',
  // Otherwise Expo rewrites the project's tsconfig.json.
  EXPO_NO_TYPESCRIPT_SETUP: '1',
}

/** Says nothing unless it fails. */
export async function exportWebApp(output: string, { project = '.', trimmedIcons = '' }) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', output, project]
  const env = {
    ...process.env,
    ...expoSettings,
    TRIMMED_ICONS: trimmedIcons,
    CI: '1',
    EXPO_OFFLINE: '1',
    // Without these two, whatever a barrel exports is in the first script, used or not.
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  }
  await promisify(execFile)('npx', args, { env, maxBuffer: 2 ** 26 })
}
