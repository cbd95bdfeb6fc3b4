import { configureSignIn } from '#/auth/signIn'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { network } from '#/platform/network'
import { BranchEvents } from '#/services/branchEvents'
import { EnvConfig } from '#/services/config'

/** Once per process, before anything is drawn. */
export function configureServices() {
  configureSignIn()
  network.configure({
    url: `${EnvConfig.API_URL}/health`,
    method: 'GET',
    status: 200,
    timeout: 10_000,
  })
  BranchEvents.configure()
  crash.start({
    endpoint: EnvConfig.SENTRY_DNS ?? '',
    environment: EnvConfig.SENTRY_ENV ?? '',
    breadcrumbs: 150,
    interval: 120_000,
    traceRate: 0.5,
  })
  if (app.startArgument('detox') === 'true') {
    analytics.setEnabled(false)
    app.silenceWarnings()
  }
}
