import type { CurrentWorkout } from '../state/types'

type Timed = Pick<
  CurrentWorkout,
  'id' | 'startedAt' | 'movedFrom' | 'loggedAt' | 'durationInMinutes'
>

export const LONGEST_HOURS = 12
export const LONGEST_PAUSE = 3_600_000

/** A workout that is moved to an earlier time has not become longer by it. */
export const runningSince = ({ startedAt, movedFrom }: Pick<Timed, 'startedAt' | 'movedFrom'>) =>
  Math.max(startedAt ?? 0, movedFrom ?? 0)

/** None when the clock has been put back since, and for a logged workout, which has ended. */
function elapsedMinutes(workout: Timed, now: number) {
  if (!workout.startedAt || workout.id) return 0
  const start = runningSince(workout)
  const lastSet = workout.loggedAt ?? 0
  // Whoever saves it the next morning has not trained all night.
  const end = lastSet > start && now - lastSet > LONGEST_PAUSE ? lastSet : now
  return Math.max(0, end - start) / 60_000
}

/** As chosen, or else until now or, after a long pause, until the last set. */
export const minutesOf = (workout: Timed, now = Date.now()) =>
  workout.durationInMinutes || elapsedMinutes(workout, now)

export const isTooLong = (workout: Timed) => minutesOf(workout) > LONGEST_HOURS * 60

/** Choosing no time at all stops the clock now, unless the workout was left running. */
export function chosenMinutes(choice: number, workout: Timed) {
  const elapsed = elapsedMinutes(workout, Date.now())
  return choice === 0 && elapsed < LONGEST_HOURS * 60 ? elapsed : choice
}
