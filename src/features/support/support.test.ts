/*
 * Checks the review prompt's timing and the mails to the support, with the store, dialogs and link
 * opener replaced by spies. The review tests move the system date and share one storage, which is
 * cleared after each of them. The mail tests look at what reaches the mail module, the toasts or
 * the opener.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { dialogs } from '#/platform/dialogs'
import { mail } from '#/platform/mail'
import { opener } from '#/platform/opener'
import { storeReview } from '#/platform/storeReview'
import { toastRequests } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { sendEmail } from '#/services/outgoing'
import { RemoteConfig } from '#/services/remoteConfig'
import { range } from '#/utils/lists'
import { inAppReviewStorage, tryAskForReview } from './review'
import { SupportMails } from './supportMails'

// Hoisted above the imports, so the address is set before the modules that use it load. The toast
// test below expects this same address.
vi.hoisted(() => vi.stubEnv('EXPO_PUBLIC_SUPPORT_EMAIL', 'help@gym.example'))

describe('the review prompt', () => {
  vi.spyOn(storeReview, 'hasAction').mockResolvedValue(true)
  vi.spyOn(storeReview, 'isAvailable').mockResolvedValue(true)
  const request = vi.spyOn(storeReview, 'request').mockResolvedValue()

  async function askOn(day: string, options = {}) {
    vi.setSystemTime(new Date(day))
    return (await tryAskForReview(options)).alertShown
  }

  // Clears the stored date, the recorded calls and the mocked date, so that no test inherits the
  // sixty days of another. The spies on the store's two checks stay in place.
  afterEach(() => {
    inAppReviewStorage.clearAll()
    request.mockClear()
    vi.useRealTimers()
  })

  it('waits sixty days, unless it is forced', async () => {
    expect(await askOn('2026-01-01T12:00')).toBe(true)
    // One hour short of sixty days after the first prompt, and the next line is one hour past
    // them.
    expect(await askOn('2026-03-02T11:00')).toBe(false)
    expect(await askOn('2026-03-02T13:00')).toBe(true)
    // Only an hour after the last prompt, so nothing but the force lets it through. Three of the
    // four calls thus reach the store.
    expect(await askOn('2026-03-02T14:00', { force: true })).toBe(true)
    expect(request).toHaveBeenCalledTimes(3)
  })

  it('does not count a failure, nor a user who dislikes the app', async () => {
    vi.spyOn(errorReporter, 'capture').mockImplementation(() => {})
    request.mockRejectedValueOnce(new Error('no store'))
    expect(await askOn('2026-01-01')).toBe(false)

    vi.spyOn(RemoteConfig, 'show_alert_before_ask_for_review', 'get').mockReturnValue(true)
    // Presses the first button, which is the "no", as soon as the dialog is asked for.
    vi.spyOn(dialogs, 'alert').mockImplementation((_title, _text, [no] = []) => no?.onPress?.())
    expect(await askOn('2026-01-01', { showAlertBefore: true })).toBe(true)
    // The one call is the rejected one from before: after a "no" the store is not asked.
    expect(request).toHaveBeenCalledOnce()
    // Passes on the same day because neither the failure nor the dislike stored a date.
    expect(await askOn('2026-01-01')).toBe(true)
  })
})

it('a bug report shows names and stacks as text', async () => {
  const compose = vi.spyOn(mail, 'compose')
  const error = Object.assign(new Error(), { name: '<Name>', stack: 'at <anonymous> & on' })
  await SupportMails.composeBugReportEmail({ error, screenName: '<img>' })
  const { body } = compose.mock.calls[0]![0]
  // Begins at the colon, so the check does not depend on the wording before the screen's name.
  expect(body).toContain(': &lt;img&gt; - &lt;Name&gt;')
  expect(body).toContain('at &lt;anonymous&gt; &amp; on')
})

it('names the address where no mail can be written', async () => {
  const told: (string | undefined)[] = []
  const stop = toastRequests.on('show', ({ description }) => told.push(description))
  vi.spyOn(mail, 'compose')
    .mockResolvedValueOnce('unavailable')
    .mockRejectedValueOnce(new Error('no program'))
    .mockResolvedValueOnce('cancelled')
  for (const _ of range(3)) await SupportMails.composeContactEmail()
  stop()
  // Two toasts for three tries: the missing mail program and the rejection bring one each, the
  // cancelled mail none.
  expect(told).toEqual(['help@gym.example', 'help@gym.example'])
})

it('neither address nor text can add to a mail link', async () => {
  const open = vi.spyOn(opener, 'open').mockResolvedValue()
  await sendEmail({ to: 'a@b.example?bcc=x', body: 'sets & reps' })
  // Encoded, the question mark and the ampersand stay part of the address and the body instead of
  // starting new fields of the link.
  expect(open).toHaveBeenCalledWith('mailto:a@b.example%3Fbcc%3Dx?body=sets%20%26%20reps')
})
