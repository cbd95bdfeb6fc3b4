/*
 * Starts the app: services are configured first, then preparation begins and the root is
 * registered without waiting for it. A failed step is reported and doesn't stop the other.
 */
import { registerRootComponent } from 'expo'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { updates } from '#/platform/updates'
import { useFirstDownload } from '#/services/firstDownload'
import { errorReporter } from '#/services/logging/errorReporter'
import { App } from './App'
import { configureServices } from './configureServices'
import { preloadFirstScreen } from './navigation/firstScreen'
import { prepare } from './prepare'
import { warnIfUnsaved } from './warnIfUnsaved'

configureServices()
prepare().then(warnIfUnsaved).catch(errorReporter.capture)
prepare().then(preloadFirstScreen).catch(errorReporter.capture)

registerRootComponent(updates.wrapRoot(crash.wrapRoot(app.wrapRoot(App))))

/**
 * Reads the state at the moment of the call, without subscribing to later changes.
 */
export const isDownloading = () => useFirstDownload.getState().isRunning
