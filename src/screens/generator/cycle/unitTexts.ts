/*
 * Builds the texts that stand for a unit: without a name it goes by its number, and without
 * exercises it gets a phrase instead of a count.
 */
import { toHeading } from '#/localization/heading'
import { i18n } from '#/localization/i18n'
import type { CycleUnit } from '#/state/generator/records'

export const unitTitle = ({ name, unitSequence }: CycleUnit) =>
  name || `${i18n.t('cycles_gen.unit')} ${unitSequence}`

export const exerciseCount = (count: number) =>
  toHeading(i18n.t('submit_workout.routine_diff.exercise', { count }))

export const unitSummary = ({ exercises: { length } }: CycleUnit) =>
  length > 0 ? exerciseCount(length) : i18n.t('exercise.no_exercises')
