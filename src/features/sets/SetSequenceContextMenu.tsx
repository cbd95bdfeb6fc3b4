/*
 * Builds the menu in which the type of a set is chosen. Each entry of `setTypeChoices` becomes an
 * action, marked if it is the current type and greyed out by its flag, and a press reports the
 * type to the owner, which has to store it.
 */
import type { ComponentProps } from 'react'
import type { SetType } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { WrappedContextMenu } from '#/ui'

/** Myo-reps are logged, but not offered. */
export const setTypeChoices = [
  { type: 'WARM_UP', title: 'workout.warm_up', icon: 'flame', id: 'warm-up-set' },
  { type: 'NORMAL', title: 'workout.working_set', icon: 'bolt', id: 'normal-set' },
  { type: 'DROPSET', title: 'workout.drop_set', icon: 'arrowtriangle.down', id: 'drop-set' },
] as const

interface Props extends Omit<ComponentProps<typeof WrappedContextMenu>, 'title' | 'actions'> {
  /**
   * A type that is not among the choices leaves every entry unmarked.
   */
  selected?: SetType
  onSetTypeChange: (type: SetType) => void
  disableWarmUp?: boolean
  disableWorkingSet?: boolean
  disableDropSet?: boolean
}

export function SetSequenceContextMenu(props: Props) {
  const { selected, onSetTypeChange, disableWarmUp, disableWorkingSet, disableDropSet, ...menu } =
    props
  const { t } = useLocalize()
  // Keyed by the types in `setTypeChoices`: a choice added there needs a key here.
  const disabled = { WARM_UP: disableWarmUp, NORMAL: disableWorkingSet, DROPSET: disableDropSet }
  const actions = setTypeChoices.map(({ type, title, icon }) => ({
    title: t(title),
    systemIcon: icon,
    selected: type === selected,
    disabled: disabled[type],
    // Runs for the type already selected as well; nothing here compares the two.
    onPress() {
      HapticFeedback.TriggerIos('keyboardTap')
      onSetTypeChange(type)
    },
  }))
  return <WrappedContextMenu {...menu} title={t('workout.set_type')} actions={actions} />
}
