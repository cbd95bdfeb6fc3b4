import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Browser, Page } from '@playwright/test'
import { build } from 'vite'
import { range } from '#/utils/lists'
import { serveFolder } from '../../serveBuild'
import { addressOf, openBrowser } from '../browsing'
import { temporaryFolder } from '../folders'
import { median, type Result } from '../results'

type PageModule = typeof import('./page')

const tries = range(5)
const localPath = (path: string) => fileURLToPath(new URL(path, import.meta.url))

export async function benchStorage(): Promise<Result[]> {
  using folder = temporaryFolder()
  await buildPage(folder.path)
  await using server = serveFolder(folder.path, 0)
  const url = await addressOf(server)
  await using browser = await openBrowser()
  const short = await measure(browser, url, 10)
  const long = await measure(browser, url, 5000)
  return [
    { name: 'First write of 5,000 workouts', value: long.first, unit: 'ms' },
    { name: 'Write of one workout more', value: long.next, unit: 'ms' },
    { name: 'The same as the first change after a restart', value: long.afterRestart, unit: 'ms' },
    { name: 'Restoring 5,000 workouts', value: long.restore, unit: 'ms' },
    { name: 'Changes lost by a reload, of 10', value: short.lost + long.lost, unit: '', goal: 0 },
  ]
}

async function measure(browser: Browser, url: string, count: number) {
  const page = await browser.newPage()
  await page.goto(url)
  let { store } = await openStore(page)
  const first = await store.evaluate((store, count) => store.write(count), count)
  const next: number[] = []
  for (const _ of tries) next.push(await store.evaluate((store) => store.add()))

  const restores: number[] = []
  const afterRestart: number[] = []
  for (const _ of tries) {
    await Promise.all([page.waitForEvent('load'), store.evaluate((store) => store.addAndReload())])
    await openStore(page)
    // Once more, now that nothing is on its way to the database.
    await page.reload()
    const opened = await openStore(page)
    store = opened.store
    restores.push(opened.restore)
    afterRestart.push(await store.evaluate((store) => store.add()))
  }
  const kept = await store.evaluate((store) => store.count())
  return {
    first,
    next: median(next),
    restore: median(restores),
    afterRestart: median(afterRestart),
    lost: count + 3 * tries.length - kept,
  }
}

async function openStore(page: Page) {
  const store = await page.evaluateHandle((file): Promise<PageModule> => import(file), '/page.js')
  return { store, restore: await store.evaluate((store) => store.restore()) }
}

async function buildPage(outDir: string) {
  await build({
    configFile: false,
    logLevel: 'warn',
    define: { __DEV__: 'false', global: 'globalThis', 'process.env.NODE_ENV': '"production"' },
    resolve: {
      alias: [{ find: /^#\//, replacement: localPath('../../../src/') }],
      extensions: ['.web.ts', '.web.js', '.ts', '.js'],
    },
    build: {
      outDir,
      emptyOutDir: false,
      lib: { entry: localPath('page.ts'), formats: ['es'], fileName: 'page' },
    },
  })
  writeFileSync(join(outDir, 'index.html'), '<!doctype html>')
}
