/**
 * Holds the Spanish texts for two planning tools, a mesocycle builder and a single workout
 * generator, each with its own constant. The builder's texts rely on the terms its legend defines:
 * a microcycle is one week, a mesocycle usually 2 to 6 weeks, a macrocycle usually 6 to 12 months.
 * "Unit" in the keys means a training day in the wording, so unit_plural counts days. The header
 * keys are in capitals, unlike the rest, and a lookup must match that case. In tab_bar the show,
 * hide and switch texts name what a press will do, not the current state.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Definir mesociclo',
  },
  define_microcycle: {
    description: 'Añade ejercicios a cada día de tu semana de entreno.',
    title: 'Definir microciclo',
  },
  enter_template_name: 'Nombre de la plantilla',
  header: {
    DROPSET: 'Dropset',
    MYO_REPS: 'Myo-reps',
    NORMAL: 'Series efectivas',
    WARM_UP: 'Series de calentamiento',
  },
  legend: {
    macrocycle: {
      description:
        'El macrociclo es el periodo más largo: reúne varios mesociclos y suele durar de 6 a 12 meses.',
      title: 'Macrociclo',
    },
    mesocycle: {
      description: 'El mesociclo es un periodo que suele durar de 2 a 6 semanas.',
      title: 'Mesociclo',
    },
    microcycle: {
      description: 'El microciclo es el periodo más corto y dura una semana.',
      title: 'Microciclo',
    },
  },
  load_workout_parameters: 'Cargar parámetros del entreno',
  merge_sets: 'Unir series',
  microcycle_template_changed:
    'La plantilla de microciclo «{{name}}» ha cambiado. ¿Quieres actualizarla o guardar los cambios como plantilla nueva?',
  save_as_template_button: 'Guardar como plantilla',
  save_as_template_description: '¿Guardar este microciclo como plantilla?',
  select_number_of_units: {
    footer: '¿Cuántos días de entreno tendrá el microciclo?',
    header_title: 'Elige el número de días',
    title: 'Número de días',
  },
  select_number_of_weeks: {
    footer: '¿Cuántas semanas tendrá el mesociclo?',
    header_title: 'Elige el número de semanas',
    title: 'Número de semanas',
  },
  select_parameters_template: 'Elige una plantilla de parámetros',
  select_unit: 'Elegir día',
  split_sets: 'Separar series',
  tab_bar: {
    hide_exercise_illustrations: 'Ocultar ilustraciones',
    rest_time_field_options: 'Opciones del campo de descanso',
    save_as_template: 'Guardar como plantilla',
    sets_field_options: 'Opciones del campo de series',
    show_exercise_illustrations: 'Mostrar ilustraciones',
    switch_to_keyboard: 'Usar teclado',
    switch_to_segmented_control: 'Usar botones',
    switch_to_spinner: 'Usar rueda',
    switch_to_text_field: 'Usar campo de texto',
    template_saved_toast: '¡Plantilla guardada!',
    template_updated_toast: '¡Plantilla actualizada!',
  },
  template: 'Plantilla',
  title: 'Generar mesociclos',
  unit: 'Día',
  unit_name: 'Nombre del día',
  unit_plural: {
    few: 'días',
    many: 'días',
    one: 'día',
    other: 'días',
  },
  workout_parameters: 'Parámetros del entreno',
}

/**
 * The content value is an array whose order carries the advice: compound lifts first, then
 * progress on them, then accessories, then balance between muscle groups. Moving an entry changes
 * that reading order. The set and repetition ranges under workout_types are prose, so nothing can
 * compute with them and they need editing by hand if the recommended ranges change. For
 * hypertrophy, 3-4 sets of 8-12 repetitions means 24 to 48 repetitions per exercise; for power,
 * 3-5 sets of 1-3 means 3 to 15. Some title emoji are several code points joined together, so
 * cutting a title by character index can break them.
 */
export const workout_generator = {
  accessory_exercises: 'Ejercicios accesorios',
  accessory_exercises_subtitle: 'Ejercicios menores que completan tu entreno.',
  add_accessory_exercises: 'Añadir accesorios',
  add_main_exercises: 'Añadir ejercicios principales',
  find_out_more_modal: {
    content: [
      {
        description:
          'Haz primero sentadillas, pesos muertos, presses y remos, cuando aún tienes energía. Trabajan varios músculos a la vez y te dejan mover más peso.',
        title: 'Empieza por los multiarticulares',
      },
      {
        description:
          'Suma algo de peso o una repetición a tus ejercicios principales siempre que puedas. La fuerza se gana con pasos pequeños durante muchas semanas.',
        title: 'Progresa en los básicos',
      },
      {
        description:
          'Usa ejercicios más ligeros para los músculos que los básicos no cubren o que quieras mejorar.',
        title: 'Añade ejercicios accesorios',
      },
      {
        description:
          'Reparte las series de la semana entre todos los grupos musculares y entrena la espalda tanto como el pecho.',
        title: 'Mantén el equilibrio muscular',
      },
    ],
    footnote:
      'Adapta cada plan a tu nivel, tus objetivos y tu salud. Si tienes dudas, consulta a un entrenador o a un médico.',
    title: 'Cómo planificar tus entrenos 🧠📝',
  },
  generated_workout: 'Entreno generado',
  include_warm_ups: 'Incluir calentamiento',
  main_exercises: 'Ejercicios principales',
  main_exercises_subtitle: 'Los básicos en los que se apoya tu entreno.',
  select_number_of_series_for_each_exercise: 'Elige cuántas series tendrá cada ejercicio',
  select_workout_type: 'Elige el tipo de entreno',
  warm_up_series: 'Series de calentamiento',
  workout_types: {
    endurance: {
      description: 'Aguanta más. Normalmente 2-3 series de 12-20 repeticiones con poco peso.',
      title: 'Resistencia 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Gana músculo. Normalmente 3-4 series de 8-12 repeticiones con peso moderado.',
      title: 'Hipertrofia 💪',
    },
    power: {
      description:
        'Levanta pesado y rápido. Normalmente 3-5 series de 1-3 repeticiones con descansos largos.',
      title: 'Potencia ⚡',
    },
    strength: {
      description: 'Gana fuerza. Normalmente 4-6 series de 4-6 repeticiones con mucho peso.',
      title: 'Fuerza 🏋️‍♂️',
    },
  },
}
