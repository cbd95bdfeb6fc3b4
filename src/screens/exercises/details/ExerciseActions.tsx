/*
 * Lists what can be done with an exercise on its details page. The history row is there for
 * everyone and leads where the parent decides; editing is offered to the author and to admins,
 * image upload and mapping to admins alone.
 */
import type { ExerciseDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { ImageActions, icons } from '#/ui'
import { openPicker } from '#/ui/components/media/openPicker'
import { Row } from '#/ui/components/rows/Row'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'

export function ExerciseActions(props: { exercise: ExerciseDto; onHistoryPress: () => void }) {
  const { exercise, onHistoryPress } = props
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const { isAdmin } = useRole()
  // Selecting the comparison, not the user, re-renders this only when the answer changes.
  const isAuthor = useUserStore(({ user }) => user.id === exercise.addedBy)

  async function uploadImage() {
    // A failure of the picker goes to its own handler, apart from the upload failures that
    // reportFailure gets below.
    const picked = await openPicker().catch(ImageActions.handleImagePickerError)
    const image = picked?.assets?.[0]
    // Closing the picker without a choice gives no asset, and the action ends without a message.
    if (!image) return
    // Read at the moment of use, so the component need not subscribe to the store.
    const { uploadImageAsync } = useExerciseStore.getState()
    // The catch keeps a failed upload from becoming an unhandled rejection, since the button does
    // not wait for this function.
    await withSpinner(uploadImageAsync(exercise, image)).catch(reportFailure)
  }

  return (
    <Row.Group>
      <Row.Button
        icon={icons.chart}
        title={t('exercise.historical_data')}
        onPress={onHistoryPress}
      />
      {(isAuthor || isAdmin) && (
        <Row.Button
          icon={icons.pencilSquare}
          title={t('exercise.edit_exercise')}
          onPress={() => navigation.push('Modal', { screen: 'EditExercise', params: { exercise } })}
        />
      )}
      {isAdmin && (
        <>
          <Row.Button icon={{ name: 'image-outline' }} title="Upload Image" onPress={uploadImage} />
          <Row.Button
            icon={{ name: 'git-merge-outline' }}
            title="Manage Mapping"
            onPress={() =>
              navigation.navigate('ExerciseMappingManager', { exerciseId: exercise.id })
            }
          />
        </>
      )}
    </Row.Group>
  )
}
