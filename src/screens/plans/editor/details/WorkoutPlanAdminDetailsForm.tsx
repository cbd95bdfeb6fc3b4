/*
 * Edits the catalogue details of a plan: texts in each available language, image, target group,
 * goals, types, levels, featured mark and folder. The values shown come from the plan prop, while
 * each change goes straight to an action of the editor store, so the parent has to pass the
 * updated plan for the form to follow. Name and description are typed on a separate screen, which
 * the parent can also open for the name through the ref.
 */
import { useImperativeHandle, useState } from 'react'
import { AdvancementLevel, LongText, PlanName, WorkoutGoal, WorkoutType } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { availableLanguageList } from '#/localization/languages'
import { getLocalizedValue, type LocalizedText } from '#/localization/localized'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { ImagePickerComponent } from '#/ui/components/media/ImagePickerComponent'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutProgramContextStore } from '../editorStore'
import { PlanFolderRow } from './PlanFolderRow'
import type { DetailsProps } from './WorkoutPlanMemberDetailsForm'

const GENDERS = ['Male', 'Female'] as const
const PREVIEW_LENGTH = 30

/** What the catalogue needs to know of a plan, in every language. */
export function WorkoutPlanAdminDetailsForm({ ref, plan }: DetailsProps) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  // Read once per render for its actions, without a subscription. The folder row beneath selects
  // its own value from the store.
  const editor = useWorkoutProgramContextStore().getState()
  const [isShown, setShown] = useState(true)

  // The inputs are built from the plan at the press, one for each language, and each edit is
  // handed to the store by setName.
  const editName = () =>
    navigation.navigate('Inputs', {
      title: t('workout_blocks.plan_name'),
      inputs: inputsFor(plan.name),
      maxLength: PlanName.maxLength,
      onChangeInput: editor.setName,
    })
  const editDescription = () =>
    navigation.navigate('Inputs', {
      title: t('workout_blocks.description'),
      inputs: inputsFor(plan.description),
      multiline: true,
      maxLength: LongText.maxLength,
      onChangeInput: editor.setDescription,
    })
  // There is no dependency list, so the handle is renewed after each render and opens the name
  // screen with the texts of the latest plan. It is set before the early return below, so it also
  // works while the details are hidden.
  useImperativeHandle(ref, () => ({ navigateToEditName: editName }))

  const toggle = (
    <Row.Group>
      <Row.Button
        hideArrow
        title={isShown ? 'Hide Details' : 'Show Details'}
        icon={{ name: isShown ? 'chevron-down-outline' : 'chevron-forward-outline' }}
        onPress={() => setShown(!isShown)}
      />
    </Row.Group>
  )
  // All hooks have to run above this line, since React needs the same hooks in the same order
  // whether the details are shown or not.
  if (!isShown) return <>{toggle}</>

  return (
    <>
      {toggle}
      {!plan.id && (
        <ImagePickerComponent
          image={plan.image}
          setImage={(image) => editor.setImage(image ?? null)}
        />
      )}
      <Row.Group>
        <Row.Button
          title={t('workout_blocks.plan_name')}
          value={getLocalizedValue(plan.name) ?? undefined}
          onPress={editName}
        />
        <Row.Button
          title={t('workout_blocks.description')}
          value={preview(getLocalizedValue(plan.description) ?? '')}
          onPress={editDescription}
        />
        <Row.SheetPicker
          title={t('workout_blocks.preferred_gender')}
          items={GENDERS.map((value) => ({ value, title: t(`enums.gender.${value}`) }))}
          value={GENDERS.find((gender) => gender === plan.preferredGender)}
          displayValue={plan.preferredGender ? t(`enums.gender.${plan.preferredGender}`) : '-'}
          onSelect={editor.setPreferredGender}
        />
        <ChoicesRow
          title={t('workout.workout_goal')}
          all={Object.values(WorkoutGoal)}
          nameOf={(goal) => t(`enums.workout_goal.${goal}`)}
          chosen={plan.workoutGoals}
          onChange={editor.setWorkoutGoals}
        />
        <ChoicesRow
          title={t('workout.workout_type')}
          all={Object.values(WorkoutType)}
          nameOf={(type) => t(`enums.workout_type.${type}`)}
          chosen={plan.workoutTypes}
          onChange={editor.setWorkoutTypes}
        />
        <ChoicesRow
          title={t('workout.workout_level')}
          all={Object.values(AdvancementLevel)}
          nameOf={(level) => t(`enums.advancement_level.${level}`)}
          chosen={plan.advancementLevels}
          onChange={editor.setAdvancementLevels}
        />
      </Row.Group>
      <Row.Group>
        <Row.Switch title="Is featured" value={plan.isFeatured} onChange={editor.setIsFeatured} />
      </Row.Group>
      <Row.Group title={t('folder.folder')}>
        <PlanFolderRow />
      </Row.Group>
    </>
  )
}

/**
 * Chosen holds values out of all, and onChange receives the whole new selection, not the one value
 * that was tapped.
 */
interface ChoicesProps<Value> {
  title: string
  all: Value[]
  chosen: Value[]
  nameOf(value: Value): string
  onChange(chosen: Value[]): void
}

/**
 * A multiple choice that sums itself up in the row: nothing chosen reads "-", one value reads as
 * its name, and three values read "3".
 */
function ChoicesRow<Value>({ title, all, chosen, nameOf, onChange }: ChoicesProps<Value>) {
  return (
    <Row.SheetPicker
      isMultiselect
      title={title}
      items={all.map((value) => ({ value, title: nameOf(value) }))}
      value={chosen}
      displayValue={chosen.length > 1 ? String(chosen.length) : (chosen.map(nameOf)[0] ?? '-')}
      onSelect={onChange}
    />
  )
}

/**
 * Makes an entry for every available language, also for those without a text, so that a missing
 * translation can be filled in. With { de: 'Kraft' } the entry for de has the value Kraft and the
 * placeholder de, while the others have an undefined value and their own code as placeholder.
 */
const inputsFor = (texts: LocalizedText | null | undefined) =>
  Object.fromEntries(
    availableLanguageList.map((code) => [code, { value: texts?.[code], placeholder: code }]),
  )

/**
 * Line breaks become spaces first, which keeps the length. A text of 30 characters stays whole;
 * one of 31 is cut to its first 30 and gets three dots, so it ends up longer than the original.
 */
function preview(text: string) {
  const line = text.replaceAll('\n', ' ')
  return line.length > PREVIEW_LENGTH ? `${line.slice(0, PREVIEW_LENGTH)}...` : line
}
