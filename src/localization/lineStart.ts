import { app } from '#/platform/app'

/** Before a line whose first word may be Latin: an Arabic line would turn around by it. */
export const lineStart = () => (app.isRTL() ? '\u200f' : '')
