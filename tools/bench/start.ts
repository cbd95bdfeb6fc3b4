import { fileURLToPath } from 'node:url'
import type { BrowserContext } from '@playwright/test'
import { range } from '#/utils/lists'
import { signUp } from '../../e2e/accounts'
import { signInByHand } from '../../e2e/signIn'
import { compress } from '../webApp/compress'
import { exportWebApp } from '../webApp/expo'
import { addHistory } from './backend/fill'
import { serveFolder } from './browsing'
import { openFirstScreen, SCRIPT_BUDGET } from './firstScreen'
import { temporaryFolder } from './folders'
import { type App, rest, startApp } from './phones'
import { median, type Result } from './results'

const emptyProject = fileURLToPath(new URL('emptyApp/', import.meta.url))

export async function benchStart(): Promise<Result[]> {
  await using app = await startApp()
  using emptyFolder = temporaryFolder()
  // Without tree shaking, which would take out the packages that it is there to hold.
  await exportWebApp(emptyProject, emptyFolder.path)
  await compress(emptyFolder.path)
  await using empty = await serveFolder(emptyFolder.path)

  const newBrowser = () => app.browser.newContext({ serviceWorkers: 'block' })
  const stranger = await newBrowser()
  const lifter = await newBrowser()
  await signInWithHistory(app, lifter)

  const times: Record<'empty' | 'stranger' | 'lifter', number[]> = {
    empty: [],
    stranger: [],
    lifter: [],
  }
  // By turns, so that all meet the same machine.
  for (const _ of range(11)) {
    times.empty.push(await timeUntil('#root > *', stranger, empty.url))
    times.stranger.push(await timeUntil('[data-testid=google-auth-button]', stranger, app.url))
    times.lifter.push(await timeUntil('[data-testid=start-workout-button]', lifter, app.url))
  }

  async function rows(name: string, context: BrowserContext, measured: number[]) {
    await using page = await uncachedPage(context)
    const { scriptSize } = await openFirstScreen(page, app.url)
    const ratio = median(measured) / median(times.empty)
    return [
      { name, value: median(measured), unit: 'ms' },
      { name: 'The same beside an empty app', value: ratio, unit: 'times', goal: 1.5 },
      { name: 'Its script, compressed', value: scriptSize, unit: 'KB', goal: SCRIPT_BUDGET },
    ]
  }
  return [
    ...(await rows('First screen, signed out', stranger, times.stranger)),
    ...(await rows('First screen with 1,000 workouts', lifter, times.lifter)),
  ]
}

async function signInWithHistory(app: App, context: BrowserContext) {
  const account = await signUp()
  app.fill((services) => addHistory(services, account.id, 1000))
  await using page = await context.newPage()
  await page.goto(app.url)
  await signInByHand(page, account)
  await page.locator('html[data-screen=WhatsNew]').waitFor()
  await rest(page)
}

/** What the app has stored is still there; its code is fetched and compiled anew. */
async function uncachedPage(context: BrowserContext) {
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Network.clearBrowserCache')
  return page
}

/** From the request for the page to the first frame that shows what the selector finds. */
async function timeUntil(selector: string, context: BrowserContext, url: string) {
  await using page = await uncachedPage(context)
  await page.addInitScript(function watch(awaited) {
    const middle = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    const isShown = document.querySelector(awaited) && !middle()?.closest('#launch-screen')
    if (isShown) console.info(`shown at ${performance.now()}`)
    else requestAnimationFrame(() => watch(awaited))
  }, selector)
  // Told by the page: asking it would make it run the browser driver's own script meanwhile.
  const [shown] = await Promise.all([
    page.waitForEvent('console', (message) => message.text().startsWith('shown at ')),
    page.goto(url),
  ])
  // What a start sets off in the backend must not fall into the next one.
  await page.waitForLoadState('networkidle')
  return Number(shown.text().split(' ').at(-1))
}
