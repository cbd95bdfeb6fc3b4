import { readFileSync } from 'node:fs'

/** Renderings of our own. Their lower part is dark, so that a caption can stand on it. */
export type Picture =
  | 'barbell'
  | 'dumbbells'
  | 'equipment'
  | 'kettlebells'
  | 'mat'
  | 'pair'
  | 'plates'
  | 'pyramid'
  | 'rings'

export const readPicture = (name: Picture) =>
  readFileSync(new URL(`./pictures/${name}.webp`, import.meta.url))
