// Opens every route with real data. `npm run tour` also keeps the screenshots, beside the repository:
//   TOUR_WIDTH=1280 TOUR_PALETTE=dark TOUR_LANGUAGE=ar TOUR_SHOTS=folder npm run tour
import type { Page } from '@playwright/test'
import { getAppDictionary } from '#/localization/dictionaryLoaders'
import type { Language } from '#/localization/languages'
import { type TextKey, type Translate, translate } from '#/localization/translate'
import { storeSession } from '../browserStorage'
import { expect, signUp } from '../fixtures'
import { seriousFindings } from './accessibility'
import { tour } from './all'
import { test } from './fixtures'
import type { Sample } from './sample'
import type { Stop } from './stop'

const { TOUR_SHOTS, TOUR_WIDTH, TOUR_PALETTE = 'light', TOUR_LANGUAGE = 'en' } = process.env
const width = Number(TOUR_WIDTH || 390)
const language = TOUR_LANGUAGE as Language
const appearance = TOUR_PALETTE.startsWith('light') ? 'light' : 'dark'

const dictionary = await getAppDictionary(language)
const t = ((key, options) => translate(dictionary, language, key, options)) as Translate

for (const [name, stop] of Object.entries(tour)) {
  test(name, async ({ page, context, sample }) => {
    const account = await visitorOf(stop, sample)
    const session = account && (await storeSession(context, account))
    const settings = await prepare(page, stop)
    await page.goto(typeof stop.at === 'string' ? stop.at : stop.at(sample))
    // Both run at every load, and the next stop has the same page.
    await Promise.all([session?.dispose(), settings.dispose()])

    await stop.steps?.({ page, sample, account, t, press: (key) => press(page, key) })
    await expectScreen(page, name)
    await settled(page)
    if (TOUR_SHOTS) await page.screenshot({ path: `${TOUR_SHOTS}/${name}.png` })

    // What arrives late fades in, and has no contrast until it is there.
    await expect.poll(() => seriousFindings(page), { timeout: 30_000 }).toEqual([])
    await expect(page.getByTestId('crash-screen')).toHaveCount(name === 'ErrorBoundary' ? 1 : 0)
    await expect(page.getByText('[missing "')).toHaveCount(0)
    expect(await page.evaluate(() => document.documentElement.scrollWidth - innerWidth)).toBe(0)

    if (stop.steps) return
    await page.reload()
    await expectScreen(page, name)
  })
}

function visitorOf({ as = 'lifter' }: Stop, sample: Sample) {
  if (as === 'nobody') return undefined
  if (as === 'newcomer') return signUp({ onboarded: false })
  return as === 'administrator' ? signUp({ role: as }) : sample[as]
}

async function prepare(page: Page, { isWide, remoteConfig }: Stop) {
  await page.setViewportSize({ width: isWide ? Math.max(width, 1280) : width, height: 844 })
  await page.emulateMedia({ colorScheme: appearance })
  if (remoteConfig)
    await page.route('**/remote-config.json', (to) => to.fulfill({ json: remoteConfig }))
  const settings = { language, [`theme.${appearance}`]: TOUR_PALETTE }
  return page.addInitScript((chosen) => {
    // A frame with a legal page has no storage.
    if (window !== top) return
    for (const [key, value] of Object.entries(chosen))
      localStorage.setItem(`settings\\${key}`, value)
  }, settings)
}

function press(page: Page, key: TextKey) {
  const name = t(key)
  const named = page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true }))
  return named.filter({ visible: true }).last().click()
}

function expectScreen(page: Page, name: string) {
  // A pane's placeholder is no place of its own.
  if (name === 'Placeholder') return expect(page.getByRole('img', { name: 'Trenvo' })).toBeVisible()
  return expect(page.locator('html')).toHaveAttribute('data-screen', name)
}

/** Code, data and fonts have arrived and nothing fades any more: a fading text has no contrast. */
async function settled(page: Page) {
  await expect(page.locator('#launch-screen')).toHaveCount(0)
  await page.evaluate(
    () =>
      new Promise<void>((done) => {
        // Clocks and carousels never rest.
        setTimeout(done, 3000)
        let quiet = setTimeout(done, 400)
        new MutationObserver(() => {
          clearTimeout(quiet)
          quiet = setTimeout(done, 400)
        }).observe(document.body, { subtree: true, childList: true, attributes: true })
      }),
  )
}
