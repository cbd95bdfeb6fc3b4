/**
 * Labels chart settings and measures in French. The curveBasis and curveMonotoneX keys match
 * d3-shape curve names: the first smooths past the points, the second passes through them. Long
 * and short titles share the same five keys.
 */
export const charts = {
  chart_parameters: 'Paramètres du graphique',
  curve_type: {
    curveBasis: 'Lissée',
    curveMonotoneX: 'Fidèle',
    title: 'Type de courbe',
  },
  period: { all: 'Tout', months: '{{count}} mois', years: '{{count}} an' },
  title: 'Graphiques',
  title_long: {
    best_weight: 'Meilleure charge',
    highest_time: 'Meilleur temps',
    one_reps_max: 'Charge au 1RM',
    total_reps: 'Rép. totales',
    total_volume: 'Volume',
  },
  title_short: {
    best_weight: 'CHARGE',
    highest_time: 'TEMPS',
    one_reps_max: '1RM',
    total_reps: 'RÉP. TOTALES',
    total_volume: 'VOLUME',
  },
  too_many_curves_description:
    'Tu peux afficher jusqu’à {{max}} courbes. Retires-en une pour en ajouter une autre.',
  too_many_curves_title: 'Trop de courbes',
}
