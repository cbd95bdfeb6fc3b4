import type { WorkoutProgramDto } from '#/api'
import { explainFailedUpload } from '#/auth/accountActions'
import { ImageActions } from '#/auth/imageActions'
import { i18n } from '#/localization/i18n'
import { getLocalizedValue } from '#/localization/localized'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { nameOfCopy, ownCopy } from '#/state/plans/ownership'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { openPicker } from '#/ui/components/media/openPicker'

type Plan = WorkoutProgramDto

const plans = useWorkoutPlanApiStore.getState

/** Gives the clone; nothing if that failed. */
export function clonePlan(plan: Plan) {
  return online(plans().createAsync({ ...ownCopy(plan), name: nameOfCopy(plan.name) }))
}

export async function pickPlanPhoto({ id }: Plan) {
  const picking = openPicker({ allowsEditing: true, selectionLimit: 1 })
  const [photo] = (await picking.catch(ImageActions.handleImagePickerError))?.assets ?? []
  if (!photo) return
  if (!photo.uri || !photo.mimeType || photo.mimeType === 'image/gif') {
    Toast.error({ text: i18n.t('errors.invalid_extension') })
    return
  }
  try {
    await withSpinner(plans().updatePhotoAsync(id, photo))
  } catch (failure) {
    errorReporter.capture(failure)
    void explainFailedUpload(failure)
  }
}

export const removePlanPhoto = ({ id }: Plan) => online(plans().removePhotoAsync(id))

export const movePlan = ({ id }: Plan, folderId: string) =>
  plans().moveToFolder(id, folderId).catch(reportFailure)

export function askToDeletePlan({ id, name }: Plan, onConfirm?: () => void) {
  function remove() {
    onConfirm?.()
    plans().deleteAsync(id).catch(reportFailure)
  }
  confirmDestructive({
    title: i18n.t('alerts.delete_workout_plan_description'),
    message: getLocalizedValue(name) ?? undefined,
    button: i18n.t('common.button.delete'),
    onConfirm: remove,
  })
}

/** Nothing shows before the backend has answered, so the user waits visibly. */
function online<Result>(request: Promise<Result>) {
  return withSpinner(request).catch(reportFailure)
}
