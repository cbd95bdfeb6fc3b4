/*
 * Decides whether a day of a plan is done in a session, and picks the icon that shows it.
 */
import type { WorkoutProgramDayDto, WorkoutProgramSessionDtoV2 } from '#/api'
import type { ThemePalette } from '#/ui'

/**
 * A recorded `dayNumber` is matched with the day's `sequence`; without a session no day counts as
 * done.
 */
export const isDayDone = (day: WorkoutProgramDayDto, session?: WorkoutProgramSessionDtoV2) =>
  Boolean(session?.workoutProgramDaySessions.some(({ dayNumber }) => dayNumber === day.sequence))

/** The icon that tells whether a day is done. */
export const dayMark = (isDone: boolean, colors: ThemePalette) =>
  isDone
    ? ({ type: 'Ionicons', name: 'checkmark-circle', color: colors.Secondary } as const)
    : ({ type: 'Ionicons', name: 'radio-button-off', color: colors.Primary } as const)
