import { ExerciseListItem } from '#/features/exercises/ExerciseListItem'
import { EmptyListPlaceholder, ScreenFlatList, SectionHeader } from '#/ui'
import { DATE_IN_MILIS } from '#/utils/dates'
import { orderByDescending } from '#/utils/lists'
import { offeredExercises, useExerciseStore } from '#/workout/exercises/exerciseStore'
import { openDetails } from './pieces'

export default function ExerciseAnalyticsScreen() {
  const exercises = offeredExercises(useExerciseStore())
  const since = Date.now() - DATE_IN_MILIS.ONE_WEEK
  const recent = exercises.filter(({ createdAt }) => createdAt > since)
  return (
    <ScreenFlatList
      data={orderByDescending(recent, ({ createdAt }) => createdAt)}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={<SectionHeader hideDivider title="Last 7 Days New Exercises" />}
      ListEmptyComponent={EmptyListPlaceholder}
      renderItem={({ item, index }) => (
        <ExerciseListItem exercise={item} first={index === 0} onPress={openDetails} />
      )}
    />
  )
}
