/**
 * Provides the Spanish wording for building and following training plans: editing blocks and
 * weeks, testing maxes beforehand, running a plan as a session, and managing the list of plans.
 * The errors branch follows the nesting of a plan, from missing blocks to a block without weeks to
 * a week without workouts, and pairs the last two with labels for adding or removing the empty
 * part. Series counts choose between one and other by {{count}}. With reps "8 reps", a count of 1
 * gives "8 reps en 1 serie" and 4 gives "8 reps en 4 series"; {{reps}} and {{minutes}} must
 * therefore arrive already worded.
 */
export const workout_blocks = {
  add_block: 'Añadir bloque',
  add_empty_block: 'Añadir bloque vacío',
  add_empty_week: 'Añadir semana vacía',
  add_unit: 'Añadir día',
  add_week: 'Añadir semana',
  add_workout: 'Añadir entreno',
  block: 'Bloque',
  blocks: 'Bloques',
  copy_another_plan: 'Copiar otro plan',
  copy_from_current_plan: 'Copiar del plan actual',
  create_mesocycle: 'Crear mesociclo',
  create_microcycle: 'Crear microciclo',
  description: 'Descripción',
  edit_block_name: 'Renombrar bloque',
  errors: {
    min_values_higher_than_max_values:
      'En algunos ejercicios, el mínimo de repeticiones o de tiempo supera al máximo. Revisa tus entrenos y corrige los valores.',
    missing_blocks: {
      subtitle: 'Aún no has añadido ningún bloque al plan',
      title: 'Faltan bloques',
    },
    missing_plan_name: 'Falta el nombre del plan',
    missing_weeks_in_block: {
      add_weeks: 'Añadir semanas',
      remove_empty_block: 'Quitar bloque vacío',
      subtitle: 'Aún no has añadido ninguna semana al bloque «{{blockName}}».',
      title: 'Faltan semanas',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Quitar semana vacía',
      subtitle: 'Aún no has añadido ningún entreno a la semana «{{weekName}}».',
      title: 'Faltan días de entreno',
    },
  },
  microcycle_generator: 'Generador de microciclos',
  move_weeks: 'Mover semanas',
  move_weeks_from_block: 'Mover semanas del bloque {{blockSequence}}',
  move_workouts: 'Mover entrenos',
  move_workouts_from_week: 'Mover entrenos de la semana {{weekSequence}}',
  number_minutes_in_number_series: {
    one: '{{minutesCount}} {{minutes}} en {{count}} serie',
    other: '{{minutesCount}} {{minutes}} en {{count}} series',
  },
  number_reps_in_number_series: {
    one: '{{reps}} en {{count}} serie',
    other: '{{reps}} en {{count}} series',
  },
  plan_name: 'Nombre del plan',
  preferred_gender: 'Sexo recomendado',
  remove_week: 'Quitar semana',
  reorder_workouts: 'Reordenar entrenos',
  reset_plan_title: '¿Vaciar el plan?',
  select_block: 'Elegir bloque',
  select_load_indicator: 'Elegir indicador de carga',
  select_load_indicator_description: 'Elige cómo indica el plan la intensidad de una serie.',
  select_week: 'Elegir semana',
  weeks: 'Semanas',
  workout_units: 'Días de entreno',
}

/**
 * test_workout_description is one string whose \n breaks and bullet characters form the layout, so
 * it has to be rendered with line breaks kept. Its opening sentence promises six warm-up sets and
 * three working sets, and the two lists must keep those lengths. The percentages refer to the
 * maximum the user expects: for 100 kg the warm-up runs 40, 50, 60, 70, 80 and 85 kg while reps
 * fall from 10 to 1, followed by singles at 92, 97 and 100 kg or more.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Elige los ejercicios del entreno de prueba',
  start_pre_training: 'Empezar entreno de prueba',
  test_workout_description:
    'Calienta con seis series de aproximación y haz después tres series efectivas. Los porcentajes se refieren al máximo que esperas.\n\nSeries de aproximación:\n• 10 reps al 40 %\n• 8 reps al 50 %\n• 5 reps al 60 %\n• 3 reps al 70 %\n• 2 reps al 80 %\n• 1 rep al 85 %\n\nSeries efectivas:\n• 1 rep al 92 %\n• 1 rep al 97 %\n• 1 rep al 100 % o más',
  test_your_maxes: 'Prueba tus máximos',
  your_maxes: 'Tus máximos',
}

/**
 * The status keys are capitalised, unlike their neighbours, and property lookup is case-sensitive,
 * so "Active" finds "Activa" while "active" finds nothing. Their values are feminine to agree with
 * "sesión" and would read wrongly beside a masculine noun such as "plan". Abandoning and removing
 * are worded as separate actions, each with its own confirmation title, so the two sets of strings
 * should not be swapped. another_session_is_active and its description state the rule that one
 * session at a time may be active.
 */
