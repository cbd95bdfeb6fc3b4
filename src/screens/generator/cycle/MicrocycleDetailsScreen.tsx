/*
 * Edits the units of one week, held in the microcycle store. The route's weekIndex decides where
 * it leads: null offers a number of weeks and grows the units into a mesocycle, any other value
 * saves them into that week of the plan draft. Leaving is intercepted, so that a selection is
 * ended first and an unfinished week leads to a question. Handlers read the store directly;
 * subscriptions are kept to what has to be drawn.
 */
import { usePreventRemove } from '@react-navigation/native'
import { useEffect, useMemo, useRef, useState } from 'react'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useMicrocycleStore } from '#/state/generator/microcycleStore'
import { planDayOf } from '#/state/generator/planDay'
import { planEditorStore } from '#/state/plans/draft/draftStores'
import { guardUnsaved } from '#/ui/components/screens/useUnsavedQuestion'
import type { UnitEditing } from '../rows/CycleUnitRow'
import { EditorFrame } from '../rows/EditorFrame'
import { UnitForm } from '../rows/UnitForm'
import { useSelection } from '../rows/useSelection'
import { CountRow } from './CountRow'
import { CycleBottomTab } from './CycleBottomTab'
import { leaveMicrocycle, templateMenu } from './templateActions'
import { UnitTabs } from './UnitTabs'
import { exerciseCount } from './unitTexts'
import { useCopyTargets } from './useCopyTargets'
import { useCycleHeader } from './useCycleHeader'
import { useMesocycleGrowth } from './useMesocycleGrowth'

/**
 * Reads the state as it is at the call, without subscribing the component.
 */
const microcycle = useMicrocycleStore.getState

export default function MicrocycleDetailsScreen(props: ScreenProps<'MicrocycleDetails'>) {
  const { route, navigation } = props
  const { isEditMode, loadIndicator, blockIndex, weekIndex } = route.params
  const { t } = useLocalize()
  const selection = useSelection()
  const { isSelectMode, marked } = selection
  const { pickUnit } = useCopyTargets()
  const [unitIndex, setUnitIndex] = useState(0)
  // Used only when growing to a mesocycle; the row that changes it is hidden when weekIndex is
  // set.
  const [weeks, setWeeks] = useState(2)
  const template = useMicrocycleStore((state) => state.template)
  // The length check matters because every is true for an empty list, which would otherwise count
  // as complete.
  const isComplete = useMicrocycleStore(
    ({ units }) => units.length > 0 && units.every(({ exercises }) => exercises.length > 0),
  )
  // Made for one unit index; a new choice of tab needs new actions so that edits reach the unit on
  // show.
  const actions = useMemo(() => microcycle().actionsFor(unitIndex), [unitIndex])
  const getUnit = () => microcycle().units[unitIndex]
  const mesocycle = useMesocycleGrowth()
  // A ref rather than state, because the handler that reads it may run before another render, when
  // a state value would still be false.
  const isClosing = useRef(false)

  // The flag has to be set before the pop: the pop itself triggers the interception below, which
  // would otherwise hold the screen back and ask.
  function closeGenerator() {
    isClosing.current = true
    navigation.pop(2)
  }

  // The return value of guardUnsaved serves as the effect's cleanup, so the guard is replaced when
  // the language changes. It looks at the store when asked: units without any exercise do not
  // count as begun.
  useEffect(() => {
    const title = t('cycles_gen.define_microcycle.title')
    const isBegun = () => microcycle().units.some(({ exercises }) => exercises.length > 0)
    return guardUnsaved(() => (isBegun() ? { title } : undefined))
  }, [t])

  // Interception is on at all times, and the order of the checks matters: a deliberate close
  // passes straight through, select mode only ends, and only then does the question come up. The
  // original action is kept and dispatched again by goBack, so leaving still goes where it was
  // headed.
  usePreventRemove(true, ({ data: { action } }) => {
    const goBack = () => navigation.dispatch(action)
    // The saved mesocycle takes this screen away from beneath itself.
    if (isClosing.current || !navigation.isFocused()) return goBack()
    if (isSelectMode) return selection.end()
    keyboardCommands.dismiss()
    // Leaving waits on the growth hook's afterQuestion, and leaveMicrocycle gets two ways out:
    // repeating the intercepted action, or closing the generator altogether.
    mesocycle.afterQuestion(() => leaveMicrocycle({ loadIndicator, goBack, closeGenerator }))
  })

  // Navigation happens in the callback of grow, not right after the call. This screen stays
  // beneath the mesocycle editor, with its store untouched here.
  const growToMesocycle = () =>
    mesocycle.grow({ units: microcycle().units, loadIndicator, weeks }, () =>
      navigation.navigate('MesocycleDetails', route.params),
    )

  // Writes the days into the draft at the given block and week, then closes. Reached only when
  // weekIndex is not null and every unit has exercises.
  function save() {
    const days = microcycle().units.map(planDayOf)
    planEditorStore(isEditMode).getState().generateMicrocycle(days, { blockIndex, weekIndex })
    closeGenerator()
  }

  const copy = () =>
    pickUnit(microcycle().units, (to) => {
      // Units are numbered from 1 here, so index 0 is copied from unit 1.
      microcycle().copyExercisesToUnit({ from: unitIndex + 1, to }, marked)
      selection.end()
    })

  // In select mode the title is a prompt until something is marked, then the count of marked
  // exercises.
  const marks = marked.length > 0 ? exerciseCount(marked.length) : t('common.select.mark_exercises')
  useCycleHeader({
    title: isSelectMode ? marks : t('cycles_gen.define_microcycle.title'),
    selection,
    getUnit,
    button:
      weekIndex === null
        ? { title: t('common.button.next'), disabled: !isComplete, onPress: growToMesocycle }
        : { title: t('common.button.save'), disabled: !isComplete, onPress: save },
  })

  return (
    <EditorFrame
      getUnit={getUnit}
      bar={
        <CycleBottomTab
          {...{ actions, selection }}
          templateName={template?.name}
          templateMenu={templateMenu(template, loadIndicator)}
          onRemove={microcycle().batchRemoveExercises}
          onCopy={copy}
        />
      }
    >
      {weekIndex === null && (
        <CountRow of="weeks" value={weeks} onChange={setWeeks} disabled={isSelectMode} />
      )}
      <Units {...{ unitIndex, actions, selection, loadIndicator }} onSelect={setUnitIndex} />
    </EditorFrame>
  )
}

interface UnitsProps extends UnitEditing {
  unitIndex: number
  onSelect(unitIndex: number): void
}

/** Apart from the screen, whose header has nothing to redraw when a key is pressed. */
function Units({ unitIndex, onSelect, ...editing }: UnitsProps) {
  // The full subscription to the units sits here; the screen above subscribes only to the template
  // and to whether the week is complete. The form is keyed by the index, so a change of tab mounts
  // a fresh one.
  const units = useMicrocycleStore((state) => state.units)
  const unit = units[unitIndex]
  return (
    <>
      <UnitTabs units={units} disabled={editing.selection?.isSelectMode} onSelect={onSelect} />
      {unit && <UnitForm key={unitIndex} {...editing} unit={unit} />}
    </>
  )
}
