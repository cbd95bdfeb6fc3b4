/*
 * Lays a plan out as tabs of blocks, within them tabs of weeks, and under these the days of the
 * chosen week. Two sessions play different parts: `currentSession` only picks the tabs that open
 * first, while the one read from the store marks the days as done or open. A press on a day
 * reports its place in the plan to the owner.
 */
import type { WorkoutProgramDto } from '#/api'
import { useIsCoachView } from '#/auth/coachView'
import { useLocalize } from '#/localization/LocalizationContext'
import { ThemedTouchable } from '#/ui'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import type { DayIndexes } from '#/workout/plans/planDays'
import { activeSessionSelector, usePlanSessionStore } from '#/workout/plans/planSessionStore'
import {
  getBlockSubtitle,
  getBlockTitle,
  getWeekSubtitle,
  getWeekTitle2,
} from '#/workout/plans/planTexts'
import { WorkoutPlanDayInfo } from './WorkoutPlanDayInfo'

interface Props {
  program: WorkoutProgramDto
  /** The day at which the tabs open. */
  currentSession?: DayIndexes
  /**
   * The numbers are positions in the arrays, counted from 0, and not the `sequence` of a day.
   * Without this handler the days are drawn but cannot be pressed.
   */
  onWorkoutPress?: (blockIndex: number, weekIndex: number, dayIndex: number) => void
}

/** A plan in tabs of blocks and weeks. Only one week is drawn, however long the plan is. */
export function WorkoutPlanBlockInfo({ program, currentSession: current, onWorkoutPress }: Props) {
  const { t } = useLocalize()
  const isCoachView = useIsCoachView()
  // In the coach's view the selector gets undefined in place of the program, so this plan's
  // session is not asked for. The days draw a mark only when a session reaches them.
  const session = usePlanSessionStore(activeSessionSelector(isCoachView ? undefined : program))
  // One block of four weeks shows only the tabs of weeks, and one block of one week shows no tabs
  // at all. With two blocks both levels stay, even where a block has a single week. A block other
  // than the current one opens at its first week.
  const hasOneBlock = program.blocks.length === 1
  return (
    <ThemedTabs
      // The session may arrive after the plan, or move on while the screen is open.
      key={`${current?.blockIndex}/${current?.weekIndex}`}
      title={t('workout_blocks.blocks')}
      hidden={hasOneBlock}
      data={program.blocks}
      initialTab={current?.blockIndex}
      renderTabTitle={getBlockTitle}
      renderTabSubtitle={getBlockSubtitle}
      renderTab={({ item: block, index: blockIndex }) => (
        <ThemedTabs
          title={t('intl.weeks.few')}
          hidden={hasOneBlock && block.weeks.length === 1}
          data={block.weeks}
          initialTab={blockIndex === current?.blockIndex ? current.weekIndex : 0}
          renderTabTitle={(week) => getWeekTitle2(block, week)}
          renderTabSubtitle={getWeekSubtitle}
          renderTab={({ item: week, index: weekIndex }) => (
            <>
              <LargeHeaderRow title={t('workout_blocks.workout_units')} />
              {week.days.map((day, dayIndex) => (
                <ThemedTouchable
                  key={day.sequence}
                  testID="plan-day"
                  disabled={!onWorkoutPress}
                  onPress={() => onWorkoutPress?.(blockIndex, weekIndex, dayIndex)}
                >
                  <WorkoutPlanDayInfo workout={day} session={session} />
                </ThemedTouchable>
              ))}
            </>
          )}
        />
      )}
    />
  )
}
