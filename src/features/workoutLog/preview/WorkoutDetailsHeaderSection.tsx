/*
 * Renders a card with the muscle figure, the caller's title and the totals of some exercises, and
 * below it an optional button beside the estimated time. The muscles come through a store
 * selector, whose shallow comparison spares a render when the entries are equal. The estimate is
 * worked out from the sets on each render.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useShallow } from 'zustand/shallow'
import type { Gender, RoutineSetDto } from '#/api'
import {
  Button,
  type ButtonProps,
  createStyleSheet,
  Mixins,
  Radius,
  Spacing,
  Text,
  ThemedIcon,
  useStyles,
} from '#/ui'
import { displayDurationInMinutes } from '#/workout/arithmetic/durations'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { MuscleInvolvement } from '#/workout/muscles/involvement'
import { getEstimatedTime } from './goalTexts'
import { MusclePreview } from './MusclePreview'
import { PreviewSummary } from './PreviewSummary'

interface Props {
  exercises: readonly { exerciseId: string; sets: readonly RoutineSetDto[] }[]
  /** What stands beside the figures. */
  renderTitle(): ReactNode
  /**
   * Without it the whole lower line is left out, the estimated time included.
   */
  buttonOptions?: ButtonProps
  gender?: Gender | null
}

/** Heads a routine or a plan day: its muscles, its totals, and how long it may take. */
export function WorkoutDetailsHeaderSection(props: Props) {
  const { exercises, renderTitle, buttonOptions, gender } = props
  const styles = useStyles(themed)
  // As a selector it follows the library, in which an exercise may arrive late.
  const involvement = useExerciseStore(
    useShallow(() => MuscleInvolvement.getInvolvedMusclesForWorkout({ exercises })),
  )
  // Undefined as soon as one set has no known rest, and the time is then hidden while the button
  // stays. Two sets with rests of 60 and 30 seconds give 60 000 + 30 000 + 2 × 90 000 = 270 000
  // ms.
  const estimate = getEstimatedTime(exercises)
  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <View style={styles.line}>
          <MusclePreview involvement={involvement} gender={gender} />
          <View style={styles.wide}>{renderTitle()}</View>
        </View>
        <PreviewSummary exercises={exercises} />
      </View>
      {buttonOptions && (
        <View style={styles.line}>
          <Button {...buttonOptions} style={[styles.wide, buttonOptions.style]} />
          {estimate ? (
            <View style={[styles.line, styles.estimate]}>
              <ThemedIcon type="Ionicons" name="time-outline" size={Mixins.HEADER_ICON_SIZE} />
              <Text weight="600" tabular>
                {displayDurationInMinutes(estimate)}
              </Text>
            </View>
          ) : null}
        </View>
      )}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  section: { marginHorizontal: Spacing.Horizontal, marginBottom: 16, gap: 16 },
  card: { padding: 12, gap: 12, borderRadius: Radius.Large, backgroundColor: colors.Gray(6) },
  line: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  wide: { flex: 1 },
  estimate: { gap: 4 },
}))
