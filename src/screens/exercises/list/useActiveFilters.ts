/*
 * Turns the exercise list's filter state into labelled entries that can each be removed. Entries
 * are rebuilt on every render, so label and remove follow the current filters and language.
 */
import type { Muscle } from '#/api'
import { useExerciseListFilters } from '#/features/exercises/listFilters'
import { useLocalize } from '#/localization/LocalizationContext'

/** Each filter that narrows the list, by the name under which it is shown. */
export function useActiveFilters() {
  const { t } = useLocalize()
  const filters = useExerciseListFilters()
  const { bodyPartFilter, weightTypeFilter, visualizationFilter } = filters
  // The order is fixed: body part, weight type, then one entry per key of the muscle filter. An
  // undefined body part or weight type passes through && as undefined and is dropped at the end.
  return [
    bodyPartFilter && {
      key: 'bodyPart',
      label: t(`enums.body_part.${bodyPartFilter}`),
      remove: () => filters.setBodyPartFilter(undefined),
    },
    weightTypeFilter && {
      key: 'weightType',
      label: t(`enums.weight_type.${weightTypeFilter}`),
      remove: () => filters.setWeightTypeFilter(undefined),
    },
    ...(Object.keys(visualizationFilter) as Muscle[]).map((muscle) => ({
      key: muscle,
      label: t(`enums.muscle.${muscle}`),
      remove: () => filters.setVisualizationFilter(muscle),
    })),
  ].filter((filter) => filter !== undefined)
}
