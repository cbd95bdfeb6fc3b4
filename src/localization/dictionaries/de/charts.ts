/**
 * Holds the German chart labels, with long titles and capitalised short ones under the same member
 * names. curveBasis and curveMonotoneX are named as in d3-shape, where the first smooths past the
 * points and the second runs through them.
 */
export const charts = {
  chart_parameters: 'Diagrammwerte',
  curve_type: {
    curveBasis: 'Weich',
    curveMonotoneX: 'Genau',
    title: 'Kurvenform',
  },
  period: { all: 'Alles', months: '{{count}} Mon.', years: '{{count}} Jahr' },
  title: 'Diagramme',
  title_long: {
    best_weight: 'Höchstes Gewicht',
    highest_time: 'Längste Zeit',
    one_reps_max: 'Gewicht beim 1RM',
    total_reps: 'Wdh. gesamt',
    total_volume: 'Volumen',
  },
  title_short: {
    best_weight: 'GEWICHT',
    highest_time: 'ZEIT',
    one_reps_max: '1RM',
    total_reps: 'WDH. GESAMT',
    total_volume: 'VOLUMEN',
  },
  too_many_curves_description:
    'Du kannst bis zu {{max}} Kurven anzeigen. Blende eine aus, um eine neue hinzuzufügen.',
  too_many_curves_title: 'Zu viele Kurven im Diagramm',
}
