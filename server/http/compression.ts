import { pipeline, Readable } from 'node:stream'
import { promisify } from 'node:util'
import { constants, createGzip, gzip } from 'node:zlib'
import type { FastifyReply, FastifyRequest } from 'fastify'

const compress = promisify(gzip)
const options = { level: constants.Z_BEST_SPEED }

/** In characters. Less than that is no faster on its way. */
const SHORT = 2000

/** Every start asks for the whole history, and years of it are megabytes, in a cellar's network too. */
export async function compressAnswer(
  { headers }: FastifyRequest,
  reply: FastifyReply,
  answer: unknown,
) {
  // A file has its length in the headers.
  const isStream = answer instanceof Readable && !reply.hasHeader('content-length')
  const isLong = typeof answer === 'string' && answer.length > SHORT
  const isJson = String(reply.getHeader('content-type')).startsWith('application/json')
  if (!(isStream || isLong) || !isJson || !headers['accept-encoding']?.includes('gzip')) {
    return answer
  }
  const vary = [reply.getHeader('vary'), 'accept-encoding'].filter(Boolean).join(', ')
  reply.headers({ 'content-encoding': 'gzip', vary })
  if (typeof answer === 'string') return compress(answer, options)
  // If one of the two fails the connection breaks off, which tells the reader.
  return pipeline(answer, createGzip(options), () => {})
}
