/*
 * Previews a workout as a picture and as text, and passes both on to `shareSummary`. The screen
 * finds the workout through `useWorkout` and mounts the preview only once there is one, so the
 * preview can build its text without checking for a missing workout. The picture is taken of the
 * view that the `card` ref points at, so what is shared is what stands on the screen.
 */
import { useRef } from 'react'
import { type HostInstance, StyleSheet, View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { MissingWorkout } from '#/features/workoutLog/MissingWorkout'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { isIOS } from '#/platform/flags'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { BlurScrollView, Button, Header, icons, ScreenScrollView, Spacing, Text } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'
import { useHeader } from '#/ui/components/screens/useHeader'
import { VisualizationPreview } from '#/visualization/VisualizationPreview'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { WorkoutStringBuilder } from '#/workout/export/workoutText'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { shareSummary } from './shareSummary'
import { useWorkout } from './useWorkout'

export default function ShareSummaryScreen({ route }: ScreenProps<'ShareSummary'>) {
  const { t } = useLocalize()
  const { workout, isOwn, ...lookup } = useWorkout(route.params.workoutId, route.params.workout)
  // `||` makes an empty name fall back to the general title as well. The call has to stay above
  // the early return, because React needs the same hooks in each render and the workout may arrive
  // later.
  useHeader({ title: workout?.name || t('common.summary') })
  if (!workout) return <MissingWorkout {...lookup} />
  const content = <SharePreview workout={workout} isOwn={isOwn} />
  if (isIOS) return <BlurScrollView showBackdrop>{content}</BlurScrollView>
  return <ScreenScrollView>{content}</ScreenScrollView>
}

function SharePreview({ workout, isOwn }: { workout: WorkoutDto; isOwn: boolean }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const exercises = useExerciseStore((store) => store.exercises)
  const weights = useMeasurementStore((store) => store.weightHistory)
  const history = useWorkoutLogStore((store) => store.history)
  // Filled while the preview is mounted and emptied by React when it goes, which lets it serve
  // both as the target of the capture and as the sign that the user is still here.
  const card = useRef<HostInstance>(null)
  const [isSharing, run] = useBusy()
  const { workoutExercises } = workout
  // The builder gets the history only for the user's own workout. For somebody else's it gets an
  // empty list, so that one person's lifts are not set against another's past.
  const text = new WorkoutStringBuilder(workout, exercises, weights, isOwn ? history : [])
    .withWorkoutInfo()
    .withRecords()
    .withWorkout()
    .toWorkoutString()

  // The ref is read when the failure arrives, not when sharing began: a failure on the open screen
  // goes on to `run`, a later one is dropped.
  const share = () =>
    shareSummary({ workoutId: workout.id, card, text }).catch((failure) => {
      // Without the card the user has gone back meanwhile, and needs no message.
      if (card.current) throw failure
    })

  return (
    <View style={styles.page}>
      <Button
        title={t('common.button.share')}
        leftIcon={icons.share}
        loading={isSharing}
        onPress={() => run(share)}
      />
      <View style={styles.heading}>
        <Text variant="title3" weight="700" role="heading" aria-level={2}>
          {t('share_workout.preview')}
        </Text>
        <Header.Icon
          type="MaterialIcons"
          name="fullscreen"
          aria-label={t('share_workout.full_screen')}
          disabled={isSharing}
          onPress={() => navigation.navigate('VisualizationPreview', { workoutExercises })}
        />
      </View>
      {/* Phones leave out a view that draws nothing itself, and could not capture it (React Native 0.88). */}
      <View ref={card} collapsable={false}>
        <VisualizationPreview workoutExercises={workoutExercises} style={styles.card} />
      </View>
      <Text variant="subhead" selectable>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { padding: Spacing.Horizontal, gap: 12 },
  card: { paddingHorizontal: 12, paddingVertical: 64 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