export const workout_plan_session = {
  abandon_plan_session_title: '¿Abandonar esta sesión del plan?',
  abandon_session: 'Abandonar sesión',
  another_session_is_active: 'Ya hay otra sesión del plan activa.',
  another_session_is_active_description:
    'No puedes empezar una sesión nueva mientras haya otra activa.',
  remove_plan_session: 'Eliminar sesión',
  remove_plan_session_title: '¿Eliminar esta sesión del plan?',
  resume_session: 'Reanudar sesión',
  sessions: 'Sesiones',
  status: {
    Abandoned: 'Abandonada',
    Active: 'Activa',
    Completed: 'Completada',
    Paused: 'En pausa',
  },
}

/**
 * load_indicator.indicator names ONE_RM, RIR and RPE, but indicator_hint has an entry for ONE_RM
 * alone, so a lookup by the other two keys yields undefined here and the caller has to allow for
 * it. requires_intensity_info.content is an array, so its order is part of the data. Its example
 * fixes a rule: a range of 8-12 has its weight calculated for 8, the lower end.
 * load_indicator.subtitle repeats workout_blocks.select_load_indicator_description word for word,
 * so reword both together. changed_elsewhere warns that saving again replaces the other changes
 * with the user's own.
 */
export const workout_plans = {
  copy_from_routine: 'Copiar de una rutina',
  copy_from_routine_description: 'Crea un día de entreno a partir de una rutina.',
  copy_from_workout_log: 'Copiar del diario',
  copy_from_workout_log_description: 'Crea un día de entreno a partir de un entreno anterior.',
  create_empty_unit: 'Crear un día vacío',
  create_new_plan: 'Crear plan',
  current_block: 'Bloque actual',
  current_week: 'Semana actual',
  discard_changes_title: '¿Descartar los cambios del plan?',
  edit_plan: 'Editar plan',
  how_to: {
    section_title: 'Cómo se hace',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Seguir el último entreno',
    continue_with_plan: 'Seguir el plan',
    description:
      'Cambiaste los ejercicios de este entreno. ¿Quieres empezarlo según el plan o con los ejercicios de la última vez?',
    title: 'Cambios en el entreno',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'El peso es un porcentaje del máximo que puedes levantar una vez.',
    },
    loss_description:
      'Las intensidades de este plan no se pueden convertir a {{indicator}} sin pérdidas.',
    subtitle: 'Elige cómo indica el plan la intensidad de una serie.',
    title: 'Indicador de carga',
  },
  my_plans: 'Mis planes',
  new_plan: 'Nuevo plan',
  new_workout_unit: 'Nuevo día de entreno',
  no_folder: 'Sin carpeta',
  no_plans_description: 'Aún no tienes planes. Crea el primero o una carpeta para guardarlos.',
  no_plans_title: 'No hay planes',
  not_found: 'Plan no encontrado',
  plan_programming: 'Programación del plan',
  plan_started: 'Plan iniciado',
  program_periodization: 'Periodización del plan',
  requires_intensity_info: {
    content: [
      {
        description:
          'El plan calcula el peso de tus series a partir del RIR, el RPE o un porcentaje de tu resultado de referencia.',
        title: 'Cálculo del peso',
      },
      {
        description:
          'Si una serie tiene un rango de repeticiones, como 8-12, el peso se calcula para el valor más bajo: aquí, 8 repeticiones.',
        title: 'Rango de repeticiones',
      },
    ],
    footnote:
      'Tu resultado de referencia se toma antes de empezar el plan. Si omites el test de 1RM, no se calcularán los pesos.',
    title: 'El plan calcula el peso según tus resultados actuales',
  },
  changed_elsewhere:
    'Este plan se ha modificado entretanto en otro lugar. Guarda de nuevo para sustituir esos cambios por los tuyos.',
  saved_without_photo: 'El plan se ha guardado, pero no se ha podido subir su foto.',
  select_load_indicator: 'Elegir indicador de carga',
  select_load_indicator_hint: 'El indicador de carga muestra lo dura que debe ser cada serie.',
  select_workout_plan: 'Elegir plan',
  start_plan_at_this_workout: 'Empezar el plan desde este entreno',
  start_planning: 'Empieza a planificar',
  start_planning_description:
    'Entrena a tu manera con tus propios planes. Pasa a la app el plan de tu entrenador o empieza de cero. Sigue tu progreso y ajusta tus entrenos a tus objetivos.',
  untitled: 'Sin título',
  workout_plan: 'Plan',
  workout_plans: 'Planes de entreno',
}
