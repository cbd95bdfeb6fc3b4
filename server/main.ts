// The backend alone, until the process is asked to end.
import { startBackend } from './backend'
import { orExplain } from './host/hostProblem'
import { readSettings } from './host/settings'

await orExplain(async () => {
  const backend = await startBackend(readSettings(process.env))
  console.log(`The backend is up: ${backend.url}/health`)
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => backend.stop())
})
