import { memoryCanvas } from '../memoryCanvas'
import { photos as picker } from './imagePicker'
import type { Photo, Photos } from './types'

/** Safari has no larger canvas on phones than this squared. */
const LONGEST_SIDE = 4096

/** Of these a JPEG would lose the transparent or moving parts. */
const isGraphic = (type: string) => ['image/png', 'image/webp', 'image/gif'].includes(type)

export const photos: Photos = {
  async pick(options) {
    const { assets } = await picker.pick(options)
    return { assets: assets && (await Promise.all(assets.map(toSmallerJpeg))) }
  },
}

/**
 * A phone's picker does this by itself, while browsers hand over the file as it is: a camera's can be
 * larger than the backend takes, and a Mac's photos are of a kind that only Safari can show.
 */
async function toSmallerJpeg(photo: Photo): Promise<Photo> {
  if (!photo.mimeType?.startsWith('image/') || isGraphic(photo.mimeType)) return photo
  const image = new Image()
  image.src = photo.uri
  try {
    await image.decode()
  } catch {
    return photo
  }
  const { naturalWidth: width, naturalHeight: height } = image
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height))
  const canvas = memoryCanvas(Math.round(width * scale), Math.round(height * scale))
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
  const jpeg = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/jpeg', 0.8)
  })
  if (!jpeg) return photo
  URL.revokeObjectURL(photo.uri)
  return { uri: URL.createObjectURL(jpeg), mimeType: jpeg.type, fileSize: jpeg.size }
}
