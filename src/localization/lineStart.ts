import { app } from '#/platform/app'

/** Before a line whose first word may be Latin: an Arabic line would turn around by it. */
export const lineStart = () => (app.isRTL() ? '\u200f' : '')

/** What somebody wrote, in the middle of such a line: its marks stay at its own end. */
export const quoted = (text: string) => (app.isRTL() ? `\u2068${text}\u2069` : text)
