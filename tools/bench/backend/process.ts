// The backend in a process of its own, which takes no time from those who ask it.
import { startBackend } from '../../../server/backend'
import { readSettings } from '../../../server/host/settings'

const { url } = await startBackend(readSettings(process.env), { log: () => {} })
process.send?.(url)
process.on('message', () => process.send?.(process.memoryUsage.rss()))
process.on('disconnect', () => process.exit())
