/*
 * Bottom bar shared by the microcycle and mesocycle editors, with one set of controls for editing
 * and another for marking exercises. Outside select mode it shows an options menu; in select mode,
 * buttons to finish, delete or copy take that menu's place, and adding is disabled. Edits to the
 * unit on show go through actions, while deleting and copying marked exercises are left to the
 * screen.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import type { UnitActions } from '#/state/generator/unitEdits'
import { type ContextMenuAction, icons, WrappedContextMenu } from '#/ui'
import { BottomTab } from '#/ui/components/pieces/BottomTab'
import { useCyclePanelMenuActions } from '../rows/preferences'
import { useExerciseAdding } from '../rows/useExerciseAdding'
import type { Selection } from '../rows/useSelection'

interface Props {
  /** Of the unit on show. */
  actions: UnitActions
  /**
   * Owned by the screen, which also uses it for its header and for the back gesture; the bar only
   * begins and ends it.
   */
  selection: Selection
  /** Of the template that is held. */
  templateName?: string
  /**
   * Left out by the mesocycle editor, in which case the options menu holds only the bar's own
   * entries and the preferences.
   */
  templateMenu?: ContextMenuAction[]
  /**
   * Gets the keys of the marked exercises. The bar ends select mode itself right afterwards.
   */
  onRemove(keys: string[]): void
  /**
   * Gets no keys and leaves select mode on. Both screens end it in the callback that receives the
   * target, so the marks are still there while the target is being chosen.
   */
  onCopy(): void
}

export function CycleBottomTab(props: Props) {
  const { actions, selection, templateName, templateMenu = [] } = props
  const { isSelectMode, marked } = selection
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const preferences = useCyclePanelMenuActions()
  // Bound to the actions passed in, so whatever is added goes to the unit those actions were made
  // for.
  const ways = useExerciseAdding(actions)

  const options: ContextMenuAction[] = [
    { title: t('common.mark'), systemIcon: 'checkmark.circle', onPress: selection.begin },
    {
      title: t('cycles_gen.load_workout_parameters'),
      systemIcon: 'bolt.square',
      onPress: () =>
        navigation.navigate('Modal', {
          screen: 'ParametersList',
          params: { onSelect: actions.loadParameters },
        }),
    },
    ...preferences,
    ...templateMenu,
  ]

  function remove() {
    props.onRemove(marked)
    selection.end()
  }

  return (
    <BottomTab>
      {isSelectMode ? (
        <>
          <BottomTab.Icon
            name="checkmark-circle-outline"
            aria-label={t('common.button.done')}
            onPress={selection.end}
          />
          <BottomTab.Icon
            name="trash-outline"
            aria-label={t('common.button.delete')}
            disabled={marked.length === 0}
            onPress={remove}
          />
          <BottomTab.Icon
            name="copy-outline"
            aria-label={t('common.button.copy')}
            disabled={marked.length === 0}
            onPress={props.onCopy}
          />
        </>
      ) : (
        <WrappedContextMenu
          dropdownMenuMode
          title={templateName && labelled(t('cycles_gen.template'), templateName)}
          actions={options}
        >
          <BottomTab.Icon {...icons.optionsCircle} aria-label={t('common.more_options')} />
        </WrappedContextMenu>
      )}
      <WrappedContextMenu
        dropdownMenuMode
        disabled={isSelectMode}
        actions={ways.map((way) => ({ ...way, systemIcon: 'plus' }))}
      >
        <BottomTab.Icon
          {...icons.plus}
          aria-label={t('common.button.add')}
          disabled={isSelectMode}
        />
      </WrappedContextMenu>
    </BottomTab>
  )
}
