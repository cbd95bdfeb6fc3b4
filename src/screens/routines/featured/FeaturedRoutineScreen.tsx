/*
 * Previews a featured routine, with its image and facts in the header, a button to start it and a
 * card for each exercise. The entry is looked up in the store by the id from the route. If it
 * isn't there, MissingRoutine gets the store's fetch, and the preview takes over once the entry
 * arrives, because the selector is subscribed to the store.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FeaturedRoutineDto } from '#/api'
import { rowKey } from '#/features/routines/RoutineExerciseList'
import { RoutineActions } from '#/features/routines/routineActions'
import { ExerciseDetailsCard } from '#/features/workoutLog/preview/ExerciseDetailsCard'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { analytics } from '#/platform/analytics'
import { Button, FlatListAnimatedHeader, PublicWorkoutInfoHeader, Spacing } from '#/ui'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { MissingRoutine } from '../MissingRoutine'

export default function FeaturedRoutineScreen({ route }: ScreenProps<'FeaturedRoutine'>) {
  const entry = useFeaturedRoutineStore(({ routines }) =>
    routines.find(({ id }) => id === route.params.id),
  )
  if (entry) return <Preview entry={entry} />
  return <MissingRoutine fetch={useFeaturedRoutineStore.getState().fetchFeaturedRoutines} />
}

/**
 * What remains of the entry in facts is spread into the info header. The name is passed after it,
 * so the routine's own name wins over one in the facts.
 */
function Preview({ entry: { routine, image, ...facts } }: { entry: FeaturedRoutineDto }) {
  const { t } = useLocalize()
  // Also handed to the list as extraData: the cards look up their exercise here, and a change in
  // the library leaves data the same, so the list would not know to render its rows again.
  const library = useExerciseStore((state) => state.exercises)

  // Depends on the id alone, so a new render or a refreshed copy of the same routine isn't logged
  // again.
  useEffect(() => {
    analytics.logSelectContent({ content_type: 'featured_routine', item_id: routine.id })
  }, [routine.id])

  return (
    <FlatListAnimatedHeader
      headerImage={image}
      headerTitle={routine.name}
      childrenShift={-150}
      headerComponent={
        <View style={styles.header}>
          <PublicWorkoutInfoHeader {...facts} name={routine.name} />
          <Button
            title={t('workout.start_workout')}
            style={styles.start}
            onPress={() => RoutineActions.start(routine)}
          />
        </View>
      }
      data={routine.exercises}
      extraData={library}
      keyExtractor={rowKey}
      renderItem={({ item }) => (
        <ExerciseDetailsCard exercise={library[item.exerciseId]} workoutExercise={item} />
      )}
    />
  )
}

const styles = StyleSheet.create({
  header: { marginHorizontal: Spacing.Horizontal, marginBottom: 2 * Spacing.Base },
  start: { marginTop: Spacing.Base },
})
