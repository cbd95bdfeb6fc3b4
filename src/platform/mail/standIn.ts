/*
 * Opens nothing and answers each mail with "unavailable".
 */
import type { MailComposer } from './types'

export const mail: MailComposer = {
  compose: () => Promise.resolve('unavailable'),
}
