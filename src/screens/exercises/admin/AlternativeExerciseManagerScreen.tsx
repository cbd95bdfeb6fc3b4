import { Api, type ExerciseDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { ScreenScrollView, SingleSwipeableProvider, WrappedContextMenu } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { toggled } from '#/utils/lists'
import { offeredExercises, useExerciseStore } from '#/workout/exercises/exerciseStore'
import { findSimilarExercises } from './findSimilarExercises'
import { isVerified, StoredExercise, SubmitButton } from './pieces'
import { useAlternativeState } from './toolState'

const MAX_SUGGESTIONS = 20

const pickVerified = (onSelect: (picked: ExerciseDto[]) => void) =>
  Navigation.navigate('ExerciseList', { multiselect: true, filter: isVerified, onSelect })

/** Edits one group of exercises that can stand in for each other. */
export default function AlternativeExerciseManagerScreen() {
  const library = useExerciseStore()
  const { exercises, update } = library
  const group = useAlternativeState()
  const { sourceExerciseIds, setSourceExerciseIds, newAlternativeIds, setNewAlternatives } = group

  function menuOf(source: ExerciseDto) {
    function suggest() {
      const similar = findSimilarExercises(offeredExercises(library), source).filter(isVerified)
      setNewAlternatives(similar.slice(0, MAX_SUGGESTIONS).map(({ id }) => id))
    }
    return [{ title: 'find alternatives', onPress: suggest }]
  }

  function show(sourceIds: string[]) {
    setSourceExerciseIds(sourceIds)
    setNewAlternatives([])
  }

  async function submit() {
    const members = await Api.Exercise.alternativesPut([...sourceExerciseIds, ...newAlternativeIds])
    show(members)
    for (const id of members) {
      if (exercises[id]) update({ ...exercises[id], alternativeExerciseIds: members })
    }
  }

  return (
    <SingleSwipeableProvider>
      <ScreenScrollView>
        <Row.Group>
          <Row.Button
            title="Search for Exercise"
            onPress={() => pickVerified(group.selectAlternative)}
          />
        </Row.Group>
        {sourceExerciseIds.map((id, index) => (
          <SwipeToRemove
            key={id}
            itemKey={`source-${id}`}
            onRightSwipe={() => setSourceExerciseIds(toggled(sourceExerciseIds, id))}
          >
            <WrappedContextMenu actions={exercises[id] && menuOf(exercises[id])}>
              <StoredExercise id={id} first={index === 0} />
            </WrappedContextMenu>
          </SwipeToRemove>
        ))}
        <Row.Group title="Current Alternatives">
          <Row.Button title="Add Alternatives" onPress={() => pickVerified(group.addAlternative)} />
        </Row.Group>
        {newAlternativeIds.map((id, index) => (
          <SwipeToRemove
            key={id}
            itemKey={`new-${id}`}
            onRightSwipe={() => setNewAlternatives(toggled(newAlternativeIds, id))}
          >
            <StoredExercise id={id} first={index === 0} />
          </SwipeToRemove>
        ))}
        <SubmitButton
          title="Submit"
          disabled={newAlternativeIds.length === 0}
          onPress={() => withSpinner(submit()).catch(reportFailure)}
        />
        <Row.Group variant="danger">
          <Row.Button title="Reset" onPress={() => show([])} />
        </Row.Group>
      </ScreenScrollView>
    </SingleSwipeableProvider>
  )
}
