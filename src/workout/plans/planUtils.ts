import type {
  ExerciseDto,
  WeightUnit,
  WorkoutExerciseDto,
  WorkoutPlanProgressDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
  WorkoutProgramExerciseDto,
  WorkoutProgramSessionDtoV2,
} from '#/api'
import { distinct, range } from '#/utils/lists'
import { isTimeExercise, isWeightType } from '../arithmetic/exerciseUnits'
import { convertIntensity } from '../arithmetic/intensityScales'
import { roundToStep } from '../arithmetic/numbers'
import { applyWeightInvolvement, calcRepMax } from '../arithmetic/repMax'
import { calculateWeightRPE } from '../arithmetic/rpeChart'
import { renumber, repairSupersets } from '../arithmetic/supersets'
import { weightStep } from '../arithmetic/units'
import { ofSameKind } from '../creation/setAims'
import { ExerciseUtils } from './exerciseUtils'
import { partnerOf } from './planComparison'
import { planExercises } from './planDays'

type Intensity = number | null | undefined

const hasIntensity = ({ sets }: WorkoutProgramExerciseDto) =>
  sets.some(({ goalPercent }) => goalPercent !== null && goalPercent !== undefined)

/** Whether the plan works out weights from the user's results. */
export function requiresIntensity(plan: WorkoutProgramDto): boolean {
  return Boolean(plan.loadIndicator) && planExercises(plan).some(hasIntensity)
}

/** The exercises of a day whose weights can't be proposed yet, for want of a baseline. */
export function getExercisesForRequiredProgresses(
  { workout }: { workout: WorkoutProgramDayDto },
  progresses: readonly { exerciseId: string }[],
): string[] {
  return workout.exercises
    .filter(hasIntensity)
    .map(({ exerciseId }) => exerciseId)
    .filter((id) => !progresses.some(({ exerciseId }) => exerciseId === id))
}

/** The exercises whose weights a run of the plan works out from a baseline that it has. */
export function exercisesWithBaseline(
  plan: WorkoutProgramDto,
  { progresses }: Pick<WorkoutProgramSessionDtoV2, 'progresses'>,
): string[] {
  const planned = planExercises(plan).filter(hasIntensity)
  return distinct(planned.map(({ exerciseId }) => exerciseId)).filter((id) =>
    progresses.some(({ exerciseId }) => exerciseId === id),
  )
}

/** The effort that a planned set asks for, where the plan states it as such. */
export function getRPE(
  { loadIndicator }: Pick<WorkoutProgramDto, 'loadIndicator'>,
  goalPercent: Intensity,
): number | null {
  if (loadIndicator === 'ONE_RM') return null
  return convertIntensity({ from: loadIndicator, to: 'RPE', value: goalPercent })
}

type Result = Pick<WorkoutPlanProgressDto, 'weight' | 'reps'>

interface Lift {
  exercise?: ExerciseDto
  /** Of whoever trains. */
  bodyWeight?: number
}

const loadOf = (typed: number, { exercise, bodyWeight }: Lift) =>
  applyWeightInvolvement(exercise, bodyWeight, typed)

/** The weight to type for a load of which the body may bring a part. */
function weightBesideBody(load: number, lift: Lift) {
  const { exercise } = lift
  if (exercise && !isWeightType(exercise)) return 0
  const added = load - loadOf(0, lift)
  return Math.max(0, exercise?.weightType === 'ASSISTED_WEIGHT' ? -added : added)
}

/** The weight to type for a share of the estimated one-rep max. */
export function shareOfRepMax({ weight, reps }: Result, percent: number, lift: Lift) {
  const isSkipped = !weight && !reps
  if (isSkipped) return 0
  // A time doesn't say how often it was lifted.
  const count = lift.exercise && isTimeExercise(lift.exercise) ? 1 : reps || 1
  return weightBesideBody((calcRepMax(loadOf(weight, lift), count) * percent) / 100, lift)
}

