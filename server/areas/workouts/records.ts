import type { WorkoutDto } from '#/api/generated/workouts'
import { distinct, distinctByKey } from '#/utils/lists'
import { calculateVolume, recordWorth } from '#/workout/arithmetic/calculations'
import type { Context } from '../../context/context'
import { newestWeight } from '../body/weights'
import { findExercise, keptExerciseId, type StoredExercise } from '../exercises/exercises'
import { findWorkout, type StoredWorkout, saveWorkout } from './workouts'

type LoggedSet = [weight: number, reps: number]

interface Log {
  exerciseId: string
  startedAt: number
  workoutId: string
  sets: string
  best: string | null
  holders: string | null
}

/** The stretch of a user's history in which the logs of an exercise have changed. */
interface Change {
  userId: string
  exerciseId: string
  from: number
  /** The last workout at that time that is not concerned. */
  after?: string
  to: number
}

type Logged = Pick<Change, 'userId' | 'exerciseId'>

const always = { from: Number.MIN_SAFE_INTEGER, to: Number.MAX_SAFE_INTEGER }

/** How many logs are reviewed at once. */
const PAGE = 100

/** In the order of the measures: one-rep max, volume, weight, repetitions or time. */
const flags = ['isRepMaxBest', 'isVolumeBest', 'isWeightBest', 'isRepsBest'] as const
const counters = ['repMaxBestCount', 'volumeBestCount', 'weightBestCount', 'repsBestCount'] as const

/** Stores a new or a changed workout, and gives it back with its records marked. */
export function recordWorkout(context: Context, userId: string, workout: WorkoutDto): WorkoutDto {
  saveWorkout(context, userId, workout)
  context.doInTurns(reviewing(context, writeLogs(context, { userId, workout }), [workout.id]))
  return findWorkout(context.database, workout.id)!.workout
}

export function deleteWorkout(context: Context, { userId, workout }: StoredWorkout) {
  const changes = writeLogs(context, { userId, workout: { ...workout, workoutExercises: [] } })
  context.database.run`DELETE FROM workouts WHERE id = ${workout.id}`
  context.doInTurns(reviewing(context, changes))
}

/** Looks through everything that a user has logged. */
export function reviewUser(context: Context, userId: string) {
  reviewAll(context, loggedExercises(context, userId))
}

/** Sets with a share of the body's weight are worth something else after it has changed. */
export function reviewBodyWeight(context: Context, userId: string) {
  const isAffected = ({ exerciseId }: Logged) =>
    Boolean(findExercise(context.database, exerciseId)?.weightInvolvementPercent)
  reviewAll(context, loggedExercises(context, userId).filter(isAffected))
}

/** For everybody who has logged an exercise whose load counts differently now. */
export function reviewExercise(context: Context, exerciseId: string) {
  reviewAll(
    context,
    context.database.all<Logged>`
      SELECT DISTINCT userId, exerciseId FROM exerciseLogs WHERE exerciseId = ${exerciseId}`,
  )
}

/** After a merge: their logs stand under other exercises now. */
export function reindexExercises(context: Context, exerciseIds: string[]) {
  const logs = exerciseIds.flatMap(
    (id) => context.database.all<Log>`SELECT workoutId FROM exerciseLogs WHERE exerciseId = ${id}`,
  )
  context.doInTurns(reindexing(context, distinct(logs.map(({ workoutId }) => workoutId))))
}

function* reindexing(context: Context, workoutIds: string[]) {
  const changes: Change[] = []
  for (const id of workoutIds) {
    const stored = findWorkout(context.database, id)
    if (stored) changes.push(...writeLogs(context, stored))
    yield
  }
  yield* reviewingAll(
    context,
    distinctByKey(changes, ({ userId, exerciseId }) => userId + exerciseId),
  )
}

function loggedExercises({ database }: Context, userId: string): Logged[] {
  return database.all<Logged>`
    SELECT DISTINCT userId, exerciseId FROM exerciseLogs WHERE userId = ${userId}`
}

const reviewAll = (context: Context, exercises: Logged[]) =>
  context.doInTurns(reviewingAll(context, exercises))

function* reviewingAll(context: Context, exercises: Logged[]) {
  for (const { userId, exerciseId } of exercises) {
    yield* reviewing(context, [{ userId, exerciseId, ...always }])
    yield
  }
}

/** Brings the logs of one workout up to date, and tells where that changes the history. */
function writeLogs(context: Context, { userId, workout }: StoredWorkout): Change[] {
  const { database } = context
  const { id } = workout
  // The column takes whole milliseconds only.
  const startedAt = Math.trunc(workout.startedAt)
  const before = new Map(
    database.all<Log>`SELECT exerciseId, startedAt, sets FROM exerciseLogs WHERE workoutId = ${id}`.map(
      (log) => [log.exerciseId, log],
    ),
  )
  const after = Map.groupBy(setsOf(context, workout), ({ exerciseId }) => exerciseId)

  const changes: Change[] = []
  for (const exerciseId of new Set([...before.keys(), ...after.keys()])) {
    const old = before.get(exerciseId)
    const sets = after.get(exerciseId)?.map(({ set }): LoggedSet => [set.weight, set.reps])
    const text = sets && JSON.stringify(sets)
    if (old?.startedAt === startedAt && old.sets === text) continue
    if (old) {
      // The whole key: by exercise and workout alone, SQLite 3.54 goes through everybody's logs.
      database.run`DELETE FROM exerciseLogs WHERE userId = ${userId}
        AND exerciseId = ${exerciseId} AND startedAt = ${old.startedAt} AND workoutId = ${id}`
    }
    if (text) {
      database.run`INSERT INTO exerciseLogs (userId, exerciseId, startedAt, workoutId, sets)
        VALUES (${userId}, ${exerciseId}, ${startedAt}, ${id}, ${text})`
    }
    const times = [old?.startedAt ?? startedAt, startedAt]
    changes.push({ userId, exerciseId, from: Math.min(...times), to: Math.max(...times) })
  }
  return changes
}

