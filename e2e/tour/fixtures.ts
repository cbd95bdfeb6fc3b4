import type { Page } from '@playwright/test'
import { skipWhatsNew } from '../browserStorage'
import { test as base } from '../fixtures'
import { loadSample, type Sample } from './sample'

/**
 * The stops of one worker share a page, which is emptied after each: a new one would fetch and
 * compile the app again, and that takes as long as the stop itself.
 */
export const test = base.extend<object, { sharedPage: Page; sample: Sample }>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from it
  sample: [async ({}, use) => use(await loadSample()), { scope: 'worker' }],

  sharedPage: [
    async ({ browser }, use, { project }) => {
      const { baseURL, locale, serviceWorkers, actionTimeout = 0 } = project.use
      const context = await browser.newContext({ baseURL, locale, serviceWorkers })
      context.setDefaultTimeout(actionTimeout)
      await skipWhatsNew(context)
      await use(await context.newPage())
      await context.close()
    },
    { scope: 'worker' },
  ],

  async context({ sharedPage }, use) {
    await use(sharedPage.context())
    sharedPage.context().removeAllListeners('console').removeAllListeners('weberror')
    await empty(sharedPage)
  },

  page: ({ sharedPage }, use) => use(sharedPage),
})

async function empty(page: Page) {
  await page.unrouteAll({ behavior: 'ignoreErrors' })
  await page.mouse.move(-1, -1)
  // From a page on which the app doesn't run, and so after whatever it saves on leaving.
  await page.goto('/health')
  await page.evaluate(() => {
    localStorage.clear()
    sessionStorage.clear()
    return new Promise((resolve, reject) => {
      const request = indexedDB.deleteDatabase('trenvo')
      request.onsuccess = () => resolve(true)
      request.onerror = () => reject(request.error)
    })
  })
}
