import {
  type BrowserContext,
  type BrowserContextOptions,
  test as base,
  expect,
  type Page,
} from '@playwright/test'
import { type Account, type AccountOptions, signUp } from './accounts'
import { skipWhatsNew, storeSession } from './browserStorage'

export { type Account, expect, signUp }

interface Fixtures {
  /** Signs the test's browser in, as a new account or a given one. Call it before the first `goto`. */
  signIn(who?: Account | AccountOptions): Promise<Account>
  /** A page in a browser of its own, as on another device; signed out without an account. */
  openBrowser(account?: Account, options?: BrowserContextOptions): Promise<Page>
  /** Errors in any page's console fail the test, except those that it has allowed. */
  consoleErrors: { allow(...patterns: RegExp[]): void; watch(context: BrowserContext): void }
}

/** The browser's own remarks on a network that the test has cut, or a page that it is leaving. */
const noConnection =
  /net::ERR_(INTERNET_DISCONNECTED|FAILED|ABORTED)|WebSocket (connection to .* failed|is already in CLOSING)/

export const test = base.extend<Fixtures>({
  async context({ context }, use) {
    await skipWhatsNew(context)
    await use(context)
    await endRoutes(context)
  },

  consoleErrors: [
    async ({ context }, use) => {
      const errors: string[] = []
      const allowed = [noConnection]
      function watch(watched: BrowserContext) {
        watched.on('weberror', (failure) => errors.push(String(failure.error().stack)))
        watched.on('console', (message) => {
          if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`)
        })
      }
      watch(context)
      await use({ allow: (...patterns) => allowed.push(...patterns), watch })
      const unexpected = errors.filter((error) => !allowed.some((pattern) => pattern.test(error)))
      expect(unexpected, 'errors in the console').toEqual([])
    },
    { auto: true },
  ],

  signIn: ({ context }, use) =>
    use(async (who = {}) => {
      const account = 'api' in who ? who : await signUp(who)
      await storeSession(context, account)
      return account
    }),

  async openBrowser({ browser, consoleErrors }, use) {
    const opened: BrowserContext[] = []
    await use(async (account, options) => {
      const context = await browser.newContext(options)
      opened.push(context)
      consoleErrors.watch(context)
      await (account ? storeSession(context, account) : skipWhatsNew(context))
      return context.newPage()
    })
    await Promise.all(opened.map(endRoutes))
    await Promise.all(opened.map((context) => context.close()))
  },
})

/** A route that is still asking the backend when its page closes would fail the test. */
function endRoutes(context: BrowserContext) {
  return Promise.all(context.pages().map((page) => page.unrouteAll({ behavior: 'ignoreErrors' })))
}
