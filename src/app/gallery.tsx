import { lazy, Suspense } from 'react'
import { isWeb } from '#/platform/flags'

const Gallery = lazy(async () => ({ default: (await import('#/ui/gallery/Gallery')).Gallery }))

/** The kit's gallery has an address of its own, in development and in the builds for tests. */
export const isGalleryOpen =
  isWeb && (__DEV__ || Boolean(process.env.EXPO_PUBLIC_GALLERY)) && location.pathname === '/gallery'

export const GalleryPage = () => (
  <Suspense>
    <Gallery />
  </Suspense>
)
