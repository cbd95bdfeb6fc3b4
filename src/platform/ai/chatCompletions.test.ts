/*
 * Runs the real client against a local HTTP server, so that headers, status and body pass through
 * fetch itself. A test calls serve first, which points the client at a fresh server, and then
 * complete. The client keeps one address for the whole module, so these tests must not run at the
 * same time.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { json } from 'node:stream/consumers'
import { expect, it, onTestFinished } from 'vitest'
import { chatCompletions as ai } from './chatCompletions'
import type { CompletionRequest } from './types'

const request: CompletionRequest = { model: 'any', messages: [{ role: 'system', content: 'Hi' }] }
const choice = (content: unknown) => ({ message: { content } })

/** A service that gives one answer; without a status it hangs up. */
async function serve(status: number | undefined, body: unknown) {
  // Still empty when serve returns; the handler fills this same array during the request.
  const received: object[] = []
  const server = createServer(async (incoming, response) => {
    const { method, url, headers } = incoming
    received.push({ method, url, key: headers.authorization, body: await json(incoming) })
    if (!status) return response.destroy()
    response.writeHead(status).end(typeof body === 'string' ? body : JSON.stringify(body))
  }).listen(0, '127.0.0.1')
  // Port 0 lets the system pick a free port, which address() knows only once the server listens.
  await once(server, 'listening')
  onTestFinished(() => void server.close())
  ai.configure({ url: `http://127.0.0.1:${(server.address() as AddressInfo).port}/completions` })
  return received
}

it('posts the request with the key and gives the text of the first choice', async () => {
  const received = await serve(200, { choices: [choice('first'), choice('second')] })
  expect(await ai.complete(request, 'secret')).toBe('first')
  expect(received).toEqual([
    { method: 'POST', url: '/completions', key: 'Bearer secret', body: request },
  ])
})

// The three bodies end the lookup at different depths: no choices, no first choice, and a content
// that is null and so no string.
it.each([{}, { choices: [] }, { choices: [choice(null)] }])('finds no text in %j', async (body) => {
  await serve(200, body)
  expect(await ai.complete(request, 'secret')).toBeNull()
})

// The second case answers 200, yet expects key_refused: the "…" lies outside the range from "!" to
// "~", so complete rejects before it sends anything.
it.each([
  { name: 'a refused key', status: 401, code: 'key_refused' },
  { name: 'a key that no header can carry', status: 200, key: 'secret…', code: 'key_refused' },
  { name: 'a used-up quota', status: 429, code: 'failed' },
  { name: 'an answer that is not JSON', status: 200, code: 'failed' },
  { name: 'a cut connection', status: undefined, code: 'failed' },
])('reports $name as $code, without the key', async ({ status, key = 'secret', code }) => {
  // This text quotes the key, to show that it stays out of the message, and is no JSON, which
  // makes the last 200 case fail.
  await serve(status, 'secret is not a valid key')
  // If complete resolved, its text or null would land here and fail the match below.
  const failure = await ai.complete(request, key).catch((thrown) => thrown)
  expect(failure).toMatchObject({ code, message: expect.not.stringContaining('secret') })
})
