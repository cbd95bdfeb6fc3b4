import { Agent, request } from 'node:http'
import { text } from 'node:stream/consumers'

export interface Exchange {
  /** The device that waits for the answer; none once it has given up. */
  waiter?: string
  url: URL
  init: RequestInit
  caller: PromiseWithResolvers<Response>
  /** Present once the backend has seen the request. */
  answer?: Response
}

export class NetworkFailure extends TypeError {}

const agent = new Agent({ keepAlive: true })

/** Holds every request and every answer until the history says what becomes of it. */
export class Network {
  readonly underWay: Exchange[] = []
  private readonly backendUrl: string

  constructor(backendUrl: string) {
    this.backendUrl = backendUrl
  }

  fetch(waiter: string, url: string, init: RequestInit) {
    const caller = Promise.withResolvers<Response>()
    this.underWay.push({ waiter, url: new URL(url, this.backendUrl), init, caller })
    return caller.promise
  }

  /** A request reaches the backend, or an answer its device. */
  async advance(exchange: Exchange) {
    if (exchange.answer) {
      exchange.caller.resolve(exchange.answer)
      this.remove(exchange)
    } else exchange.answer = await this.send(exchange)
  }

  /** The device gives up waiting. A request that is not lost may still arrive, at any later time. */
  breakOff(exchange: Exchange, isLost: boolean) {
    exchange.caller.reject(new NetworkFailure())
    exchange.waiter = undefined
    if (isLost) this.remove(exchange)
  }

  private remove(exchange: Exchange) {
    this.underWay.splice(this.underWay.indexOf(exchange), 1)
  }

  private send({ url, init: { method, headers, body } }: Exchange) {
    const options = { method, headers: Object.fromEntries(new Headers(headers)), agent }
    return new Promise<Response>((resolve, reject) => {
      request(this.backendUrl + url.pathname + url.search, options, async (answer) =>
        resolve(new Response((await text(answer)) || null, { status: answer.statusCode })),
      )
        .on('error', reject)
        .end(body)
    })
  }
}
