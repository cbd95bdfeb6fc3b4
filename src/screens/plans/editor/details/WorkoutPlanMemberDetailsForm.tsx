/*
 * Edits the name and description of a plan in the current language, and for a coach also the
 * folder. Texts come in with the plan prop and leave through store actions together with the
 * locale. The parent can call the handle when the name is missing, which here puts a message on
 * the name field instead of opening a screen.
 */
import { type ComponentProps, type Ref, useImperativeHandle, useState } from 'react'
import { LongText, PlanName } from '#/api'
import { useRole } from '#/auth/authStore'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue, type LocalizedText } from '#/localization/localized'
import { Row } from '#/ui/components/rows/Row'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { useWorkoutProgramContextStore } from '../editorStore'
import { PlanFolderRow } from './PlanFolderRow'

/**
 * Shared with the admin form, so a parent can ask for the name without knowing which of the two is
 * mounted.
 */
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
  // The text is wrapped in an object so that asking again, with the same message, is still a new
  // state and renders again. It stays set once raised, but is passed to the field just while the
  // name is empty or blank, so typing a name hides it and clearing the name brings it back.
  const [problem, setProblem] = useState<{ text: string }>()
  useImperativeHandle(ref, () => ({
    navigateToEditName: () => setProblem({ text: t('workout_blocks.errors.missing_plan_name') }),
  }))

  return (
    <Row.Group>
      <LocalizedField
        problem={getLocalizedValue(plan.name)?.trim() ? undefined : problem}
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

/**
 * The input's own onChange is left out because the one here has another signature, with the
 * language before the text.
 */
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
