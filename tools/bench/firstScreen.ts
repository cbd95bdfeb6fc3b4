import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { sum } from '#/utils/lists'

declare global {
  interface Window {
    firstContent?: number
  }
}

/** In KB, compressed with gzip. */
export const SCRIPT_BUDGET = 800

/** Opens the app and tells how long its first screen took, and how many KB of script. */
export async function openFirstScreen(page: Page, url: string) {
  const scripts: Promise<Buffer>[] = []
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body())
  })
  await page.addInitScript(watchForContent)
  await page.goto(url)
  const time = await page.waitForFunction(() => window.firstContent)
  await page.locator('#launch-screen').waitFor({ state: 'detached' })
  // The navigator is drawn before the screen in it has come.
  await page.waitForLoadState('networkidle')
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length)
  return { time: (await time.jsonValue())!, scriptSize: sum(sizes) / 1000 }
}

/** The first moment at which somebody could read something of the app itself. */
function watchForContent() {
  const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  const hasText = Boolean(document.getElementById('root')?.textContent.trim())
  if (hasText && !middle?.closest('#launch-screen')) window.firstContent = performance.now()
  else requestAnimationFrame(watchForContent)
}
