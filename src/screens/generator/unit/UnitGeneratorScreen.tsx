/*
 * Edits one generated workout unit and hands it to onGenerate as a plan day. The unit lives in the
 * cycle unit store: the form subscribes to it, while saving and the question about unsaved work
 * read it at the moment they need it. Once saved, the store is reset.
 */
import type { ProgramLoadIndicator } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useCycleUnitStore } from '#/state/generator/cycleUnitStore'
import { planDayOf } from '#/state/generator/planDay'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { guardUnsaved } from '#/ui/components/screens/useUnsavedQuestion'
import { EditorFrame } from '../rows/EditorFrame'
import { UnitForm } from '../rows/UnitForm'

const getUnit = () => useCycleUnitStore.getState().unit

// Registered once, as the module loads. A unit with no exercises gives undefined, so there is no
// draft to ask about; otherwise its name becomes the title.
guardUnsaved(() =>
  getUnit().exercises.length > 0 ? { title: getUnit().name, isDraft: true } : undefined,
)

export default function UnitGeneratorScreen({ route }: ScreenProps<'UnitGenerator'>) {
  const { workoutType, loadIndicator, onGenerate } = route.params
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  // Selects a boolean, so the screen redraws when the unit becomes empty or stops being so, not at
  // each edit.
  const isEmpty = useCycleUnitStore(({ unit }) => unit.exercises.length === 0)

  function save() {
    if (!isShown()) return
    // A cell completes its value as it is left.
    keyboardCommands.dismiss()
    onGenerate(planDayOf(getUnit()))
    // Comes last, because planDayOf has to read the unit before the store is cleared.
    useCycleUnitStore.getState().reset()
  }

  useHeader({
    title: t(`workout_generator.workout_types.${workoutType}.title`),
    headerLeft: () => <Header.Close onPress={leave} />,
    headerRight: () => <Header.Save disabled={isEmpty} onPress={save} />,
  })

  return (
    <EditorFrame getUnit={getUnit}>
      <StoredUnit loadIndicator={loadIndicator} />
    </EditorFrame>
  )
}

/** Apart from the screen, whose header has nothing to redraw when a key is pressed. */
function StoredUnit({ loadIndicator }: { loadIndicator?: ProgramLoadIndicator }) {
  const { unit, actions } = useCycleUnitStore()
  return <UnitForm {...{ unit, actions, loadIndicator }} />
}
