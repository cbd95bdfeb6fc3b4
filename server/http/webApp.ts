import { hash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { basename, join, resolve } from 'node:path'
import files from '@fastify/static'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { HostProblem } from '../host/hostProblem'

/** What a browser can open here that is not a screen of the app. */
export const backendPages = /^\/(identity\/|images\/|legal\/|health\b|remote-config\.json)/

/** The name holds a hash of the content, so the file under it never changes. */
export const hashedName = /[-.][0-9a-f]{32}(@\dx)?\./

const PAGE = 'index.html'

/** Serves the built web app beside the operations, compressed where the build has done so. */
export async function serveWebApp(app: FastifyInstance, folder: string, backend?: string) {
  if (!existsSync(join(folder, PAGE))) {
    throw new HostProblem(`${folder} holds no web app. WEB_BUILD names the folder of a build.`)
  }
  await app.register(files, {
    root: resolve(folder),
    // The package's own route lists every folder on the way to each file (@fastify/static 11.0).
    serve: false,
    preCompressed: true,
    cacheControl: false,
    dotfiles: 'ignore',
    setHeaders(reply, path) {
      const isLasting = hashedName.test(basename(path))
      reply.header('cache-control', isLasting ? 'public, max-age=31536000, immutable' : 'no-cache')
      reply.header('x-content-type-options', 'nosniff')
      if (basename(path).startsWith(PAGE)) {
        reply.header('content-security-policy', policyFor(join(folder, PAGE), backend))
      }
    },
  })
  app.get<{ Params: { '*': string } }>('/*', ({ params }, reply) =>
    reply.sendFile(`/${params['*']}`),
  )
  // Before any route answers, because a screen and an operation can have the same path.
  app.addHook('onRequest', (request, reply, next) => {
    if (opensScreen(request)) reply.header('vary', 'accept').sendFile(PAGE)
    else next()
  })
}

/**
 * Whatever people write to each other, it makes no browser run a foreign script or ask a foreign host
 * for a picture. Requests are free: the build's settings can name services anywhere.
 */
function policyFor(page: string, backend?: string) {
  const scripts = readFileSync(page, 'utf8').matchAll(/<script>([\s\S]*?)<\/script>/g)
  const hashes = Array.from(scripts, ([, code]) => `'sha256-${hash('sha256', code!, 'base64')}'`)
  const media = `'self' data: blob: ${backend ? new URL(backend).origin : ''}`
  return [
    `script-src 'self' ${hashes.join(' ')}`,
    "worker-src 'self' blob:",
    `img-src ${media}`,
    `media-src ${media}`,
    "object-src 'none'",
    // html2canvas-pro 2.5 draws a summary in a copy of the page, which names the page as its base.
    "base-uri 'self'",
    "frame-ancestors 'none'",
  ].join('; ')
}

function opensScreen({ method, url, headers }: FastifyRequest) {
  return method === 'GET' && headers.accept?.includes('text/html') && !backendPages.test(url)
}
