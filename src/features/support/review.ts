/*
 * Decides whether to ask for a store review, asks, and remembers when it did. The checks run in
 * order: the store must be able to take a review, then sixty days must have passed unless the call
 * is forced, then the user may first be asked for an opinion. The date and the counter live in a
 * storage of their own and are written only after the store's request has succeeded.
 */
import dayjs from 'dayjs'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { dialogs } from '#/platform/dialogs'
import { storage } from '#/platform/storage'
import { storeReview } from '#/platform/storeReview'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { RemoteConfig } from '#/services/remoteConfig'

export const inAppReviewStorage = storage.instance('in-app-review')

const LAST_ASKED = 'last_displayed_ask_review_date_timestamp'
const COUNTER = 'ask_review_counter'
const DAYS_BETWEEN = 60

interface Options {
  /** However recently the user was asked. */
  force?: boolean
  /** Asks first whether the user likes the app, if the remote configuration wants that too. */
  showAlertBefore?: boolean
}

/** Never rejects. `alertShown`: the user saw the question or the store's prompt. */
export async function tryAskForReview(options: Options = {}): Promise<{ alertShown: boolean }> {
  try {
    // The await inside the try matters: without it a rejection would pass by the catch.
    return { alertShown: await askForReview(options) }
  } catch (failure) {
    errorReporter.capture(failure)
    return { alertShown: false }
  }
}

async function askForReview({ force, showAlertBefore }: Options) {
  const lastAsked = inAppReviewStorage.getNumber(LAST_ASKED)
  const counter = inAppReviewStorage.getNumber(COUNTER) ?? 0
  const date = lastAsked ? dayjs(lastAsked).locale('en').format('YYYY-MM-DD') : 'never'
  const log = (message: string) =>
    logger.log(`${message}. Last displayed ask review date: ${date}. Counter: ${counter}`)
  // Logs why nothing was asked and gives the false that becomes `alertShown`.
  const leaveOut = (reason: string) => {
    log(reason)
    return false
  }

  if (!(await storeReview.hasAction())) return leaveOut('In app review has no action')
  if (!(await storeReview.isAvailable())) return leaveOut('In app review is not available')
  // Asked on 1 January at 12:00, the user is due again after 2 March at 12:00 in a year without a
  // leap day. Without a stored date the user is due at once.
  const isDue = !lastAsked || dayjs(lastAsked).add(DAYS_BETWEEN, 'day').isBefore(Date.now())
  if (!force && !isDue) return leaveOut('In app review should not appear')
  log(force ? 'Requested in app review (forced)' : 'Requested in app review')

  const asksFirst = showAlertBefore && RemoteConfig.show_alert_before_ask_for_review
  // A "no" still counts as shown, since the user saw the question. It stores no date, so it does
  // not start the sixty days.
  if (asksFirst && !(await likesTheApp())) return true
  await storeReview.request()
  // Reached only if the request did not throw, so a failed one leaves the user due.
  inAppReviewStorage.set(LAST_ASKED, Date.now())
  inAppReviewStorage.set(COUNTER, counter + 1)
  analytics.logEvent('ask_review_shown', { counter: counter + 1 })
  return true
}

function likesTheApp() {
  return new Promise<boolean>((resolve) => {
    // Called while the buttons are built, it returns the handler that later logs the answer and
    // settles the promise.
    const answer = (likesIt: boolean) => () => {
      analytics.logEvent(likesIt ? 'user_like_app' : 'user_does_not_like_app')
      resolve(likesIt)
    }
    dialogs.alert(i18n.t('alerts.do_you_like_this_app'), undefined, [
      { text: i18n.t('common.button.no'), style: 'cancel', onPress: answer(false) },
      { text: i18n.t('common.button.yes'), onPress: answer(true) },
    ])
  })
}
