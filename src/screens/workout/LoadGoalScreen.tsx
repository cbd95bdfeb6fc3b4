/*
 * Lists the past occurrences of one exercise, from the user's own log or a pupil's, and hands the
 * sets of the pressed one to the `onLoadGoal` callback of the route. The log is flattened into
 * pairs of a row and its workout, because the list shows the workout's name and date and the
 * callback takes its start time.
 */
import dayjs from 'dayjs'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsLogOf } from '#/features/exercises/useIsLogOf'
import { SetDetailsComponent } from '#/features/workoutLog/details/SetDetailsComponent'
import type { ScreenProps } from '#/navigation/params/all'
import { useAwaitsPupilLog, useUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import { Divider, EmptyListPlaceholder, ScreenFlatList, Spacing, Text, ThemedTouchable } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { differInUnits } from '#/workout/arithmetic/exerciseUnits'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'

/** Every time that an exercise was logged in the units that it has today, to pick one from. */
export default function LoadGoalScreen({ route }: ScreenProps<'LoadGoal'>) {
  const { exerciseId, pupilId, onLoadGoal } = route.params
  const { leaveWith } = useLeave()
  const exercise = useExerciseStore(({ exercises }) => exercises[exerciseId])
  const log = useUserOrPupilLog(pupilId)
  const isOfExercise = useIsLogOf(exerciseId)
  // A workout that holds the exercise twice gives two entries, which is why the list is keyed by
  // the row's id and not by the workout's. An exercise that the store doesn't know is compared as
  // one without units.
  const occurrences = useMemo(
    () =>
      log.flatMap((workout) =>
        workout.workoutExercises
          .filter((row) => isOfExercise(row) && !differInUnits(row.units, exercise?.units ?? []))
          .map((row) => ({ workout, row })),
      ),
    [log, isOfExercise, exercise],
  )

  useHeader({ title: getExerciseName(exercise) })

  // `leaveWith` gets a function and not its result, so that hook decides when the goal is loaded.
  const pick = ({ workout, row }: (typeof occurrences)[number]) =>
    leaveWith(() => onLoadGoal(row.sets, workout.startedAt))

  // The hook stands in a condition but runs in each render, since nothing returns before it. A
  // return placed above it would change the order of hooks.
  if (useAwaitsPupilLog(pupilId)) return <EmptyListPlaceholder loading />
  return (
    <ScreenFlatList
      data={occurrences}
      keyExtractor={({ row }) => row.id}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={EmptyListPlaceholder}
      renderItem={({ item }) => (
        <ThemedTouchable testID="logged-exercise" style={styles.item} onPress={() => pick(item)}>
          <View style={styles.title}>
            <Text variant="callout" weight="500" numberOfLines={1} style={styles.name}>
              {item.workout.name}
            </Text>
            <Text variant="subhead" weight="500" color="inactive">
              {dayjs(item.workout.startedAt).format('LL')}
            </Text>
          </View>
          <Divider spacing={Spacing.Base} />
          <SetDetailsComponent exercise={exercise} workoutExercise={item.row} />
        </ThemedTouchable>
      )}
    />
  )
}

const styles = StyleSheet.create({
  item: { padding: Spacing.Horizontal },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.Base },
  name: { flex: 1 },
})
