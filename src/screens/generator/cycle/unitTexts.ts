import { counted } from '#/localization/counted'
import { i18n } from '#/localization/i18n'
import type { CycleUnit } from '#/state/generator/records'

export const unitTitle = ({ name, unitSequence }: CycleUnit) =>
  name || `${i18n.t('cycles_gen.unit')} ${unitSequence}`

export const exerciseCount = (count: number) => counted(count, 'exercise.exercise_plural')

export const unitSummary = ({ exercises: { length } }: CycleUnit) =>
  length > 0 ? exerciseCount(length) : i18n.t('exercise.no_exercises')
