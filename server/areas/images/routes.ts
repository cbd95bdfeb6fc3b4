import type { FastifyInstance } from 'fastify'
import type { Services } from '../../context'
import { found } from '../../refusal'
import { findImage } from './images'

export function serveImages(app: FastifyInstance, services: Services) {
  app.get<{ Params: { name: string } }>('/images/:name', ({ params }, reply) => {
    const { type, content } = found(findImage(services, params.name))
    return reply
      .type(type)
      .header('cache-control', 'public, max-age=31536000, immutable')
      .header('x-content-type-options', 'nosniff')
      .send(content)
  })
}
