/*
 * Compares saving and restoring workouts with a short history of 50 and a long one of 5,000. A
 * small page is built around the app's own storage code, served from a temporary folder and opened
 * once per length. Saves are timed first, then reloads, which also show whether a save was lost.
 * The save comparison is repeated in this process, without a browser.
 */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Browser, Page } from '@playwright/test'
import { build } from 'vite'
import { range } from '#/utils/lists'
import { aliases } from '../../../vitest.config'
import { openBrowser, serveFolder } from '../browsing'
import { temporaryFolder } from '../folders'
import { median, type Result } from '../results'

type PageModule = typeof import('./page')

const tries = range(5)
const localPath = (path: string) => fileURLToPath(new URL(path, import.meta.url))

export async function benchStorage(): Promise<Result[]> {
  using folder = temporaryFolder()
  await buildPage(folder.path)
  await using server = await serveFolder(folder.path)
  await using browser = await openBrowser()
  const short = await fillPage(browser, server.url, 50)
  const long = await fillPage(browser, server.url, 5000)
  // In turns, so that both meet the same machine.
  for (const _ of tries) {
    for (const side of [short, long]) {
      // Infinity is the starting value, so the first try replaces it. The least of five tries
      // counts, as noise only adds time.
      side.next = Math.min(side.next, await side.store.evaluate((store) => store.quickestSave()))
    }
  }
  // Reloads must come after the rounds above: they end the page that `side.store` points into, and
  // the new handle stays inside `reload`.
  const lost = (await reload(short)).lost
  const restarted = await reload(long)
  return [
    { name: 'First write of 5,000 workouts', value: long.first, unit: 'ms' },
    { name: 'Saving one workout more', value: long.next, unit: 'ms' },
    {
      name: 'The same, against 50 workouts',
      value: long.next / short.next,
      unit: 'times',
      goal: 2,
    },
    {
      name: 'The same on the storage of phones',
      value: await phoneRatio(),
      unit: 'times',
      goal: 2,
    },
    { name: 'The first save after a restart', value: restarted.afterRestart, unit: 'ms' },
    { name: 'Restoring 5,000 workouts', value: restarted.restore, unit: 'ms' },
    { name: 'Changes lost by a reload, of 10', value: lost + restarted.lost, unit: '', goal: 0 },
  ]
}

/** In this process: its storage, like a phone's, is a table of texts that is written at once. */
async function phoneRatio() {
  const { fill, quickestSave } = await import('./saving')
  // Filling anew before each measure gives the saves the history length they are meant for.
  const saveWith = (count: number) => fill(count).then(quickestSave)
  let [short, long] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY]
  for (const _ of tries) {
    short = Math.min(short, await saveWith(50))
    long = Math.min(long, await saveWith(5000))
  }
  return long / short
}

async function fillPage(browser: Browser, url: string, count: number) {
  const page = await browser.newPage()
  await page.goto(url)
  const { store } = await openStore(page)
  const first = await store.evaluate((store, count) => store.fill(count), count)
  // Waits for the writes still queued, or they would run into the next measurement.
  await store.evaluate((store) => store.rest())
  return { page, store, count, first, next: Number.POSITIVE_INFINITY }
}

async function reload({ page, store, count }: Awaited<ReturnType<typeof fillPage>>) {
  const restores: number[] = []
  const afterRestart: number[] = []
  for (const _ of tries) {
    // The wait for the load is set up before the reload is asked for, so that a quick one isn't
    // missed.
    await Promise.all([page.waitForEvent('load'), store.evaluate((store) => store.saveAndReload())])
    await openStore(page)
    // Once more, now that nothing is on its way to the database.
    await page.reload()
    const opened = await openStore(page)
    // A reload ends the old handle, so the following calls need the new one.
    store = opened.store
    restores.push(opened.restore)
    afterRestart.push(await store.evaluate((store) => store.saveOne()))
  }
  const kept = await store.evaluate((store) => store.count())
  // Every try saves twice, once just before a reload and once after. With 5,000 at first, 5,010
  // should be there at the end; 5,009 would mean one lost.
  return {
    restore: median(restores),
    afterRestart: median(afterRestart),
    lost: count + 2 * tries.length - kept,
  }
}

async function openStore(page: Page) {
  // The path has to match the file name that `buildPage` gives its output.
  const store = await page.evaluateHandle((file): Promise<PageModule> => import(file), '/page.js')
  return { store, restore: await store.evaluate((store) => store.restore()) }
}

/**
 * The alias for the storage module stands before the general ones because the first match wins.
 * Likewise `.web.ts` comes before `.ts`, so that modules with a web side resolve to it.
 */
async function buildPage(outDir: string) {
  await build({
    configFile: false,
    logLevel: 'warn',
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env.NODE_ENV': '"production"',
      'process.env': '{}',
    },
    resolve: {
      alias: [
        {
          find: /^#\/platform\/storage$/,
          replacement: localPath('../../../src/platform/storage/index.web.ts'),
        },
        ...aliases,
      ],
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
