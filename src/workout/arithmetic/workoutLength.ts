import type { CurrentWorkout } from '../state/types'

type Timed = Pick<
  CurrentWorkout,
  'id' | 'startedAt' | 'movedFrom' | 'loggedAt' | 'pausedFor' | 'durationInMinutes'
>

export const LONGEST_HOURS = 12
const HOUR = 3_600_000

/** A workout that is moved to an earlier time has not become longer by it. */
export const runningSince = ({ startedAt, movedFrom }: Pick<Timed, 'startedAt' | 'movedFrom'>) =>
  Math.max(startedAt ?? 0, movedFrom ?? 0)

/** None when the clock has been put back since, and for a logged workout, which has ended. */
function elapsedMinutes(workout: Timed, now: number) {
  if (!workout.startedAt || workout.id) return 0
  const start = runningSince(workout)
  const lastSet = workout.loggedAt ?? 0
  // Whoever saves it the next morning has not trained all night.
  const end = lastSet > start && now - lastSet > HOUR ? lastSet : now
  return Math.max(0, end - start - (workout.pausedFor ?? 0)) / 60_000
}

/** A set is done now. Nobody rests for four hours: they have gone on, or begun at last, the next day. */
export function withSetAt<Workout extends Timed>(workout: Workout, now: number): Workout {
  const pause = now - Math.max(workout.loggedAt ?? 0, runningSince(workout))
  const pausedFor = (workout.pausedFor ?? 0) + (pause > 4 * HOUR ? pause : 0)
  return { ...workout, loggedAt: now, pausedFor }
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
