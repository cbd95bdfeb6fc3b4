import { useEffect, useRef } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { attempt } from '#/services/logging/attempt'
import { useEditWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { matchesPlan } from './useDiscardQuestion'

export class ChangedElsewhereError extends Error {}

/**
 * From an old copy the editor would undo what another device has saved, so it follows as long as
 * nothing was changed in it. Gives the check to be made before its own changes are saved.
 */
export function useNewestCopy() {
  const id = useEditWorkoutProgramStore(({ workoutPlan }) => workoutPlan.id) ?? ''
  const saved = useWorkoutPlanApiStore(planSelector(id))
  const loaded = useRef(saved)
  /** By the last attempt. Without an answer, nobody knows whether the backend has it. */
  const sent = useRef<WorkoutPlanDraft>(undefined)
  const isInView = useIsInView()

  function follow(newest = saved) {
    const { workoutPlan: draft, loadWorkoutProgramDto } = useEditWorkoutProgramStore.getState()
    if (!newest || !loaded.current || newest === loaded.current) return
    if (!matchesPlan(draft, loaded.current)) return
    loaded.current = newest
    if (!matchesPlan(draft, newest)) loadWorkoutProgramDto(newest)
  }

  useEffect(() => {
    if (id && isInView) void attempt(() => useWorkoutPlanApiStore.getState().refreshAsync(id))
  }, [id, isInView])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what is saved makes it follow
  useEffect(() => {
    if (isInView) follow()
  }, [saved, isInView])

  /** Rejects only once for the same changes: whoever saves again wants to replace them. */
  return async function checkCopy() {
    await useWorkoutPlanApiStore.getState().refreshAsync(id)
    const newest = planSelector(id)(useWorkoutPlanApiStore.getState())
    follow(newest)
    const before = loaded.current
    loaded.current = newest
    if (before && newest) {
      const own = [mapWorkoutProgramDtoToState(before).workoutPlan, sent.current]
      const isOwn = own.some((draft) => draft && matchesPlan(draft, newest))
      if (!isOwn) throw new ChangedElsewhereError()
    }
    sent.current = useEditWorkoutProgramStore.getState().workoutPlan
  }
}
