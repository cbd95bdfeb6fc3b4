/*
 * Keeps the icons that the sheets' rows share, by action and by metric.
 */
import type { ExerciseMetric } from '#/api'
import { type IconSpec, icons } from '#/ui'

const type = 'MaterialCommunityIcons'

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt `sheetIcons.x` does not
 * compile.
 */
export const sheetIcons = {
  rest: { name: 'stopwatch-outline' },
  target: { type, name: 'target' },
  reorder: { name: 'swap-vertical' },
  alternative: { type, name: 'shuffle-variant' },
  replace: { name: 'swap-horizontal' },
  above: {
    type,
    name: 'format-text-wrapping-overflow',
    style: { transform: [{ rotate: '-90deg' }] },
  },
} satisfies Record<string, IconSpec>

const difference: IconSpec = { type, name: 'plus-minus-variant' }

/**
 * The `Record` demands an entry for each metric; `undefined` means no icon.
 */
export const metricIcons: Record<ExerciseMetric, IconSpec | undefined> = {
  NOT_SET: undefined,
  ONE_REP_MAX: icons.fx,
  INTENSITY_ONE_REP_MAX: icons.fx,
  TOTAL_VOLUME: icons.f,
  REPS_DIFF: difference,
  TIME_DIFF: difference,
  VOLUME_INCREASE: difference,
  WEIGHT_DIFF: difference,
}
