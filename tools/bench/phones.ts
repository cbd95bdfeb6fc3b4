import type { Browser, Locator, Page } from '@playwright/test'
import { AccountType } from '#/api'
import { signInByHand } from '../../e2e/signIn'
import { startBackend } from '../../server/backend'
import { readSettings, type Settings } from '../../server/settings'
import { createClient } from '../../server/testing/client'
import { buildWebApp, isUpToDate, webBuild } from '../webApp/build'
import { addHistory, openServices } from './backend/fill'
import { openBrowser } from './browsing'
import { temporaryFolder } from './folders'

/** Gives the work two signed-in phones, one with 50 workouts and one with 5,000. */
export async function withPhones<T>(work: (phones: { short: Page; long: Page }) => Promise<T>) {
  if (!isUpToDate(webBuild)) await buildWebApp(webBuild)
  using folder = temporaryFolder()
  const settings = { ...readSettings({}), port: 0, dataDir: folder.path, webBuild }
  const { url, stop } = await startBackend(settings, { log: () => {} })
  await using _backend = { [Symbol.asyncDispose]: stop }
  await using browser = await openBrowser()
  const short = await signedInPhone(browser, url, await addLifter(settings, url, 50))
  const long = await signedInPhone(browser, url, await addLifter(settings, url, 5000))
  return await work({ short, long })
}

async function addLifter(settings: Settings, url: string, workouts: number) {
  const login = { email: `lifter-${workouts}@example.com`, password: 'correct horse' }
  const registration = await fetch(`${url}/identity/google`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...login, register: true }),
  })
  const { idToken } = await registration.json()
  const { token, user } = await createClient(url).account.accountAuthGooglePost(idToken)
  const answers = { fullName: 'Lifter', accountType: AccountType.USER }
  await createClient(url, token.token).account.accountOnboardingPut(answers)
  const services = openServices(settings)
  services.database.transaction(() => addHistory(services, user.id, workouts))
  services.database.close()
  return login
}

/** With the whole history on the device. */
async function signedInPhone(
  browser: Browser,
  url: string,
  login: Parameters<typeof signInByHand>[1],
) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.goto(url)
  await signInByHand(page, login)
  await logsTab(page).click()
  await page.getByTestId('workout-log-row').first().waitFor()
  await rest(page)
  return page
}

const logsTab = (page: Page) => page.getByTestId('tab-logs-button')

async function rest(page: Page) {
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(2000)
}

/** Leaves the app as it is a moment after it has started. */
export async function restart(page: Page) {
  await page.goto(new URL(page.url()).origin)
  await logsTab(page).waitFor()
  await rest(page)
}

/** From the press until what the selector finds has been painted. */
export function pressToPaint(button: Locator, selector: string) {
  return button.evaluate(async (element: HTMLElement, awaited) => {
    const start = performance.now()
    element.click()
    const isDrawn = () =>
      document.querySelector(awaited)?.checkVisibility({ opacityProperty: true })
    while (!isDrawn()) await new Promise(requestAnimationFrame)
    await new Promise(requestAnimationFrame)
    return performance.now() - start
  }, selector)
}
