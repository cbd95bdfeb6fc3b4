/*
 * Plays through half a year of training and returns the routines, the workouts and the state of
 * the coach's plan. The visits to the gym are laid out first; the older ones go to the lifter's
 * routines in turn, the last eleven to the plan, and the home routine is added every other week.
 * Each workout passes through `perform`, which sets time and form, and `toContent`, which fills in
 * the sets. Performing a routine also changes it, so its workouts must run oldest first. One
 * random generator serves all of them, so changing the order of the calls changes the records.
 */
import type { WorkoutProgramExerciseDto, WorkoutProgramSessionDtoV2 } from '#/api/generated/plans'
import type { RoutineDto } from '#/api/generated/routines'
import type { WorkoutDto } from '#/api/generated/workouts'
import { distinctByKey, orderBy, range, sum } from '#/utils/lists'
import { isWeightUnit } from '#/workout/arithmetic/exerciseUnits'
import type { Day } from '../plans/plan'
import { toExercises } from '../rows'
import { minute, timeOf, weekCount } from './calendar'
import { gymDays, homeDay, samplePlan } from './program'
import { type Form, levelAt, performSets } from './sets'

interface Origin {
  now: number
  newId: () => string
  /** Under which `samplePlan` is stored. */
  planId: string
}

export interface SampleTraining {
  /** Those for the gym, then the one for home. */
  routines: RoutineDto[]
  /** Oldest first and as a device sends them: records are the backend's to find. */
  workouts: WorkoutDto[]
  planSession: WorkoutProgramSessionDtoV2
}

/**
 * Leaves 25 weeks of training, and so 75 visits to the gym.
 */
const holidayWeek = 9
/**
 * All before the plan begins in week 22, so only routines have easy weeks.
 */
const deloadWeeks = [5, 14, 21]

/** Three weeks and two days. */
const doneDays = samplePlan.blocks
  .flatMap((block) => block.weeks.flatMap((week) => week.days.map((day) => ({ block, week, day }))))
  .slice(0, 11)

/**
 * By the number of the visit to the gym, from 0; workouts at home don't count. Nine weeks of three
 * visits come before the holiday, so 27 is the first after it. The first 64 visits are the
 * lifter's own, which makes 74 the last day of the plan, a Bench Day. Moving the holiday or the
 * plan means renumbering these.
 */
const notes: Record<number, string> = {
  7: 'Slept badly, and everything felt heavy.',
  27: 'First session after the holiday. Took it easy.',
  49: 'New shoes. The last set moved faster than the first.',
  74: 'Paused every repetition on the chest, as Maja asked.',
}

/** Half a year of one lifter, up to yesterday. The same arguments give the same records. */
export function sampleTraining({ now, newId, planId }: Origin): SampleTraining {
  const start = timeOf(now, { week: 0, day: 0, hour: 9 })
  const routines = [...gymDays, homeDay].map((day) => toRoutine(day, newId(), start))
  const chance = seededChance()
  const weeks = range(weekCount).filter((week) => week !== holidayWeek)

  function perform(week: number, day: number, rows: WorkoutProgramExerciseDto[]) {
    // Between 17:00 and 18:40.
    const startedAt = timeOf(now, { week, day, hour: 17 }) + Math.round(chance() * 100) * minute
    // Gains come fastest at the beginning.
    const progress = ((week * 7 + day) / (weekCount * 7)) ** 0.85
    const form = { progress, isDeload: deloadWeeks.includes(week), chance }
    return { id: newId(), startedAt, ...toContent(rows, form, { startedAt, newId }) }
  }

  // Leaves the routine with the time and weights of this workout, so the last call decides what
  // the lifter finds in it.
  function performRoutine(week: number, day: number, routine: RoutineDto): WorkoutDto {
    const workout = perform(week, day, routine.exercises)
    routine.lastUsedAt = workout.startedAt
    takeWeights(routine, workout.workoutExercises)
    return { ...workout, name: routine.name, routineId: routine.id }
  }

  const visits = weeks.flatMap((week) => [1, 3, 6].map((day) => ({ week, day })))
  const ownWorkouts = visits
    .slice(0, -doneDays.length)
    .map(({ week, day }, index) => performRoutine(week, day, routines[index % gymDays.length]!))
    .map((workout, index) => ({ ...workout, notes: notes[index] }))
  // The latest visits and the first days of the plan are equally many, so one index serves both.
  // The plan starts on the second visit of week 22 and reaches its eleventh day yesterday.
  const planWorkouts = visits.slice(-doneDays.length).map(({ week, day }, index) => {
    const { name, exercises } = doneDays[index]!.day
    return {
      ...perform(week, day, exercises),
      name: `${samplePlan.name.en} - ${name}`,
      notes: notes[ownWorkouts.length + index],
      workoutPlanId: planId,
    }
  })
  // Day 4 is free of gym visits. The holiday is an odd week, too, so 12 workouts remain.
  const homeWorkouts = weeks
    .filter((week) => week % 2 === 1)
    .map((week) => performRoutine(week, 4, routines.at(-1)!))

  return {
    routines,
    workouts: orderBy([...ownWorkouts, ...planWorkouts, ...homeWorkouts], (it) => it.startedAt),
    planSession: toPlanSession(planWorkouts, { id: newId(), workoutPlanId: planId }),
  }
}

