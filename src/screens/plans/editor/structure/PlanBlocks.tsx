/*
 * Lays out the blocks of a draft as tabs, each with a menu to rename, move weeks, reorder, clone
 * or remove, and a button to add an empty or generated block. Blocks arrive as props, while every
 * change goes to the editor store, directly or after another screen, a prompt or a confirmation
 * has answered. The selected tab renders the week form of its block, so this is the outer of two
 * nested levels of tabs.
 */
import { memo, type Ref } from 'react'
import { PlanName } from '#/api'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { getLocalizedValue } from '#/localization/localized'
import { AlertPrompt, type ContextMenuAction } from '#/ui'
import { type TabsHandle, ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import type { WorkoutPlanDraft, WorkoutPlanDraftBlock } from '#/workout/plans/draft'
import { getBlockSubtitle, getBlockTitle, getWeekTitle } from '#/workout/plans/planTexts'
import { useWorkoutProgramContextStore } from '../editorStore'
import { useEditorNavigation } from '../useEditorNavigation'
import { askToDelete, menuEntry } from './menuEntries'
import { WorkoutPlanBlockForm } from './WorkoutPlanBlockForm'

/**
 * These two parts of the draft, with the ref, are all that memo compares, so an edit that leaves
 * them the same objects does not redraw the tabs.
 */
interface Props extends Pick<WorkoutPlanDraft, 'blocks' | 'loadIndicator'> {
  ref: Ref<TabsHandle>
}

/** The blocks of the draft as tabs, over the weeks of the selected one. */
export const PlanBlocks = memo(function PlanBlocks({ ref, blocks, loadIndicator }: Props) {
  const { t } = useLocalize()
  const editor = useWorkoutProgramContextStore().getState()
  const screens = useEditorNavigation()
  // In the order of the blocks, so a position in this list is also a block index for the move and
  // reorder screens.
  const titles = blocks.map(getBlockTitle)
  // Turns off reordering and removal, so the menu cannot take away the last block.
  const isOnlyBlock = blocks.length < 2

  function actionsOf(block: WorkoutPlanDraftBlock, index: number): ContextMenuAction[] {
    const name = getLocalizedValue(block.name) ?? ''
    // Writes the name for the current language. The prompt is given no length limit, so a longer
    // text is cut here before it reaches the store.
    const setName = (text: string) =>
      editor.setBlockName(index, i18n.locale, text.slice(0, PlanName.maxLength))
    const moveWeeks = () =>
      screens.askForMove({
        what: {
          title: t('workout_blocks.move_weeks_from_block', { blockSequence: block.sequence }),
          entries: block.weeks.map(getWeekTitle),
        },
        where: { title: t('workout_blocks.select_block'), entries: titles },
        // The indexes are those of the weeks picked from this block, and to is the block that
        // receives them.
        onMove: (to, indexes) => editor.moveWeeksToBlock({ from: index, to, indexes }),
      })
    const remove = () =>
      askToDelete({
        title: `${getBlockTitle(block)} - ${getBlockSubtitle(block)}`,
        message: t('alerts.delete_block_description'),
        onConfirm: () => editor.removeBlock(index),
      })
    return [
      {
        title: t('workout_blocks.edit_block_name'),
        systemIcon: 'pencil',
        // The present name is passed twice, so that the prompt can show it both as the text to
        // edit and as the placeholder.
        onPress: () =>
          AlertPrompt(t('workout_blocks.edit_block_name'), name, setName, 'plain-text', name),
      },
      {
        title: t('workout_blocks.move_weeks'),
        systemIcon: 'arrow.left.and.right',
        onPress: moveWeeks,
      },
      {
        ...menuEntry.reorder(() => screens.reorder(titles, editor.reorderBlocks)),
        disabled: isOnlyBlock,
      },
      menuEntry.clone(() => editor.addBlock(block)),
      { ...menuEntry.remove(remove), disabled: isOnlyBlock },
    ]
  }

  function generateBlock() {
    // An empty last block is filled instead of leaving it behind. With three blocks the target is
    // index 3, one past the end, when the last has weeks, and index 2 when it has none. The null
    // weekIndex marks that a whole block is asked for, not one week.
    const endsEmpty = blocks.at(-1)?.weeks.length === 0
    screens.generateCycle({ blockIndex: blocks.length - (endsEmpty ? 1 : 0), weekIndex: null })
  }

  return (
    <ThemedTabs
      ref={ref}
      title={t('workout_blocks.blocks')}
      data={blocks}
      keyExtractor={({ sequence }) => `block_${sequence}`}
      renderTabTitle={getBlockTitle}
      renderTabSubtitle={getBlockSubtitle}
      actions={actionsOf}
      addButton={{
        title: t('workout_blocks.add_block'),
        actions: [
          {
            title: t('workout_blocks.add_empty_block'),
            systemIcon: 'plus',
            // Called without a block it adds an empty one; the clone entry of the menu passes the
            // block to copy to the same action.
            onPress: () => editor.addBlock(),
          },
          {
            title: t('workout_blocks.create_mesocycle'),
            systemIcon: 'sparkles',
            onPress: generateBlock,
          },
        ],
      }}
      renderTab={({ item, index }) => (
        <WorkoutPlanBlockForm block={item} blockIndex={index} loadIndicator={loadIndicator} />
      )}
    />
  )
})
