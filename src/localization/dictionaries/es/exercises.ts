/**
 * Supplies the Spanish texts for browsing, filtering, creating and choosing exercises. Where a
 * number changes the wording, the entry is an object with one text per plural form, and the caller
 * has to pick the form before filling the slot. The slot is count in most of these, but
 * reps_plural uses range, so a range of "8-12" gives "8-12 reps". The count_selected forms are
 * identical on purpose of grammar: with the number after a colon, the sentence fits 1 as well as
 * 5. The remaining exports serve the detail view, the filter panel, the edit form and the add
 * button.
 */
export const exercise = {
  add_exercise: 'Añadir ejercicio',
  add_exercises_from_logs: 'Añadir ejercicios del diario',
  add_new_exercise: 'Añadir ejercicio nuevo',
  alternative_exercises: 'Ejercicios alternativos',
  change_exercise: 'Cambiar ejercicio',
  current_record: 'Récord actual',
  delete_exercise: 'Eliminar ejercicio',
  double_counted_volume: 'Volumen contado doble',
  edit_exercise: 'Editar ejercicio',
  exercise_is_missing: 'Falta el ejercicio',
  exercise_list: 'Lista de ejercicios',
  exercise_name: 'Nombre del ejercicio',
  exercise_name_in_english: 'Nombre del ejercicio en inglés',
  exercise_plural: {
    few: 'Ejercicios',
    one: 'Ejercicio',
    other: 'Ejercicios',
    zero: 'Ejercicios',
  },
  exercises: 'Ejercicios',
  exercises_visibility: 'Visibilidad de ejercicios',
  filter: {
    active_filter: 'Filtros activos',
    count_selected: {
      few: 'Elegidos: {{count}}',
      one: 'Elegidos: {{count}}',
      other: 'Elegidos: {{count}}',
    },
    no_active_filter: 'Sin filtros activos',
    select: 'Elegir',
  },
  hide_other_users_exercises: 'Ocultar ejercicios de otros usuarios',
  historical_data: 'Datos históricos',
  history: 'Historial',
  library: 'Biblioteca',
  muscle_group: 'Grupo muscular',
  my_exercise_list: 'Mis ejercicios',
  new_exercise: 'Nuevo ejercicio',
  next_rest_time: 'Desc.',
  no_exercises: 'No hay ejercicios',
  not_found: 'Ejercicio no encontrado',
  notes: {
    clear_notes_button: 'Borrar notas',
    clear_notes_description: '¿Borrar las notas?',
  },
  performed_exercises: 'Ejercicios realizados',
  primary_muscle: 'Músculo principal',
  public_exercise: 'Ejercicio público',
  record: 'Récord',
  repetitions: 'Repeticiones',
  reps: 'reps',
  reps_performed: 'Reps realizadas',
  reps_plural: { one: '{{range}} rep', other: '{{range}} reps' },
  search_exercises: 'Buscar ejercicios',
  show_exercise: 'Ver ejercicio',
  show_exercise_statistics: 'Ver estadísticas del ejercicio',
  this_exercise_is_created_by: 'Ejercicio verificado por {{name}}.',
  verified_exercise: 'Ejercicio verificado',
  vol: 'Volumen',
  volume: 'Volumen',
  weight: 'Peso',
  weight_lifted: 'Peso levantado',
  weight_type: 'Tipo de carga',
}

/**
 * The used_times forms differ just in the noun: a count of 1 gives "Usado 1 vez" and a count of 5
 * gives "Usado 5 veces". The number stays in every form, so the slot has to be filled even for
 * one.
 */
export const exercise_details = {
  secondary_muscles: 'Músculos secundarios',
  trenvo_library: 'Ejercicio de la biblioteca de Trenvo™',
  used_times: {
    few: 'Usado {{count}} veces',
    one: 'Usado {{count}} vez',
    other: 'Usado {{count}} veces',
  },
}

/**
 * Wording for a panel with two tabs, one for filtering and one for sorting. The header and
 * filter_tab have the same text but separate keys, so either can change without the other.
 */
export const exercise_filters = {
  alphabetically: 'Alfabéticamente',
  by_body_part: 'Por zona del cuerpo',
  by_popularity: 'Por popularidad',
  by_weight_type: 'Por tipo de carga',
  filter_tab: 'Filtrar',
  header: 'Filtrar',
  remove_filters: 'Quitar filtros',
  sorter_tab: 'Ordenar',
  subgroup: 'Subgrupo',
}

/**
 * The keys of measure_unit are data values as well as names: those with a hyphen must stay quoted,
 * and a lookup by unit needs the exact spelling, such as 'weight-reps'. The bodyweight footer
 * explains the multiplier with push-ups: about 70 % of body weight is moved, so at 0,7 a person of
 * 80 kg lifts 56 kg. The decimal comma is Spanish style and belongs to the text. By locked_footer,
 * name, load type and unit are frozen once other people train with the exercise. Each validation
 * text names one missing choice, apart from the unexpected save error.
 */
export const exercise_form = {
  bodyweight_involved: 'Interviene el peso corporal',
  bodyweight_involved_footer:
    'Se aplica un multiplicador al peso corporal. En las flexiones, por ejemplo, mueves cerca del 70 % de tu peso, así que el multiplicador es 0,7',
  copy_from_another_exercise: 'Copiar de otro ejercicio',
  description: 'Descripción',
  double_volume: 'Volumen doble',
  double_volume_footer: 'El volumen cuenta doble en los ejercicios a un brazo o a una pierna.',
  locked_footer:
    'Otras personas ya entrenan con este ejercicio, así que su nombre, tipo de carga y unidad de medida ya no se pueden cambiar.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Banda elástica, repeticiones',
    },
    reps: {
      description: 'Isométricos, estiramientos dinámicos, abdominales',
      short_description: 'Repeticiones',
    },
    time: {
      description: 'Ejercicios por tiempo, como estiramientos estáticos o calentamiento',
      short_description: 'Tiempo',
    },
    'weight-reps': {
      description: 'Ejercicios clásicos, como press de banca o remo con mancuerna',
      short_description: 'Peso, repeticiones',
    },
    'weight-time': {
      description: 'Isométricos y aguantes, como tabata o plancha',
      short_description: 'Peso, tiempo',
    },
  },
  muscle_groups: 'Grupos musculares',
  public_exercise_footer:
    'Trenvo puede corregir los ejercicios públicos y eliminarlos si ya existen.',
  public_exercise_require_additional_translation: 'Un ejercicio público necesita otra traducción',
  unit_of_measure: 'Unidad de medida',
  validation: {
    body_part: 'Elige al menos un grupo muscular',
    measure_unit: 'Elige la unidad de medida',
    name: 'Falta el nombre del ejercicio',
    save_unexpected_error: 'No se ha podido guardar el ejercicio por un error inesperado',
    secondary_language: 'Falta la traducción',
    weight_type: 'Elige el tipo de carga',
  },
}

/**
 * The zero and one forms leave out the number, so a button with nothing or one exercise picked
 * reads "Añadir ejercicio", while 3 picked gives "Añadir 3 ejercicios". Code that shows this text
 * should therefore not expect the count to appear in it.
 */
export const exercise_list = {
  add_exercises: {
    few: 'Añadir {{count}} ejercicios',
    one: 'Añadir ejercicio',
    other: 'Añadir {{count}} ejercicios',
    zero: 'Añadir ejercicio',
  },
}
