/*
 * Builds the current workout from one day of a training plan. The day's rows, adapted to the last
 * log if the user goes on with that, are matched with logged rows, and buildRow turns each into an
 * exercise with goals, timers and last results. A row whose plannedId leads to a loaded exercise
 * is built a second time for that exercise, and the result is kept beside the first as asked.
 */
import type {
  ExerciseDto,
  WorkoutPlanProgressDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
  WorkoutProgramExerciseDto,
  WorkoutProgramSessionDtoV2,
  WorkoutProgramSetDto,
} from '#/api'
import { useUserStore } from '#/auth/userStore'
import { getLocalizedValue } from '#/localization/localized'
import { randomId } from '#/utils/ids'
import { differInUnits, maybeItsWrongUnits } from '../arithmetic/exerciseUnits'
import { roundTo } from '../arithmetic/numbers'
import { partnerOf } from '../plans/planComparison'
import { getWorkoutName } from '../plans/planTexts'
import {
  type AdaptedRow,
  calculateProposedGoalWeight,
  getRPE,
  type LastRow,
  modifyProgramDay,
} from '../plans/planUtils'
import { createRow, createSet, emptyGoal, textOf } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout, WorkoutExerciseState, WorkoutSetGoal } from '../state/types'
import { keepKnownRows, loadExercises } from './knownRows'
import { lastResult, withAims } from './setAims'

type DatedRow = LastRow & { startedAt: number }

/**
 * The rows in workoutExercises can also reshape the day, while previousExercises only lend their
 * results.
 */
interface PlanDay {
  /** Rows of earlier logs, each with the start of its log. */
  workoutExercises: DatedRow[]
  /** For exercises that these lack. */
  previousExercises?: DatedRow[]
  workoutPlan: WorkoutProgramDto
  nextWorkoutDay: WorkoutProgramDayDto
  session: WorkoutProgramSessionDtoV2
  /** The user goes on with the last log instead of the plan. */
  updateSetsAndExercises: boolean
  /** Of that log. */
  undone?: readonly string[] | null
  /** Of whoever trains. */
  bodyWeight?: number
}

export async function createWorkoutFromPlan(planDay: PlanDay): Promise<CurrentWorkout> {
  const { workoutExercises, previousExercises = [], workoutPlan, nextWorkoutDay } = planDay
  // The logged rows are loaded as well, because modifyProgramDay works with both lists.
  const exercises = await loadExercises([...nextWorkoutDay.exercises, ...workoutExercises])
  const day = planDay.updateSetsAndExercises
    ? modifyProgramDay(nextWorkoutDay, workoutExercises, exercises, planDay.undone)
    : nextWorkoutDay

  return {
    ...emptyWorkout,
    name: `${getLocalizedValue(workoutPlan.name) ?? ''} - ${getWorkoutName(nextWorkoutDay)}`,
    startedAt: Date.now(),
    workoutPlanId: workoutPlan.id,
    exercises: keepKnownRows<AdaptedRow>(day.exercises, exercises).map((row, position, rows) => {
      // A partner among previousExercises counts only if workoutExercises have none.
      const log =
        partnerOf(rows, position, workoutExercises) ?? partnerOf(rows, position, previousExercises)
      const built = buildRow(planDay, row, log)
      const exercise = exercises[row.plannedId ?? '']
      // With no planned exercise among the loaded ones, the row is complete as built.
      if (!exercise) return built
      // The row's own sets stay; only the exercise is exchanged.
      const planned = { ...row, exerciseId: exercise.id, exercise }
      // The planned row is matched as a list of its own, so the other rows of the day have no part
      // in it.
      const asked = buildRow(planDay, planned, partnerOf([planned], 0, previousExercises))
      // Both versions of a set share one key. This counts on equal numbers of sets, which holds as
      // both are built from the same row.sets.
      const sets = asked.sets.map((set, index) => ({ ...set, key: built.sets[index]!.key }))
      return { ...built, asked: { ...asked, sets } }
    }),
  }
}

function buildRow(
  { workoutPlan, session, bodyWeight }: PlanDay,
  row: WorkoutProgramExerciseDto & { exercise: ExerciseDto },
  log: DatedRow | undefined,
): WorkoutExerciseState {
  // Stays undefined if the session has no progress for this exercise; weightGoal passes that on.
  const progress = session.progresses.find(({ exerciseId }) => exerciseId === row.exerciseId)
  const { units } = row.exercise
  const hasWrongUnits = maybeItsWrongUnits(units, row.sets[0])
  // Differing units empty the repetitions altogether, whereas hasWrongUnits drops the metric and a
  // range but keeps a single number.
  const hasOtherUnits = differInUnits(row.units, units)
  return withAims({
    ...createRow(randomId, row),
    units,
    metric: hasWrongUnits ? 'NOT_SET' : (log?.metric ?? row.metric),
    // Empty notes would open an empty field.
    notes: row.notes || log?.notes || undefined,
    goalDateTime: log?.startedAt,
    sets: row.sets.map((set, index) => ({
      ...createSet(randomId, index + 1),
      type: set.type,
      tempo: set.tempo,
      rpe: getRPE(workoutPlan, set.goalPercent),
      timer: set.minRestTimeMs ?? set.maxRestTimeMs,
      goal: {
        ...emptyGoal(),
        ...repsGoal(hasOtherUnits ? {} : set, hasWrongUnits),
        weight: weightGoal(workoutPlan, progress, set, { exercise: row.exercise, bodyWeight }),
        minTimer: set.minRestTimeMs,
        maxTimer: set.maxRestTimeMs,
      },
      prevResult: lastResult(log, row.sets, index),
    })),
  })
}

/** One number, or a range whose ends differ. */
function repsGoal(
  { minReps, maxReps }: Partial<WorkoutProgramSetDto>,
  hasWrongUnits: boolean,
): Pick<WorkoutSetGoal, 'reps' | 'minReps' | 'maxReps'> {
  const min = textOf(minReps)
  const max = textOf(maxReps)
  // For example, 8 to 8 gives the target 8, and a lone maximum of 12 gives 12. With 8 to 12 there
  // is no target and the range stays; a lone minimum of 8 becomes a range without an upper end.
  const target = min === null || max === null || min === max ? max : null
  const hasRange = target === null && !hasWrongUnits
  return { reps: target, minReps: hasRange ? min : null, maxReps: hasRange ? max : null }
}

function weightGoal(
  plan: WorkoutProgramDto,
  progress: WorkoutPlanProgressDto | undefined,
  { goalPercent, minReps, maxReps, additionalWeight }: WorkoutProgramSetDto,
  lift: { exercise: ExerciseDto; bodyWeight?: number },
): string | null {
  // A range is weighed by its lower end: 8 to 12 repetitions count as 8.
  const target = { intensityValue: goalPercent, reps: minReps ?? maxReps ?? 0 }
  const unit = useUserStore.getState().user.weightUnit
  // Without a proposal the additional weight stands alone: 0 + 2.5 asks for 2.5.
  const planned = calculateProposedGoalWeight(plan, progress, target, unit, lift) ?? 0
  // Rounding comes before the check for 0, so a tiny remainder of the addition counts as no
  // weight, and the set gets no weight goal instead of "0".
  return textOf(roundTo(planned + (additionalWeight ?? 0), 4) || null)
}
