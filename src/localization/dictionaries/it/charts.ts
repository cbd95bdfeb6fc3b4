/**
 * Supplies the Italian labels for the charts. The title_long and title_short groups share the same
 * five keys, so one metric key finds either label; period takes a count, so 3 gives '3M' for
 * months or '3A' for years.
 */
export const charts = {
  chart_parameters: 'Parametri del grafico',
  curve_type: {
    curveBasis: 'Morbida',
    curveMonotoneX: 'Precisa',
    title: 'Tipo di curva',
  },
  period: { all: 'Tutto', months: '{{count}}M', years: '{{count}}A' },
  title: 'Grafici',
  title_long: {
    best_weight: 'Carico migliore',
    highest_time: 'Tempo migliore',
    one_reps_max: 'Carico all’1RM',
    total_reps: 'Rip. totali',
    total_volume: 'Volume',
  },
  title_short: {
    best_weight: 'CARICO',
    highest_time: 'TEMPO',
    one_reps_max: '1RM',
    total_reps: 'RIP. TOTALI',
    total_volume: 'VOLUME',
  },
  too_many_curves_description:
    'Puoi mostrare fino a {{max}} curve. Rimuovine una per aggiungerne un’altra.',
  too_many_curves_title: 'Troppe curve nel grafico',
}
