// The native side of `fetch`, over Node's sockets. The responses that the app gets are Expo's own.
import { type ClientRequest, type IncomingMessage, request } from 'node:http'
import { buffer } from 'node:stream/consumers'

const underWay = new Set<Promise<unknown>>()

/** What the backend is taken to answer for a path, in place of its own answer. */
export const served = new Map<string, object>()

/** Waits for all answers, also to what they lead to. Resolves with whether there were any. */
export async function answersArrived(): Promise<boolean> {
  await new Promise(setImmediate)
  if (underWay.size === 0) return false
  await Promise.allSettled(underWay)
  await answersArrived()
  return true
}

class NativeResponse {
  answer = {
    url: '',
    status: 0,
    headers: [] as [string, string][],
    body: Buffer.alloc(0) as Buffer,
  }

  get url() {
    return this.answer.url
  }
  get status() {
    return this.answer.status
  }
  get statusText() {
    return ''
  }
  get _rawHeaders() {
    return this.answer.headers
  }
  async startStreaming() {
    return new Uint8Array(this.answer.body)
  }
  async arrayBuffer() {
    return new Uint8Array(this.answer.body).buffer
  }
  async text() {
    return this.answer.body.toString()
  }
  cancelStreaming() {}
  addListener() {}
}

interface Init {
  method: string
  headers: [string, string][]
}

class NativeRequest {
  private readonly response: NativeResponse
  private sent?: ClientRequest

  constructor(response: NativeResponse) {
    this.response = response
  }

  async start(url: string, init: Init, body: Uint8Array | null) {
    const answer = this.send(url, init, body)
    underWay.add(answer)
    this.response.answer = await answer.finally(() => underWay.delete(answer))
  }

  cancel() {
    this.sent?.destroy()
  }

  private async send(url: string, { method, headers }: Init, body: Uint8Array | null) {
    const json = served.get(new URL(url).pathname)
    if (json) return { url, status: 200, headers: [], body: Buffer.from(JSON.stringify(json)) }

    // A connection of its own: one that is kept may be closed by the backend just as it is used.
    this.sent = request(url, { method, headers: Object.fromEntries(headers), agent: false })
    const answer = await new Promise<IncomingMessage>((resolve, reject) =>
      this.sent
        ?.on('response', resolve)
        .on('error', reject)
        .end(body ?? undefined),
    )
    return {
      url,
      status: answer.statusCode ?? 0,
      headers: Object.entries(answer.headers) as [string, string][],
      body: await buffer(answer),
    }
  }
}

export const ExpoFetchModule = { NativeRequest, NativeResponse }

const sockets = new Set<WebSocket>()

export class ClosableSocket extends WebSocket {
  constructor(url: string | URL) {
    super(url)
    sockets.add(this)
  }
}

/** The app is gone by then, and must not hear of it. */
export function closeSockets() {
  for (const socket of sockets) {
    Object.assign(socket, { onopen: null, onmessage: null, onerror: null, onclose: null })
    socket.close()
  }
}
