import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { LongText, PlanName } from '#/api'
import { useRole } from '#/auth/authStore'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue, type LocalizedText } from '#/localization/localized'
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

export function WorkoutPlanMemberDetailsForm({ ref, plan }: DetailsProps) {
  const { t } = useLocalize()
  const { isCoach } = useRole()
  const { setName, setDescription } = useWorkoutProgramContextStore().getState()
  const nameField = useRef<TextField>(null)
  const focusSoon = useTimeout(() => nameField.current?.focus(), ALERT_LEAVES)
  useImperativeHandle(ref, () => ({ navigateToEditName: focusSoon.startTimer }))

  return (
    <Row.Group>
      <LocalizedField
        ref={nameField}
        placeholder={t('workout_blocks.plan_name')}
        maxLength={PlanName.maxLength}
        texts={plan.name}
        onChange={setName}
      />
      <LocalizedField
        multiline
        placeholder={t('workout_blocks.description')}
        maxLength={LongText.maxLength}
        texts={plan.description}
        onChange={setDescription}
      />
      {isCoach && <PlanFolderRow />}
    </Row.Group>
  )
}

interface LocalizedFieldProps extends Omit<ComponentProps<typeof Row.Input>, 'onChange'> {
  texts: LocalizedText | null | undefined
  onChange(language: string, text: string): void
}

/** What is typed counts for the current language; the texts of the others stay. */
function LocalizedField({ texts, onChange, ...field }: LocalizedFieldProps) {
  // Until it is left, an emptied field does not fill with the text of another language.
  const [isEmptied, setEmptied] = useState(false)

  function change(text: string) {
    setEmptied(text === '')
    onChange(i18n.locale, text)
  }

  return (
    <Row.Input
      {...field}
      value={isEmptied ? '' : (getLocalizedValue(texts) ?? '')}
      onChangeText={change}
      onBlur={() => setEmptied(false)}
    />
  )
}
