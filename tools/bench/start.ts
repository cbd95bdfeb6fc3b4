import { fileURLToPath } from 'node:url'
import { gzipSync } from 'node:zlib'
import type { Browser } from '@playwright/test'
import { range, sum } from '#/utils/lists'
import { buildWebApp, serveFolder } from '../serveBuild'
import { addressOf, openBrowser } from './browsing'
import { temporaryFolder } from './folders'
import { median, type Result } from './results'

declare global {
  interface Window {
    firstContent?: number
  }
}

interface Start {
  time: number
  scriptSize: number
}

const emptyProject = fileURLToPath(new URL('emptyApp/', import.meta.url))

export async function benchStart(): Promise<Result[]> {
  using appFolder = temporaryFolder()
  using emptyFolder = temporaryFolder()
  await Promise.all([buildWebApp(appFolder.path), buildWebApp(emptyFolder.path, emptyProject)])
  await using appServer = serveFolder(appFolder.path, 0)
  await using emptyServer = serveFolder(emptyFolder.path, 0)
  const app = await addressOf(appServer)
  const empty = await addressOf(emptyServer)
  await using browser = await openBrowser()

  const appStarts: Start[] = []
  const emptyStarts: Start[] = []
  // By turns, so that both meet the same machine.
  for (const _ of range(15)) {
    appStarts.push(await start(browser, app))
    emptyStarts.push(await start(browser, empty))
  }
  const time = median(appStarts.map(({ time }) => time))
  const emptyTime = median(emptyStarts.map(({ time }) => time))

  return [
    { name: 'First screen', value: time, unit: 'ms' },
    { name: 'The same beside an empty app', value: time / emptyTime, unit: 'times', goal: 1.5 },
    {
      name: 'Its script, compressed',
      value: appStarts[0]!.scriptSize / 1000,
      unit: 'KB',
      goal: 800,
    },
  ]
}

/** As for somebody who has never been here: every page has a cache and a storage of its own. */
async function start(browser: Browser, url: string): Promise<Start> {
  await using context = await browser.newContext()
  const page = await context.newPage()
  const scripts: Promise<Buffer>[] = []
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response.body())
  })
  await page.addInitScript(watchForContent)
  await page.goto(url)
  const time = await page.waitForFunction(() => window.firstContent)
  await page.locator('#launch-screen').waitFor({ state: 'detached' })
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length)
  return { time: (await time.jsonValue())!, scriptSize: sum(sizes) }
}

/** The first moment at which somebody could read something of the app itself. */
function watchForContent() {
  const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
  const hasText = Boolean(document.getElementById('root')?.textContent.trim())
  if (hasText && !middle?.closest('#launch-screen')) window.firstContent = performance.now()
  else requestAnimationFrame(watchForContent)
}
