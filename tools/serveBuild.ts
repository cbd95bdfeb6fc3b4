// Builds the web app and serves it as a web server would:
//   node --import ./tools/node.js tools/serveBuild.ts FOLDER --port PORT
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createReadStream, existsSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, resolve } from 'node:path'
import { parseArgs } from 'node:util'

/**
 * Extensions that are not listed here are sent as plain bytes.
 */
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
}

export async function buildWebApp(output: string, project = '.') {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', output, project]
  const env = {
    ...process.env,
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    // Otherwise Expo rewrites the project's tsconfig.json.
    EXPO_NO_TYPESCRIPT_SETUP: '1',
  }
  // The status is null when a signal ended the command, which counts as a failure too. If the
  // command can't be started at all, `once` rejects with that error.
  const [status] = await once(
    spawn('npx', args, { stdio: ['ignore', 'ignore', 'inherit'], env }),
    'exit',
  )
  if (status !== 0) throw new Error('The web app could not be built.')
}

/**
 * Listens on this machine only and returns the server, so that the caller can close it. "/" leads
 * to a folder and not to a file, and so gets index.html as well.
 */
export function serveFolder(folder: string, port: number) {
  const root = resolve(folder)
  return createServer((request, response) => {
    // The base only completes the address, since a request carries no more than a path. The query
    // is dropped, and "%20" becomes a space before the file is looked up.
    const path = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname)
    const wanted = join(root, path)
    const isFile = wanted.startsWith(root) && existsSync(wanted) && statSync(wanted).isFile()
    // Every other address belongs to the app, which knows its own routes.
    const file = isFile ? wanted : join(root, 'index.html')
    // Goes by the file that is sent and not by the address, so a route of the app arrives as HTML.
    response.setHeader('content-type', types[extname(file)] ?? 'application/octet-stream')
    createReadStream(file).pipe(response)
  }).listen(port, 'localhost')
}

// Importing the two functions from elsewhere builds and serves nothing.
if (import.meta.main) {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { port: { type: 'string', default: '8080' } },
  })
  const folder = positionals[0] ?? 'dist/web'
  await buildWebApp(folder)
  serveFolder(folder, Number(values.port))
}
