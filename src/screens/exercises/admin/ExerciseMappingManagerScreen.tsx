import type { ScreenProps } from '#/navigation/params/all'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { EmptyListPlaceholder, ScreenScrollView, SingleSwipeableProvider } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

function askToRemove(oldId: string) {
  const remove = () =>
    withSpinner(useExerciseStore.getState().removeMapping(oldId)).catch(reportFailure)
  confirmDestructive({
    title: 'Are you sure you want to remove this mapping?',
    message: oldId,
    button: 'Remove',
    onConfirm: remove,
  })
}

/** The ids that were merged into one exercise. */
export default function ExerciseMappingManagerScreen(props: ScreenProps<'ExerciseMappingManager'>) {
  const { exerciseId } = props.route.params
  const mapping = useExerciseStore(({ oldMapping }) => oldMapping)
  const oldIds = Object.keys(mapping).filter((oldId) => mapping[oldId] === exerciseId)
  if (oldIds.length === 0) return <EmptyListPlaceholder />
  return (
    <SingleSwipeableProvider>
      <ScreenScrollView>
        <Row.Group>
          {oldIds.map((oldId) => (
            <Row.Item key={oldId} title={oldId} onRightSwipe={() => askToRemove(oldId)} />
          ))}
        </Row.Group>
      </ScreenScrollView>
    </SingleSwipeableProvider>
  )
}
