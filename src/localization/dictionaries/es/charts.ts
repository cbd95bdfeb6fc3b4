/**
 * Spanish chart labels, where title_long and title_short share the same five metric keys, so a new
 * metric needs both. Period slots shorten the range: a count of 3 gives "3M" for months or "3A"
 * for years.
 */
export const charts = {
  chart_parameters: 'Datos de la gráfica',
  curve_type: {
    curveBasis: 'Suave',
    curveMonotoneX: 'Exacta',
    title: 'Tipo de curva',
  },
  period: { all: 'Todo', months: '{{count}}M', years: '{{count}}A' },
  title: 'Gráficas',
  title_long: {
    best_weight: 'Mejor peso',
    highest_time: 'Mejor tiempo',
    one_reps_max: 'Peso de 1RM',
    total_reps: 'Reps totales',
    total_volume: 'Volumen',
  },
  title_short: {
    best_weight: 'PESO',
    highest_time: 'TIEMPO',
    one_reps_max: '1RM',
    total_reps: 'TOTAL REPS',
    total_volume: 'VOLUMEN',
  },
  too_many_curves_description: 'Puedes mostrar hasta {{max}} curvas. Quita una para añadir otra.',
  too_many_curves_title: 'Demasiadas curvas en la gráfica',
}
