import { randomId } from '#/utils/ids'
import { readNumber } from '#/workout/arithmetic/numbers'
import { renumber } from '#/workout/arithmetic/supersets'
import type {
  WorkoutPlanDraftDay as Day,
  WorkoutPlanDraftExercise,
  WorkoutPlanDraftSet,
} from '#/workout/plans/draft'
import { removeEmptyRows } from '#/workout/rows/removeRows'
import type { CurrentWorkout, WorkoutSetState } from '#/workout/state/types'

/** A day before it has a place in a plan. */
export type DayContent = Pick<Day, 'name' | 'exercises'>

/** A day of the draft, or a workout that was built from a log or a routine. */
export type DayTemplate = DayContent | Pick<CurrentWorkout, 'name' | 'exercises'>

/** A copy with fresh keys throughout. Its plan gives it its sequence. */
export const newDay = ({ name, exercises }: DayContent): Day => ({
  key: randomId(),
  sequence: 0,
  name: name ?? null,
  exercises: exercises.map((exercise) => ({
    ...exercise,
    key: randomId(),
    sets: exercise.sets.map((set) => ({ ...set, key: randomId() })),
  })),
})

/** Leaves out the exercises for which the generator was given no set. */
export function generatedDay(unit: DayContent): Day {
  const day = newDay(unit)
  removeEmptyRows(day.exercises)
  renumber(day.exercises)
  return day
}

/** Notes stay behind. */
export function dayFromTemplate(template: DayTemplate): Day {
  const exercises = template.exercises.map((row): WorkoutPlanDraftExercise => {
    const { key, exerciseId, metric, sequence, isSuperset, supersetStarts, units } = row
    const sets = row.sets.map((set) => ('goal' in set ? plannedFrom(set) : set))
    return { key, exerciseId, metric, sequence, isSuperset, supersetStarts, units, sets }
  })
  return newDay({ name: template.name, exercises })
}

function plannedFrom(set: WorkoutSetState): WorkoutPlanDraftSet {
  const { key, sequence, type, tempo, goal, timer } = set
  const bound = (text: string | null | undefined) => (text ? readNumber(text) : undefined)
  return {
    key,
    sequence,
    type,
    tempo,
    minReps: bound(goal?.minReps || goal?.reps),
    maxReps: bound(goal?.maxReps || goal?.reps),
    minRestTimeMs: timer ?? undefined,
  }
}
