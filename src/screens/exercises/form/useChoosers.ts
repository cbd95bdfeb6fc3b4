/*
 * Opens the screens on which the form's values are picked and writes each answer back into the
 * form. A handler reads the current value from the `state` of the render that made it and hands it
 * to the screen as a parameter. The answer returns through a callback that passes `setState` a
 * function, so it is applied to the newest form and not to the snapshot taken when the screen
 * opened.
 */
import type { Dispatch, SetStateAction } from 'react'
import type { WeightType } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { availableLanguageList } from '#/localization/languages'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Consts } from '#/services/constants'
import {
  descriptionsToEdit,
  type ExerciseFormState,
  type Measure,
  measures,
  withDescriptions,
  withMainLanguage,
  withMeasure,
  withMuscles,
  withName,
  withWeightType,
} from './formState'
import { namesOf } from './submission'

export type SetForm = Dispatch<SetStateAction<ExerciseFormState>>

/** Opens the screens on which the form's values are chosen. */
export function useChoosers(state: ExerciseFormState, setState: SetForm) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  return {
    mainLanguage: () =>
      navigation.navigate('CheckboxList', {
        title: t('localization.translation'),
        options: availableLanguageList.map((key) => ({ key, title: t(`locale_languages.${key}`) })),
        selected: state.mainLanguage,
        // An empty or missing code leaves the form untouched, so the main language can be changed
        // here but not cleared.
        onSelect: (code?: string) => code && setState((form) => withMainLanguage(form, code)),
      }),

    furtherLanguage: () =>
      navigation.navigate('AddNewTranslation', {
        expect: [state.mainLanguage, ...Object.keys(state.lang)],
        // Only a language code comes back from that screen, so its name starts as an empty string.
        onSelect: (code) => setState((form) => withName(form, code, '')),
      }),

    descriptions: () =>
      navigation.navigate('ExerciseDescription', {
        name: namesOf(state),
        descriptions: descriptionsToEdit(state),
        onSubmit: (texts) => setState((form) => withDescriptions(form, texts)),
      }),

    measure: () =>
      navigation.navigate('CheckboxList', {
        title: t('exercise_form.unit_of_measure'),
        options: measures.map((key) => ({
          key,
          title: t(`exercise_form.measure_unit.${key}.short_description`),
          label: t(`exercise_form.measure_unit.${key}.description`),
        })),
        selected: state.measure,
        // Unlike the main language, an `undefined` answer is passed on, so `withMeasure` has to
        // accept a cleared choice. The weight type below works the same way.
        onSelect: (measure?: Measure) => setState((form) => withMeasure(form, measure)),
      }),

    weightType() {
      // The weight types on offer are looked up by measure. Without one there is nothing to list,
      // and the press does nothing.
      if (!state.measure) return
      const { weightTypes } = Consts.unitOfMeasure[state.measure]
      navigation.navigate('CheckboxList', {
        title: t('exercise.weight_type'),
        options: weightTypes.map((key) => ({ key, title: t(`enums.weight_type.${key}`) })),
        selected: state.weightType,
        onSelect: (type?: WeightType) => setState((form) => withWeightType(form, type)),
      })
    },

    muscles: () =>
      navigation.navigate('SelectMuscle', {
        initialState: state.selectedMuscles,
        onChange: (selection) => setState((form) => withMuscles(form, selection)),
      }),
  }
}

export type Choosers = ReturnType<typeof useChoosers>
