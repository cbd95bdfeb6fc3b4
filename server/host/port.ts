import { once } from 'node:events'
import { createServer } from 'node:net'
import { HostProblem } from './hostProblem'
import type { Settings } from './settings'

/** Comes first, so that a backend that can't listen changes no data before it fails. */
export async function requireFreePort({ port, host }: Settings) {
  try {
    const server = createServer().listen(port, host)
    await once(server, 'listening')
    server.close()
    await once(server, 'close')
  } catch (failure) {
    const { code } = failure as NodeJS.ErrnoException
    throw new HostProblem(
      code === 'EADDRINUSE'
        ? `Port ${port} is taken. Stop what uses it, or name another in PORT.`
        : `The backend can’t listen to port ${port} of ${host} (${code}). PORT and HOST name others.`,
    )
  }
}
