/*
 * Shows one routine with its notes, a button to start it, its exercises and its progress. The
 * route carries only an id, and the routine is looked up with it on each render, so the screen has
 * to cope with finding none. In that case `MissingRoutine` fetches before it reports a missing
 * record, and the details take over once the routine is in the store.
 */
import { StyleSheet, View } from 'react-native'
import type { RoutineDto } from '#/api'
import { RoutineContextMenu } from '#/features/routines/RoutineContextMenu'
import { RoutineExerciseList } from '#/features/routines/RoutineExerciseList'
import { RoutineActions } from '#/features/routines/routineActions'
import { useFreshRoutines } from '#/features/routines/useFreshRoutines'
import { WorkoutDetailsHeaderSection } from '#/features/workoutLog/preview/WorkoutDetailsHeaderSection'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Header, ScreenDivider, ScreenScrollView, Spacing, Text, useTheme } from '#/ui'
import { ExpandableText } from '#/ui/components/pieces/ExpandableText'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { MissingRoutine } from '../MissingRoutine'
import { useRoutine } from '../useRoutine'
import { RoutineProgress } from './RoutineProgress'

export default function RoutineDetailsScreen({ route }: ScreenProps<'RoutineDetails'>) {
  const routine = useRoutine(route.params.routineId)
  useFreshRoutines()

  // Hooks must run on each render, so the header is set before the early return and has to allow
  // for a missing routine: an empty title and no menu.
  useHeader({
    title: routine?.name ?? '',
    headerRight: () =>
      routine && (
        <RoutineContextMenu {...Header.menu()} routine={routine}>
          <Header.Options />
        </RoutineContextMenu>
      ),
  })

  // The store's own function is passed, not an inline arrow. `MissingRoutine` has it as an effect
  // dependency, and a new function on each render would start another fetch while the first is
  // still loading.
  if (!routine) return <MissingRoutine fetch={useRoutineStore.getState().fetchAll} />
  return (
    <ScreenScrollView>
      <ScreenDivider />
      <View style={styles.content}>
        <Overview routine={routine} />
        <RoutineExerciseList mode="basic" routineExercises={routine.exercises} />
      </View>
      <RoutineProgress routine={routine} />
    </ScreenScrollView>
  )
}

function Overview({ routine: { id, name, notes, exercises } }: { routine: RoutineDto }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const navigation = useStackNavigation()
  // The selector yields a boolean, so other changes to the running workout, such as a typed set,
  // do not render this part again.
  const isRunning = useWorkoutStore(({ workout }) => workout.routineId === id)
  // The notes also serve as key, so edited notes mount a fresh `ExpandableText` instead of
  // inheriting the expanded state of the old ones. Empty notes give null, because a bare string
  // may not stand in a View.
  return (
    <WorkoutDetailsHeaderSection
      exercises={exercises}
      renderTitle={() => (
        <View style={styles.title}>
          <Text weight="600">{name}</Text>
          {notes ? (
            <ExpandableText
              key={notes}
              numberOfLines={7}
              backgroundColor={colors.Gray(6)}
              style={{ fontSize: 13 }}
            >
              <Text size={13} color="inactive">
                {notes}
              </Text>
            </ExpandableText>
          ) : null}
        </View>
      )}
      buttonOptions={{
        testID: 'start-routine',
        title: t(isRunning ? 'routine.return_to_routine' : 'routine.start_routine'),
        color: isRunning ? 'secondary' : undefined,
        // While this routine is running the button leads back to that workout instead of starting
        // the routine a second time.
        onPress: () => (isRunning ? navigation.navigate('NewWorkout') : RoutineActions.start(id)),
      }}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.Base },
  title: { gap: Spacing.Base },
})
