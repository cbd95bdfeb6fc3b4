import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import type { WorkoutProgramDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { back } from '#/platform/back'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { logger } from '#/services/logging/logger'
import { planSelector } from '#/state/plans/planLists'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { useLeave } from '#/ui/components/screens/useLeave'
import { isEqualWith } from '#/utils/records'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { useWorkoutProgramContextStore } from './editorStore'

/**
 * Asks before the changes to a saved plan are left behind; a new plan waits in its store anyway.
 * Gives the way out that does not ask.
 */
export function useDiscardQuestion() {
  const { t } = useLocalize()
  const navigation = useNavigation()
  const { leave } = useLeave()
  const useEditor = useWorkoutProgramContextStore()
  const isEditMode = useEditor((state) => state.isEditMode)
  const isSaved = useRef(false)

  const wouldLose = useCallback(
    () => isEditMode && !isSaved.current && !isUnchanged(useEditor.getState().workoutPlan),
    [isEditMode, useEditor],
  )
  useEffect(() => back.holdPage(wouldLose), [wouldLose])

  usePreventRemove(isEditMode, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action)
    if (!wouldLose()) return goOn()
    confirmDestructive({
      title: t('workout_plans.discard_changes_title'),
      button: t('common.button.discard_changes'),
      onConfirm: goOn,
    })
  })

  return function leaveSaved() {
    isSaved.current = true
    leave()
  }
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
