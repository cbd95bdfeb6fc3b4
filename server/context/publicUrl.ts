import type { FastifyRequest } from 'fastify'
import type { Settings } from '../host/settings'

/** The address under which this caller reaches the backend, also through a trusted proxy. */
export function publicUrlFor({ protocol, host }: FastifyRequest, { publicUrl }: Settings): string {
  return publicUrl ?? `${protocol}://${host}`
}
