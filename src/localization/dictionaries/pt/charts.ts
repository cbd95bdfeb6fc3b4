/**
 * Supplies the Portuguese texts for the charts, including the notice shown when too many curves
 * are picked. The curve keys are the names of d3-shape curve factories, and the labels describe
 * the effect: a basis curve smooths past the points, while a monotone one runs through them, hence
 * "Precisa". In the period labels a count of 3 gives "3M" for months and "3A" for years (anos).
 * The long and short titles share one set of metric keys, so a metric added to one needs its twin
 * in the other.
 */
export const charts = {
  chart_parameters: 'Parâmetros do gráfico',
  curve_type: {
    curveBasis: 'Suave',
    curveMonotoneX: 'Precisa',
    title: 'Tipo de curva',
  },
  period: { all: 'Tudo', months: '{{count}}M', years: '{{count}}A' },
  title: 'Gráficos',
  title_long: {
    best_weight: 'Maior carga',
    highest_time: 'Maior tempo',
    one_reps_max: 'Carga no 1RM',
    total_reps: 'Total de reps',
    total_volume: 'Volume',
  },
  title_short: {
    best_weight: 'CARGA',
    highest_time: 'TEMPO',
    one_reps_max: '1RM',
    total_reps: 'TOTAL REPS',
    total_volume: 'VOLUME',
  },
  too_many_curves_description:
    'Você pode mostrar até {{max}} curvas. Remova uma para adicionar outra.',
  too_many_curves_title: 'Curvas demais no gráfico',
}
