import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { attempt } from '#/services/logging/attempt'
import { fetchPlanExercises } from '#/state/plans/fetchPlans'
import { canEditWorkoutProgram } from '#/state/plans/ownership'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { useLookup } from '#/ui/components/screens/useLookup'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'

/** The plan as the store has it. It is asked for unless a list keeps it up to date. */
export function usePlan(id: string) {
  const plan = useWorkoutPlanApiStore(planSelector(id))
  const isListed = useWorkoutPlanApiStore(({ myWorkoutPlans, featuredWorkoutPlans }) =>
    [...myWorkoutPlans, ...featuredWorkoutPlans].some((listed) => listed.id === id),
  )
  // A screen that is being left because its plan was deleted need not ask for it.
  const isWanted = useIsFocused() && !isListed
  const isOwn = plan !== undefined && canEditWorkoutProgram(plan)
  const isInView = useIsInView()
  const { isLoading, retry } = useLookup(id, () => fetchWithExercises(id), isWanted)

  // An editor that starts from an old copy would undo what another device has saved.
  useEffect(() => {
    if (!isOwn || !isInView) return
    void attempt(() => useWorkoutPlanApiStore.getState().refreshAsync(id))
    void attempt(() => usePlanSessionStore.getState().fetchSessionsAsync())
  }, [id, isOwn, isInView])

  return { plan, isLoading, retry }
}

async function fetchWithExercises(id: string) {
  const plan = await useWorkoutPlanApiStore.getState().fetchSingleAsync(id)
  await fetchPlanExercises([plan])
}
