/*
 * Heads the details of a workout with its name, its time span and its notes, each text left out if
 * empty, and a slot on the right for the caller. Below them a pressable card shows the small
 * summary and leads to the full one, passing on the workout, the gender and the pupil from the
 * route.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Gender, WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Divider, Radius, Spacing, Text } from '#/ui'
import { PressableCard } from '#/ui/components/cards/PressableCard'
import { usePupilId } from '../routePupil'
import { WorkoutMiniSummary } from '../summary/WorkoutMiniSummary'

interface Props {
  /**
   * One workout, in spite of the name; it is renamed on arrival.
   */
  history: WorkoutDto
  gender?: Gender | null
  headerRight?: ReactNode
}

/** Name, time and notes of a logged workout, and the card that leads to its summary. */
export function WorkoutDetailsHeader({ history: workout, gender, headerRight }: Props) {
  const { moment } = useLocalize()
  const { id: workoutId, name, notes, durationInMinutes: minutes } = workout
  const pupilId = usePupilId()
  // Used twice below, and the order matters: moment's add changes the object it is called on, so
  // the start has to be formatted first. A start at 18:00 with 75 minutes reads 18:00, then 19:15.
  // Under one minute no end is shown.
  const start = moment(workout.startedAt)
  return (
    <View style={styles.header}>
      <View style={styles.heading}>
        <View style={styles.titles}>
          {name ? (
            <Text variant="title2" role="heading" aria-level={2}>
              {name}
            </Text>
          ) : null}
          <Text variant="subhead" color="inactive">
            {start.format('LLLL')}
            {minutes >= 1 && ` - ${start.add(minutes, 'minute').format('LT')}`}
          </Text>
        </View>
        {headerRight}
      </View>
      {notes ? (
        <View style={styles.notes}>
          <Divider />
          <Text variant="subhead">{notes}</Text>
        </View>
      ) : null}
      <PressableCard
        testID="workout-mini-summary"
        rootStyle={styles.corners}
        style={[styles.corners, styles.card]}
        onPress={() =>
          Navigation.navigate('WorkoutSummary', { workoutId, workout, gender, pupilId })
        }
      >
        <WorkoutMiniSummary history={workout} gender={gender} />
      </PressableCard>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { marginHorizontal: Spacing.Horizontal, marginTop: 16, marginBottom: 8, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titles: { flex: 1, gap: 2 },
  notes: { gap: 12 },
  corners: { borderRadius: Radius.Large },
  card: { padding: 12 },
})
