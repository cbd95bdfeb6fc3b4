import { promisify } from 'node:util'
import { constants, gzip } from 'node:zlib'
import type { FastifyReply, FastifyRequest } from 'fastify'

const compress = promisify(gzip)

/** In characters. Less than that is no faster on its way. */
const SHORT = 2000

/** Every start asks for the whole history, and years of it are megabytes, in a cellar's network too. */
export async function compressAnswer(
  { headers }: FastifyRequest,
  reply: FastifyReply,
  answer: unknown,
) {
  const isLong = typeof answer === 'string' && answer.length > SHORT
  const isJson = String(reply.getHeader('content-type')).startsWith('application/json')
  if (!isLong || !isJson || !headers['accept-encoding']?.includes('gzip')) return answer
  const vary = [reply.getHeader('vary'), 'accept-encoding'].filter(Boolean).join(', ')
  reply.headers({ 'content-encoding': 'gzip', vary })
  return compress(answer, { level: constants.Z_BEST_SPEED })
}
