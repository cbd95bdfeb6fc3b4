import { lazy, Suspense } from 'react'
import { isWeb } from '#/platform/flags'

const Gallery = lazy(() => import('./FullGallery'))

/** The kit's gallery has an address of its own. */
export const isGalleryOpen = isWeb && location.pathname === '/gallery'

export const GalleryPage = () => (
  <Suspense>
    <Gallery />
  </Suspense>
)
