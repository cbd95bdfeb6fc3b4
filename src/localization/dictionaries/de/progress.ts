/**
 * Gathers the German texts for tracking progress: volume analysis, body weight and measurements,
 * resistance bands, plate and effort calculators, and overall statistics. Many are fragments that
 * are joined into sentences, so word order and case endings have to fit on both sides of a
 * placeholder. In sum_unit_period_dif, the values Volumen, mehr als and im Monat davor would give
 * Volumen: zuletzt mehr als im Monat davor.
 */
export const analytics = {
  header: 'Analyse',
  overview: {
    title: 'Überblick',
  },
  sum: 'Summe',
  // The unit arrives in lower case, so it ends a compound: Wochenvolumen, Monatsworkouts.
  sum_unit_period_dif: '{{unit}}: zuletzt {{diff}} {{period}}',
  volumes: 'Volumen',
  weekly_muscle_volume: 'Muskelvolumen der Woche',
}

/**
 * Two texts state limits on bands: power_taken turns down a second band with a resistance already
 * in use, and max_resistance_band_count takes the highest number that may be selected through
 * count.
 */
export const bands = {
  add_first_band_description: 'Tippe auf +, um dein erstes Widerstandsband hinzuzufügen',
  band_description_opt: 'Beschreibung (optional)',
  band_name: 'Name des Bands',
  band_power: 'Widerstand',
  choose_band_color: 'Farbe wählen',
  edit_band: 'Band bearbeiten',
  max_resistance_band_count: 'Du kannst höchstens {{count}} Widerstandsbänder wählen',
  invalid_values: 'Die Werte sind ungültig.',
  new_training_band: 'Neues Band',
  no_training_bands: 'Keine Widerstandsbänder',
  power_taken: 'Du hast schon ein Band mit diesem Widerstand.',
  select_resistance_bands: 'Widerstandsbänder wählen',
  training_bands: 'Widerstandsbänder',
}

/**
 * The weight in available_weight_is is what can be loaded with the plates the user owns, which may
 * differ from the weight entered. The plates_per_side label refers to one end of the bar, not to
 * the total.
 */
export const bar_calculator = {
  available_weight_is: 'Mit deinen Scheiben möglich: {{weight}}',
  barbell: 'Stange',
  barbell_weight: 'Stangengewicht',
  calculation: 'Rechnung',
  enter_weight: 'Gewicht eingeben',
  plates_per_side: 'Scheiben pro Seite',
  title: 'Scheibenrechner',
  to_many_plates: 'Zu viele Scheiben',
  your_weights: 'Deine Scheiben',
}

/**
 * The percent sign is already part of body_fat_short, so percent must be a bare number: 18 gives
 * 18 % KFA. The uppercase keys DOWN, EQUAL and UP hold the words for the direction of a change.
 * Read one after the other, the start and end texts of the weight overview form one line, for
 * example Dein Gewicht: plus followed by 2 kg.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Körpergewicht eintragen',
  add_measurement: 'Messung hinzufügen',
  add_weight: 'Gewicht eintragen',
  average_weight: 'Durchschnittsgewicht',
  body_fat_level: 'Körperfettanteil',
  body_fat_short: '{{percent}} % KFA',
  body_measurement: 'Körpermaße',
  bodyweight_involvement: 'Anteil des Körpergewichts',
  bodyweight_multiplier: 'Faktor für das Körpergewicht',
  cant_remove_last_weight: 'Deinen einzigen Gewichtseintrag kannst du nicht löschen.',
  DOWN: 'minus',
  EQUAL: 'unverändert',
  goal_achieved: 'Ziel erreicht',
  last_measurement: 'Letzte Messung',
  max_weight: 'Höchstes Gewicht',
  measurements: 'Messungen',
  min_weight: 'Niedrigstes Gewicht',
  percentage_body_weight_involvement: 'Anteil des Körpergewichts in Prozent',
  start_point: 'Start',
  to_goal: 'bis zum Ziel',
  UP: 'plus',
  update_weight: 'Gewicht ändern',
  weight: 'Gewicht',
  weight_measurements: 'Gewichtsmessungen',
  weight_overview_description_end: '{{value}}',
  weight_overview_description_start: 'Dein Gewicht: {{increase}}',
  your_weight: 'Dein Gewicht',
}

/**
 * Under sections, each comparison brings its own als or wie, because German uses als for a
 * difference and wie for equality; the period then follows directly, as in genauso viel wie im
 * Monat davor. Despite its name, isHigher takes a word and not a boolean: diff 2 with mehr gives 2
 * cm mehr als davor, with the unit cm fixed in the text.
 */
