import { registerRootComponent } from 'expo'
import { i18nInit } from '#/localization/i18n'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { updates } from '#/platform/updates'
import { errorReporter } from '#/services/logging/errorReporter'
import { App } from './App'
import { configureServices } from './configureServices'
import { warnIfUnsaved } from './warnIfUnsaved'

configureServices()
const texts = i18nInit().catch(errorReporter.capture)
texts.then(warnIfUnsaved).catch(errorReporter.capture)

const Root = () => <App texts={texts} />

registerRootComponent(updates.wrapRoot(crash.wrapRoot(app.wrapRoot(Root))))
