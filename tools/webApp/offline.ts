/*
 * Lists the files of an exported build, bundles the worker's source with that list compiled into
 * it, and appends the result to the build's service worker. The other files must have their final
 * content by then, because their hashes are taken here.
 */
import { appendFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { build, type Rolldown } from 'vite'
import { backendPages, hashedName } from '../../server/http/webApp'
import { filesIn, hashOfFile } from './files'

const WORKER = 'serviceWorker.js'
const entry = fileURLToPath(new URL('../../src/platform/updates/worker.ts', import.meta.url))

/** Adds to the build's service worker what keeps every other file of that build on the device. */
export async function makeOffline(folder: string) {
  // The worker itself is left out, as its content changes below. A hashed name already tells
  // versions apart and needs no revision; a name that stays the same gets the hash of its content.
  const files = filesIn(folder)
    .filter((name) => name !== WORKER)
    .map((name) => ({
      url: `/${name}`,
      revision: hashedName.test(name) ? null : hashOfFile(join(folder, name)),
    }))
  const [bundle] = (await build({
    configFile: false,
    logLevel: 'error',
    define: {
      'process.env.NODE_ENV': '"production"',
      BUILD: JSON.stringify({
        files,
        backendPages: backendPages.source,
        hashedName: hashedName.source,
      }),
    },
    build: { write: false, lib: { entry, formats: ['iife'], name: 'offline' } },
  })) as [Rolldown.RolldownOutput]
  // The leading semicolon keeps the bundle apart from a last statement that ends without one.
  appendFileSync(join(folder, WORKER), `;${bundle.output[0].code}`)
}
