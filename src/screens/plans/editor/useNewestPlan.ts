import { useRef } from 'react'
import type { WorkoutProgramDto } from '#/api'
import { useNewestCopy } from '#/features/editing/useNewestCopy'
import { useIsInView } from '#/navigation/isInFront'
import { useEditWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { matchesPlan } from './useDiscardQuestion'

export class ChangedElsewhereError extends Error {}

/** Gives the check to be made before the editor's own changes are saved. */
export function useNewestPlan() {
  const id = useEditWorkoutProgramStore(({ workoutPlan }) => workoutPlan.id) ?? ''
  const saved = useWorkoutPlanApiStore(planSelector(id))
  const loaded = useRef(saved)
  /** The draft of the last attempt. Without an answer, nobody knows whether the backend has it. */
  const sent = useRef<WorkoutPlanDraft>(undefined)
  const refresh = () => useWorkoutPlanApiStore.getState().refreshAsync(id)

  function follow(newest: WorkoutProgramDto) {
    const { workoutPlan: draft, loadWorkoutProgramDto } = useEditWorkoutProgramStore.getState()
    if (!loaded.current || newest === loaded.current || !matchesPlan(draft, loaded.current)) return
    loaded.current = newest
    if (!matchesPlan(draft, newest)) loadWorkoutProgramDto(newest)
  }
  // Not while a day is open above the plan: the newer copy may lack that day.
  useNewestCopy(useIsInView() ? saved : undefined, { refresh, follow })

  /** Rejects only once for the same changes: whoever saves again wants to replace them. */
  return async function checkCopy() {
    await refresh()
    const newest = planSelector(id)(useWorkoutPlanApiStore.getState())
    if (newest) follow(newest)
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
