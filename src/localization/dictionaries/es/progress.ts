/**
 * Holds the Spanish text for tracking progress: volume analysis, resistance bands, bar loading,
 * body measurements, period comparisons, an effort calculator and statistics. Many values are
 * sentence fragments made to fit the slots of a template, so a fragment and its template must be
 * edited as a pair. In sum_unit_period_dif the verb comes from the slot: "volumen", "de la última
 * semana" and "ha subido" give "El total de volumen de la última semana ha subido respecto al
 * periodo anterior". That is why volumes is in lower case and why {{diff}} needs a whole verb
 * phrase.
 */
export const analytics = {
  header: 'Análisis',
  overview: {
    title: 'Resumen',
  },
  sum: 'Suma',
  sum_unit_period_dif: 'El total de {{unit}} {{period}} {{diff}} respecto al periodo anterior',
  volumes: 'volumen',
  weekly_muscle_volume: 'Volumen semanal por músculo',
}

/**
 * The limit on chosen bands enters through {{count}}, so a new limit needs no edit here: 5 gives
 * "Puedes elegir hasta 5 bandas". The release notes in whats_new spell out "cinco" in prose,
 * however, and would have to be changed by hand. power_taken tells the user that a resistance may
 * belong to one band at a time, which makes resistance, not name or colour, the value that must be
 * unique.
 */
export const bands = {
  add_first_band_description: 'Pulsa + para añadir tu primera banda elástica',
  band_description_opt: 'Descripción (opcional)',
  band_name: 'Nombre de la banda',
  band_power: 'Resistencia',
  choose_band_color: 'Elige un color',
  edit_band: 'Editar banda',
  max_resistance_band_count: 'Puedes elegir hasta {{count}} bandas',
  invalid_values: 'Los valores no son válidos.',
  new_training_band: 'Nueva banda elástica',
  no_training_bands: 'No hay bandas elásticas',
  power_taken: 'Ya tienes una banda con esta resistencia.',
  select_resistance_bands: 'Elegir bandas',
  training_bands: 'Bandas elásticas',
}

/**
 * plates_per_side describes one end of the bar, so its figures are half of the plates loaded: a
 * 100 kg target on a 20 kg bar leaves 80 kg, or 40 kg a side. available_weight_is contains no
 * unit, so {{weight}} has to bring its own.
 */
export const bar_calculator = {
  available_weight_is: 'Peso disponible: {{weight}}',
  barbell: 'Barra',
  barbell_weight: 'Peso de la barra',
  calculation: 'Cálculo',
  enter_weight: 'Introduce el peso',
  plates_per_side: 'Discos por lado',
  title: 'Cargar la barra',
  to_many_plates: 'Demasiados discos',
  your_weights: 'Tus discos',
}

/**
 * UP, DOWN and EQUAL are complete verb phrases, worded to fill {{increase}} in
 * weight_overview_description_start: UP gives "Tu peso ha subido". EQUAL gives "Tu peso no ha
 * cambiado", which is already a finished sentence. weight_overview_description_end is nothing but
 * its {{value}} slot, so the caller supplies all of its wording, including the unit.
 * body_fat_short adds the percent sign itself, so {{percent}} must be a bare number: 18 gives "18
 * % de grasa". cant_remove_last_weight expresses the rule that at least one weight entry has to
 * remain.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Registrar peso corporal',
  add_measurement: 'Añadir medida',
  add_weight: 'Añadir peso',
  average_weight: 'Peso medio',
  body_fat_level: 'Grasa corporal',
  body_fat_short: '{{percent}} % de grasa',
  body_measurement: 'Medidas corporales',
  bodyweight_involvement: 'Peso corporal implicado',
  bodyweight_multiplier: 'Multiplicador de peso corporal',
  cant_remove_last_weight: 'No puedes eliminar tu único registro de peso.',
  DOWN: 'ha bajado',
  EQUAL: 'no ha cambiado',
  goal_achieved: 'Objetivo cumplido',
  last_measurement: 'Última medición',
  max_weight: 'Peso máximo',
  measurements: 'Medidas',
  min_weight: 'Peso mínimo',
  percentage_body_weight_involvement: 'Porcentaje de peso corporal implicado',
  start_point: 'Inicio',
  to_goal: 'para el objetivo',
  UP: 'ha subido',
  update_weight: 'Actualizar peso',
  weight: 'Peso',
  weight_measurements: 'Registros de peso',
  weight_overview_description_end: '{{value}}',
  weight_overview_description_start: 'Tu peso {{increase}}',
  your_weight: 'Tu peso',
}

/**
 * Two families of fragments look alike but are not interchangeable. progresses.overview already
 * contains "ha", so it takes the bare participles: "del último mes" and "subido" give "Tu progreso
 * del último mes ha subido respecto al periodo anterior". The entries in sections include "ha",
 * and using one there would double the verb. last_measurement_diff fixes the unit as cm, so
 * {{diff}} must be in centimetres and unsigned, since "mayor" or "menor" gives the direction. The
 * period keys are capitalised and have to match exactly; Weekly in no_earlier says "la que"
 * because "semana" is feminine.
 */
