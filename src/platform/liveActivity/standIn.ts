/*
 * Resolves at once and shows nothing, for platforms or builds without the widgets module.
 */
import type { LiveActivity } from './types'

const nothing = () => Promise.resolve()

export const liveActivity: LiveActivity = { start: nothing, update: nothing, stop: nothing }
