import { create } from 'zustand'
import { Api, knowing, type WorkoutProgramSessionDtoV2, WorkoutProgramSessionStatus } from '#/api'
import { persist } from '#/services/storage/persisted'
import { joinRecords } from '#/utils/joinRecords'
import { max, orderByDescending } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import { putRecord } from '../history/syncUtils'
import { synced } from '../queue/fetching'
import { unsentItems } from '../queue/queueStore'
import { recordShapes } from '../queue/recordShapes'

type Session = WorkoutProgramSessionDtoV2

interface PlanSessionStore {
  /** By plan id: in the backend's order, then those made here. */
  workoutPlanSessions: Record<string, Session[]>
  fetchSessionsAsync(): Promise<void>
  /** Puts a session in the place of the one with this id, else last. */
  sync(session: Session, id?: string): void
  /** On this device only. */
  delete(planId: string, sessionId: string): void
  reset(): void
}

/** The user's runs through workout plans. */
export const usePlanSessionStore = create<PlanSessionStore>()((set, get) => {
  const setPlan = (planId: string, sessions: Session[]) =>
    set({ workoutPlanSessions: { ...get().workoutPlanSessions, [planId]: sessions } })

  return {
    workoutPlanSessions: {},

    async fetchSessionsAsync() {
      await backend.fetchAll((sessions) => {
        const held = orderByDescending(sessions, ({ createdAt }) => createdAt)
        return knowing(Api.WorkoutProgramSession, held).v2WorkoutProgramSessionGet()
      })
    },

    sync(session, id = session.id) {
      const known = get().workoutPlanSessions[session.workoutPlanId] ?? []
      const sessions = putRecord(known.toReversed(), session, id).toReversed()
      setPlan(session.workoutPlanId, withOneActive(sessions, session))
    },

    delete(planId, sessionId) {
      const left = get().workoutPlanSessions[planId]?.filter(({ id }) => id !== sessionId)
      if (left) setPlan(planId, left)
    },

    reset: () => set({ workoutPlanSessions: {} }),
  }
})

persist(usePlanSessionStore, {
  name: 'user-workout-plan-storage',
  shapes: { workoutPlanSessions: { '*': [recordShapes['program-session']] } },
})

const backend = synced('program-session', {
  records: () => Object.values(usePlanSessionStore.getState().workoutPlanSessions).flat(),
  replace(all) {
    const workoutPlanSessions = joinRecords<Session[]>()
    for (const session of all) {
      const { workoutPlanId } = session
      const sessions = [...(workoutPlanSessions[workoutPlanId] ?? []), session]
      workoutPlanSessions[workoutPlanId] = withOneActive(sessions, session)
    }
    usePlanSessionStore.setState({ workoutPlanSessions })
  },
  put: (session, id) => usePlanSessionStore.getState().sync(session, id),
  remove: ({ workoutPlanId, id }) => usePlanSessionStore.getState().delete(workoutPlanId, id),
})

export const isActive = ({ planStatus }: Session) =>
  planStatus === WorkoutProgramSessionStatus.Active

/** The active one, else the one that was finished last. */
export function currentRun(runs: readonly Session[] = []): Session | undefined {
  const finished = runs.filter(({ planStatus }) => planStatus === 'Completed')
  return runs.find(isActive) ?? max(finished, ({ createdAt }) => createdAt)
}

/**
 * The run that was begun last, or taken up again. "Start" alone may have been a mistake: it takes a
 * day, or a baseline while the run is active. The backend has the same rule, under the same name.
 */
export function latestRun(runs: readonly Session[]): Session | undefined {
  const begun = runs.filter(
    (run) =>
      run.workoutProgramDaySessions.length > 0 || (isActive(run) && run.progresses.length > 0),
  )
  return begun.find(isActive) ?? max(begun, ({ createdAt }) => createdAt)
}

export const activeSessionSelector =
  (plan?: { id: string }) =>
  ({ workoutPlanSessions }: PlanSessionStore) =>
    plan && workoutPlanSessions[plan.id]?.find(isActive)

/** By plan id. The same object for the same state, so that it is safe to pass to the hook. */
export const filterActiveSessionsSelector = oncePerObject(
  ({ workoutPlanSessions }: PlanSessionStore): Record<string, Session | undefined> =>
    Object.fromEntries(
      Object.entries(workoutPlanSessions).map(([id, sessions]) => [id, sessions.find(isActive)]),
    ),
)

/**
 * Two devices may each have started the plan. The backend lets the session go on that reaches it
 * last, and that is known here already: the last in the queue, else the one just heard of.
 */
function withOneActive(sessions: Session[], newest: Session): Session[] {
  const active = sessions.filter(isActive)
  if (active.length < 2) return sessions
  const queued = unsentItems().map(({ operation }) => operation.payload.id)
  const winner = queued.findLast((id) => active.some((other) => other.id === id)) ?? newest.id
  return sessions.map((session) =>
    isActive(session) && session.id !== winner
      ? { ...session, planStatus: WorkoutProgramSessionStatus.Abandoned }
      : session,
  )
}
