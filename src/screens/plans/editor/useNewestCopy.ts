import { useEffect, useRef } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { attempt } from '#/services/logging/attempt'
import { useEditWorkoutProgramStore } from '#/state/plans/draft/draftStores'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { matchesPlan } from './useDiscardQuestion'

/**
 * From an old copy the editor would undo what another device has saved, so it follows as long as
 * nothing was changed in it.
 */
export function useNewestCopy() {
  const id = useEditWorkoutProgramStore(({ workoutPlan }) => workoutPlan.id) ?? ''
  const saved = useWorkoutPlanApiStore(planSelector(id))
  const loaded = useRef(saved)
  const isInView = useIsInView()

  useEffect(() => {
    if (id && isInView) void attempt(() => useWorkoutPlanApiStore.getState().refreshAsync(id))
  }, [id, isInView])

  useEffect(() => {
    const { workoutPlan: draft, loadWorkoutProgramDto } = useEditWorkoutProgramStore.getState()
    if (!isInView || !saved || !loaded.current || saved === loaded.current) return
    if (!matchesPlan(draft, loaded.current)) return
    loaded.current = saved
    if (!matchesPlan(draft, saved)) loadWorkoutProgramDto(saved)
  }, [saved, isInView])
}
