import type { ExerciseDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { isEqualUnits } from '#/workout/arithmetic/exerciseUnits'
import type { Sorter } from './listSorter'

/** The line under a name. It leaves out what the section's title says, and the usual units. */
export function exerciseCaption(
  { bodyPart, weightType, units }: ExerciseDto,
  sorter?: Sorter,
  remark?: string,
) {
  const parts = [
    sorter !== 'bodyPart' && i18n.t(`enums.body_part.${bodyPart}`),
    sorter !== 'weightType' && i18n.t(`enums.weight_type.${weightType}`),
    remark,
    !isEqualUnits(['WEIGHT', 'REPS'], units) &&
      units.map((unit) => i18n.t(`enums.set_units.${unit}`)).join('\u00a0x\u00a0'),
  ]
  return parts.filter(Boolean).join(' • ').toUpperCase()
}
