/*
 * Puts a small body figure with the worked muscles beside a grid of duration, volume, sets and
 * repetitions. Both halves start from the same logged workout: the figure gets the lifter's
 * weight, and the grid gets its values from useTotals. The grid is exported too, so it can stand
 * without the figure.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Gender, WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Colors, Text, useTheme } from '#/ui'
import { ON_LIGHT } from '#/visualization/onLight'
import { FullVisualization } from '#/visualization/Visualization'
import { useLiftersWeight } from '../routePupil'
import { useTotals } from './useTotals'

/**
 * Kept outside the component, so the figure receives the same object on each render in the dark
 * theme.
 */
const darkFigure = { fillColor: Colors.BLACK, contours: Colors.BLACK }

interface Props {
  /**
   * One workout in spite of the name, hence the renaming in the component.
   */
  history: WorkoutDto
  gender?: Gender | null
}

/** The muscles of a logged workout beside its four totals. */
export function WorkoutMiniSummary({ history: workout, gender }: Props) {
  // Undefined when the user has no measurement. For somebody else it is NaN until their
  // measurements are loaded, and 0 if there turn out to be none.
  const bodyWeight = useLiftersWeight()
  const { colors } = useTheme()
  return (
    <View style={styles.row}>
      {/* A screen reader would say each muscle before the totals, and again in the summary. */}
      <View aria-hidden>
        <FullVisualization
          involvement={workout.workoutExercises}
          gender={gender}
          bodyWeight={bodyWeight}
          height={140}
          style={colors.isDark ? darkFigure : ON_LIGHT}
          containerStyle={styles.figures}
        />
      </View>
      <WorkoutSummaryMiniHeader curr={workout} style={styles.totals} />
    </View>
  )
}

/**
 * The grid alone, in two rows of two. The caller's style decides its size: beside the figure it
 * takes the remaining width.
 */
export function WorkoutSummaryMiniHeader(props: {
  curr: WorkoutDto
  style?: StyleProp<ViewStyle>
}) {
  const { t } = useLocalize()
  const { duration, volume, sets, reps } = useTotals(props.curr)
  return (
    <View style={props.style}>
      <Text variant="callout" weight="600" style={styles.centred}>
        {t('common.summary')}
      </Text>
      <View style={styles.row}>
        <MiniCard title={t('workout.duration_time')} value={duration} />
        <MiniCard title={t('exercise.volume')} value={volume} />
      </View>
      <View style={styles.row}>
        <MiniCard title={t('workout_set.sets')} value={sets} />
        <MiniCard title={t('exercise.repetitions')} value={reps} />
      </View>
    </View>
  )
}

/**
 * The value may be a number because useTotals prints the duration and the volume but leaves sets
 * and repetitions as counts. The title is cut after one line, so a long translation cannot make
 * one cell taller than its neighbour.
 */
const MiniCard = ({ title, value }: { title: string; value: string | number }) => (
  <View style={styles.card}>
    <Text variant="caption1" color="inactive" numberOfLines={1} style={styles.centred}>
      {title}
    </Text>
    <Text variant="subhead" weight="600" tabular style={styles.centred}>
      {value}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  figures: { width: 120, marginTop: 0 },
  totals: { flex: 1, justifyContent: 'space-evenly' },
  card: { flex: 1 },
  centred: { textAlign: 'center' },
})
