/*
 * Shows the summary of one workout, with a button that leads on to sharing it. The workout comes
 * from the history, the route or the backend, in the order that `useWorkout` sets. Leaving the
 * screen may bring up the request for a review.
 */
import { useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { tryAskForReview } from '#/features/support/review'
import { MissingWorkout } from '#/features/workoutLog/MissingWorkout'
import { usePupilsGender } from '#/features/workoutLog/routePupil'
import { WorkoutSummary } from '#/features/workoutLog/summary/WorkoutSummary'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { BlurScrollView, Header, ScreenScrollView } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useWorkout } from './useWorkout'

export default function WorkoutSummaryScreen({ route, navigation }: ScreenProps<'WorkoutSummary'>) {
  const { t } = useLocalize()
  const { workoutId } = route.params
  // After a reload the route has lost all but its identifiers.
  const pupilsGender = usePupilsGender()
  // The route's gender wins; the hook's value steps in only when the route has none.
  const gender = route.params.gender ?? pupilsGender
  const { workout, ...lookup } = useWorkout(workoutId, route.params.workout)

  // Gives nothing to draw until the workout is found. The workout goes along as a parameter, so
  // the next screen can show it even if the history doesn't hold it.
  const shareButton = () =>
    workout && (
      <Header.Icon
        name="share-outline"
        size={isIOS ? 30 : 26}
        aria-label={t('common.button.share')}
        onPress={() => navigation.navigate('ShareSummary', { workoutId, workout })}
      />
    )
  useHeader({ title: workout?.name || t('common.summary'), headerRight: shareButton })

  // `addListener` returns the function that unsubscribes, which the effect hands to React as its
  // cleanup. The event fires when this screen is removed from the stack, not when the share screen
  // opens on top of it.
  useLayoutEffect(() => navigation.addListener('beforeRemove', askForReview), [navigation])

  if (!workout) return <MissingWorkout {...lookup} />
  const summary = <WorkoutSummary workout={workout} gender={gender} />
  if (!isIOS) {
    // Nothing in it takes the focus, without which the arrow keys could not scroll it.
    return (
      <ScreenScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {summary}
      </ScreenScrollView>
    )
  }
  return (
    <BlurScrollView showBackdrop title={workout.name} rightHeader={shareButton}>
      {summary}
    </BlurScrollView>
  )
}

/** Not after the very first workout, when there is little to judge by. */
function askForReview() {
  // Reads the store directly, since a hook can't be called from an event listener.
  if (useWorkoutLogStore.getState().history.length > 1) void tryAskForReview()
}

const styles = StyleSheet.create({ content: { paddingBottom: 32 } })
