import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify'
import { Refusal } from './refusal'

/** The app's queue gives up an operation only when the answer has a code. */
export function answerFailure(failure: Error, _: FastifyRequest, reply: FastifyReply) {
  const { status, code, message } = failure instanceof Refusal ? failure : toRefusal(failure)
  return reply.code(status).type('application/json; charset=utf-8').send({ code, message })
}

export function answerUnknownPath(request: FastifyRequest, reply: FastifyReply) {
  return answerFailure(new Refusal('not_found', 'There is no such path.'), request, reply)
}

function toRefusal(failure: Partial<FastifyError> & Error): Refusal {
  const { statusCode = 500, message } = failure
  if (statusCode === 413) return new Refusal('too_large')
  if (statusCode < 500) return new Refusal('invalid_request', message)
  // Messages can hold what a person has written; the places in the code don't.
  const places = failure.stack?.split('\n').filter((line) => line.startsWith('    at '))
  console.error([failure.name, ...(places ?? [])].join('\n'))
  return new Refusal('internal_error')
}
