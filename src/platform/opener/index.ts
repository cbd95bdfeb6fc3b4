/*
 * Opens addresses through the system. Texts and calls become links that go through `open`, where
 * each failure turns into the same error, while the yes-or-no questions answer false.
 */
import { canOpenURL, openSettings, openURL } from 'expo-linking'
import { isIOS } from '#/platform/flags'
import { smsLink } from './smsLink'
import { cannotOpen } from './standIn'
import type { Opener } from './types'

export const opener: Opener = {
  canOpen: (url) => canOpenURL(url).catch(() => false),
  open: (url) => openURL(url).then(() => {}, cannotOpen),
  sms: (to, body) => opener.open(smsLink(to, body, isIOS ? '&' : '?')),
  call: (to) => opener.open(`tel:${to}`),
  openSettings: () =>
    openSettings().then(
      () => true,
      () => false,
    ),
}
