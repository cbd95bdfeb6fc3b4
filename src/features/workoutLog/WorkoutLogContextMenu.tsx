/*
 * Puts a workout's context menu around its children. The share hook yields both the action that
 * goes into the menu's entries and a sheet, which is rendered beside the menu so that sharing has
 * somewhere to appear.
 */
import type { PropsWithChildren } from 'react'
import type { WorkoutDto } from '#/api'
import { useShareToChat } from '#/features/share/useShareToChat'
import { WrappedContextMenu } from '#/ui'
import { workoutMenu } from './workoutMenu'

interface Props extends PropsWithChildren {
  workout: WorkoutDto
  /** Opens on a tap instead of a long press. */
  dropdownMenuMode?: boolean
}

export function WorkoutLogContextMenu({ workout, ...menu }: Props) {
  const { action, sheet } = useShareToChat({ type: 'Workout', id: workout.id })
  return (
    <>
      <WrappedContextMenu actions={workoutMenu(workout, action)} {...menu} />
      {sheet}
    </>
  )
}
