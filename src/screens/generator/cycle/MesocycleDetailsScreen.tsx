/*
 * Edits a whole mesocycle, one unit of one week at a time, before it is written into the plan
 * draft. The schema lives in the mesocycle store; the screen itself holds only the selection and
 * the place on show. Handlers read the store at the moment they run, while Weeks subscribes to the
 * schema and redraws with it. Saving hands the weeks to the plan editor's store and closes the
 * generator's screens.
 */
import { usePreventRemove } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useMesocycleGeneratorStore } from '#/state/generator/mesocycleStore'
import { planDayOf } from '#/state/generator/planDay'
import { planEditorStore } from '#/state/plans/draft/draftStores'
import { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import { getWeekTitle } from '#/workout/plans/planTexts'
import { CycleUnitRow, type UnitEditing } from '../rows/CycleUnitRow'
import { EditorFrame } from '../rows/EditorFrame'
import { useSelection } from '../rows/useSelection'
import { CycleBottomTab } from './CycleBottomTab'
import { UnitTabs } from './UnitTabs'
import { useCopyTargets } from './useCopyTargets'
import { useCycleHeader } from './useCycleHeader'

/**
 * Reads the current state without subscribing, for use in handlers. What must redraw goes through
 * the hook instead.
 */
const mesocycle = useMesocycleGeneratorStore.getState

/** The unit on show. Its position is kept when the week changes. */
interface Place {
  /**
   * Both indexes count from 0, unlike the sequences used for copying.
   */
  weekIndex: number
  unitIndex: number
}

export default function MesocycleDetailsScreen(props: ScreenProps<'MesocycleDetails'>) {
  const { route, navigation } = props
  const { t } = useLocalize()
  const selection = useSelection()
  const { pickUnitOfWeek } = useCopyTargets()
  const [place, setPlace] = useState<Place>({ weekIndex: 0, unitIndex: 0 })
  const { weekIndex, unitIndex } = place
  // Disables saving while any unit in any week lacks exercises. The selector yields a boolean, so
  // an edit that leaves the answer unchanged does not redraw the screen through it.
  const hasEmptyUnit = useMesocycleGeneratorStore(({ schema }) =>
    schema.weeks.some(({ units }) => units.some(({ exercises }) => exercises.length === 0)),
  )
  // Actions are tied to one position and must be made anew when either index changes, or edits
  // would land in the unit shown before.
  const actions = useMemo(
    () => mesocycle().actionsFor(weekIndex, unitIndex),
    [weekIndex, unitIndex],
  )
  // A function rather than a value, so that callers get the unit as it is when they ask. It gives
  // undefined if the week does not exist.
  const getUnit = () => mesocycle().schema.weeks[weekIndex]?.units[unitIndex]

  // In select mode, going back ends the selection instead of leaving the screen.
  usePreventRemove(selection.isSelectMode, selection.end)

  function save() {
    const weeks = mesocycle().schema.weeks.map(({ units }) => ({ units: units.map(planDayOf) }))
    planEditorStore(route.params.isEditMode).getState().generateMesocycle(weeks, route.params)
    // Takes away this screen and the two beneath it. The draft is written first.
    navigation.pop(3)
  }

  const copy = () =>
    pickUnitOfWeek(mesocycle().schema.weeks, (to) => {
      // Sequences count from 1: the first week's third unit, at indexes 0 and 2, becomes
      // weekSequence 1 and unitSequence 3.
      const from = { weekSequence: weekIndex + 1, unitSequence: unitIndex + 1 }
      mesocycle().copyExercisesToUnit({ from, to }, selection.marked)
      selection.end()
    })

  useCycleHeader({
    title: t('cycles_gen.define_mesocycle.title'),
    selection,
    getUnit,
    button: {
      title: t('common.button.save'),
      isPreferred: true,
      disabled: hasEmptyUnit,
      onPress: save,
    },
  })

  return (
    <EditorFrame
      getUnit={getUnit}
      bar={
        <CycleBottomTab
          {...{ actions, selection }}
          onRemove={mesocycle().batchRemoveExercises}
          onCopy={copy}
        />
      }
    >
      <Weeks {...{ place, actions, selection }} onSelect={setPlace} />
    </EditorFrame>
  )
}

interface WeeksProps extends UnitEditing {
  place: Place
  onSelect(place: Place): void
}

/**
 * Subscribes to the schema apart from the screen, so that edits to exercises need not redraw the
 * header and the bar.
 */
function Weeks({ place, onSelect, ...editing }: WeeksProps) {
  const { t } = useLocalize()
  const { weeks, loadIndicator } = useMesocycleGeneratorStore(({ schema }) => schema)
  // A missing week gives no units, and a unit index beyond the week's units gives no row, so
  // neither case throws.
  const units = weeks[place.weekIndex]?.units ?? []
  const unit = units[place.unitIndex]
  const disabled = editing.selection?.isSelectMode
  return (
    <>
      <ThemedTabs
        title={t('intl.weeks.few')}
        data={weeks}
        disabled={disabled}
        renderTabTitle={getWeekTitle}
        onTabPress={(weekIndex) => {
          // An open keyboard belongs to a field of the unit about to be replaced, since the row's
          // key changes with the week.
          keyboardCommands.dismiss()
          onSelect({ ...place, weekIndex })
        }}
      />
      <UnitTabs
        units={units}
        disabled={disabled}
        onSelect={(unitIndex) => onSelect({ ...place, unitIndex })}
      />
      {unit && (
        <CycleUnitRow
          key={`${place.weekIndex}-${place.unitIndex}`}
          {...editing}
          day={unit}
          loadIndicator={loadIndicator}
        />
      )}
    </>
  )
}
