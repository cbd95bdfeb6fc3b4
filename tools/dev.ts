// For working on the app: the backend, and beside it Expo's development server.
import { spawn } from 'node:child_process'
import { readSettings } from '../server/host/settings'
import { webSettings } from './webApp/expo'

const APP_PORT = process.env.APP_PORT || '8081'

const run = (command: string, args: string[], defaults: Record<string, string>) =>
  spawn(command, args, { stdio: 'inherit', env: { ...defaults, ...process.env } })

const parts = [
  run('node', ['--import', './tools/node.js', 'server/main.ts'], {
    WEB_ORIGINS: `http://localhost:${APP_PORT}`,
  }),
  run('expo', ['start', '--web', '--port', APP_PORT], {
    ...webSettings,
    // Otherwise Expo rewrites the project's tsconfig.json (Expo 58).
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    EXPO_PUBLIC_API_URL: `http://localhost:${readSettings(process.env).port}`,
  }),
]

function stop() {
  for (const part of parts) part.kill()
}

// One without the other is of no use.
for (const part of parts) part.on('exit', stop)
process.on('SIGINT', stop)
process.on('SIGTERM', stop)
