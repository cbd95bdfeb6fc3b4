import { type Backend, startBackend } from './backend'
import { readSettings, type Settings } from './settings'

/** Runs until the process is asked to end. */
export async function runBackend(settings: Settings): Promise<Backend> {
  const backend = await startBackend(settings)
  console.log(`The backend is up: ${backend.url}/health`)
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => backend.stop())
  return backend
}

if (import.meta.main) await runBackend(readSettings(process.env))
