/*
 * Builds HTML mails to the support address and hands them to the device's mail program. Each kind
 * of mail picks a subject and, for a bug report, its own body around a common block that describes
 * the device, the app and the user. Whatever goes wrong on the way is logged rather than thrown.
 * If no mail could be written, a toast names the address instead.
 */
import { useAuthStore } from '#/auth/authStore'
import { readableRoleSelector } from '#/auth/roles'
import { getCurrentUserId } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import type { TextKey } from '#/localization/translate'
import { device } from '#/platform/device'
import { mail } from '#/platform/mail'
import { updates } from '#/platform/updates'
import { Consts } from '#/services/constants'
import { Toast } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'

interface BugDetails {
  /**
   * Anything may be passed, but only an instance of Error adds the screen, name and stack to the
   * mail.
   */
  error?: unknown
  screenName?: string
}

const STACK_STYLE =
  "background-color: #f3f3f3; padding: 10px; font-size: 10px; font-family: 'Courier New', monospace;"

/** Each opens a mail to the support, with what it needs to know of the device. None rejects. */
export const SupportMails = {
  composeNewIdeaEmail: () => compose(i18n.t('information.have_an_idea_share_it')),
  composeAccountIssueEmail: () => compose(versioned('help.account_issue')),
  composeOtherSupportEmail: () => compose(versioned('help.other')),
  composeTranslationIssuesEmail: () => compose(versioned('help.translation_issue')),
  composeContactEmail: () => compose(undefined),
  composeBugReportEmail: (details: BugDetails = {}) =>
    compose(versioned('help.bug_report'), (block) => bugReport(details, block)),
}

const versioned = (key: TextKey) =>
  `${i18n.t(key)}; ${i18n.t('help.version')} ${device.build.appVersion}`

const belowRoomToWrite = (block: string) => `<br><br>${block}`

/**
 * `around` gets the finished device block and returns the whole body. By default it only puts two
 * empty lines above it for the user's text.
 */
async function compose(subject: string | undefined, around = belowRoomToWrite) {
  try {
    // Inside the try, so a failure while gathering the device's details also ends in the toast.
    const body = around(await deviceBlock())
    const outcome = await mail.compose({
      subject,
      recipients: [Consts.contact],
      body,
      isHtml: true,
    })
    if (outcome === 'sent') logger.info('Email sent')
    else logger.error('Email not sent', outcome)
    // A cancelled mail is logged but brings no toast, since the user did have a program to write
    // it.
    if (outcome === 'unavailable') tellAddress()
  } catch (failure) {
    logger.error('Error sending email', failure)
    tellAddress()
  }
}

/** The device has nothing that writes mails, but the user may have another one. */
const tellAddress = () => Toast.info({ text: i18n.t('help.contact'), description: Consts.contact })

async function deviceBlock() {
  const { model, systemVersion, buildNumber } = device.build
  // A label of "v12" becomes ".12", so build 345 is shown as "345.12". Without an installed update
  // only the build number remains.
  const update = (await updates.installed())?.label.replace('v', '.') ?? ''
  const role = readableRoleSelector(useAuthStore.getState())
  const lines = [
    `${model} (${systemVersion})`,
    `${Consts.appName} ${role} ${i18n.locale.toUpperCase()} (${buildNumber}${update})`,
    getCurrentUserId(),
  ]
  // The lines are escaped before they are joined, or the breaks between them would turn into text.
  return `<br><hr>${lines.map(escaped).join('<br>')}<br><hr>`
}

function bugReport({ error, screenName }: BugDetails, block: string) {
  const prompts = [i18n.t('help.describe_error'), i18n.t('help.comments_error')]
    .map((text) => `<p><i>${escaped(text)}</i></p>`)
    .join('')
  // Without an Error there is nothing to print, so the prompts are followed by room to write and
  // the device block.
  if (!(error instanceof Error)) return prompts + belowRoomToWrite(block)

  const place = screenName
    ? labelled(i18n.t('help.error_on_screen'), screenName)
    : i18n.t('help.application_error')
  // The names, texts and stack are escaped here, but the block is not: it arrives as finished
  // markup, and escaping it again would show its tags.
  return [
    `<!DOCTYPE html><html><body>${prompts}<hr>`,
    `<p><b>${escaped(error.name ? `${place} - ${error.name}` : place)}</b></p>`,
    `<p style="margin-top: 20px;"><b>${escaped(labelled(i18n.t('help.stack_trace')))}</b></p>`,
    `<pre style="${STACK_STYLE}">${escaped(error.stack ?? '')}</pre>`,
    `${block}</body></html>`,
  ].join('')
}

function escaped(text: string) {
  // The ampersand has to go first. Otherwise "<" would become "&lt;" and then "&amp;lt;", and the
  // reader would see the code instead of the sign.
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
}
