import { create } from 'zustand'
import type { WorkoutProgramSessionDtoV2 } from '#/api'
import { registerUserData } from '#/auth/userData'
import { persist } from '#/services/storage/persisted'
import { receive } from '../history/syncUtils'
import { receivers } from '../queue/endpoints'

type Session = WorkoutProgramSessionDtoV2

interface PlanSessionStore {
  /** By plan id, oldest first. */
  workoutPlanSessions: Record<string, Session[]>
  /** Puts a session in the place of the one with this id, else last. */
  sync(session: Session, id?: string): void
  reset(): void
}

/** The user's runs through workout plans. */
export const usePlanSessionStore = create<PlanSessionStore>()((set) => ({
  workoutPlanSessions: {},

  sync: (session, id = session.id) =>
    set(({ workoutPlanSessions }) => {
      const sessions = workoutPlanSessions[session.workoutPlanId] ?? []
      const isKnown = sessions.some((other) => other.id === id)
      return {
        workoutPlanSessions: {
          ...workoutPlanSessions,
          [session.workoutPlanId]: isKnown
            ? sessions.map((other) => (other.id === id ? session : other))
            : [...sessions, session],
        },
      }
    }),

  reset: () => set({ workoutPlanSessions: {} }),
}))

persist(usePlanSessionStore, { name: 'user-workout-plan-storage' })
registerUserData('planSessions', { reset: () => usePlanSessionStore.getState().reset() })

receivers['program-session'] = (delivery) => {
  const { workoutPlanSessions, sync } = usePlanSessionStore.getState()
  receive(workoutPlanSessions[delivery.record.workoutPlanId] ?? [], delivery, sync)
}