export const overview = {
  bodypart: 'Körperteil',
  higher: 'mehr',
  last_month: 'letzten Monat',
  lower: 'weniger',
  measurements: {
    forgotten_measurement: 'Schon lange nicht mehr gemessen: {{bodyPart}}.',
    last_measurement_diff: '{{bodyPart}}: {{diff}} cm {{isHigher}} als davor.',
    no_measurements_message:
      'Du hast noch keine Maße eingetragen. Miss zum ersten Mal und verfolge deinen Fortschritt.',
    no_measurements_since: 'Deine letzte Messung ist {{months}} her.',
  },
  no_earlier: {
    Daily: 'Noch gibt es keinen früheren Tag zum Vergleichen',
    Monthly: 'Noch gibt es keinen früheren Monat zum Vergleichen',
    Weekly: 'Noch gibt es keine frühere Woche zum Vergleichen',
    Yearly: 'Noch gibt es kein früheres Jahr zum Vergleichen',
  },
  not_changed: 'unverändert',
  progresses: {
    higher: 'gestiegen',
    lower: 'gesunken',
    no_progresses_in: 'Kein Fortschritt {{in}}',
    overview: 'Dein Fortschritt {{thisOrLast}} ist im Vergleich zum Zeitraum davor {{diff}}',
  },
  sections: {
    Daily: 'am Tag davor',
    decreased: 'weniger als',
    incerased: 'mehr als',
    Monthly: 'im Monat davor',
    the_same: 'genauso viel wie',
    Weekly: 'in der Woche davor',
    Yearly: 'im Jahr davor',
  },
}

/**
 * The limit of 12 repetitions is written into the message itself, so 12 is still accepted in its
 * wording and a new limit needs a new text. The feature_name placeholder should carry the exact
 * label of the setting, since users are told to look for it.
 */
export const rpe_rir_calculator = {
  description:
    'Schätze, welches Gewicht du mit anderen Wiederholungen und anderer Anstrengung schaffst.',
  feature_in_workout_tracker_footer:
    'Diesen Rechner gibt es auch direkt im Workout: Schalte in den Workout-Einstellungen „{{feature_name}}“ ein. Sobald du RIR/RPE und Wiederholungen einträgst, schlägt dir die App das passende Gewicht vor. Du musst dafür nicht mehr hierher zurück.',
  last_set: 'Letzter Satz',
  min_weight_increment: 'Kleinster Gewichtsschritt',
  next_set: 'Nächster Satz',
  number_of_reps_cannot_exceed_12: 'Höchstens 12 Wiederholungen möglich',
  title: 'RIR/RPE-Rechner',
}

/**
 * The text best_volume_in_exercise speaks of a single set, not of a whole exercise. In
 * weight_left_overview the value has to bring its own unit, as the sentence adds none: 3 kg gives
 * Noch 3 kg bis zum Ziel! The monthly volume sentences cover higher and lower, with no wording
 * here for equal months.
 */
export const statistics = {
  average_duration: 'Durchschnittliche Dauer',
  average_reps_per_set: 'Wiederholungen pro Satz',
  average_sets_per_exercise: 'Sätze pro Übung',
  best_1rm: 'Bestes 1RM',
  best_volume_in_exercise: 'Höchstes Volumen eines Satzes',
  since_last_measurement: 'seit der letzten Messung',
  statistics: 'Statistik',
  total_exercises: 'Übungen gesamt',
  total_reps: 'Wdh. gesamt',
  total_series: 'Sätze gesamt',
  total_time_spent_on_gym: 'Zeit im Gym gesamt',
  total_volume: 'Volumen gesamt',
  total_weight: 'Gewicht gesamt',
  total_weight_lifted: 'Bewegtes Gewicht gesamt',
  total_weight_lifted_is: 'Bewegtes Gewicht gesamt:',
  weight_left_overview: 'Noch {{value}} bis zum Ziel!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'Dein Trainingsvolumen war letzten Monat höher als im Monat davor',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'Dein Trainingsvolumen war letzten Monat niedriger als im Monat davor',
  your_goal: 'Dein Ziel',
}
