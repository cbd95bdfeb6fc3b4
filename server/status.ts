/*
 * Answers health checks, and serves the remote configuration, read anew at each request so that
 * edits need no restart, or an empty object without the file.
 */
import { existsSync, readFileSync } from 'node:fs'
import type { FastifyInstance } from 'fastify'
import type { Services } from './context'
import { dataFiles } from './dataFolder'

export function serveStatus(app: FastifyInstance, { settings }: Services) {
  const { remoteConfig } = dataFiles(settings.dataDir)
  app.get('/health', () => ({ status: 'ok' }))
  app.get('/remote-config.json', () =>
    existsSync(remoteConfig) ? JSON.parse(readFileSync(remoteConfig, 'utf8')) : {},
  )
}
