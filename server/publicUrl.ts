import type { FastifyRequest } from 'fastify'
import type { Settings } from './settings'

/** The address under which this caller reaches the backend, also through a proxy. */
export function publicUrlFor(request: FastifyRequest, { publicUrl }: Settings): string {
  const forwarded = (name: string) =>
    request.headers[`x-forwarded-${name}`]?.toString().split(',')[0]
  return (
    publicUrl ?? `${forwarded('proto') ?? request.protocol}://${forwarded('host') ?? request.host}`
  )
}
