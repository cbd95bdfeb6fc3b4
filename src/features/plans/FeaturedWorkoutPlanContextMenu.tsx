/*
 * Wraps its children in a menu that edits or clones the given program through the shared workout
 * actions. For everyone else the menu is disabled and not left out, so the tree around the
 * children keeps its shape when the role changes and they need not mount anew.
 */
import type { PropsWithChildren } from 'react'
import type { WorkoutProgramDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { WrappedContextMenu } from '#/ui'
import { WorkoutActions } from '#/workout/actions'

/** Only administrators have it. */
export function FeaturedWorkoutPlanContextMenu(
  props: PropsWithChildren<{ item: WorkoutProgramDto }>,
) {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  return (
    <WrappedContextMenu
      title="Admin"
      disabled={!isAdmin}
      actions={[
        {
          title: t('common.button.edit'),
          systemIcon: 'pencil',
          onPress: () => WorkoutActions.editWorkoutProgram(props.item),
        },
        {
          title: t('common.button.clone'),
          systemIcon: 'doc.on.doc',
          onPress: () => WorkoutActions.cloneWorkoutProgram(props.item),
        },
      ]}
    >
      {props.children}
    </WrappedContextMenu>
  )
}
