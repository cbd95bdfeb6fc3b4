import type { CurrentWorkout } from '../state/types'

type Timed = Pick<CurrentWorkout, 'id' | 'startedAt' | 'movedFrom' | 'durationInMinutes'>

export const LONGEST_HOURS = 12

/** A workout that is moved to an earlier time has not become longer by it. */
export const runningSince = ({ startedAt, movedFrom }: Pick<Timed, 'startedAt' | 'movedFrom'>) =>
  Math.max(startedAt ?? 0, movedFrom ?? 0)

/** None when the clock has been put back since, and for a logged workout, which has ended. */
const elapsedMinutes = (workout: Timed, now: number) =>
  workout.startedAt && !workout.id ? Math.max(0, now - runningSince(workout)) / 60_000 : 0

/** As chosen, or else until now. */
export const minutesOf = (workout: Timed, now = Date.now()) =>
  workout.durationInMinutes || elapsedMinutes(workout, now)

export const isTooLong = (workout: Timed) => minutesOf(workout) > LONGEST_HOURS * 60

/** Choosing no time at all stops the clock now, unless the workout was left running. */
export function chosenMinutes(choice: number, workout: Timed) {
  const elapsed = elapsedMinutes(workout, Date.now())
  return choice === 0 && elapsed < LONGEST_HOURS * 60 ? elapsed : choice
}
