/*
 * Reads and writes two stored flags, one for the pictures of exercises and one for how rest time
 * is entered, and offers them as menu entries. The rows read the flags through
 * `useCyclePanelActions`, and the menu changes them through the setters of the same hook.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredFlag } from '#/services/storage/useStored'
import type { ContextMenuAction } from '#/ui'

const { ILLUSTRATIONS_VISIBLE, REST_TIME_SPINNER_MODE } = MMKVKeys.CYCLE_PLANNER

/** How the exercises of a unit are shown, on every screen that has them. */
export function useCyclePanelActions() {
  const [illustrationsVisible, setIllustrationsVisible] = useStoredFlag(ILLUSTRATIONS_VISIBLE)
  const [isRestSpinnerMode, setIsRestSpinnerMode] = useStoredFlag(REST_TIME_SPINNER_MODE)
  return { illustrationsVisible, setIllustrationsVisible, isRestSpinnerMode, setIsRestSpinnerMode }
}

export function useCyclePanelMenuActions(): ContextMenuAction[] {
  const { t } = useLocalize()
  // `change` is left with the two setters, as both values are taken out.
  const { illustrationsVisible, isRestSpinnerMode, ...change } = useCyclePanelActions()
  return [
    {
      title: t('cycles_gen.tab_bar.rest_time_field_options'),
      systemIcon: 'slider.horizontal.3',
      actions: [
        {
          title: t('cycles_gen.tab_bar.switch_to_spinner'),
          systemIcon: 'circle.dashed',
          selected: Boolean(isRestSpinnerMode),
          // Sets a fixed value rather than toggling, so choosing the entry that is already
          // selected changes nothing.
          onPress: () => change.setIsRestSpinnerMode(true),
        },
        {
          title: t('cycles_gen.tab_bar.switch_to_text_field'),
          systemIcon: 'text.cursor',
          selected: !isRestSpinnerMode,
          onPress: () => change.setIsRestSpinnerMode(false),
        },
      ],
    },
    {
      title: t(
        `cycles_gen.tab_bar.${illustrationsVisible ? 'hide' : 'show'}_exercise_illustrations`,
      ),
      systemIcon: illustrationsVisible ? 'eye.slash' : 'eye',
      // Toggles the value of the last render, the same one that chose the title and the icon.
      onPress: () => change.setIllustrationsVisible(!illustrationsVisible),
    },
  ]
}