function toRoutine({ name, rows }: Day, id: string, createdAt: number): RoutineDto {
  return { id, createdAt, name, exercises: toExercises(rows) }
}

/** What was lifted is the target of the next time. */
function takeWeights({ exercises }: RoutineDto, done: WorkoutDto['workoutExercises']) {
  // `toContent` keeps the order of the rows, so places match. In an easy week the last set is
  // missing, and the one before it stands in.
  exercises.forEach(({ units, sets }, place) => {
    if (!isWeightUnit(units)) return
    const lifted = done[place]!.sets
    sets.forEach((set, index) => {
      set.weight = (lifted[index] ?? lifted.at(-1)!).weight
    })
  })
}

function toContent(
  rows: WorkoutProgramExerciseDto[],
  form: Form,
  { startedAt, newId }: { startedAt: number; newId: () => string },
) {
  const workoutExercises = rows.map((row) => ({
    ...row,
    id: newId(),
    sets: performSets(row, form).map((set) => ({ ...set, id: newId() })),
  }))
  const sets = workoutExercises.flatMap(({ sets }) => sets)
  // Adds 1.3 minutes of work to each set's rest: three sets with 3 minutes each make 12.9, rounded
  // to 13. The end of the workout, its `createdAt`, follows from this.
  const durationInMinutes = Math.round(sum(sets, ({ timer }) => timer / minute + 1.3))
  return {
    createdAt: startedAt + durationInMinutes * minute,
    durationInMinutes,
    workoutExercises,
    repMaxBestCount: 0,
    volumeBestCount: 0,
    weightBestCount: 0,
    repsBestCount: 0,
  }
}

/**
 * `workouts` must be those of `doneDays`, in the same order, since they are joined by index.
 */
function toPlanSession(
  workouts: WorkoutDto[],
  ids: { id: string; workoutPlanId: string },
): WorkoutProgramSessionDtoV2 {
  const createdAt = workouts[0]!.startedAt
  // Main lifts are those with an intensity in at least one set. They come back every week, hence
  // the `distinctByKey` below.
  const mainLifts = doneDays
    .flatMap(({ day }) => day.exercises)
    .filter(({ sets }) => sets.some(({ goalPercent }) => goalPercent))
  return {
    ...ids,
    createdAt,
    updatedAt: workouts.at(-1)!.createdAt,
    userId: '',
    planStatus: 'Active',
    progresses: distinctByKey(mainLifts, (row) => row.exerciseId).map(({ exerciseId }) => ({
      createdAt,
      exerciseId,
      weight: levelAt(exerciseId, 1).weight,
      reps: 7,
    })),
    workoutProgramDaySessions: doneDays.map(({ block, week, day }, index) => ({
      blockNumber: block.sequence,
      weekNumber: week.sequence,
      dayNumber: day.sequence,
      workoutProgramSessionId: ids.id,
      workoutId: workouts[index]!.id,
    })),
  }
}

/** Park and Miller's generator. */
function seededChance() {
  // Any start but 0 or a multiple of the modulus works, as those would give 0 forever. The
  // products stay below 2 ** 53, so they are exact. The first draw is about 0.046, which starts
  // the first workout at 17:05.
  let state = 2026
  return () => {
    state = (state * 48_271) % 2_147_483_647
    return state / 2_147_483_647
  }
}
