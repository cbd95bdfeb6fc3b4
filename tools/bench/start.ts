import { fileURLToPath } from 'node:url'
import type { Browser } from '@playwright/test'
import { range } from '#/utils/lists'
import { buildWebApp, isUpToDate, webBuild } from '../webApp/build'
import { compress } from '../webApp/compress'
import { exportWebApp } from '../webApp/expo'
import { openBrowser, serveFolder } from './browsing'
import { openFirstScreen, SCRIPT_BUDGET } from './firstScreen'
import { temporaryFolder } from './folders'
import { median, type Result } from './results'

const emptyProject = fileURLToPath(new URL('emptyApp/', import.meta.url))

export async function benchStart(): Promise<Result[]> {
  using emptyFolder = temporaryFolder()
  if (!isUpToDate(webBuild)) await buildWebApp(webBuild)
  await exportWebApp(emptyFolder.path, { project: emptyProject })
  await compress(emptyFolder.path)
  await using app = await serveFolder(webBuild)
  await using empty = await serveFolder(emptyFolder.path)
  await using browser = await openBrowser()

  const appStarts = []
  const emptyStarts = []
  // By turns, so that both meet the same machine.
  for (const _ of range(15)) {
    appStarts.push(await start(browser, app.url))
    emptyStarts.push(await start(browser, empty.url))
  }
  const time = median(appStarts.map(({ time }) => time))
  const emptyTime = median(emptyStarts.map(({ time }) => time))
  const { scriptSize } = appStarts[0]!

  return [
    { name: 'First screen', value: time, unit: 'ms' },
    { name: 'The same beside an empty app', value: time / emptyTime, unit: 'times', goal: 1.5 },
    { name: 'Its script, compressed', value: scriptSize, unit: 'KB', goal: SCRIPT_BUDGET },
  ]
}

/** As for somebody who has never been here: every page has a cache and a storage of its own. */
async function start(browser: Browser, url: string) {
  await using context = await browser.newContext()
  return await openFirstScreen(await context.newPage(), url)
}
