import { rmSync, writeFileSync } from 'node:fs'
import type { FastifyInstance } from 'fastify'
import type { Services } from '../context/context'
import { dataFiles, readJson } from '../host/dataFolder'

/** About as much as a workout takes in the database. */
const sample = Buffer.alloc(64 * 1024)

export function serveStatus(app: FastifyInstance, { settings }: Services) {
  const { remoteConfig, healthCheck } = dataFiles(settings.dataDir)

  // A disk that is full, read-only or gone refuses this file as it refuses the next workout.
  app.get('/health', () => {
    try {
      writeFileSync(healthCheck, sample)
    } finally {
      rmSync(healthCheck, { force: true })
    }
    return { status: 'ok' }
  })

  app.get('/remote-config.json', () =>
    readJson(remoteConfig, 'Correct it, or delete it: the apps then do as they were built.'),
  )
}
