/*
 * Opens the system's mail composer and translates its closing status into an outcome. Saved drafts
 * and undetermined results both become "unknown".
 */
import { composeAsync, isAvailableAsync, MailComposerStatus } from 'expo-mail-composer'
import type { MailComposer, MailOutcome } from './types'

const outcomes: Record<MailComposerStatus, MailOutcome> = {
  [MailComposerStatus.SENT]: 'sent',
  [MailComposerStatus.CANCELLED]: 'cancelled',
  [MailComposerStatus.SAVED]: 'unknown',
  [MailComposerStatus.UNDETERMINED]: 'unknown',
}

export const mail: MailComposer = {
  async compose(message) {
    // Asked first, so that a device that can't compose gives an outcome, not a failure.
    if (!(await isAvailableAsync())) return 'unavailable'
    return outcomes[(await composeAsync(message)).status]
  },
}
