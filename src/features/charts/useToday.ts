import { useByTheMinute } from '#/services/useByTheMinute'
import { getDateWithoutTime } from '#/utils/dates'

const midnight = () => getDateWithoutTime(new Date()).getTime()

/** The start of this day, for a tab that stays open for days. */
export const useToday = () => useByTheMinute(midnight)
