/*
 * Renders the form that both the new and the edit screen use, and drives saving. One state object
 * holds all the entries; the rows change it through the functions of `formState`, and the choosers
 * get the same state and setter. Saving validates that object first, then either explains the
 * first fault or passes the checked form to `onSave`. The screen that supplied `onSave` decides
 * when to leave, by calling the `leaveSaved` it receives.
 */
import { useState } from 'react'
import { NoAnswerError } from '#/api'
import { useRole } from '#/auth/authStore'
import { useChanged } from '#/features/editing/useChanged'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { Alert, Header, icons, KeyboardAwareScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { isEqualWith } from '#/utils/records'
import { type ExerciseFormState, withName, withPublic, withVerified } from './formState'
import { MeasurementRows } from './MeasurementRows'
import { type Fault, needsSecondName, type ValidForm, validate } from './submission'
import { useChoosers } from './useChoosers'

interface Props {
  initialState: ExerciseFormState
  /**
   * Stops further name fields from taking the focus and, for anyone but an admin, locks the unit
   * of measure.
   */
  editMode?: boolean
  /** If it rejects, the form stays as it is. */
  onSave(form: ValidForm, leaveSaved: () => void): Promise<void>
}

/**
 * Enforced by the input fields alone; `validate` does not check the length again.
 */
const MAX_NAME_LENGTH = 300

export function ExerciseForm({ initialState, editMode = false, onSave }: Props) {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const [state, setState] = useChanged(initialState)
  // The edit screen builds a new `initialState` object on each of its renders, so a comparison by
  // identity could report changes that nobody made.
  const leaveSaved = useUnsavedQuestion(!isEqualWith(state, initialState))
  const choose = useChoosers(state, setState)
  // `isPublic` is the current position of the switch. The lock below looks at the initial value
  // instead, so an author who turns a private exercise public can still turn it back before
  // saving.
  const { lang, mainLanguage, bodyPart, isPublic, isVerified, isLocked } = state
  // Other people may have logged a public exercise, which its author cannot take from them.
  const isPublicLocked = !isAdmin && (isVerified || initialState.isPublic)

  // Set on a refusal and not cleared afterwards: the main field just withholds it while its name
  // has text, and shows it again if the name becomes blank. A new object is set each time, so a
  // repeated refusal is a state change even with the same text.
  const [nameProblem, setNameProblem] = useState<{ text: string }>()

  // Confirming the alert leads to the remedy: the matching chooser opens, or the name field is
  // marked. `secondary_language` has no remedy, so its button gets no handler.
  function explain(fault: Fault) {
    const remedies: Partial<Record<Fault, () => void>> = {
      name: () => setNameProblem({ text: t('exercise_form.validation.name') }),
      measure_unit: choose.measure,
      weight_type: choose.weightType,
      body_part: choose.muscles,
    }
    // The message key is built from the fault, so a new `Fault` also needs a text under
    // `exercise_form.validation`.
    Alert.alert(t(`exercise_form.validation.${fault}`), undefined, [
      { text: t('common.button.ok'), isPreferred: true, onPress: remedies[fault] },
    ])
  }

  function save() {
    const checked = validate(state)
    // A fault is a string and a valid form an object, so the type is enough to tell them apart.
    if (typeof checked === 'string') return explain(checked)
    // `leaveSaved` is handed over instead of being called here, because leaving must wait until
    // the exercise is stored. A rejection ends in the catch with the form still open; just a
    // `NoAnswerError` adds the hint about the connection.
    withSpinner(onSave(checked, leaveSaved)).catch((failure) => {
      errorReporter.capture(failure)
      Toast.error({
        text: t('exercise_form.validation.save_unexpected_error'),
        description:
          failure instanceof NoAnswerError ? t('common.no_internet_connection') : undefined,
      })
    })
  }

  useHeader({
    headerBackTitle: t('common.button.back'),
    headerLeft: () => <Header.Close />,
    // `save` closes over the state of one render, so the header has to be given the new function
    // whenever the state changes.
    headerRight: () => <Header.Save onPress={save} />,
  })

  // A code without a translated language name is shown as the bare code.
  const languageName = (code: string) => t(`locale_languages.${code}`, { defaultValue: code })
  // Shared by the main field and the further ones. Polish names capitalize just the first word,
  // other languages each word. An entry that is merely offered is undefined, and the fallback to
  // an empty string keeps the input controlled.
  const nameField = (code: string) => ({
    placeholder: t('exercise.exercise_name'),
    autoCapitalize: code === 'pl' ? ('sentences' as const) : ('words' as const),
    maxLength: MAX_NAME_LENGTH,
    value: lang[code] ?? '',
    // Works on the latest form instead of the one rendered, so quick successive changes do not
    // overwrite each other.
    onChangeText: (name: string) => setState((form) => withName(form, code, name)),
  })

  return (
    <KeyboardAwareScrollView contentInsetAdjustmentBehavior="automatic">
      <Row.Group
        disabled={isLocked}
        footerTitle={isLocked ? t('exercise_form.locked_footer') : undefined}
      >
        <Row.Input
          {...nameField(mainLanguage)}
          problem={lang[mainLanguage]?.trim() ? undefined : nameProblem}
        />
        <Row.Button
          title={t('localization.translation')}
          value={languageName(mainLanguage)}
          onPress={choose.mainLanguage}
        />
      </Row.Group>
      {isAdmin && (
        <Row.Group>
          <Row.Button
            title={t('exercise_form.description')}
            value={Object.keys(state.descriptions ?? {}).length || '--'}
            onPress={choose.descriptions}
          />
        </Row.Group>
      )}
      <MeasurementRows {...{ state, setState, choose }} isUnitLocked={editMode && !isAdmin} />
      <Row.Group
        title={bodyPart && labelled(t('exercise.primary_muscle'), t(`enums.body_part.${bodyPart}`))}
      >
        <Row.Button
          title={t('exercise_form.muscle_groups')}
          value={state.selectedMuscles.length}
          onPress={choose.muscles}
        />
      </Row.Group>
      <Row.Group footerTitle={t('exercise_form.public_exercise_footer')}>
        {isAdmin && (
          <Row.Switch
            title={t('exercise.verified_exercise')}
            value={isVerified}
            onChange={(isOn) => setState((form) => withVerified(form, isOn))}
          />
        )}
        <Row.Switch
          title={t('exercise.public_exercise')}
          value={isPublic}
          disabled={isPublicLocked}
          onChange={(isOn) => setState((form) => withPublic(form, isOn))}
        />
      </Row.Group>
      <Row.Group
        disabled={isLocked}
        title={
          needsSecondName(state)
            ? t('exercise_form.public_exercise_require_additional_translation')
            : undefined
        }
      >
        {Object.keys(lang)
          .filter((code) => code !== mainLanguage)
          .map((code) => (
            <Row.Input
              key={code}
              title={languageName(code)}
              autoFocus={!editMode}
              {...nameField(code)}
            />
          ))}
        <Row.Button
          isPreferred
          variant="primary"
          icon={icons.plus}
          title={t('common.button.add_translation')}
          onPress={choose.furtherLanguage}
        />
      </Row.Group>
    </KeyboardAwareScrollView>
  )
}
