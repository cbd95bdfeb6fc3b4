import { setImmediate } from 'node:timers/promises'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { Refusal } from '../utils/refusal'

/** What one user's open requests may hold, beside the largest upload. */
const room = 32 * 2 ** 20

/** What a long answer holds at a time while it is on its way. */
const answerBytes = 512 * 1024

interface Share {
  bytes: number
  turn: Promise<unknown>
}

/** What each user's open requests hold of the memory and of the time that belong to everybody. */
export class OpenRequests {
  private readonly shares = new Map<string, Share>()

  private readonly maxBodyBytes: number

  constructor(maxBodyBytes: number) {
    this.maxBodyBytes = maxBodyBytes
  }

  /** Counts a request until it is answered or its connection is gone. */
  add(userId: string, { headers }: FastifyRequest, { raw }: FastifyReply) {
    // Closed while the login was checked: no `close` is to come, and the request would always count.
    if (raw.destroyed) return
    const isEndless = headers['transfer-encoding'] !== undefined
    const announced = isEndless ? Infinity : Number(headers['content-length'] ?? 0)
    const bytes = answerBytes + Math.min(announced, this.maxBodyBytes)
    const share = this.shareOf(userId)
    if (share.bytes + bytes > room + this.maxBodyBytes) throw new Refusal('too_many_requests')
    share.bytes += bytes
    raw.once('close', () => {
      share.bytes -= bytes
      if (share.bytes === 0) this.shares.delete(userId)
    })
  }

  /**
   * Lets other users go first: however much one has asked for, they wait for one piece at most. What
   * somebody has begun goes on also when they have hung up.
   */
  async takeTurn(userId: string) {
    const share = this.shareOf(userId)
    share.turn = share.turn.then(() => setImmediate())
    await share.turn
  }

  private shareOf(userId: string): Share {
    const share = this.shares.get(userId) ?? { bytes: 0, turn: Promise.resolve() }
    this.shares.set(userId, share)
    return share
  }
}
