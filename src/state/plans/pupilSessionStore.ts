import { create } from 'zustand'
import { Api, type WorkoutProgramSessionDtoV2 } from '#/api'
import { attempt } from '#/services/logging/attempt'
import { ask, changeRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { groupBy } from '#/utils/lists'
import { withoutKey } from '#/utils/records'
import { currentRun } from '#/workout/plans/planSessionStore'
import { recordShapes } from '#/workout/queue/recordShapes'

type Session = WorkoutProgramSessionDtoV2

interface PupilPlanSessionsStore {
  /** By pupil id, then by plan id. */
  sessions: Record<string, Record<string, Session[]>>
  /** Never rejects: gives its failure, if there was one. */
  fetchSessionsAsync(pupilId: string): Promise<unknown>
  /** Puts a session in the place of the one with this id, else last. */
  sync(session: Session, id?: string): void
  forget(pupilId: string): void
  reset(): void
}

/** For a coach: the pupils' runs through plans, as the backend last told them. */
export const usePupilPlanSessionsStore = create<PupilPlanSessionsStore>()((set, get) => {
  const sessionsOf = (pupilId: string) => Object.values(get().sessions[pupilId] ?? {}).flat()

  function setPupil(pupilId: string, all: Session[]) {
    const byPlan = groupBy(all, ({ workoutPlanId }) => workoutPlanId)
    set({ sessions: { ...get().sessions, [pupilId]: byPlan } })
  }

  return {
    sessions: {},

    fetchSessionsAsync: (pupilId) =>
      attempt(async () => {
        const withChangesSince = ask(() => sessionsOf(pupilId))
        const fetched = await Api.WorkoutProgramSession.v2WorkoutProgramSessionCoachGet(pupilId)
        setPupil(pupilId, withChangesSince(fetched))
      }),

    sync(session, id = session.id) {
      const replaced = changeRecord(sessionsOf(session.userId), id, () => session)
      setPupil(session.userId, withRecord(replaced, session, 'last'))
    },

    forget: (pupilId) => set({ sessions: withoutKey(get().sessions, pupilId) }),

    reset: () => set({ sessions: {} }),
  }
})

persist(usePupilPlanSessionsStore, {
  name: 'pupil-workout-plan-session-storage',
  shapes: { sessions: { '*': { '*': [recordShapes['program-session']] } } },
})

export const pupilSessionSelector =
  (pupilId: string, planId: string) =>
  ({ sessions }: PupilPlanSessionsStore) =>
    currentRun(sessions[pupilId]?.[planId])
