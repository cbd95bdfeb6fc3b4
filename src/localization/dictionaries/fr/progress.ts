/**
 * Provides the French texts for progress screens: analyses, bands, bar loading, body measurements,
 * period comparisons, load calculation and totals. Several sentences are assembled from fragments,
 * so grammar depends on which fragment fills which token. In sum_unit_period_dif the verb must
 * come whole with {{diff}}: "Le mois dernier", "volume" and "a augmenté" give "Le mois dernier,
 * ton total de volume a augmenté par rapport à la période précédente". Fragments meant for
 * mid-sentence start in lower case.
 */
export const analytics = {
  header: 'Analyses',
  overview: {
    title: 'Aperçu',
  },
  sum: 'Total',
  sum_unit_period_dif:
    '{{period}}, ton total de {{unit}} {{diff}} par rapport à la période précédente',
  volumes: 'volume',
  weekly_muscle_volume: 'Volume hebdo par muscle',
}

/**
 * power_taken answers a duplicate resistance and invalid_values any other bad input, so the two
 * cases need telling apart before a message is chosen. The limit text is worded for a {{count}} of
 * two or more.
 */
export const bands = {
  add_first_band_description: 'Ajoute ton premier élastique avec +',
  band_description_opt: 'Description (facultative)',
  band_name: 'Nom de l’élastique',
  band_power: 'Résistance',
  choose_band_color: 'Choisis une couleur',
  edit_band: 'Modifier l’élastique',
  max_resistance_band_count: 'Tu peux choisir jusqu’à {{count}} élastiques',
  invalid_values: 'Les valeurs ne sont pas valides.',
  new_training_band: 'Nouvel élastique',
  no_training_bands: 'Aucun élastique',
  power_taken: 'Tu as déjà un élastique de cette résistance.',
  select_resistance_bands: 'Choisir des élastiques',
  training_bands: 'Élastiques',
}

/**
 * plates_per_side means one end of the bar: 100 kg on a 20 kg bar leaves 80 kg of plates, hence 40
 * kg per side. The {{weight}} value has to bring its own unit, as the text adds none.
 */
export const bar_calculator = {
  available_weight_is: 'Charge possible : {{weight}}',
  barbell: 'Barre',
  barbell_weight: 'Poids de la barre',
  calculation: 'Calcul',
  enter_weight: 'Saisis la charge',
  plates_per_side: 'Disques par côté',
  title: 'Charger la barre',
  to_many_plates: 'Trop de disques',
  your_weights: 'Tes disques',
}

/**
 * UP, DOWN and EQUAL are verb phrases that fit {{increase}} in weight_overview_description_start.
 * With UP and a value of 2 kg, start and end read "Ton poids a augmenté de 2 kg". EQUAL makes a
 * full sentence with the start alone, so the end part does not belong after it.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Ajouter une pesée',
  add_measurement: 'Ajouter une mesure',
  add_weight: 'Ajouter un poids',
  average_weight: 'Poids moyen',
  body_fat_level: 'Masse grasse',
  body_fat_short: '{{percent}} % MG',
  body_measurement: 'Mensurations',
  bodyweight_involvement: 'Part du poids du corps',
  bodyweight_multiplier: 'Coefficient de poids du corps',
  cant_remove_last_weight: 'Tu ne peux pas supprimer ta seule pesée.',
  DOWN: 'a baissé',
  EQUAL: 'n’a pas changé',
  goal_achieved: 'Objectif atteint',
  last_measurement: 'Dernière mesure',
  max_weight: 'Poids le plus haut',
  measurements: 'Mesures',
  min_weight: 'Poids le plus bas',
  percentage_body_weight_involvement: 'Part du poids du corps en pourcentage',
  start_point: 'Départ',
  to_goal: 'de l’objectif',
  UP: 'a augmenté',
  update_weight: 'Mettre le poids à jour',
  weight: 'Poids',
  weight_measurements: 'Pesées',
  weight_overview_description_end: 'de {{value}}',
  weight_overview_description_start: 'Ton poids {{increase}}',
  your_weight: 'Ton poids',
}

/**
 * Two sets of direction words exist because the sentences differ. progresses.overview already
 * contains "a", so {{diff}} takes progresses.higher, "augmenté"; the incerased text under
 * sections, "a augmenté", would double the verb there. In last_measurement_diff the unit is
 * written as cm, so {{diff}} must be in centimetres and without a sign, since "de plus" or "de
 * moins" gives the direction. {{months}} needs its noun, as in "3 mois".
 */
