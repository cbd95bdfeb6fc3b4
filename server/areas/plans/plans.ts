import type {
  WorkoutProgramBlockDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
} from '#/api/generated/plans'
import type { Wire } from '#/api/runtime/json'
import { isAdministrator, wasPassedOn } from '../../context/access'
import type { Context } from '../../context/context'
import type { Database } from '../../database/database'
import { StoredList } from '../../sync/storedList'
import { isNew } from '../../utils/newness'
import { found, Refusal } from '../../utils/refusal'
import { toImageDto } from '../images/images'
import { type Assignment, assignmentsOf } from './assignments'
import { inLanguageOf } from './catalogueTexts'

/** What is stored of a plan; its picture by name. */
export interface StoredPlan extends Omit<WorkoutProgramDto, 'image' | 'isNew' | 'assignments'> {
  image?: string
  /** Whoever began the plan while it was featured keeps it, and can still send it to others. */
  wasFeatured?: boolean
}

export function findPlan(database: Database, id: string): StoredPlan | undefined {
  const body = database.value<string>`SELECT body FROM plans WHERE id = ${id}`
  return body && JSON.parse(body)
}

export function savePlan({ database }: Context, plan: StoredPlan): StoredPlan {
  const body = JSON.stringify(plan)
  database.run`INSERT INTO plans (id, userId, body) VALUES (${plan.id}, ${plan.userId}, ${body})
    ON CONFLICT (id) DO UPDATE SET body = excluded.body`
  return plan
}

/** The caller's own plans, the featured ones, those of their coaches and those they are doing. */
export function visiblePlans(context: Context): StoredList {
  const { database, user } = context
  const rows = database.all<{ id: string }>`
    SELECT id, createdAt, rowid FROM plans WHERE userId = ${user.id}
    UNION SELECT id, createdAt, rowid FROM plans
    WHERE isFeatured = 1 OR (body ->> 'wasFeatured' AND id IN (
      SELECT body ->> 'workoutPlanId' FROM planSessions
      WHERE userId = ${user.id} AND body ->> 'planStatus' = 'Active'
    )) OR id IN (
      SELECT planId FROM assignments JOIN relations ON relations.id = relationId
      WHERE pupilId = ${user.id} AND invitationStatus = 'InvitationAccepted'
    )
    ORDER BY createdAt DESC, rowid DESC`
  return new StoredList(rows, (id) => {
    const plan = findPlan(database, id)
    return plan && toPlanDto(context, plan)
  })
}

export function readablePlan(context: Context, id: string): StoredPlan {
  const { database } = context
  const plan = found(findPlan(database, id))
  const pupils = database.all<{ pupilId: string }>`
    SELECT pupilId FROM assignments JOIN relations ON relations.id = relationId
    WHERE planId = ${id} AND invitationStatus = 'InvitationAccepted'`
  const readers = [plan.userId, ...pupils.map(({ pupilId }) => pupilId)]
  const mayRead =
    plan.isFeatured ||
    plan.wasFeatured ||
    readers.some((ownerId) => wasPassedOn(context, { contentType: 'WorkoutProgram', id, ownerId }))
  if (!mayRead) throw new Refusal('forbidden')
  return plan
}

/** Featured plans belong to all administrators. */
export function ownPlan({ database, user }: Context, id: string): StoredPlan {
  const plan = found(findPlan(database, id))
  const isOwn = plan.isFeatured ? isAdministrator(user) : plan.userId === user.id
  if (!isOwn) throw new Refusal('forbidden')
  return plan
}

export function toPlanDto(
  context: Context,
  { wasFeatured, ...plan }: StoredPlan,
): Wire<WorkoutProgramDto> {
  return {
    ...plan,
    ...((plan.isFeatured || wasFeatured) && {
      blocks: plan.blocks.map((block) => translated(context, block)),
    }),
    isNew: isNew(plan.createdAt, context.now),
    image: toImageDto(context, plan.image),
    assignments: visibleAssignments(context, plan),
  }
}

function translated(context: Context, { weeks, ...block }: WorkoutProgramBlockDto) {
  const toDay = ({ name, exercises, ...day }: WorkoutProgramDayDto) => ({
    ...day,
    name: inLanguageOf(context, name),
    exercises: exercises.map((row) => ({ ...row, notes: inLanguageOf(context, row.notes) })),
  })
  return { ...block, weeks: weeks.map((week) => ({ ...week, days: week.days.map(toDay) })) }
}

/** Pupils don't learn who else follows their coach's plan. */
function visibleAssignments({ database, user }: Context, plan: StoredPlan): Assignment[] {
  const all = assignmentsOf(database, plan.id)
  return plan.userId === user.id ? all : all.filter(({ userId }) => userId === user.id)
}
