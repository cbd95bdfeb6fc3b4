/*
 * Takes the weight, repetitions and effort of a last set and, once they are usable, shows what to
 * lift for a chosen number of repetitions. The screen holds the state for both of its parts: the
 * input cells report partial changes, which are merged into `set`, and the results table receives
 * the merged set together with the increment and the target. The rules in `lastSet` decide when
 * the repetitions are refused and when the table appears. One keyboard provider encloses the cells
 * and the keyboard itself, and each picker dismisses the keyboard as it opens.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { getIntensityScale, type IntensityScale } from '#/state/preferences/workoutFlags'
import { icons, ScreenScrollView, SectionSpacer, Spacing } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { FooterRow } from '#/ui/components/rows/FooterRow'
import { Row } from '#/ui/components/rows/Row'
import { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
import { useLiveText } from '#/ui/text/useLiveText'
import { range } from '#/utils/lists'
import { hasTooManyReps, isComplete, type LastSet, MOST_REPS } from './lastSet'
import { RirRpeCurrentSet } from './RirRpeCurrentSet'
import { RirRpeResultsTable } from './RirRpeResultsTable'

const SCALE_ICONS = { RPE: icons.at, RIR: icons.atOutline }
/**
 * The values stay numbers for the arithmetic, and only the titles are text.
 */
const INCREMENTS = [0.5, 1, 2.5, 5].map((value) => ({ value, title: String(value) }))
/**
 * Runs from '1' to '12', so a count sits at the index one below it: 12 repetitions select index
 * 11.
 */
const REPS = range(MOST_REPS).map((index) => String(index + 1))
/**
 * The keyboard works on a list of exercises, so the typed set is presented as the single set of a
 * single exercise. The cells address it with exercise index 0 and set index 0, and both sides have
 * to agree on that.
 */
const ONE_SET = [{ sequence: 1, isSuperset: false, sets: [{}] }]
const FADING = { entering: FadeIn, exiting: FadeOut }
const MOVING = LinearTransition.duration(250)

/** From the last set, the weights for other repetitions and efforts. */
export default function RIRRPECalculatorScreen({ navigation }: ScreenProps<'RIRRPECalculator'>) {
  const { t } = useLocalize()
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const paddingBottom = useKeyboardClearance()
  // The getter is passed uncalled, so React runs it for the first render only. Picking another
  // scale afterwards changes this state and not the preference.
  const [scale, setScale] = useState<IntensityScale>(getIntensityScale)
  // Starts without any field. A change carries one field and is spread over the previous state, so
  // typing the repetitions keeps the weight.
  const [set, setSet] = useState<LastSet>({})
  const [minIncrement, setMinIncrement] = useState(1)
  // Lives here rather than in the table, so the choice survives while an incomplete set hides the
  // results.
  const [targetReps, setTargetReps] = useState(MOST_REPS)

  // 12 repetitions pass and 13 give the message. The same check makes `isComplete` false, so the
  // message and the results never show together.
  const problem = hasTooManyReps(set)
    ? t('rpe_rir_calculator.number_of_reps_cannot_exceed_12')
    : undefined
  useLiveText(problem)

  // The first paragraph inserts the translated title of the setting, so both always use the same
  // name. They are joined by a blank line below the table, where a press leads to the workout
  // settings.
  const footer = [
    t('rpe_rir_calculator.feature_in_workout_tracker_footer', {
      feature_name: t('workout_settings.weight_suggestions.title'),
    }),
    t('workout_settings.weight_suggestions.footer'),
  ]

  return (
    <WorkoutKeyboard.Provider>
      <ScreenScrollView ref={list} contentContainerStyle={{ paddingBottom }}>
        <Row.Group title={t('rpe_rir_calculator.description')}>
          <Row.SheetPicker<IntensityScale>
            title={t('workout_settings.intensity_indicator.title')}
            icon={SCALE_ICONS[scale]}
            items={[
              {
                value: 'RPE',
                title: 'RPE',
                label: t('tooltip.workout.rpe'),
                icon: SCALE_ICONS.RPE,
              },
              {
                value: 'RIR',
                title: 'RIR',
                label: t('tooltip.workout.rir'),
                icon: SCALE_ICONS.RIR,
              },
            ]}
            value={scale}
            onOpen={WorkoutKeyboard.dismiss}
            onSelect={setScale}
          />
        </Row.Group>
        <RirRpeCurrentSet
          {...{ set, scale, minIncrement }}
          onChange={(change) => setSet((before) => ({ ...before, ...change }))}
        />
        {problem && (
          <Animated.View {...FADING}>
            <FooterRow role="alert" color="error">
              {problem}
            </FooterRow>
          </Animated.View>
        )}
        <Animated.View layout={MOVING}>
          <SectionSpacer />
          <Row.Group>
            <Row.SheetPicker
              title={t('rpe_rir_calculator.min_weight_increment')}
              items={INCREMENTS}
              value={minIncrement}
              onOpen={WorkoutKeyboard.dismiss}
              onSelect={setMinIncrement}
            />
          </Row.Group>
        </Animated.View>
        {isComplete(set) && (
          <Animated.View {...FADING}>
            <FooterRow style={styles.section}>{t('exercise.repetitions').toUpperCase()}</FooterRow>
            <SegmentedControl
              aria-label={t('exercise.repetitions')}
              values={REPS}
              selectedIndex={targetReps - 1}
              onValueChange={(reps) => setTargetReps(Number(reps))}
              style={Spacing.HorizontalSpacing}
            />
            <RirRpeResultsTable {...{ set, scale, minIncrement, targetReps }} />
            <OpacityTouchable onPress={() => navigation.navigate('WorkoutSettings')}>
              <FooterRow style={styles.section}>{footer.join('\n\n')}</FooterRow>
            </OpacityTouchable>
          </Animated.View>
        )}
      </ScreenScrollView>
      <WorkoutKeyboard list={list} getExercises={() => ONE_SET} hideCopyPrev hideNavArrows />
    </WorkoutKeyboard.Provider>
  )
}

const styles = StyleSheet.create({ section: { marginTop: Spacing.Large } })
