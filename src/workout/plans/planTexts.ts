/*
 * Builds the display texts for a plan and its parts in the current language: titles, subtitles,
 * counted weeks and workouts, and the effort asked of a set. Names and descriptions that the plan
 * gives win; translations with counts or sequence numbers stand in where those are empty. The
 * functions keep no state and return finished strings, so a text has to be built again after a
 * change of language.
 */
import type { ProgramLoadIndicator, WorkoutProgramDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import { getLocalizedValue, type LocalizedText } from '#/localization/localized'
import { inBrackets, toList } from '#/localization/sentence'
import { countWeeks, planDays } from './planDays'

type Plan = Pick<WorkoutProgramDto, 'name' | 'description' | 'blocks'>
type LoadIndicator = ProgramLoadIndicator | null | undefined

export const getProgramDetails = (plan: Plan) => ({
  title: getLocalizedValue(plan.name) || i18n.t('workout_plans.untitled'),
  description: getProgramDescription(plan),
})

/** A plan that doesn't describe itself is described by its size. */
function getProgramDescription(plan: Plan) {
  // The count of blocks comes first in the list and is dropped unless there are several: one block
  // of 4 weeks with 3 days each leaves 4 weeks and 12 workouts.
  const lines = counts(plan).slice(plan.blocks.length > 1 ? 0 : 1)
  return getLocalizedValue(plan.description) || toList(lines)
}

const counts = (plan: Plan) => [
  labelled(i18n.t('workout_blocks.blocks'), plan.blocks.length),
  labelled(i18n.t('workout_blocks.weeks'), countWeeks(plan)),
  labelled(i18n.t('logs.workouts'), planDays(plan).length),
]

export function getBlockTitle(block: { name?: LocalizedText | null; sequence: number }) {
  return getLocalizedValue(block.name) || `${i18n.t('workout_blocks.block')} ${block.sequence}`
}

export const getBlockSubtitle = ({ weeks }: { weeks: readonly unknown[] }) =>
  inBrackets(weeksText(weeks.length))

export const weeksText = (count: number) => i18n.t('intl.counted.weeks', { count })

/** Counts the weeks over the whole plan. */
export const getWeekTitle = ({ sequence }: { sequence: number }) =>
  i18n.t('calendar.week_number', { number: sequence })

/** Counts the weeks within their block. */
export const getWeekTitle2 = <Week>({ weeks }: { weeks: readonly Week[] }, week: Week) =>
  getWeekTitle({ sequence: weeks.indexOf(week) + 1 })

export const getWeekSubtitle = ({ days }: { days: readonly unknown[] }) => workoutsText(days.length)

export const workoutsText = (count: number) => i18n.t('intl.counted.workouts', { count })

export function getWorkoutName({ name, sequence }: { name?: string | null; sequence: number }) {
  // An empty name counts as none, hence || and not ??.
  return name || `${i18n.t('logs.trainings.one')} ${sequence}`
}

/** "(RPE 8)" */
export function displayIntensityValue(indicator: LoadIndicator, value?: number | string | null) {
  // Zero is a real value and has to pass: RIR with 0 shows "RIR 0" in brackets, which a plain
  // check for falsy values would hide.
  if (!indicator || value === null || value === undefined || value === '') return ''
  return inBrackets(indicator === 'ONE_RM' ? `${value}% 1RM` : `${indicator} ${value}`)
}

/**
 * The lookup below has no fallback, so a further indicator needs an entry here.
 */
const placeholders = { RPE: '6-10', RIR: '4-0', ONE_RM: '%' }

export const getLoadIndicatorPlaceholder = (indicator: LoadIndicator) =>
  indicator ? placeholders[indicator] : ''
