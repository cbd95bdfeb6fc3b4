import { photos } from '#/platform/photos'
import type { PhotoOptions } from '#/platform/photos/types'

/** Opens the photo library. Its failures are for `ImageActions.handleImagePickerError`. */
export const openPicker = (options?: Partial<PhotoOptions>) =>
  photos.pick({ mediaTypes: ['images'], ...options })
