/*
 * Builds a workout that tests one-repetition maximums. Each given result becomes an exercise with
 * the same ladder of sets, whose weights are shares of the expected maximum. The newest logged row
 * of the exercise adds the last results, but the goals don't depend on it.
 */
import type { SetType } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { randomId } from '#/utils/ids'
import { roundTo, roundToStep } from '../arithmetic/numbers'
import { KILOGRAM } from '../arithmetic/units'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { shareOfRepMax } from '../plans/planUtils'
import { createRow, createSet, emptyGoal } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout } from '../state/types'
import { surroundings } from '../surroundings'
import { keepKnownRows, loadExercises } from './knownRows'
import { lastRow } from './loggedRows'
import { lastResult } from './setAims'

/**
 * The whole result is spread into its row, and shareOfRepMax is given that row.
 */
export interface RepMaxTestResult {
  exerciseId: string
  reps: number
  weight: number
  /** Kilograms. */
  oneRepMax: number
}

/** Towards the expected maximum. The rest before each set is half a minute longer than the last. */
const testSets: { type: SetType; reps: number; share: number }[] = [
  { type: 'WARM_UP', reps: 8, share: 0.3 },
  { type: 'WARM_UP', reps: 6, share: 0.4 },
  { type: 'WARM_UP', reps: 4, share: 0.5 },
  { type: 'WARM_UP', reps: 2, share: 0.6 },
  { type: 'WARM_UP', reps: 1, share: 0.7 },
  { type: 'WARM_UP', reps: 1, share: 0.8 },
  { type: 'NORMAL', reps: 1, share: 0.9 },
  { type: 'NORMAL', reps: 1, share: 0.96 },
  { type: 'NORMAL', reps: 1, share: 1 },
]

export async function createRepMaxWorkout(
  results: readonly RepMaxTestResult[],
): Promise<CurrentWorkout> {
  // Each result stands alone, numbered from 1 and outside any superset, as keepKnownRows needs
  // these fields to renumber the rows.
  const rows = results.map((result, index) => ({
    ...result,
    sequence: index + 1,
    isSuperset: false,
  }))
  const exercises = await loadExercises(rows)
  const { history } = useWorkoutLogStore.getState()
  const { oldMapping } = useExerciseStore.getState()
  const isPounds = useUserStore.getState().user.weightUnit === 'LB'
  const bodyWeight = surroundings.bodyWeight()
  // Takes kilograms. Unless the user has pounds, one decimal is kept: 61.23 becomes 61.2.
  const round = (kg: number) => (isPounds ? roundToStep(kg, KILOGRAM) : roundTo(kg, 1))
  return {
    ...emptyWorkout,
    name: '1RM TEST',
    startedAt: Date.now(),
    exercises: keepKnownRows(rows, exercises).map((row) => {
      // Undefined for an exercise that was never logged; the sets then have goals but no last
      // results.
      const last = lastRow(history, row.exerciseId, oldMapping)
      // The rests run from 60 seconds at index 0 to 60 + 8 × 30 = 300 seconds at index 8. Shares
      // are passed on as percentages, 0.96 as 96. For the last results testSets also serves as the
      // list of today's set types.
      return {
        ...createRow(randomId, { ...row, metric: 'ONE_REP_MAX', units: row.exercise.units }),
        goalDateTime: last?.workout.startedAt,
        sets: testSets.map(({ type, reps, share }, index) => ({
          ...createSet(randomId, index + 1),
          type,
          timer: 60_000 + index * 30_000,
          goal: {
            ...emptyGoal(),
            reps: String(reps),
            weight: String(
              round(shareOfRepMax(row, share * 100, { exercise: row.exercise, bodyWeight })),
            ),
          },
          prevResult: lastResult(last?.row, testSets, index),
        })),
      }
    }),
  }
}
