/**
 * Supplies the Polish wording for charts. title_long and title_short share the same five keys, so
 * a new metric needs both a full and an abbreviated name. With max 5, the limit message reads
 * „Limit krzywych na wykresie to 5”.
 */
export const charts = {
  chart_parameters: 'Parametry wykresu',
  curve_type: {
    curveBasis: 'Wygładzona',
    curveMonotoneX: 'Monotoniczna',
    title: 'Typ krzywej',
  },
  period: { all: 'Całość', months: '{{count}} mies.', years: '{{count}} rok' },
  title: 'Wykresy',
  title_long: {
    best_weight: 'Największy ciężar',
    highest_time: 'Najdłuższy czas',
    one_reps_max: 'Ciężar 1RM',
    total_reps: 'Suma powtórzeń',
    total_volume: 'Objętość',
  },
  title_short: {
    best_weight: 'CIĘŻAR',
    highest_time: 'CZAS',
    one_reps_max: '1RM',
    total_reps: 'SUMA POWT.',
    total_volume: 'OBJĘTOŚĆ',
  },
  too_many_curves_description:
    'Limit krzywych na wykresie to {{max}}. Aby dodać nową, usuń jedną z wybranych.',
  too_many_curves_title: 'Za dużo krzywych na wykresie',
}
