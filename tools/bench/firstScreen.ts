import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { sum } from '#/utils/lists'

/** In KB, compressed with gzip. */
export const SCRIPT_BUDGET = 800

/** Opens the app and tells how many KB of script it has fetched when it comes to rest. */
export async function openFirstScreen(page: Page, url: string) {
  const scripts: Promise<Buffer>[] = []
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body())
  })
  await page.goto(url)
  await page.locator('#launch-screen').waitFor({ state: 'detached' })
  // The navigator is drawn before the screen in it has come.
  await page.waitForLoadState('networkidle')
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length)
  return { scriptSize: sum(sizes) / 1000 }
}
