import { i18n } from '#/localization/i18n'
import { useIsInFrontNow } from '#/navigation/isInFront'
import { Navigation } from '#/navigation/navigationService'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import type { DayPlace, WeekPlace } from '#/state/plans/draft/places'
import type { OptionKey, ReorderItem } from '#/ui/components/screens/params'
import { useWorkoutProgramContextStore } from './editorStore'

/** A list to choose from, by the texts of its entries. */
interface Choice {
  title: string
  entries: string[]
}

interface MoveQuestion {
  what: Choice
  where: Choice
  onMove(to: number, indexes: number[]): void
}

export type EditorNavigation = ReturnType<typeof useEditorNavigation>

/** The screens that the plan form opens, each for the draft that it shows. */
export function useEditorNavigation() {
  const navigation = useStackNavigation()
  const isInFront = useIsInFrontNow()
  const { getState } = useWorkoutProgramContextStore()
  const loadIndicator = () => getState().workoutPlan.loadIndicator ?? undefined

  /** Closes so many lists over the form. A second tap finds it in front and does nothing. */
  function finishWith(lists: number, change: () => unknown) {
    if (isInFront()) return
    change()
    for (let left = lists; left > 0; left--) Navigation.goBack()
  }

  return {
    finishWith,

    openDay(at: DayPlace) {
      navigation.navigate('EditWorkoutPlanWorkout', { ...at, isEditMode: getState().isEditMode })
    },

    /** A week, or without one a whole block. */
    generateCycle(at: { blockIndex: number; weekIndex: number | null }) {
      const { isEditMode } = getState()
      navigation.navigate('PlanCycleGenerator', {
        ...at,
        isEditMode,
        loadIndicator: loadIndicator(),
      })
    },

    generateDay(at: WeekPlace) {
      navigation.navigate('UnitGeneratorWorkoutType', {
        loadIndicator: loadIndicator(),
        onGenerate(unit) {
          if (navigation.isFocused()) return
          getState().addWorkoutUnit(at, unit)
          // Unlike the lists, these two lie on the form's own stack, which may be a detail pane's.
          navigation.pop(2)
        },
      })
    },

    reorder(names: string[], onSave: (order: ReorderItem[]) => void) {
      const items = names.map((name, index) => ({ name, index }))
      navigation.navigate('ReorderList', { items, onSave })
    },

    askForMove({ what, where, onMove }: MoveQuestion) {
      const askWhere = (ticked: OptionKey[]) =>
        navigation.push('CheckboxList', {
          ...listOf(where),
          // By then this list has closed itself, and only the first one is left.
          onSelect: (to?: OptionKey) => finishWith(1, () => onMove(Number(to), ticked.map(Number))),
        })
      navigation.push('CheckboxList', {
        ...listOf(what),
        multiple: true,
        headerButtonTitle: i18n.t('common.button.next'),
        onSubmit: askWhere,
      })
    },
  }
}

const listOf = ({ title, entries }: Choice) => ({
  title,
  options: entries.map((entry, key) => ({ key, title: entry })),
})
