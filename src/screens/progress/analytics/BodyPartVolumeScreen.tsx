/*
 * Lists the workouts that trained one body part, under a chart of their volumes. The body part
 * comes from the route, and bodyPartHistory turns the stored history into one section per matching
 * workout. List and chart both draw on these sections, so pressing a circle in the chart can
 * scroll to the section with the same index. Volumes stay in kilograms until they are shown, and
 * pressing a section header opens that workout's details.
 */
import { useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BodyPart } from '#/api'
import { BaseChart } from '#/features/charts/BaseChart'
import { useCalculatorOf } from '#/features/charts/useCalculatorOf'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import type { ScreenProps } from '#/navigation/params/all'
import {
  ScreenDivider,
  ScreenSectionList,
  type SectionListHandle,
  Spacing,
  Text,
  ThemedTouchable,
  useTheme,
} from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { describeSets } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { getExerciseName } from '#/workout/exercises/names'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { type BodyPartSection, bodyPartHistory } from './volumes'

export default function BodyPartVolumeScreen({ route, navigation }: ScreenProps<'BodyPartVolume'>) {
  const { bodypart } = route.params
  const { t, locale, moment } = useLocalize()
  const { colors } = useTheme()
  const { printUnits, getCurrentUnit } = useUnits()
  const history = useWorkoutLogStore((store) => store.history)
  const calculator = useCalculatorOf()
  const list = useRef<SectionListHandle<BodyPartSection>>(null)

  const sections = bodyPartHistory(history, bodypart, calculator)
  // Keeps one point per section in the same order, because a pressed circle's index is used as the
  // section index. Filtering or sorting here alone would make a press scroll to another workout.
  // The memo only helps while `sections` stays the same array, and for that it relies on
  // bodyPartHistory storing its result per body part.
  const points = useMemo(
    () =>
      sections.map(({ workout, volume }) => ({ x: workout.startedAt, y: getCurrentUnit(volume) })),
    [sections, getCurrentUnit],
  )

  // An address may name anything.
  useHeader({
    title: t(bodypart in BodyPart ? `enums.body_part.${bodypart}` : 'overview.bodypart'),
  })

  // Passes the ids of the whole history, not just of the workouts listed here, so the details
  // screen also receives workouts that did not train this body part.
  function showWorkout(workoutId: string) {
    const params = { workoutId, workoutIds: history.map(({ id }) => id) }
    navigation.push('Modal', { screen: 'WorkoutDetails', params })
  }

  return (
    <ScreenSectionList
      ref={list}
      sections={sections}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <View style={styles.chart}>
          <BaseChart
            data={points}
            onCirclePress={(sectionIndex) =>
              list.current?.scrollToLocation({ sectionIndex, itemIndex: 0 })
            }
          />
        </View>
      }
      renderSectionHeader={({ section: { workout } }) => (
        <ThemedTouchable
          testID="body-part-workout"
          onPress={() => showWorkout(workout.id)}
          style={[styles.header, { backgroundColor: colors.Background }]}
        >
          <Text variant="headline">{workout.name}</Text>
          <Text variant="footnote" color="inactive">
            {moment(workout.startedAt).format('LL')}
          </Text>
        </ThemedTouchable>
      )}
      renderItem={({ item }) => (
        <>
          <View style={styles.row}>
            <Text variant="callout" color="inactive" tabular style={styles.sequence}>
              {item.sequence}
            </Text>
            <View style={styles.texts}>
              <Text variant="callout">
                {getExerciseName(calculator.exercises[item.exerciseId])}
              </Text>
              <Text variant="footnote" color="inactive" tabular style={styles.sets}>
                {describeSets(item)}
              </Text>
            </View>
          </View>
          <ScreenDivider />
        </>
      )}
      renderSectionFooter={({ section }) => (
        <Text variant="subhead" weight="600" color="primary" tabular style={styles.footer}>
          {labelled(t('exercise.volume'), printUnits(section.volume, true, 2, locale))}
        </Text>
      )}
    />
  )
}

const line = { paddingHorizontal: Spacing.Horizontal, paddingVertical: Spacing.Base }

/**
 * The footer's own paddingBottom wins over the paddingVertical it takes from `line`, which leaves
 * a wider gap before the next workout. The texts of the sets run left to right even where the
 * language runs the other way.
 */
const styles = StyleSheet.create({
  chart: line,
  header: line,
  row: { ...line, flexDirection: 'row', gap: Spacing.Base },
  sequence: { minWidth: 15 },
  texts: { flex: 1, alignItems: 'flex-start' },
  sets: { writingDirection: 'ltr' },
  footer: { ...line, paddingBottom: Spacing.Large },
})
