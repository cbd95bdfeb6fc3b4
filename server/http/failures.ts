import type { Socket } from 'node:net'
import type { ConnectionError, FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { isQuotaFailure } from '../database/quotas'
import { HostProblem, tellHost } from '../host/hostProblem'
import { Refusal } from '../utils/refusal'

/** The app's queue gives up an operation only when the answer has a code. */
export function answerFailure(failure: Error, _: FastifyRequest, reply: FastifyReply) {
  const { status, code, message } = failure instanceof Refusal ? failure : toRefusal(failure)
  return reply.code(status).type('application/json; charset=utf-8').send({ code, message })
}

export function answerUnknownPath(request: FastifyRequest, reply: FastifyReply) {
  return answerFailure(new Refusal('not_found', 'There is no such path.'), request, reply)
}

/** For what never becomes a request: an address longer than 16 KB, or no HTTP at all. */
export function answerUnreadable({ code }: ConnectionError, socket: Socket) {
  if (!socket.writable) return
  const refusal = new Refusal(code === 'HPE_HEADER_OVERFLOW' ? 'too_large' : 'invalid_request')
  const head = [
    `HTTP/1.1 ${refusal.status} Refused`,
    'Content-Type: application/json; charset=utf-8',
    'Connection: close',
  ]
  const body = JSON.stringify({ code: refusal.code, message: refusal.message })
  socket.end(`${head.join('\r\n')}\r\n\r\n${body}`)
}

function toRefusal(failure: Partial<FastifyError> & Error): Refusal {
  const { statusCode = 500, message } = failure
  if (isQuotaFailure(failure)) return new Refusal('too_large', 'This account has no room left.')
  if (failure instanceof HostProblem) {
    tellHost(message)
    return new Refusal('unavailable')
  }
  if (statusCode === 413) return new Refusal('too_large')
  if (statusCode < 500) return new Refusal('invalid_request', message)
  // Messages can hold what a person has written. The places in the code don't, nor do the few words
  // that SQLite has for each kind of failure, such as a full disk.
  const { errstr = failure.name } = failure as { errstr?: string }
  const places = failure.stack?.split('\n').filter((line) => line.startsWith('    at '))
  console.error([errstr, ...(places ?? [])].join('\n'))
  return new Refusal('internal_error')
}
