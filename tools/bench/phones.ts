import type { Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { type Account, signUp } from '../../e2e/accounts'
import { storeSession } from '../../e2e/browserStorage'
import { port } from '../../e2e/environment'
import { startUpEnded } from '../../e2e/waiting'
import { startBackend } from '../../server/backend'
import type { Services } from '../../server/context/context'
import { readSettings } from '../../server/host/settings'
import { buildWebApp, isUpToDate, webBuild } from '../webApp/build'
import { addHistory, openServices } from './backend/fill'
import { openBrowser } from './browsing'
import { temporaryFolder } from './folders'
import { median, type Result } from './results'

export type App = Awaited<ReturnType<typeof startApp>>

/** The same thing twice: with few records and with many. */
export type Pair<T> = Record<'short' | 'long', T>

/**
 * The web app on a backend with a new database, where the browser tests' helpers look for it. To be
 * declared with `await using`.
 */
export async function startApp() {
  if (!isUpToDate(webBuild)) await buildWebApp(webBuild)
  await using parts = new AsyncDisposableStack()
  const folder = parts.use(temporaryFolder())
  const settings = { ...readSettings({}), port: Number(port), dataDir: folder.path, webBuild }
  const { url, stop } = await startBackend(settings, { log: () => {} })
  parts.defer(stop)
  const browser = parts.use(await openBrowser())

  return Object.assign(parts.move(), {
    url,
    browser,

    fill(work: (services: Services) => void) {
      const services = openServices(settings)
      services.database.transaction(() => work(services))
      services.database.close()
    },

    /** Signed in, and with all that the app fetches at its start. */
    async phoneOf(account: Account) {
      const page = await browser.newPage({
        baseURL: url,
        viewport: { width: 390, height: 844 },
        permissions: ['notifications'],
      })
      await storeSession(page.context(), account)
      await page.goto('/')
      await startUpEnded(page)
      await restart(page)
      return page
    },
  })
}

/** One phone with 50 workouts and one with 5,000. */
export async function lifterPhones(app: App): Promise<Pair<Page>> {
  async function phoneWith(workouts: number) {
    const lifter = await signUp()
    app.fill((services) => addHistory(services, lifter.id, workouts))
    return app.phoneOf(lifter)
  }
  return { short: await phoneWith(50), long: await phoneWith(5000) }
}

/** Visits both phones by turns, so that they meet the same machine. Gives the rows of a step. */
export async function byTurns<Step extends string>(
  phones: Pair<Page>,
  visit: (page: Page) => Promise<Record<Step, number>>,
) {
  const visits: Pair<Record<Step, number>[]> = { short: [], long: [] }
  for (const _ of range(5)) {
    visits.short.push(await visit(phones.short))
    visits.long.push(await visit(phones.long))
  }
  return (step: Step, name: string, few = 50): [Result, Result] => {
    const usual = (side: keyof typeof visits) => median(visits[side].map((times) => times[step]))
    const ratio = usual('long') / usual('short')
    return [
      { name, value: usual('long'), unit: 'ms' },
      { name: `The same, against ${few}`, value: ratio, unit: 'times', goal: 2 },
    ]
  }
}

export async function rest(page: Page) {
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(2000)
}

/** Leaves the app as it is a moment after it has started: it remembers nothing of a visit before. */
export async function restart(page: Page, address = '/') {
  await page.goto(address)
  await page.locator('html[data-screen]').waitFor()
  await rest(page)
}
