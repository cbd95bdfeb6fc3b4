import type { Page } from '@playwright/test'
import { AccountType } from '#/api'
import { range } from '#/utils/lists'
import { port } from '../../e2e/environment'
import { signInByHand } from '../../e2e/signIn'
import { startBackend } from '../../server/backend'
import type { Services } from '../../server/context/context'
import { readSettings } from '../../server/host/settings'
import { createClient } from '../../server/testing/client'
import { buildWebApp, isUpToDate, webBuild } from '../webApp/build'
import { addHistory, openServices } from './backend/fill'
import { openBrowser } from './browsing'
import { temporaryFolder } from './folders'
import { median, type Result } from './results'

export type App = Awaited<ReturnType<typeof startApp>>
export type User = Awaited<ReturnType<typeof signUp>>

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
    signUp: (name: string, accountType?: AccountType) => signUp(url, name, accountType),

    fill(work: (services: Services) => void) {
      const services = openServices(settings)
      services.database.transaction(() => work(services))
      services.database.close()
    },

    /** Signed in, and with all that the app fetches at its start. */
    async phoneOf({ login }: User) {
      const page = await browser.newPage({
        baseURL: url,
        viewport: { width: 390, height: 844 },
        permissions: ['notifications'],
      })
      await page.goto('/')
      await signInByHand(page, login)
      // It comes once on each device, and would cover whatever is measured.
      await page.locator('html[data-screen=WhatsNew]').waitFor()
      await rest(page)
      await restart(page)
      return page
    },
  })
}

async function signUp(url: string, name: string, accountType: AccountType = AccountType.USER) {
  const login = { email: `${name}@example.com`, password: 'correct horse' }
  const registration = await fetch(`${url}/identity/google`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...login, register: true }),
  })
  const { idToken } = await registration.json()
  async function logIn() {
    const { token, user } = await createClient(url).account.accountAuthGooglePost(idToken)
    return { id: user.id, login, api: createClient(url, token.token) }
  }
  await (await logIn()).api.account.accountOnboardingPut({ fullName: name, accountType })
  // Only a token made after the onboarding names a coach's role.
  return logIn()
}

/** One phone with 50 workouts and one with 5,000. */
export async function lifterPhones(app: App): Promise<Pair<Page>> {
  async function phoneWith(workouts: number) {
    const lifter = await app.signUp(`lifter-${workouts}`)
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
