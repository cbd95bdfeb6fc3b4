import { setImmediate } from 'node:timers/promises'
import cors from '@fastify/cors'
import multipart from '@fastify/multipart'
import fastify from 'fastify'
import { isLoggedIn } from './areas/account/tokens'
import { serveIdentityProvider } from './areas/identity/routes'
import { serveImages } from './areas/images/routes'
import { serveLegalPages } from './areas/legal/routes'
import { listeners } from './areas/listeners'
import { emptyAccounts, LEAVING } from './context/account'
import { finish, type Services } from './context/context'
import { openDatabase } from './database/openDatabase'
import { dataFiles } from './host/dataFolder'
import { explained, tellHost } from './host/hostProblem'
import { requireFreePort } from './host/port'
import { readSecrets } from './host/secrets'
import type { Settings } from './host/settings'
import { compressAnswer } from './http/compression'
import { answerFailure, answerUnknownPath, answerUnreadable } from './http/failures'
import { serveOperations } from './http/operations'
import { serveStatus } from './http/status'
import { buildValidator } from './http/validation'
import { serveWebApp } from './http/webApp'
import { serveChannels } from './realtime/protocol'
import { Realtime } from './realtime/realtime'
import { fillNewDatabase } from './startingData/fill'

interface Surroundings {
  clock?: () => number
  log?: (line: string) => void
  withStartingData?: boolean
}

export interface Backend {
  url: string
  stop(): Promise<void>
}

export async function startBackend(
  settings: Settings,
  { clock = Date.now, log = console.log, withStartingData = true }: Surroundings = {},
): Promise<Backend> {
  await requireFreePort(settings)
  const app = fastify({
    // For requests without a login. Operations that need one take more.
    bodyLimit: 128 * 1024,
    forceCloseConnections: true,
    requestTimeout: 5 * 60_000,
    trustProxy: settings.trustedProxies,
    routerOptions: { maxParamLength: 500 },
    schemaController: { compilersFactory: { buildValidator } },
    frameworkErrors: answerFailure,
    clientErrorHandler: answerUnreadable,
  })
  const { database: databaseFile } = dataFiles(settings.dataDir)
  app.setErrorHandler((failure: Error, request, reply) =>
    answerFailure(explained(failure, databaseFile), request, reply),
  )
  app.setNotFoundHandler(answerUnknownPath)
  app.addHook('onResponse', async ({ method, routeOptions }, { statusCode, elapsedTime }) => {
    // The route's pattern, because names and addresses can stand in a path.
    log(`${method} ${routeOptions.url ?? '(unknown)'} ${statusCode} ${Math.round(elapsedTime)} ms`)
  })
  app.addHook('onSend', compressAnswer)
  await app.register(cors, {
    origin: settings.webOrigins,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
    maxAge: 600,
  })
  await app.register(multipart, {
    limits: { files: 1, fileSize: settings.maxImageBytes, fields: 10, fieldSize: 1024 },
  })
  if (settings.webBuild) await serveWebApp(app, settings.webBuild, settings.webBackend)

  // After all that a wrong setting can stop: an earlier version could not go on with these data.
  const database = openDatabase(settings)
  const services: Services = {
    database,
    settings,
    secrets: readSecrets(settings),
    realtime: new Realtime((loginId) => isLoggedIn({ database, clock }, loginId)),
    listeners,
    publicUrl: settings.publicUrl ?? '',
    clock,
  }
  if (withStartingData) await fillNewDatabase(services)
  // The last stop may have interrupted a deletion. A full disk, which refuses this, still lets everybody read.
  const leaving = database.all<{ id: string }>`SELECT id FROM users WHERE loginKey = ${LEAVING}`
  const removal = finish(services, [emptyAccounts(database, leaving)], setImmediate)
  await removal.catch((failure: Error) => tellHost(explained(failure, databaseFile).message))

  serveStatus(app, services)
  serveImages(app, services)
  serveLegalPages(app)
  serveIdentityProvider(app, services)
  serveOperations(app, services)
  serveChannels(app, services)

  const { port } = new URL(await app.listen({ port: settings.port, host: settings.host }))
  return {
    url: `http://localhost:${port}`,
    async stop() {
      await app.close()
      database.close()
    },
  }
}
