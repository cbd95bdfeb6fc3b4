/*
 * Starts the app's services once the root component is mounted, and draws the gallery or the app
 * itself when `prepare` has resolved. The tracking question runs beside this: the screen doesn't
 * wait for its answer, and its failure is only reported.
 */
import { useEffect, useState } from 'react'
import { tracking } from '#/platform/tracking'
import { BranchEvents } from '#/services/branchEvents'
import { EnvConfig } from '#/services/config'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { Sound } from '#/services/sound'
import { AppContainer } from './container/AppContainer'
import { GalleryPage, isGalleryOpen } from './gallery'
import { Providers } from './Providers'
import { prepare } from './prepare'

/** Draws nothing until texts and remote configuration are there; the launch screen covers the wait. */
export function App() {
  const [isLoading, setLoading] = useState(true)

  useEffect(() => {
    Sound.initialize()
    void prepare().then(() => setLoading(false))
    requestTrackingTransparency().catch(errorReporter.capture)
    // React calls what is returned here when the component unmounts, so it has to be the function
    // that ends the subscription.
    return BranchEvents.branchSubscribe()
  }, [])

  if (isLoading) return null
  return <Providers>{isGalleryOpen ? <GalleryPage /> : <AppContainer />}</Providers>
}

async function requestTrackingTransparency() {
  // Without an attribution service not even the status is asked for.
  if (!EnvConfig.ATTRIBUTION_SERVICE || (await tracking.status()) === 'authorized') return
  const answer = await tracking.request()
  logger.info('Tracking permission', answer)
  // 'unavailable' is logged but not passed on; any other answer is.
  if (answer !== 'unavailable') BranchEvents.handleATTAuthorizationStatus(answer)
}
