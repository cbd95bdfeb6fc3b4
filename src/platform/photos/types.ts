import type { Maybe } from '../common'

export interface PhotoOptions {
  mediaTypes: ('images' | 'videos')[]
  /** Lets the user crop; not in browsers. */
  allowsEditing?: boolean
  aspect?: [number, number]
  /** Left out: one. */
  selectionLimit?: number
}

export interface Photo {
  uri: string
  mimeType?: string
  fileName?: string | null
  fileSize?: number
}

export interface Photos {
  /** `assets` is null when the user picked nothing. */
  pick(options: PhotoOptions): Promise<{ assets: Maybe<Photo[]> }>
}
