import { existsSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'
import files from '@fastify/static'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { HostProblem } from './hostProblem'

/** What a browser can open here that is not a screen of the app. */
export const backendPages = /^\/(identity\/|images\/|legal\/|health\b|remote-config\.json)/

/** The name holds a hash of the content, so the file under it never changes. */
export const hashedName = /[-.][0-9a-f]{32}(@\dx)?\./

/** Serves the built web app beside the operations, compressed where the build has done so. */
export async function serveWebApp(app: FastifyInstance, folder: string) {
  if (!existsSync(join(folder, 'index.html'))) {
    throw new HostProblem(`${folder} holds no web app. WEB_BUILD names the folder of a build.`)
  }
  await app.register(files, {
    root: resolve(folder),
    // Its own route lists every folder on the way to each file, to compare the spelling.
    serve: false,
    preCompressed: true,
    cacheControl: false,
    dotfiles: 'ignore',
    setHeaders(reply, path) {
      const isLasting = hashedName.test(basename(path))
      reply.header('cache-control', isLasting ? 'public, max-age=31536000, immutable' : 'no-cache')
      reply.header('x-content-type-options', 'nosniff')
    },
  })
  app.get<{ Params: { '*': string } }>('/*', ({ params }, reply) =>
    reply.sendFile(`/${params['*']}`),
  )
  // Before any route answers, because a screen and an operation can have the same path.
  app.addHook('onRequest', (request, reply, next) => {
    if (opensScreen(request)) reply.header('vary', 'accept').sendFile('index.html')
    else next()
  })
}

function opensScreen({ method, url, headers }: FastifyRequest) {
  return method === 'GET' && headers.accept?.includes('text/html') && !backendPages.test(url)
}