export const overview = {
  bodypart: 'Zona del cuerpo',
  higher: 'mayor',
  last_month: 'el mes pasado',
  lower: 'menor',
  measurements: {
    forgotten_measurement: '{{bodyPart}}: hace mucho que no registras esta medida.',
    last_measurement_diff: '{{bodyPart}}: medida {{diff}} cm {{isHigher}} que la anterior.',
    no_measurements_message: 'Aún no has añadido medidas. Añade las primeras y sigue tu progreso.',
    no_measurements_since: 'Llevas {{months}} sin registrar medidas.',
  },
  no_earlier: {
    Daily: 'Aún no hay un día anterior con el que comparar',
    Monthly: 'Aún no hay un mes anterior con el que comparar',
    Weekly: 'Aún no hay una semana anterior con la que comparar',
    Yearly: 'Aún no hay un año anterior con el que comparar',
  },
  not_changed: 'sin cambios',
  progresses: {
    higher: 'subido',
    lower: 'bajado',
    no_progresses_in: 'No ha habido progreso {{in}}',
    overview: 'Tu progreso {{thisOrLast}} ha {{diff}} respecto al periodo anterior',
  },
  sections: {
    Daily: 'del último día',
    decreased: 'ha bajado',
    incerased: 'ha subido',
    Monthly: 'del último mes',
    the_same: 'no ha cambiado',
    Weekly: 'de la última semana',
    Yearly: 'del último año',
  },
}

/**
 * The limit of 12 repetitions is part of both the key and the sentence, so changing the limit
 * means changing this text as well. {{feature_name}} should receive the label exactly as the
 * workout settings show it, because the sentence sends the user to look for that name.
 */
export const rpe_rir_calculator = {
  description: 'Estima cuánto puedes levantar con distintas combinaciones de peso y repeticiones.',
  feature_in_workout_tracker_footer:
    'Esta calculadora también funciona mientras entrenas: activa «{{feature_name}}» en los ajustes del entreno. Indica el RIR/RPE y las repeticiones y la app calculará el peso sugerido, sin que tengas que volver aquí.',
  last_set: 'Última serie',
  min_weight_increment: 'Incremento mínimo de peso',
  next_set: 'Siguiente serie',
  number_of_reps_cannot_exceed_12: 'No puede haber más de 12 repeticiones',
  title: 'Calculadora de RIR/RPE',
}

/**
 * weight_left_overview has no unit and no direction: {{value}} must be a positive amount with its
 * unit, so "3 kg" gives "¡Te faltan 3 kg para tu objetivo!", which reads the same for gaining and
 * losing. best_volume_in_exercise is worded as the best volume of a single set, so a total for the
 * whole exercise does not belong under it. total_weight_lifted_is ends in "es" and needs a value
 * after it.
 */
export const statistics = {
  average_duration: 'Duración media',
  average_reps_per_set: 'Media de reps por serie',
  average_sets_per_exercise: 'Media de series por ejercicio',
  best_1rm: 'Mejor 1RM',
  best_volume_in_exercise: 'Mejor volumen en una serie',
  since_last_measurement: 'desde la última medición',
  statistics: 'Estadísticas',
  total_exercises: 'Ejercicios totales',
  total_reps: 'Reps totales',
  total_series: 'Series totales',
  total_time_spent_on_gym: 'Tiempo total en el gimnasio',
  total_volume: 'Volumen total',
  total_weight: 'Peso total',
  total_weight_lifted: 'Peso total levantado',
  total_weight_lifted_is: 'El peso total levantado es',
  weight_left_overview: '¡Te faltan {{value}} para tu objetivo!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'El último mes entrenaste con más volumen que el anterior',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'El último mes entrenaste con menos volumen que el anterior',
  your_goal: 'Tu objetivo',
}
