/*
 * Lists the workout types of the generator with their sets, reps and rest times, and hands the
 * configuration of the chosen one back to the caller. The list runs over generatorWorkoutTypes,
 * while workoutTypeConfig supplies both the numbers of a row and the object that is handed over.
 * The screen keeps no state of its own: a tap leaves it, and the callback in the route parameters
 * takes the result.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import {
  type GeneratorWorkoutType,
  generatorWorkoutTypes,
  type SetRanges,
  workoutTypeConfig,
} from '#/state/generator/workoutTypes'
import { Divider, ScreenFlatList, Spacing, Text, ThemedTouchable } from '#/ui'
import { useLeave } from '#/ui/components/screens/useLeave'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'

export default function ParametersListScreen({ route }: ScreenProps<'ParametersList'>) {
  const { t } = useLocalize()
  const { leaveWith } = useLeave()

  // onSelect gets the whole configuration, not the name of the type. The callback is optional, so
  // without one a tap has no result to deliver.
  const choose = (type: GeneratorWorkoutType) =>
    leaveWith(() => route.params.onSelect?.(workoutTypeConfig[type]))

  return (
    <ScreenFlatList
      data={generatorWorkoutTypes}
      keyExtractor={(type) => type}
      ItemSeparatorComponent={() => <Divider />}
      renderItem={({ item: type }) => (
        <ThemedTouchable onPress={() => choose(type)} style={styles.item}>
          <Text variant="title3" weight="bold">
            {t(`workout_generator.workout_types.${type}.title`)}
          </Text>
          <Parameters type="WARM_UP" {...workoutTypeConfig[type].main.warmup} />
          <Parameters type="NORMAL" {...workoutTypeConfig[type].main} />
        </ThemedTouchable>
      )}
    />
  )
}

function Parameters({
  type,
  sets,
  repsRange,
  restTimeMs,
}: SetRanges & { type: 'WARM_UP' | 'NORMAL' }) {
  // Capitals depend on the language, which is why the locale goes along: in Turkish, i becomes İ.
  const { t, locale } = useLocalize()
  // The title serves as the React key below, so the three titles must differ. A range with min 8
  // and max 12 reads "8 - 12".
  const columns = [
    { title: t('workout_set.sets'), value: sets },
    { title: t('exercise.reps'), value: `${repsRange.min} - ${repsRange.max}` },
    { title: t('exercise.next_rest_time'), value: displayDurationSeconds(restTimeMs) },
  ]
  return (
    <View style={styles.block}>
      <Text variant="subhead" weight="600">
        {t(`cycles_gen.header.${type}`)}
      </Text>
      <View style={styles.columns}>
        {columns.map(({ title, value }) => (
          <View key={title} style={styles.column}>
            <Text variant="caption2" weight="600" color="inactive">
              {title.toLocaleUpperCase(locale)}
            </Text>
            <Text tabular variant="callout">
              {value}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * Equal shares of the width keep the columns of the two blocks in line.
 */
const styles = StyleSheet.create({
  item: { gap: 10, paddingVertical: 14, paddingHorizontal: Spacing.Horizontal },
  block: { gap: 4 },
  columns: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'flex-start' },
})
