import { app } from '#/platform/app'
import { isolate, leftToRight } from '#/utils/texts'

/** Before a line whose first word may be Latin: an Arabic line would turn around by it. */
export const lineStart = () => (app.isRTL() ? '\u200f' : '')

/** What somebody wrote, within a line of the app. */
export const quoted = (text: string) => isolate(text, app.isRTL())

/** For a line of the app that begins with somebody's name, which could turn it around. */
export const keepDirection = (line: string) => (app.isRTL() ? line : leftToRight(line))