/**
 * Finds the records anew in what has changed, and after it for as long as that makes a difference.
 * The workouts whose sets have won or lost one are marked, and those given.
 */
function* reviewing(context: Context, changes: Change[], workoutIds: string[] = []) {
  let [left, touched] = [changes, workoutIds]
  while (left.length + touched.length > 0) {
    const length = Math.ceil(PAGE / left.length)
    const pages = left.map((change) => reviewLogs(context, change, length))
    for (const id of distinct([...touched, ...pages.flatMap((page) => page.touched)]))
      markRecords(context, id)
    left = pages.flatMap(({ next }) => next ?? [])
    touched = []
    if (left.length > 0) yield
  }
}

/** Gives the workouts whose sets have won or lost a record, and the change that is left. */
function reviewLogs({ database }: Context, change: Change, length: number) {
  const { userId, exerciseId, from, after = '', to } = change
  const exercise = findExercise(database, exerciseId)
  const bodyWeight = newestWeight(database, userId)?.weight
  const earlier = database.get<Log>`SELECT best FROM exerciseLogs
    WHERE userId = ${userId} AND exerciseId = ${exerciseId}
      AND (startedAt, workoutId) <= (${from}, ${after})
    ORDER BY startedAt DESC, workoutId DESC LIMIT 1`
  // An update of the backend has changed what counts as a record.
  if (earlier?.best === null) return { touched: [], next: { ...change, from: always.from } }
  let best: number[] = JSON.parse(earlier?.best ?? '[0,0,0,0]')

  const touched: string[] = []
  const logs = database.all<Log>`SELECT * FROM exerciseLogs
    WHERE userId = ${userId} AND exerciseId = ${exerciseId}
      AND (startedAt, workoutId) > (${from}, ${after})
    ORDER BY startedAt, workoutId LIMIT ${length}`
  for (const log of logs) {
    const { startedAt, workoutId } = log
    const sets: LoggedSet[] = JSON.parse(log.sets)
    const found = findRecords(
      best,
      sets.map((set) => measure(set, exercise, bodyWeight)),
    )
    best = found.best
    const [bestText, holders] = [JSON.stringify(best), JSON.stringify(found.holders)]
    if (bestText !== log.best || holders !== log.holders) {
      database.run`UPDATE exerciseLogs SET best = ${bestText}, holders = ${holders}
        WHERE userId = ${userId} AND exerciseId = ${exerciseId}
          AND startedAt = ${startedAt} AND workoutId = ${workoutId}`
    }
    if (holders !== log.holders) touched.push(workoutId)
    if (bestText === log.best && startedAt > to) return { touched }
  }
  const last = logs[length - 1]
  return { touched, next: last && { ...change, from: last.startedAt, after: last.workoutId } }
}

function measure(
  [weight, reps]: LoggedSet,
  exercise: StoredExercise | undefined,
  bodyWeight: number | undefined,
): number[] {
  // Neither more assistance nor a weight that was typed and never lifted is an achievement.
  const isLifted = reps > 0 || exercise?.units.length === 1
  return [
    recordWorth({ weight, reps }, bodyWeight, exercise),
    calculateVolume({ weight, reps }, bodyWeight, exercise),
    isLifted && exercise?.weightType !== 'ASSISTED_WEIGHT' ? weight : 0,
    reps,
  ]
}

/** The first of the best sets holds the record, if it beats all that came before. */
function findRecords(before: number[], sets: number[][]) {
  const best = [...before]
  const holders: (number | null)[] = best.map(() => null)
  for (const [place, values] of sets.entries()) {
    for (const [index, value] of values.entries()) {
      if (value <= best[index]!) continue
      best[index] = value
      holders[index] = place
    }
  }
  return { best, holders }
}

/** Writes a workout's records, as its logs name them, into the workout itself. */
function markRecords(context: Context, workoutId: string) {
  const { database } = context
  const { userId, workout } = findWorkout(database, workoutId)!
  const logs = database.all<Log>`
    SELECT exerciseId, holders FROM exerciseLogs WHERE workoutId = ${workoutId}`
  const holders = new Map<string, (number | null)[]>(
    logs.map((log) => [log.exerciseId, JSON.parse(log.holders ?? '[]')]),
  )
  for (const counter of counters) workout[counter] = 0
  for (const { exerciseId, place, set } of setsOf(context, workout)) {
    for (const [index, flag] of flags.entries()) {
      set[flag] = holders.get(exerciseId)?.[index] === place
      if (set[flag]) workout[counters[index]!] += 1
    }
  }
  saveWorkout(context, userId, workout)
}

/** Every set with the exercise that it counts for, and its place among that exercise's sets. */
function setsOf({ database }: Context, workout: WorkoutDto) {
  const counts = new Map<string, number>()
  return workout.workoutExercises.flatMap((row) => {
    const exerciseId = keptExerciseId(database, row.exerciseId)
    return row.sets.map((set) => {
      const place = counts.get(exerciseId) ?? 0
      counts.set(exerciseId, place + 1)
      return { exerciseId, place, set }
    })
  })
}
