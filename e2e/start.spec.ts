/*
 * Checks what the start page loads on a first visit and how it copes with a lost script. For three
 * kinds of visitor it measures the script and compares the loaded fonts with those in use. It then
 * provokes the page's content policy and tries to put the page in a frame, and finally drops
 * single script requests and expects the login text all the same.
 */
import { openFirstScreen, SCRIPT_BUDGET } from '../tools/bench/firstScreen'
import type { AccountOptions } from './accounts'
import { expect, test } from './fixtures'

const visitors: [string, AccountOptions | undefined][] = [
  ['a stranger', undefined],
  ['a lifter', { history: true }],
  ['a coach', { role: 'coach' }],
]

for (const [name, account] of visitors) {
  test(`the first screen of ${name} stays within the budget for script and fetches only its own fonts`, async ({
    page,
    signIn,
  }) => {
    if (account) await signIn(account)
    const { scriptSize } = await openFirstScreen(page, '/')
    expect(scriptSize, 'KB of script').toBeLessThan(SCRIPT_BUDGET)

    const unusedFonts = await page.evaluate(() => {
      // The families of all elements become one text, so a font counts as used even where it is
      // only a fallback in someone's list.
      const used = [...document.querySelectorAll('#root *')]
        .map((element) => getComputedStyle(element).fontFamily)
        .join()
      return [...document.fonts]
        .filter(({ family, status }) => status === 'loaded' && !used.includes(family))
        .map(({ family }) => family)
    })
    expect(unusedFonts).toEqual([])
  })
}

test('a page takes pictures and scripts from its own backend only, and stands in no frame', async ({
  page,
  consoleErrors,
}) => {
  consoleErrors.allow(/Content Security Policy|X-Frame-Options|frame-ancestors/)
  const asked: string[] = []
  // A request that slips past the policy ends here: it is noted and answered with an empty body,
  // so the test never depends on a real host.
  await page.route('https://elsewhere.example/**', (route) => {
    asked.push(route.request().url())
    return route.fulfill({ body: '' })
  })
  await page.goto('/')
  const blocked = await page.evaluate(async () => {
    const refused: string[] = []
    // This has to listen before the first element is appended, or a violation could go by
    // unnoticed.
    addEventListener('securitypolicyviolation', ({ effectiveDirective }) =>
      refused.push(effectiveDirective),
    )
    const load = (tag: 'img' | 'script' | 'video') =>
      new Promise((done) => {
        const element = document.createElement(tag)
        // Only an error settles the promise. A script that did load would leave it pending until
        // the test times out.
        element.onerror = done
        element.src = `https://elsewhere.example/${tag}`
        document.body.append(element)
      })
    await Promise.all([load('img'), load('script'), load('video')])
    // The three loads fail in no fixed order, hence the sorting.
    return refused.sort()
  })
  expect(blocked).toEqual(['img-src', 'media-src', 'script-src-elem'])
  expect(asked).toEqual([])

  const start = page.url()
  await page.goto('about:blank')
  await page.setContent(`<iframe src="${start}"></iframe>`)
  // Frame 0 is the page itself and frame 1 the iframe, which may not be attached at the first
  // poll.
  await expect.poll(() => page.frames()[1]?.url()).toMatch(/^chrome-error:/)
})

test('the app starts although its first script is lost on the way', async ({
  page,
  consoleErrors,
}) => {
  consoleErrors.allow(/__d is not defined/)
  // Only one request is aborted, so a second attempt gets through.
  await page.route('**/*.js', (route) => route.abort(), { times: 1 })
  await page.goto('/')
  await expect(page.getByText('Log in with Google')).toBeVisible()
})

for (const [part, script] of [
  ['the texts', '**/en-gb-*.js'],
  ['the sheets', '**/PelmarActionSheet-*.js'],
] as const) {
  test(`the script of ${part} is fetched again when it was lost on the way`, async ({ page }) => {
    await page.route(script, (route) => route.abort(), { times: 1 })
    // Only the second request is answered.
    const answer = page.waitForResponse(script)
    // The wait for the answer is already running here; begun after the navigation, it could miss a
    // quick one.
    await page.goto('/')
    await answer
    await expect(page.getByText('Log in with Google')).toBeVisible()
  })
}
