/*
 * Lays out the weeks of one block as tabs, with a menu to move days, reorder, clone or remove a
 * week, and a button to add an empty or generated one. It mirrors the block tabs one level up, but
 * each store action also takes the block index, since week indexes count within their block. The
 * selected tab renders the days of its week, and the load indicator is just passed through to
 * them.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import type { ContextMenuAction } from '#/ui'
import { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import type {
  WorkoutPlanDraft,
  WorkoutPlanDraftBlock,
  WorkoutPlanDraftWeek,
} from '#/workout/plans/draft'
import {
  getWeekSubtitle,
  getWeekTitle,
  getWeekTitle2,
  getWorkoutName,
} from '#/workout/plans/planTexts'
import { useWorkoutProgramContextStore } from '../editorStore'
import { useEditorNavigation } from '../useEditorNavigation'
import { askToDelete, menuEntry } from './menuEntries'
import { WorkoutPlanWeekForm } from './WorkoutPlanWeekForm'

/**
 * The index has to be the position of this block in the draft, because the store actions find the
 * block by it.
 */
interface Props extends Pick<WorkoutPlanDraft, 'loadIndicator'> {
  block: WorkoutPlanDraftBlock
  blockIndex: number
}

/** The weeks of a block as tabs, over the days of the selected one. */
export function WorkoutPlanBlockForm({ block, blockIndex, loadIndicator }: Props) {
  const { t } = useLocalize()
  const editor = useWorkoutProgramContextStore().getState()
  const screens = useEditorNavigation()
  const { weeks } = block
  // Serves as the list of targets when days are moved and as the list of rows when weeks are
  // reordered, so positions in it are week indexes of this block.
  const titles = weeks.map(getWeekTitle)

  function actionsOf(week: WorkoutPlanDraftWeek, weekIndex: number): ContextMenuAction[] {
    const moveDays = () =>
      screens.askForMove({
        what: {
          title: t('workout_blocks.move_workouts_from_week', { weekSequence: week.sequence }),
          entries: week.days.map(getWorkoutName),
        },
        where: { title: t('workout_blocks.select_week'), entries: titles },
        // The indexes are those of the days picked from this week. Both weeks lie in the same
        // block, so days cannot be moved to another block from here.
        onMove: (to, indexes) =>
          editor.moveDaysToWeek(blockIndex, { from: weekIndex, to, indexes }),
      })
    // The screen hands back an order of weeks, and the block index is added here because the store
    // needs to know whose weeks they are.
    const reorder = () => screens.reorder(titles, (order) => editor.reorderWeeks(blockIndex, order))
    const remove = () =>
      askToDelete({
        title: `${getWeekTitle(week)} - ${getWeekSubtitle(week)}`,
        message: t('alerts.delete_week_description'),
        // Removing by index relies on the draft still having the week at this place when the user
        // confirms.
        onConfirm: () => editor.removeWeek({ blockIndex, weekIndex }),
      })
    // Moving needs a day and reordering needs two weeks, but removal stays open for the last week
    // too. A block may thus be left without weeks, which findProblem later reports as an empty
    // block.
    return [
      {
        title: t('workout_blocks.move_workouts'),
        systemIcon: 'arrow.left.and.right',
        disabled: week.days.length === 0,
        onPress: moveDays,
      },
      { ...menuEntry.reorder(reorder), disabled: weeks.length < 2 },
      menuEntry.clone(() => editor.addWeek(blockIndex, week)),
      menuEntry.remove(remove),
    ]
  }

  return (
    <ThemedTabs
      title={t('intl.weeks.few')}
      data={weeks}
      keyExtractor={({ sequence }) => `${blockIndex}_${sequence}`}
      renderTabTitle={(week) => getWeekTitle2(block, week)}
      renderTabSubtitle={getWeekSubtitle}
      actions={actionsOf}
      addButton={{
        title: t('workout_blocks.add_week'),
        actions: [
          {
            title: t('workout_blocks.add_empty_week'),
            systemIcon: 'plus',
            // Without a week the action adds an empty one; cloning gives it the week to copy.
            onPress: () => editor.addWeek(blockIndex),
          },
          {
            title: t('workout_blocks.create_microcycle'),
            systemIcon: 'sparkles',
            // The generated week goes to the end: a block with two weeks has indexes 0 and 1, so
            // the target is index 2.
            onPress: () => screens.generateCycle({ blockIndex, weekIndex: weeks.length }),
          },
        ],
      }}
      renderTab={({ item, index }) => (
        <WorkoutPlanWeekForm
          week={item}
          blockIndex={blockIndex}
          weekIndex={index}
          loadIndicator={loadIndicator}
        />
      )}
    />
  )
}
