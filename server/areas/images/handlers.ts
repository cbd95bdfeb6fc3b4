/*
 * Stores an uploaded image along with its sender's user id, and answers with the image's URL.
 */
import type { Handlers } from '#/api/generated/server/handlers'
import type { Context } from '../../context/context'
import { imageUrl, saveImage } from './images'

export const imageHandlers = {
  assetImagePost: ({ image }, context) =>
    imageUrl(context, saveImage(context, image, context.user.id)),
} satisfies Partial<Handlers<Context>>
