/*
 * Collects fixed values that the app shares, from birth date limits to weight steps.
 */
import { unitOfMeasure } from '#/api/unitOfMeasure'
import { EnvConfig } from './config'

/**
 * Read once on loading, so the birth date limits do not move while the app runs.
 */
const loadedAt = new Date()

function yearsAgo(years: number): Date {
  const date = new Date(loadedAt)
  // Changes the date in place, hence the copy above. From 29 February, a target year without that
  // day gives 1 March.
  date.setFullYear(date.getFullYear() - years)
  return date
}

export const Consts = {
  contact: EnvConfig.SUPPORT_EMAIL,
  appName: 'Trenvo',
  chatEventNames: {
    NEW_MESSAGE: 'new-message',
    UPDATE_MESSAGE: 'update-message',
  },
  user: {
    MIN_BIRTH_DATE: yearsAgo(100),
    MAX_BIRTH_DATE: yearsAgo(16),
  },
  regex: {
    USER_NAME_REGEX: /^[a-zA-Z0-9._]+$/,
    USER_NAME_MAX_LENGTH: 30,
    DISPLAY_NAME_MAX_LENGTH: 40,
  },
  keyboard: {
    /** By how much the plus and minus keys change a weight, in the user's own unit. */
    incrementButton: {
      step: { KG: 0.25, LB: 0.5 },
      barbell: { KG: 1.25, LB: 2.5 },
      dumbbell: { KG: 0.5, LB: 1 },
      machineAndOther: { KG: 1.25, LB: 2.5 },
    },
  },
  unitOfMeasure,
} as const
