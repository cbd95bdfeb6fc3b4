/*
 * Shows the exercises held in the single plan unit store as an editable list and returns them
 * through the onSubmit of the route. Edits go straight to the store, so submitting just reads its
 * current contents. The screen doesn't subscribe to the store; only the list does.
 */
import { keyboardCommands } from '#/features/keyboard/bus'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { workoutPanelStyles } from '#/features/sets/cellStyles'
import { ExerciseList } from '#/features/sets/ExerciseList'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useSinglePlanUnitStore } from '#/state/generator/singlePlanUnitStore'
import { EmptyListPlaceholder, Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { SingleExerciseForm } from './SingleExerciseForm'

/**
 * Reads the store at the moment of the call and subscribes to nothing, so submit gets the latest
 * exercises and not those of some earlier render.
 */
const getExercises = () => useSinglePlanUnitStore.getState().exercises

/** Edits the exercises that its opener has put into the store, and hands them back. */
export default function SinglePlanUnitScreen({ route }: ScreenProps<'SinglePlanUnit'>) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()

  function submit() {
    if (!isShown()) return
    // The focused cell completes its value as it is left, so this has to come before getExercises
    // reads the store.
    keyboardCommands.dismiss()
    route.params?.onSubmit?.(getExercises())
    leave()
  }

  useHeader({
    headerRight: () => (
      <Header.Button isPreferred title={t('common.button.submit')} onPress={submit} />
    ),
  })

  return <Exercises />
}

function Exercises() {
  // Subscribed here and not in the screen, so that an edit redraws the list and leaves the header
  // alone.
  const exercises = useSinglePlanUnitStore((state) => state.exercises)
  const paddingBottom = useKeyboardClearance()
  return (
    <ExerciseList
      keys={exercises.map(({ key }) => key)}
      renderRow={(_, index) =>
        exercises[index] && <SingleExerciseForm exercise={exercises[index]} exerciseIndex={index} />
      }
      header={exercises.length === 0 && <EmptyListPlaceholder />}
      contentContainerStyle={[
        workoutPanelStyles.container,
        { paddingBottom: exercises.length && paddingBottom },
      ]}
      autoNavigation
      getExercises={getExercises}
    />
  )
}
