/*
 * Answers requests for a picture by its name: one lookup gives type and size for the headers, then
 * readImage streams the content slice by slice. Caches may keep it for a year, because renameImage
 * ends an address by giving a new name.
 */
import { Readable } from 'node:stream'
import type { FastifyInstance } from 'fastify'
import type { Services } from '../../context/context'
import { found } from '../../utils/refusal'
import { findImage, readImage } from './images'

export function serveImages(app: FastifyInstance, services: Services) {
  app.get<{ Params: { name: string } }>('/images/:name', ({ params }, reply) => {
    const image = found(findImage(services, params.name))
    return reply
      .type(image.type)
      .header('content-length', image.size)
      .header('cache-control', 'public, max-age=31536000, immutable')
      .header('x-content-type-options', 'nosniff')
      .send(Readable.from(readImage(services, params.name, image)))
  })
}
