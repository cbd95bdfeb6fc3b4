import { useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { workoutPanelStyles } from '#/features/sets/cellStyles'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useSinglePlanUnitStore } from '#/state/generator/singlePlanUnitStore'
import { EmptyListPlaceholder, Header, readableWidth, SingleSwipeableProvider } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'
import { SingleExerciseForm } from './SingleExerciseForm'

const getExercises = () => useSinglePlanUnitStore.getState().exercises

/** Edits the exercises that its opener has put into the store, and hands them back. */
export default function SinglePlanUnitScreen({ route }: ScreenProps<'SinglePlanUnit'>) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()

  function submit() {
    if (!isShown()) return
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
  const exercises = useSinglePlanUnitStore((state) => state.exercises)
  const list = useRef<FlatList<WorkoutPlanDraftExercise>>(null)
  const paddingBottom = useKeyboardClearance()
  return (
    <WorkoutKeyboard.Provider>
      <View style={styles.screen}>
        <SingleSwipeableProvider>
          <FlatList
            ref={list}
            data={exercises}
            renderItem={({ item, index }) => (
              <SingleExerciseForm exercise={item} exerciseIndex={index} />
            )}
            ListEmptyComponent={<EmptyListPlaceholder />}
            contentInsetAdjustmentBehavior="automatic"
            contentContainerStyle={[
              readableWidth,
              workoutPanelStyles.container,
              { paddingBottom: exercises.length && paddingBottom },
            ]}
          />
        </SingleSwipeableProvider>
        <WorkoutKeyboard list={list} autoNavigation getExercises={getExercises} />
      </View>
    </WorkoutKeyboard.Provider>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
