/*
 * Offers the days of a plan in a bottom sheet, with tabs for blocks and, inside them, tabs for
 * weeks. The sheet opens at the next day to train, found from the active session's entries. A tap
 * on a day that isn't done closes the sheet and starts that day. The same sheet serves the user
 * and a coach who starts a workout for a pupil.
 */
import type { Ref } from 'react'
import type { PupilDto, WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { dayMark, isDayDone } from '#/features/plans/dayMark'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { toList } from '#/localization/sentence'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { BottomSheetBase } from '#/ui/components/sheets/BottomSheetBase'
import { type SheetHandle, useSheetHandle } from '#/ui/components/sheets/useSheetHandle'
import { ThemedTabs } from '#/ui/components/tabs/ThemedTabs'
import { findNextWorkout, type PlanDayPosition, planDays } from '#/workout/plans/planDays'
import { getBlockTitle, getWeekTitle, getWorkoutName } from '#/workout/plans/planTexts'
import { WorkoutPlanActions } from '../planActions'

interface Props {
  ref: Ref<SheetHandle>
  workoutPlan: WorkoutProgramDto
  /** Of whoever trains. */
  activeSession?: WorkoutProgramSessionDtoV2
  /**
   * If present, the title names the pupil, and the start action receives it too.
   */
  pupil?: PupilDto
}

export const dayLabel = ({ workout, week }: PlanDayPosition) =>
  toList([getWorkoutName(workout), getWeekTitle(week)])

/** Starts any day of a plan that is not done yet. */
export function PlanSessionListSheet({ ref, ...start }: Props) {
  // The props stay together in start, so begin can pass them on whole.
  const { workoutPlan, activeSession, pupil } = start
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { isShown, sheet, remove } = useSheetHandle(ref)
  const next = findNextWorkout(workoutPlan, activeSession?.workoutProgramDaySessions)
  // The subtitle and the first tabs need a next day, so without one the sheet stays away even when
  // asked to open.
  if (!isShown || !next) return null

  function dayRow(day: PlanDayPosition) {
    const isDone = isDayDone(day.workout, activeSession)
    // Handed to closeWith instead of being run by the press itself, which leaves the moment of
    // starting to the sheet.
    const begin = () =>
      WorkoutPlanActions.startWorkoutPlanWorkout({ ...start, nextWorkoutDay: day })
    return (
      <Row.Button
        key={day.daySequence}
        title={getWorkoutName(day.workout)}
        icon={dayMark(isDone, colors)}
        titleStyles={isDone && { color: colors.Inactive }}
        onPress={isDone ? undefined : () => sheet.current?.closeWith(begin)}
      />
    )
  }

  // One block hides the block tabs; the week tabs hide only if that block has a single week too.
  const hasOneBlock = workoutPlan.blocks.length === 1
  const title = t('workout.start_workout')
  // The next day's week index is used in every block, if the block is long enough. With the next
  // day in a fourth week, index 3, a block of two weeks opens at its first. A week's days are
  // picked by object identity, so planDays has to return the plan's own week objects, not copies.
  return (
    <BottomSheetBase
      ref={sheet}
      isScrollView
      headerOptions={{
        title: pupil ? labelled(title, ProfileUtils.getUserDisplayName(pupil)) : title,
        subtitle: labelled(t('common.next_day'), dayLabel(next)),
      }}
      onClose={remove}
    >
      <ThemedTabs
        hidden={hasOneBlock}
        data={workoutPlan.blocks}
        initialTab={next.blockIndex}
        renderTabTitle={getBlockTitle}
        renderTab={({ item: { weeks } }) => (
          <ThemedTabs
            hidden={hasOneBlock && weeks.length === 1}
            data={weeks}
            initialTab={next.weekIndex < weeks.length ? next.weekIndex : 0}
            renderTabTitle={getWeekTitle}
            renderTab={({ item }) =>
              planDays(workoutPlan)
                .filter(({ week }) => week === item)
                .map(dayRow)
            }
          />
        )}
      />
    </BottomSheetBase>
  )
}
