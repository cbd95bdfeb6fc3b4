/*
 * Drives the built web app in a browser that may run its service worker, and checks what the
 * worker keeps on the device. One test cuts the network after a visit and goes on using the app,
 * one publishes a changed build under an open page, and one leaves the worker's installation
 * without an answer. The last two bring their own servers and read the build folder, so they
 * depend on startsOwnServer.
 */
import { cpSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { startTestBackend } from '../server/testing/backend'
import { webBuild } from '../tools/webApp/build'
import { filesIn, hashOf } from '../tools/webApp/files'
import { startsOwnServer } from './environment'
import { expect, test } from './fixtures'

test.use({ serviceWorkers: 'allow' })
// Each of them fetches the whole app.
test.slow()

/**
 * A controller appears once an active worker has taken charge of this page. The timeout of 0 lifts
 * the limit of this wait, so only the test's own limit ends it.
 */
const keptOnDevice = (page: Page) =>
  page.waitForFunction(() => navigator.serviceWorker.controller, null, { timeout: 0 })

test('after one visit the whole app works without a network', async ({ page, context, signIn }) => {
  await signIn()
  await page.goto('/')
  await keptOnDevice(page)
  await context.setOffline(true)
  // The browser may empty its own cache whenever it likes.
  await (await context.newCDPSession(page)).send('Network.clearBrowserCache')

  await page.reload()
  await page.getByTestId('tab-profile-button').click()
  await page.getByTestId('settings-button').click()
  await page.getByText('Select language').click()
  await page.getByText('Deutsch').click()
  await expect(page.getByRole('heading', { name: 'Einstellungen' })).toBeVisible()

  const tab = await context.newPage()
  await tab.goto('/gallery?section=Icons')
  await expect(tab.getByTestId('check mark')).not.toBeEmpty()

  await tab.goto('/classic/messages')
  // Chromium 150 tells a page that loads without a network of the next change only.
  await context.setOffline(false)
  await context.setOffline(true)
  const notice = tab.getByRole('status')
  await expect(notice).toBeVisible()
  await context.setOffline(false)
  await expect(notice).toBeHidden()
})

test('a new version comes with the next load, and takes nothing from a page that is open', async ({
  page,
  context,
}, info) => {
  test.skip(!startsOwnServer, 'It needs the folder of the build.')
  const folder = info.outputPath('web')
  // The test changes a copy, not the build itself. Compressed files stay behind: publishNewVersion
  // changes only the plain ones, so a .br or .gz beside them would keep the old contents.
  cpSync(webBuild, folder, { recursive: true, filter: (path) => !/\.(br|gz)$/.test(path) })
  const server = await startTestBackend({ webBuild: folder })
  const isNew = 'body[data-new]'
  try {
    await page.goto(server.url)
    await keptOnDevice(page)
    const dropped = publishNewVersion(folder)
    const isOnDevice = () => page.evaluate(async (url) => Boolean(await caches.match(url)), dropped)

    // A page that is asked for in the very moment of the change can be lost by the browser. And while
    // the first visit's own look for a new version is under way, its answer serves for later ones.
    await page.evaluate(async () => {
      const look = () => document.dispatchEvent(new Event('visibilitychange'))
      const looking = setInterval(look, 1000)
      await new Promise((resolve) => {
        // This fires when the new worker takes over the open page, so the later steps start only
        // after the change.
        navigator.serviceWorker.addEventListener('controllerchange', resolve, { once: true })
      })
      clearInterval(looking)
    })
    const other = await context.newPage()
    await other.goto(server.url)
    await expect(other.locator(isNew)).toHaveCount(1)
    await expect(other.locator('#launch-screen')).toHaveCount(0)
    await expect(page.locator(isNew)).toHaveCount(0)
    // The open page still belongs to the old version and may ask for the dropped script. The file
    // has been renamed in the folder, and no-store passes over the HTTP cache, so this relies on
    // the copy kept by the worker.
    expect(
      await page.evaluate(async (url) => (await fetch(url, { cache: 'no-store' })).ok, dropped),
    ).toBe(true)

    await other.close()
    // With the other page closed, this reload takes the last page off the old version. The old
    // script may go a little later, hence the poll.
    await page.reload()
    await expect(page.locator(isNew)).toHaveCount(1)
    await expect.poll(isOnDevice).toBe(false)
  } finally {
    await context.close()
    await server.stop()
  }
})

test('an installation that waits for an answer ends with the last page', async ({ page }) => {
  test.skip(!startsOwnServer, 'It needs the folder of the build.')
  const asked = Promise.withResolvers<void>()
  const givenUp = Promise.withResolvers<'given up'>()
  const server = createServer(({ url }, response) => {
    if (url === '/') response.setHeader('content-type', 'text/html').end()
    else if (url === '/serviceWorker.js') {
      response.setHeader('content-type', 'text/javascript')
      response.end(readFileSync(join(webBuild, 'serviceWorker.js')))
    } else if (url !== '/favicon.ico') {
      // No answer is ever given here, so a closed response means that the browser has given up.
      response.once('close', () => givenUp.resolve('given up'))
      asked.resolve()
    }
  }).listen(0)
  try {
    await page.goto(`http://localhost:${(server.address() as AddressInfo).port}`)
    await page.evaluate(() => void navigator.serviceWorker.register('/serviceWorker.js'))
    await asked.promise
    const whileOpen = page.waitForTimeout(3000).then(() => 'goes on')
    expect(await Promise.race([givenUp.promise, whileOpen])).toBe('goes on')

    await page.goto('about:blank')
    await givenUp.promise
  } finally {
    // close() waits for open connections, and the unanswered ones would hold it up.
    server.closeAllConnections()
    server.close()
  }
})

/** It has another page and lacks one script, whose address is given back. */
function publishNewVersion(folder: string) {
  const read = (name: string) => readFileSync(join(folder, name), 'utf8')
  const before = read('index.html')
  const after = before.replace('<body', '<body data-new')
  // The leading slash makes the name an address as the worker lists it. If no name matches, the
  // result is /undefined and the rename below throws.
  const dropped = `/${filesIn(folder).find((name) => /\/Zocial-\w+\.js$/.test(name))}`
  const worker = read('serviceWorker.js')
    .replace(hashOf(before), hashOf(after))
    .replace(dropped, '/new.js')
  renameSync(join(folder, dropped), join(folder, 'new.js'))
  writeFileSync(join(folder, 'index.html'), after)
  // Written last, so that the new page and /new.js are in place before a worker names them.
  writeFileSync(join(folder, 'serviceWorker.js'), worker)
  return dropped
}
