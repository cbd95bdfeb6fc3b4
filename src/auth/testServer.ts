import { once } from 'node:events'
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { configureApi, type JsonWebToken } from '#/api'

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url')

/** A token pair whose two texts differ from those of any other name. */
export function testToken(user: string, name: string, claims: object = {}): JsonWebToken {
  const token = [{ alg: 'none' }, { sub: user, jti: name, ...claims }].map(encode).join('.')
  return { token: `${token}.`, refreshToken: `refresh-${name}`, expires: Date.now() + 3_600_000 }
}

interface Answer {
  status?: number
  body?: unknown
}

type Handler = (request: IncomingMessage) => Answer | Promise<Answer>

/** A backend that says what the test wants. Without a handler for an operation the connection breaks. */
export async function startTestServer() {
  const handlers: Record<string, Handler> = {}
  const calls: string[] = []
  const server = createServer(async (request, response) => {
    const operation = `${request.method} ${request.url?.split('?')[0]}`
    calls.push(operation)
    const answer = await handlers[operation]?.(request)
    if (!answer) return request.destroy()
    response.writeHead(answer.status ?? 200).end(JSON.stringify(answer.body ?? null))
  })
  await once(server.listen(0, '127.0.0.1'), 'listening')
  configureApi({ basePath: `http://127.0.0.1:${(server.address() as AddressInfo).port}` })
  return {
    calls,
    /** Replaces all handlers. */
    answer(next: Record<string, Handler>) {
      for (const operation of Object.keys(handlers)) delete handlers[operation]
      Object.assign(handlers, next)
      calls.length = 0
    },
    stop: () => server.close(),
  }
}
