/*
 * Lets one exercise be chosen to keep and others to be folded into it, then sends the merge to the
 * server. Both choices live in the stored state of useExerciseMergerState. The exercise list hands
 * its picks back through onSelect, and swiping a row drops it or swaps its role. After the merge
 * the exercise store is changed locally first and then refreshed from the server.
 */
import { Api, type ExerciseDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Alert, ScreenScrollView, SingleSwipeableProvider } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { isVerified, openDetails, StoredExercise, SubmitButton } from './pieces'
import { useExerciseMergerState } from './toolState'

/** Folds duplicates into the one exercise that is kept. */
export default function ExerciseMergerScreen() {
  const merger = useExerciseMergerState()
  const { oldExerciseIds, newExerciseId } = merger

  const pickKept = () =>
    Navigation.navigate('ExerciseList', {
      filter: isVerified,
      selectedIds: newExerciseId ? [newExerciseId] : [],
      // The setter also takes the new pick out of the old ids, so an exercise listed as old can be
      // chosen here without being merged into itself.
      onSelect: ({ id }: ExerciseDto) => merger.setNewExercise(id),
    })

  const pickOld = () =>
    Navigation.navigate('ExerciseList', {
      multiselect: true,
      // The kept exercise is left out by its id as well, since after a swap it may be an
      // unverified one.
      filter: (exercise) => !exercise.isVerified && exercise.id !== newExerciseId,
      selectedIds: oldExerciseIds,
      // The picks replace the old ids as a whole. One verified exercise among them rejects the
      // entire pick and leaves the state as it was.
      onSelect(picked: ExerciseDto[]) {
        if (picked.some(isVerified)) Alert.alert('Can not merge verified exercise as old.')
        else merger.setOldExercises(picked.map(({ id }) => id))
      },
    })

  // Works on the old ids of the render that the press came from, so they are still at hand after
  // the stored list is emptied.
  async function merge(to: string) {
    const { update, fetchMappingAsync } = useExerciseStore.getState()
    // A failed request throws here, before anything is cleared, so the selection stays for another
    // try.
    await Api.Exercise.mergePost({ from: oldExerciseIds, to })
    // At once: should the reload fail, the merge must not be offered a second time.
    merger.setOldExercises([])
    // Lists leave the merged exercises out from now on; logs still need their names.
    const merged = Object.fromEntries(oldExerciseIds.map((id) => [id, to]))
    // The updater form keeps earlier mappings. With old ids a and b merged into c, it adds a: c
    // and b: c.
    useExerciseStore.setState(({ oldMapping }) => ({ oldMapping: { ...oldMapping, ...merged } }))
    // If either refresh fails, the whole promise rejects and the button reports it, although the
    // merge itself has gone through.
    await Promise.all([Api.Exercise.exerciseIdGet(to).then(update), fetchMappingAsync()])
  }

  return (
    <SingleSwipeableProvider>
      <ScreenScrollView>
        <Row.Group title="Merge Exercise">
          <Row.Button title="Select Oryginal Exercise" onPress={pickKept} />
        </Row.Group>
        {newExerciseId && (
          <SwipeToRemove
            key={newExerciseId}
            itemKey={newExerciseId}
            onRightSwipe={() => merger.setNewExercise(undefined)}
          >
            <StoredExercise id={newExerciseId} first showLocales onPress={openDetails} />
          </SwipeToRemove>
        )}
        <Row.Group title="Exercise To Merge">
          <Row.Button title="Add Old Exercise" onPress={pickOld} />
        </Row.Group>
        {oldExerciseIds.map((id, index) => (
          <SwipeToRemove
            key={id}
            itemKey={id}
            onRightSwipe={() => merger.setOldExercises(oldExerciseIds.filter((old) => old !== id))}
            leftLabel="Keep this one"
            leftIcon={{ name: 'swap-vertical' }}
            onLeftSwipe={() => merger.swapRoles(id)}
          >
            <StoredExercise id={id} first={index === 0} showLocales onPress={openDetails} />
          </SwipeToRemove>
        ))}
        <SubmitButton
          title="Approve"
          disabled={!newExerciseId || oldExerciseIds.length === 0}
          onPress={() => newExerciseId && withSpinner(merge(newExerciseId)).catch(reportFailure)}
        />
        <Row.Group variant="danger">
          <Row.Button title="Clear" onPress={merger.clear} />
        </Row.Group>
      </ScreenScrollView>
    </SingleSwipeableProvider>
  )
}
