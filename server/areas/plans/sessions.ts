import type {
  WorkoutPlanDaySessionDto,
  WorkoutPlanProgressDto,
  WorkoutProgramDto,
  WorkoutProgramSessionDtoV2,
} from '#/api/generated/plans'
import { distinctByKey } from '#/utils/lists'
import { isEqualWith } from '#/utils/records'
import type { Context } from '../../context/context'
import type { Events } from '../../context/events'
import type { Database } from '../../database/database'
import { StoredList } from '../../sync/storedList'
import { keyOf } from './dayKeys'
import { findPlan } from './plans'

interface Row {
  userId: string
  body: string
}

export function findSession(
  database: Database,
  id: string,
): WorkoutProgramSessionDtoV2 | undefined {
  const row = database.get<Row>`SELECT userId, body FROM planSessions WHERE id = ${id}`
  return row && toSession(row)
}

/** Newest first. */
export function sessionsOf(database: Database, userId: string): StoredList {
  const rows = database.all<{ id: string }>`SELECT id FROM planSessions WHERE userId = ${userId}
    ORDER BY createdAt DESC, rowid DESC`
  return new StoredList(rows, (id) => findSession(database, id))
}

export function saveSession(
  { database }: Context,
  session: WorkoutProgramSessionDtoV2,
): WorkoutProgramSessionDtoV2 {
  const { id, userId } = session
  // More than a device can send back is no plan's.
  const days = session.workoutProgramDaySessions.slice(0, 10_000)
  const saved = {
    ...session,
    progresses: session.progresses.slice(0, 1000),
    // The id can be another one than the device has written into the days.
    workoutProgramDaySessions: days.map((day) => ({ ...day, workoutProgramSessionId: id })),
  }
  database.run`INSERT INTO planSessions (id, userId, body)
    VALUES (${id}, ${userId}, ${JSON.stringify(saved)})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
  return saved
}

/**
 * Days and baselines are only ever added, so one that is missing was added on another device. The
 * first baseline stays, for the weights of the whole run are shares of it, unless a device that knows
 * it has put a corrected one before it.
 */
export function withEarlierWork(
  sent: WorkoutProgramSessionDtoV2,
  stored: WorkoutProgramSessionDtoV2 | undefined,
): WorkoutProgramSessionDtoV2 {
  if (!stored) return sent
  const own = Map.groupBy(sent.progresses, ({ exerciseId }) => exerciseId)
  const isUnknown = (baseline: WorkoutPlanProgressDto) =>
    !own.get(baseline.exerciseId)?.some((known) => isEqualWith(known, baseline))
  return {
    ...sent,
    progresses: distinctByKey(
      [...stored.progresses.filter(isUnknown), ...sent.progresses],
      ({ exerciseId }) => exerciseId,
    ),
    // The stored ones first: an edit of the plan may have renumbered them behind the device's back.
    workoutProgramDaySessions: distinctByKey(
      [
        ...sent.workoutProgramDaySessions.filter(isReopened),
        ...stored.workoutProgramDaySessions,
        ...sent.workoutProgramDaySessions,
      ],
      ({ workoutId }) => workoutId,
    ),
  }
}

/** No day has these. */
const REMOVED = { blockNumber: 0, weekNumber: 0, dayNumber: 0 }

/** The workout was deleted. A day that was only taken out of the plan keeps its key. */
const isReopened = ({ dayNumber, dayKey }: WorkoutPlanDaySessionDto) => !dayNumber && !dayKey

type Plan = Pick<WorkoutProgramDto, 'id' | 'blocks'>

/** The numbers of each day, by its key. A day without a key goes by its number. */
const numberedDays = ({ blocks }: Plan) =>
  blocks.flatMap(({ sequence: blockNumber, weeks }) =>
    weeks.flatMap(({ sequence: weekNumber, days }) =>
      days.map((day) => {
        return [keyOf(day), { blockNumber, weekNumber, dayNumber: day.sequence }] as const
      }),
    ),
  )

/** Gives done days their numbers in `plan`. Those without a key bear numbers of `before`. */
function renumbering(plan: Plan, before = plan) {
  const keys = new Map(numberedDays(before).map(([key, { dayNumber }]) => [dayNumber, key]))
  const numbers = new Map(numberedDays(plan))
  return (day: WorkoutPlanDaySessionDto) => {
    const key = day.dayKey ?? keys.get(day.dayNumber)
    return key ? { ...day, ...(numbers.get(key) ?? REMOVED) } : day
  }
}

const areAllDone = ({ blocks }: Plan, numbers: Set<number>) =>
  blocks.every(({ weeks }) =>
    weeks.every(({ days }) => days.every(({ sequence }) => numbers.has(sequence))),
  )

interface Versions {
  sent: WorkoutProgramSessionDtoV2
  stored?: WorkoutProgramSessionDtoV2
}

/**
 * The device may not have heard yet of an edit that has given the days other numbers or has added
 * some, nor that with the days of another device the plan is done.
 */
export function withPresentPlan(
  { database }: Context,
  session: WorkoutProgramSessionDtoV2,
  { sent, stored }: Versions,
): WorkoutProgramSessionDtoV2 {
  const plan = findPlan(database, session.workoutPlanId)
  if (!plan) return session
  const workoutProgramDaySessions = session.workoutProgramDaySessions.map(renumbering(plan))
  const numbers = new Set(workoutProgramDaySessions.map(({ dayNumber }) => dayNumber))
  const isDone = areAllDone(plan, numbers)

  let { planStatus } = session
  const hasOtherDays = workoutProgramDaySessions.length > sent.workoutProgramDaySessions.length
  // A run that was over before stays so: a later one may have begun since.
  const hasJustEnded = planStatus === 'Completed' && stored?.planStatus === 'Active'
  if (planStatus === 'Active' && hasOtherDays && isDone) planStatus = 'Completed'
  if (hasJustEnded && !isDone) planStatus = 'Active'
  return { ...session, workoutProgramDaySessions, planStatus }
}

/** What anybody has done of a plan stays done when an edit gives its days other numbers. */
export const renumberDoneDays = (context: Context, before: Plan, after: Plan) =>
  context.doInTurns(renumberRuns(context, before, after))

function* renumberRuns(context: Context, before: Plan, after: Plan) {
  const { database } = context
  const known = new Map(numberedDays(before))
  const hasNewDay = numberedDays(after).some(([key]) => !known.has(key))
  const renumber = renumbering(after, before)
  const runs = database.all<Pick<WorkoutProgramSessionDtoV2, 'id' | 'userId'>>`
    SELECT id, userId FROM planSessions WHERE body ->> 'workoutPlanId' = ${after.id}`
  for (const { id } of runs) {
    const run = findSession(database, id)
    if (!run) continue
    const workoutProgramDaySessions = run.workoutProgramDaySessions.map(renumber)
    saveSession(context, { ...run, workoutProgramDaySessions })
    yield
  }
  if (!hasNewDay) return
  for (const { userId } of distinctByKey(runs, (run) => run.userId)) {
    continueRun(context, after, latestRun(database, { userId, workoutPlanId: after.id }))
    yield
  }
}

/** The day of a deleted workout can be done again. */
export function reopenDay({ workout, ownerId }: Events['workoutDeleted'], context: Context) {
  const { database } = context
  const row = database.get<Row>`SELECT userId, body FROM planSessions
    WHERE userId = ${ownerId} AND EXISTS (
      SELECT 1 FROM json_each(body, '$.workoutProgramDaySessions')
      WHERE value ->> 'workoutId' = ${workout.id}
    )`
  if (!row) return
  const run = toSession(row)
  const workoutProgramDaySessions = run.workoutProgramDaySessions.map((day) =>
    day.workoutId === workout.id ? { ...day, ...REMOVED, dayKey: undefined } : day,
  )
  const reopened = saveSession(context, { ...run, workoutProgramDaySessions })
  const plan = findPlan(database, run.workoutPlanId)
  if (plan && latestRun(database, run)?.id === run.id) continueRun(context, plan, reopened)
}

/** A run that was finished goes on when the plan has an open day again. */
function continueRun(context: Context, plan: Plan, run?: WorkoutProgramSessionDtoV2) {
  if (run?.planStatus !== 'Completed') return
  const numbers = new Set(run.workoutProgramDaySessions.map(({ dayNumber }) => dayNumber))
  if (areAllDone(plan, numbers)) return
  saveSession(context, takeOver(context, { ...run, planStatus: 'Active' }))
}

/**
 * Of somebody's runs of a plan, the one that they have begun last, or have taken up again. "Start"
 * alone may have been a mistake: it takes a day, or a baseline while the run is active. Devices have
 * the same rule, under the same name.
 */
function latestRun(
  database: Database,
  { userId, workoutPlanId }: Pick<WorkoutProgramSessionDtoV2, 'userId' | 'workoutPlanId'>,
): WorkoutProgramSessionDtoV2 | undefined {
  const row = database.get<Row>`SELECT userId, body FROM planSessions
    WHERE userId = ${userId} AND body ->> 'workoutPlanId' = ${workoutPlanId}
      AND (json_array_length(body, '$.workoutProgramDaySessions') > 0
        OR body ->> 'planStatus' = 'Active' AND json_array_length(body, '$.progresses') > 0)
    ORDER BY body ->> 'planStatus' = 'Active' DESC, createdAt DESC, rowid DESC LIMIT 1`
  return row && toSession(row)
}

/**
 * A device that has not heard of a later run sends an earlier one as active. That pushes the later one
 * aside only if the user has trained in the earlier one.
 */
export function withPresentStatus(
  { database }: Context,
  session: WorkoutProgramSessionDtoV2,
  stored: WorkoutProgramSessionDtoV2 | undefined,
): WorkoutProgramSessionDtoV2 {
  const { workoutProgramDaySessions: days, planStatus } = session
  if (!stored || stored.planStatus === 'Active' || planStatus !== 'Active') return session
  if (days.length > stored.workoutProgramDaySessions.length) return session
  const latest = latestRun(database, stored)
  if (!latest || latest.id === stored.id) return session
  // An abandoned run may be taken up again when nothing else is going on.
  const isOver = stored.planStatus === 'Completed' || latest.planStatus === 'Active'
  return isOver ? { ...session, planStatus: stored.planStatus } : session
}

/**
 * A plan has one active session. Another one, begun at the same time on a second device or by the
 * coach, gives way: it keeps its days and can be resumed, and its baselines count in this one.
 */
export function takeOver(
  context: Context,
  active: WorkoutProgramSessionDtoV2,
): WorkoutProgramSessionDtoV2 {
  const others = context.database.all<Row>`SELECT userId, body FROM planSessions
    WHERE body ->> 'workoutPlanId' = ${active.workoutPlanId} AND userId = ${active.userId}
      AND body ->> 'planStatus' = 'Active' AND id != ${active.id}
    ORDER BY createdAt DESC, rowid DESC`.map(toSession)
  for (const other of others) saveSession(context, { ...other, planStatus: 'Abandoned' })
  const known = [active, ...others].flatMap(({ progresses }) => progresses)
  return { ...active, progresses: distinctByKey(known, ({ exerciseId }) => exerciseId) }
}

/** The `userId` of the body may be an old one: a pupil's records can move to another account. */
function toSession({ userId, body }: Row): WorkoutProgramSessionDtoV2 {
  const session = JSON.parse(body)
  // Some were once stored without `syncedAt`, and a device would take them for its own, unsent ones.
  return { syncedAt: session.updatedAt ?? session.createdAt, ...session, userId }
}
