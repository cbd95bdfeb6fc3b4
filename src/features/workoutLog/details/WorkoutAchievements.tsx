/*
 * Lists the exercises of a workout that hold a record, each with its award tags. The rows are
 * filtered first, names are then looked up in the exercise store, and the awards are worked out
 * from the row alone.
 */
import { StyleSheet, View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { getAwards } from '#/workout/arithmetic/counts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { AwardTags } from '../AwardTags'
import { Section } from '../Section'
import { rowsWithRecords } from './records'

/** The exercises in which a workout has set records. */
export function WorkoutAchievements({ workout }: { workout: WorkoutDto | null | undefined }) {
  const { t } = useLocalize()
  const exercises = useExerciseStore((store) => store.exercises)
  // A workout that is null or undefined ends up as an empty list, so it renders nothing, just like
  // one without records: no title stands over an empty section.
  const rows = workout ? rowsWithRecords(workout) : []
  if (rows.length === 0) return null
  return (
    <Section title={t('workout_details.achievements')}>
      {rows.map((row) => (
        <View key={row.sequence} style={styles.row}>
          <Text variant="callout">{getExerciseName(exercises[row.exerciseId])}</Text>
          <AwardTags awards={getAwards(row)} />
        </View>
      ))}
    </Section>
  )
}

const styles = StyleSheet.create({ row: { gap: 4 } })
