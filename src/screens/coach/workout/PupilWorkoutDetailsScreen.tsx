/*
 * Shows one logged workout of a pupil, with the pupil's name above it and a menu in the header.
 * The relation and the workout are each read from a store and backed by a lookup, and the
 * workout's lookup waits until the relation has open records. As long as no workout is there, a
 * placeholder takes over the state of the lookup that matters.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { LoggedWorkout } from '#/features/workoutLog/details/LoggedWorkout'
import { MissingWorkout } from '#/features/workoutLog/MissingWorkout'
import type { ScreenProps } from '#/navigation/params/all'
import { fetchFirstPupilPages, fetchPupilWorkout } from '#/state/coach/pupilRecords'
import { PupilUtils } from '#/state/coach/pupilUtils'
import { pupilWorkoutSelector, usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { Header, ScreenScrollView, Spacing, Text } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLookup } from '#/ui/components/screens/useLookup'
import { PupilWorkoutLogContextMenu } from '../PupilWorkoutLogContextMenu'
import { useRelation } from '../useRelation'

export default function PupilWorkoutDetailsScreen({ route }: ScreenProps<'PupilWorkoutDetails'>) {
  const { pupilId, workoutId } = route.params
  const { relation, ...relationLookup } = useRelation(pupilId)
  const workout = usePupilWorkoutLog(pupilWorkoutSelector(pupilId, workoutId))
  const isOpen = PupilUtils.hasOpenRecords(relation)
  // A workout that the store already holds is not fetched, nor is one whose records are not open
  // to the coach.
  const workoutLookup = useLookup(
    workoutId,
    () => fetchPupilWorkout(pupilId, workoutId),
    !workout && isOpen,
  )
  const pupil = relation?.pupil

  // The figures count with the pupil's body weight, and a link opens the screen without it.
  useEffect(() => {
    // Not awaited: the workout can be shown meanwhile.
    if (isOpen) void fetchFirstPupilPages(pupilId)
  }, [isOpen, pupilId])

  // Without a relation there is no pupil and hence no menu. With a pupil but no workout the button
  // is there, yet disabled.
  useHeader({
    headerRight: () =>
      pupil && (
        <PupilWorkoutLogContextMenu pupil={pupil} item={workout} {...Header.menu()}>
          <Header.Options disabled={!workout} />
        </PupilWorkoutLogContextMenu>
      ),
  })

  // Without open records the workout is not looked up, so the loading state and the retry must
  // come from the relation. A workout in the store is shown even if the relation is missing, just
  // without the name.
  if (!workout) return <MissingWorkout {...(isOpen ? workoutLookup : relationLookup)} />
  return (
    <ScreenScrollView contentContainerStyle={styles.content}>
      {relation && (
        <Text variant="footnote" weight="600" color="secondary" style={styles.name}>
          {PupilUtils.getPupilName(relation)}
        </Text>
      )}
      <LoggedWorkout workout={workout} gender={pupil?.gender} pupilId={pupilId} />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: 32 },
  name: { marginTop: 16, marginBottom: -12, marginHorizontal: Spacing.Horizontal },
})