/** Kilograms; null when the plan's intensity stands for no weight. */
export function calculateProposedGoalWeight(
  plan: Pick<WorkoutProgramDto, 'loadIndicator'>,
  progress: Result | undefined,
  target: { intensityValue: Intensity; reps: number; additionalWeight?: number | null },
  unit?: WeightUnit,
  lift: Lift = {},
): number | null {
  if (!progress) return 0
  if (plan.loadIndicator === 'ONE_RM') {
    if (!target.intensityValue) return null
    const share = shareOfRepMax(progress, target.intensityValue, lift)
    return roundToStep(share + (target.additionalWeight ?? 0), weightStep(unit) / 2)
  }
  const load = calculateWeightRPE({
    weight: loadOf(progress.weight, lift),
    reps: progress.reps,
    rpe: 10,
    targetReps: target.reps,
    targetRPE: getRPE(plan, target.intensityValue),
    minIncrement: weightStep(unit),
  })
  return load === null ? null : roundToStep(weightBesideBody(load, lift), weightStep(unit))
}

/** A row of an earlier log. */
export interface LastRow extends WorkoutExerciseDto {
  /** How many sets of the exercise were left undone. */
  undone?: number
}

export interface AdaptedRow extends WorkoutProgramExerciseDto {
  /** The exercise that the plan has in its place. */
  plannedId?: string
}

/**
 * The day as it was done last time: with the exercises and the numbers of sets of that log. If that
 * tells what was `undone`, whatever else it lacks was taken out on purpose.
 */
export function modifyProgramDay(
  day: WorkoutProgramDayDto,
  log: readonly LastRow[],
  exercises: Readonly<Record<string, ExerciseDto>>,
  undone?: readonly string[] | null,
): { exercises: AdaptedRow[] } {
  const partners = day.exercises.map((_, place) => partnerOf(day.exercises, place, log))
  const unmatched = new Set(log.filter((row) => !partners.includes(row)))

  const isPlanned = (id: string) => day.exercises.some(({ exerciseId }) => exerciseId === id)
  // Another exercise that was undone may have been in the place of any.
  const isTold = undone?.every(isPlanned) ?? false
  const rows: AdaptedRow[] = day.exercises.flatMap((row, place) => {
    const isSimilar = ({ exerciseId }: WorkoutExerciseDto) =>
      ExerciseUtils.isSimilarExercise(exercises[row.exerciseId], exercises[exerciseId])
    const partner = partners[place] ?? [...unmatched].find(isSimilar)
    if (!partner) return isTold && !undone?.includes(row.exerciseId) ? [] : { ...row }
    unmatched.delete(partner)
    return { ...resize(row, partner), plannedId: partners[place] ? undefined : row.exerciseId }
  })

  for (const row of unmatched) {
    const exercise = exercises[row.exerciseId]
    if (!exercise) continue
    const undoneSets = range(row.undone ?? 0).flatMap(() => row.sets.slice(-1))
    const sets = [...row.sets, ...undoneSets].map((set, index) => ({
      ...set,
      sequence: index + 1,
      minRestTimeMs: set.timer,
    }))
    const added = { ...row, units: exercise.units, notes: row.notes ?? '', sets }
    rows.splice(log.indexOf(row), 0, added)
  }
  // An added exercise may stand in the middle of a superset.
  repairSupersets(rows)
  renumber(rows)
  return { ...day, exercises: rows }
}

/** What the plan asks of working sets it doesn't ask of a warm-up or a drop set. */
const NO_AIMS = { minReps: null, maxReps: null, goalPercent: null, additionalWeight: null }

/** Sets that the plan doesn't know come first, and ask for what its first one of their kind does. */
function resize(
  row: WorkoutProgramExerciseDto,
  { exerciseId, sets, undone }: LastRow,
): WorkoutProgramExerciseDto {
  // The log doesn't tell which they were.
  if (undone && sets.length < row.sets.length) {
    return { ...row, exerciseId, sets: row.sets.slice(0, sets.length + undone) }
  }
  return {
    ...row,
    exerciseId,
    sets: sets.map(({ type }, index) => {
      const { place, same } = ofSameKind(sets, index, row.sets)
      const added = Math.max(0, ofSameKind(sets, index, sets).same.length - same.length)
      const planned = same[Math.max(0, place - added)] ?? { ...row.sets[0], ...NO_AIMS }
      return { ...planned, sequence: index + 1, type }
    }),
  }
}
