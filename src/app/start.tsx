/*
 * Starts the app: configures the services, begins loading texts and remote settings, and registers
 * the root at once. App gets the promise and can wait for both.
 */
import { registerRootComponent } from 'expo'
import { i18nInit } from '#/localization/i18n'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { updates } from '#/platform/updates'
import { errorReporter } from '#/services/logging/errorReporter'
import { RemoteConfig } from '#/services/remoteConfig'
import { App } from './App'
import { configureServices } from './configureServices'
import { preloadFirstScreen } from './navigation/firstScreen'
import { warnIfUnsaved } from './warnIfUnsaved'

configureServices()
/**
 * The failure is caught here, so `texts` still fulfils and the steps that follow it run.
 */
const texts = i18nInit().catch(errorReporter.capture)
texts.then(warnIfUnsaved).catch(errorReporter.capture)
texts.then(preloadFirstScreen).catch(errorReporter.capture)
// Without a connection the defaults apply, so a failed fetch holds nobody up.
const prepared = Promise.allSettled([texts, new RemoteConfig().initialize()])

const Root = () => <App prepared={prepared} />

registerRootComponent(updates.wrapRoot(crash.wrapRoot(app.wrapRoot(Root))))
