import { app } from '#/platform/app'
import { isolate } from '#/utils/texts'

/** Before a line whose first word may be Latin: an Arabic line would turn around by it. */
export const lineStart = () => (app.isRTL() ? '\u200f' : '')

/** What somebody wrote, within a line of the app. */
export const quoted = (text: string) => isolate(text, app.isRTL())
