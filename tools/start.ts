// The whole product on this machine: the backend with its starting data, and the app in the browser.
import { spawn } from 'node:child_process'

const APP_PORT = '8081'

const run = (command: string, args: string[], env: Record<string, string> = {}) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } })

const parts = [
  run('npm', ['run', '--silent', 'backend']),
  run('expo', ['start', '--web', '--port', APP_PORT], {
    EXPO_NO_TELEMETRY: '1',
    // Otherwise Expo rewrites our tsconfig.json.
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  }),
]

function stop() {
  for (const part of parts) part.kill()
}

// One without the other is of no use.
for (const part of parts) part.on('exit', stop)
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
