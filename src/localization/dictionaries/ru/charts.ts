/**
 * Russian labels for the charts, with each metric named twice under matching keys: a full title
 * and a capitalised short one, so a new metric needs an entry in both. The curve keys match
 * d3-shape's curve names, hence their camel case.
 */
export const charts = {
  chart_parameters: 'Параметры графика',
  curve_type: {
    curveBasis: 'Сглаженная',
    curveMonotoneX: 'Монотонная',
    title: 'Тип кривой',
  },
  period: { all: 'Всё', months: '{{count}} мес.', years: '{{count}} год' },
  title: 'Графики',
  title_long: {
    best_weight: 'Лучший вес',
    highest_time: 'Лучшее время',
    one_reps_max: 'Вес 1RM',
    total_reps: 'Всего повторов',
    total_volume: 'Объём',
  },
  title_short: {
    best_weight: 'ВЕС',
    highest_time: 'ВРЕМЯ',
    one_reps_max: '1RM',
    total_reps: 'ПОВТОРЫ',
    total_volume: 'ОБЪЁМ',
  },
  too_many_curves_description:
    'Кривых на графике может быть не больше {{max}}. Чтобы добавить новую, уберите одну из выбранных.',
  too_many_curves_title: 'Слишком много кривых',
}
