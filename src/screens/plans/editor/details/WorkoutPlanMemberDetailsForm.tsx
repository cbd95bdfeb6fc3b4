import { type Ref, useImperativeHandle, useRef } from 'react'
import { LongText, PlanName } from '#/api'
import { useRole } from '#/auth/authStore'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { useTimeout } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import type { TextField } from '#/ui/components/rows/ThemedTextInput'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { useWorkoutProgramContextStore } from '../editorStore'
import { PlanFolderRow } from './PlanFolderRow'

/** The alert that asks for the name gives the focus back to the save button as it leaves. */
const ALERT_LEAVES = 100

export interface DetailsHandle {
  navigateToEditName(): void
}

export interface DetailsProps {
  ref: Ref<DetailsHandle>
  plan: WorkoutPlanDraft
}

/** What is typed here counts for the current language; the texts of the others stay. */
export function WorkoutPlanMemberDetailsForm({ ref, plan }: DetailsProps) {
  const { t } = useLocalize()
  const { isCoach } = useRole()
  const { setName, setDescription } = useWorkoutProgramContextStore().getState()
  const nameField = useRef<TextField>(null)
  const focusSoon = useTimeout(() => nameField.current?.focus(), ALERT_LEAVES)
  useImperativeHandle(ref, () => ({ navigateToEditName: focusSoon.startTimer }))

  return (
    <Row.Group>
      <Row.Input
        ref={nameField}
        placeholder={t('workout_blocks.plan_name')}
        maxLength={PlanName.maxLength}
        value={getLocalizedValue(plan.name) ?? ''}
        onChangeText={(text) => setName(i18n.locale, text)}
      />
      <Row.Input
        multiline
        placeholder={t('workout_blocks.description')}
        maxLength={LongText.maxLength}
        value={getLocalizedValue(plan.description) ?? ''}
        onChangeText={(text) => setDescription(i18n.locale, text)}
      />
      {isCoach && <PlanFolderRow />}
    </Row.Group>
  )
}
