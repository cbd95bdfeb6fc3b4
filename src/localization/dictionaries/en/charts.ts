/**
 * Labels the chart screen in English, from curve style and time range to the plotted metrics.
 * title_long and title_short carry the same five keys, so a metric's key finds either form; a new
 * metric needs an entry in both. In curve_type the title sits beside curveBasis and
 * curveMonotoneX, which are d3-shape function names, so it must not be taken for a curve option.
 * Periods are abbreviated and need no plural: count 3 gives '3m'.
 */
export const charts = {
  chart_parameters: 'Chart Parameters',
  curve_type: {
    curveBasis: 'Smooth',
    curveMonotoneX: 'Monotone',
    title: 'Curve Type',
  },
  period: { all: 'All', months: '{{count}}m', years: '{{count}}y' },
  title: 'Charts',
  title_long: {
    best_weight: 'Best Weight',
    highest_time: 'Highest Time',
    one_reps_max: 'Weight with 1RM',
    total_reps: 'Total Reps',
    total_volume: 'Volume',
  },
  title_short: {
    best_weight: 'WEIGHT',
    highest_time: 'TIME',
    one_reps_max: '1RM',
    total_reps: 'TOTAL REPS',
    total_volume: 'VOLUME',
  },
  too_many_curves_description:
    'You can select up to {{max}} curves on the chart. To add a new curve, remove one of the existing ones.',
  too_many_curves_title: 'Too many curves on the chart',
}
