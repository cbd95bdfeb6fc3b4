import type { CurrentWorkout } from '../state/types'

type Timed = Pick<CurrentWorkout, 'startedAt' | 'durationInMinutes'>

export const LONGEST_HOURS = 12

/** None when the clock has been put back since. */
const minutesSince = (startedAt: number | null) =>
  startedAt ? Math.max(0, Date.now() - startedAt) / 60_000 : 0

/** As chosen, or else until now. */
export const minutesOf = ({ durationInMinutes, startedAt }: Timed) =>
  durationInMinutes || minutesSince(startedAt)

export const isTooLong = (workout: Timed) => minutesOf(workout) > LONGEST_HOURS * 60

/** Choosing no time at all stops the clock now, unless the workout was left running. */
export function chosenMinutes(choice: number, { startedAt }: Timed) {
  const elapsed = minutesSince(startedAt)
  return choice === 0 && elapsed < LONGEST_HOURS * 60 ? elapsed : choice
}
