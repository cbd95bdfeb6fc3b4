import type { WorkoutProgramDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { logger } from '#/services/logging/logger'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { isEqualWith } from '#/utils/records'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { useWorkoutProgramContextStore } from './editorStore'

/**
 * Asks before changes of a saved plan are lost; a new plan waits in its store anyway. Gives the way out
 * that does not ask.
 */
export function useDiscardQuestion() {
  const { t } = useLocalize()
  const useEditor = useWorkoutProgramContextStore()
  const isEditMode = useEditor((state) => state.isEditMode)
  return useUnsavedQuestion(isEditMode, {
    title: t('workout_plans.discard_changes_title'),
    wouldLose: () => !isUnchanged(useEditor.getState().workoutPlan),
  })
}

function isUnchanged(draft: WorkoutPlanDraft) {
  const saved = draft.id && planSelector(draft.id)(useWorkoutPlanApiStore.getState())
  if (saved) return matchesPlan(draft, saved)
  logger.error('Old plan not found')
  return false
}

export function matchesPlan(draft: WorkoutPlanDraft, plan: WorkoutProgramDto) {
  // A plan from the device's storage lacks the empty fields that one from the backend has.
  const stored = (value: WorkoutPlanDraft): unknown => JSON.parse(JSON.stringify(value))
  return isEqualWith(stored(mapWorkoutProgramDtoToState(plan).workoutPlan), stored(draft), 'key')
}