export const overview = {
  bodypart: 'Partie du corps',
  higher: 'de plus',
  last_month: 'le mois dernier',
  lower: 'de moins',
  measurements: {
    forgotten_measurement: '{{bodyPart}} : aucune mesure depuis longtemps.',
    last_measurement_diff: '{{bodyPart}} : {{diff}} cm {{isHigher}} que la dernière fois.',
    no_measurements_message:
      'Tu n’as encore aucune mesure. Ajoute les premières pour suivre tes progrès.',
    no_measurements_since: 'Aucune mesure depuis {{months}}.',
  },
  no_earlier: {
    Daily: 'Pas encore de jour précédent à comparer',
    Monthly: 'Pas encore de mois précédent à comparer',
    Weekly: 'Pas encore de semaine précédente à comparer',
    Yearly: 'Pas encore d’année précédente à comparer',
  },
  not_changed: 'inchangé',
  progresses: {
    higher: 'augmenté',
    lower: 'baissé',
    no_progresses_in: 'Aucun progrès {{in}}',
    overview:
      'Le nombre de progressions {{thisOrLast}} a {{diff}} par rapport à la période précédente',
  },
  sections: {
    Daily: 'Hier',
    decreased: 'a baissé',
    incerased: 'a augmenté',
    Monthly: 'Le mois dernier',
    the_same: 'n’a pas changé',
    Weekly: 'La semaine dernière',
    Yearly: 'L’an dernier',
  },
}

/**
 * The limit of 12 repetitions is written into both the key and the text, with no token, so a new
 * limit needs an edit here too. {{feature_name}} already stands between guillemets; pass it
 * without quotes.
 */
export const rpe_rir_calculator = {
  description: 'Estime la charge que tu peux soulever selon le nombre de répétitions et l’effort.',
  feature_in_workout_tracker_footer:
    'Ce calculateur fonctionne aussi pendant la séance : active « {{feature_name}} » dans les réglages de séance. Indique le RIR/RPE et les répétitions, et l’app calcule la charge suggérée sans que tu aies à revenir ici.',
  last_set: 'Dernière série',
  min_weight_increment: 'Palier de charge minimal',
  next_set: 'Série suivante',
  number_of_reps_cannot_exceed_12: '12 répétitions au maximum',
  title: 'Calculateur RIR/RPE',
}

/**
 * total_weight_lifted_is ends in "de" and has no token, so the figure must be placed right after
 * it. weight_left_overview does take {{value}}, unit included: "Plus que 3 kg pour atteindre ton
 * objectif !". The two monthly volume sentences cover a rise and a fall, not an equal month.
 */
export const statistics = {
  average_duration: 'Durée moyenne',
  average_reps_per_set: 'Rép. moyennes par série',
  average_sets_per_exercise: 'Séries moyennes par exercice',
  best_1rm: 'Meilleur 1RM',
  best_volume_in_exercise: 'Meilleur volume d’une série',
  since_last_measurement: 'depuis la dernière mesure',
  statistics: 'Statistiques',
  total_exercises: 'Total d’exercices',
  total_reps: 'Rép. totales',
  total_series: 'Total de séries',
  total_time_spent_on_gym: 'Temps total à la salle',
  total_volume: 'Volume total',
  total_weight: 'Charge totale',
  total_weight_lifted: 'Charge totale soulevée',
  total_weight_lifted_is: 'La charge totale soulevée est de',
  weight_left_overview: 'Plus que {{value}} pour atteindre ton objectif !',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'Ton volume du dernier mois est plus élevé que celui du mois précédent',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'Ton volume du dernier mois est plus faible que celui du mois précédent',
  your_goal: 'Ton objectif',
}
