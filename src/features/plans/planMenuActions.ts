/*
 * Carries out what a menu offers for a workout plan: clone it, change or remove its photo, move or
 * delete it. The work itself is done by the plan store. Cloning and the photo steps keep a spinner
 * up, while moving and deleting run on without one.
 */
import type { WorkoutProgramDto } from '#/api'
import { pickAndUpload } from '#/auth/accountActions'
import { i18n } from '#/localization/i18n'
import { getLocalizedValue } from '#/localization/localized'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { nameOfCopy, ownCopy } from '#/state/plans/ownership'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'

type Plan = WorkoutProgramDto

/**
 * The getter itself, not its result: each action calls it and so works on the store as it is at
 * that moment.
 */
const plans = useWorkoutPlanApiStore.getState

/** Gives the clone; nothing if that failed. */
export function clonePlan(plan: Plan) {
  return online(plans().createAsync({ ...ownCopy(plan), name: nameOfCopy(plan.name) }))
}

/**
 * The spinner wraps the upload alone, not the picking of a photo.
 */
export const pickPlanPhoto = ({ id }: Plan) =>
  pickAndUpload((photo) => withSpinner(plans().updatePhotoAsync(id, photo)))

export const removePlanPhoto = ({ id }: Plan) => online(plans().removePhotoAsync(id))

export const movePlan = ({ id }: Plan, folderId: string) =>
  plans().moveToFolder(id, folderId).catch(reportFailure)

export function askToDeletePlan({ id, name }: Plan, onConfirm?: () => void) {
  function remove() {
    // Runs before the request is sent, so the caller can't take it as a sign that the deletion
    // succeeded.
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
