/*
 * Starts one backend over a throwaway web build and sends it plain HTTP requests. The first table
 * checks whether a path gets the app's page, a built file or the API's answer, and how it may be
 * cached. The other tests check which return addresses the sign-in page accepts, and what the user
 * and the log are told when it refuses. The cases share the backend and the folder.
 */
import { mkdtempDisposableSync, writeFileSync } from 'node:fs'
import { get, type IncomingMessage } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { afterAll, expect, it, onTestFinished, vi } from 'vitest'
import { startTestBackend } from '../testing/backend'

const script = `/start-${'0a'.repeat(16)}.js`
const files = {
  'index.html': 'the app',
  'serviceWorker.js': 'the worker',
  '.build.json': 'the receipt',
  [script]: 'plain',
  [`${script}.br`]: 'compressed',
}
const folder = mkdtempDisposableSync(join(tmpdir(), 'trenvo-web-'))
for (const [name, content] of Object.entries(files)) writeFileSync(join(folder.path, name), content)
/**
 * The tests call from this machine, so loopback has to be a named proxy for the forwarded headers
 * below to be believed.
 */
const backend = await startTestBackend({
  webBuild: folder.path,
  webOrigins: [],
  trustedProxies: ['127.0.0.1', '::1'],
})
afterAll(async () => {
  await backend.stop()
  folder.remove()
})

/** Unlike fetch, it sends the path and the host's name as they are given. */
async function ask(path: string, headers: Record<string, string> = {}) {
  // Parsing a URL would resolve `%2e%2e` before anything is sent; the `path` option replaces the
  // URL's own path as it stands.
  const answer = await new Promise<IncomingMessage>((done) =>
    get(backend.url, { path, headers }, done),
  )
  const cache = answer.headers['cache-control']
  return { status: answer.statusCode, cache, body: await text(answer) }
}

const page = { accept: 'text/html,*/*' }
const app = { status: 200, body: 'the app', cache: 'no-cache' }
const forever = expect.stringContaining('immutable')

// The accept header decides for `/profile/someone`: a browser's gets the app, none gets the API's
// 401. Fields that a case leaves out aren't compared.
it.each([
  { path: '/?invitation=a.b', headers: page, answer: app },
  { path: '/p/maja.lindqvist', headers: page, answer: app },
  { path: '/profile/someone', headers: page, answer: app },
  { path: '/profile/someone', answer: { status: 401 } },
  { path: '/health', headers: page, answer: { body: '{"status":"ok"}' } },
  { path: '/serviceWorker.js', answer: { body: 'the worker', cache: 'no-cache' } },
  { path: script, answer: { body: 'plain', cache: forever } },
  {
    path: script,
    headers: { 'accept-encoding': 'br' },
    answer: { body: 'compressed', cache: forever },
  },
  { path: '/gone.js', answer: { status: 404, body: expect.stringContaining('not_found') } },
  { path: '/.build.json', answer: { status: 404 } },
  { path: '/%', answer: { status: 400 } },
  { path: '/%2e%2e/%2e%2e/etc/passwd', answer: { status: 400 } },
])('answers $path with $headers', async ({ path, headers, answer }) => {
  expect(await ask(path, headers)).toMatchObject(answer)
})

it.each([
  { headers: { host: 'gym.example:8000' }, to: 'http://gym.example:8000/', status: 200 },
  {
    headers: { 'x-forwarded-proto': 'https', 'x-forwarded-host': 'gym.example' },
    to: 'https://gym.example/',
    status: 200,
  },
  // Of a proxy that no setting names, at least the host's name arrives.
  { headers: { host: 'gym.example' }, to: 'https://gym.example/', status: 200 },
  { headers: { host: 'gym.example' }, to: 'http://thief.example/', status: 400 },
])('the sign-in page under $headers answers $status for $to', async ({ headers, to, status }) => {
  const answer = await ask(`/identity/google?redirect_uri=${to}`, {
    ...page,
    ...headers,
  } as typeof page)
  expect(answer.status).toBe(status)
})

it('tells the host what a proxy keeps back, and the user whom to ask', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {})
  onTestFinished(() => log.mockRestore())
  const address = '/identity/google?redirect_uri=https://gym.example/&ui_locales=de'
  // The request itself arrives under localhost while its return address names gym.example, as
  // behind a proxy that passes on neither name nor scheme.
  const { body } = await ask(address, page)
  expect(body).toContain('Unter dieser Adresse kannst du dich nicht anmelden.')
  expect(body).not.toContain('<form')
  // What becomes of the chats' WebSocket.
  await ask('/app/key')
  // Compares the whole list of calls, so an extra message or another order fails too. The second
  // comes from a plain GET, which has no Upgrade header.
  expect(log.mock.calls).toEqual([
    [expect.stringMatching(/gym\.example.*localhost.*X-Forwarded-Proto/)],
    [expect.stringContaining('Upgrade')],
  ])
})
