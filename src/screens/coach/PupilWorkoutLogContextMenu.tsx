/*
 * Gives a pupil's logged workout a menu for editing it or starting a new one from it. Both go
 * through `WorkoutActions` with the pupil named, and failures end in `reportFailure`.
 */
import type { PropsWithChildren } from 'react'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { reportFailure } from '#/services/feedback/reportFailure'
import { type ContextMenuAction, WrappedContextMenu } from '#/ui'
import { WorkoutActions } from '#/workout/actions'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'

interface Props extends PropsWithChildren {
  pupil?: { id: string }
  item?: WorkoutDto
  /** Opens on a tap instead of a long press. */
  dropdownMenuMode?: boolean
}

export function PupilWorkoutLogContextMenu({ pupil, item, ...menu }: Props) {
  const { t } = useLocalize()
  // Both are optional; as long as either is missing, the children are rendered without a menu.
  if (!pupil || !item) return menu.children

  const actions: ContextMenuAction[] = [
    {
      title: t('workout.edit_workout'),
      systemIcon: 'pencil',
      onPress: () => WorkoutActions.editPupilWorkout(item, pupil.id).catch(reportFailure),
    },
    {
      title: t('workout.repeat_workout'),
      systemIcon: 'repeat',
      // The copy has to be made before it can be started. The single `catch` at the end covers
      // both steps.
      onPress: () =>
        WorkoutCreator.createRepeatedTraining(item)
          .then((workout) => WorkoutActions.startPupilWorkout({ pupil, workout }))
          .catch(reportFailure),
    },
  ]
  // `menu` carries the children along with `dropdownMenuMode`.
  return <WrappedContextMenu actions={actions} {...menu} />
}
