import { app } from '#/platform/app'

/** Before a line whose first word may be Latin: an Arabic line would turn around by it. */
export const lineStart = () => (app.isRTL() ? '\u200f' : '')

const ARABIC_OR_HEBREW = /[\u0590-\u08ff]/

/** What somebody wrote, within a line that may run the other way: its marks stay at its own end. */
export const quoted = (text: string) =>
  app.isRTL() || ARABIC_OR_HEBREW.test(text) ? `\u2068${text}\u2069` : text
