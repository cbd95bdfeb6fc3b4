/**
 * Holds the Spanish explanations and option labels for the workout screen: tooltip explains what a
 * value means, and workout_settings names each option and describes its effect. Both are static
 * nested objects that share no state, and neither enforces the ranges it mentions. The definitions
 * must stay in step with how values are entered: RPE runs from 0 to 10, RIR counts the repetitions
 * left before failure, and tempo has four digits in a fixed order. A tempo of 3120 therefore means
 * 3 for the eccentric phase, 1 at full stretch, 2 concentric and 0 isometric.
 */
export const tooltip = {
  pupil_body_volume: {
    description: 'Toca un grupo muscular para ver qué ejercicios se han hecho.',
    title: 'Mira el progreso del alumno',
  },
  workout: {
    current_results_description:
      'Registra tu entreno: las repeticiones, el peso y la duración de cada ejercicio.',
    current_results_title: 'Resultado actual',
    exercise_units: 'Unidad del ejercicio',
    previous_results_description:
      'El peso, las repeticiones o la duración de este ejercicio en un entreno anterior.',
    previous_results_title: 'Resultado anterior',
    rest_time:
      'El descanso es el tiempo que te tomas para recuperarte entre una serie y la siguiente.',
    rir: 'El RIR (repeticiones en reserva) indica cuántas repeticiones más podrías hacer antes de llegar al fallo.',
    rpe: 'El RPE (índice de esfuerzo percibido) mide lo duro que te resulta un ejercicio. Va de 0, ningún esfuerzo, a 10, esfuerzo máximo.',
    tempo_description:
      'El tempo es el ritmo de ejecución de un ejercicio. Sus cuatro cifras indican cuánto dura cada fase: excéntrica, estiramiento máximo, concéntrica e isométrica.',
    tempo_title: 'Tempo',
  },
}

/**
 * Limits are written into the sentences instead of being passed in: 4 panel options, the last 3
 * seconds of the timer and 12 repetitions for weight suggestions. A change to such a limit in the
 * logic needs a matching edit here. The repetition limit is inclusive, so 12 qualifies and 13 does
 * not. The plan prompt quotes «Escala de intensidad», which is also intensity_indicator.title, so
 * rename both together. Bulleted footers are single strings split by \n, and collapse into one
 * paragraph if the view ignores line breaks. With RIR as indicator, as_emoji_title reads "RIR con
 * emojis".
 */
export const workout_settings = {
  auto_timer: {
    footer:
      'Al registrar cada serie, el temporizador arranca con el último tiempo que usaste en tu entreno anterior.',
    title: 'Temporizador automático',
  },
  autofill_sets: {
    footer:
      'Al añadir ejercicios o repetir un entreno, se rellenan las series, el peso, las repeticiones, el RIR/RPE y el descanso de la última vez.',
    title: 'Rellenar con lo último',
  },
  automatic_approve_sets: {
    footer:
      'La serie se da por completada al introducir las repeticiones y el peso, y arranca el temporizador de descanso.',
    title: 'Completar series automáticamente',
  },
  automatic_navigation: 'Navegación automática',
  automatic_navigation_footer:
    'Al pulsar «borrar» en un campo vacío, pasas al campo anterior o al último campo del ejercicio de arriba.',
  automation: 'Automatización',
  compare_metrics_hint:
    'En un entreno creado desde un plan o una rutina, los objetivos pueden diferir de tus resultados anteriores. Las diferencias de volumen, peso o repeticiones pueden compararse con esos objetivos o con tu último entreno.',
  compare_metrics_with_goal: 'Comparar con el objetivo',
  compare_metrics_with_previous_result: 'Comparar con el resultado anterior',
  configure_panel: {
    description: 'Elige hasta 4 opciones para mostrar en el panel del entreno.',
    title: 'Configurar panel',
  },
  increment_weight_button: 'Incremento de peso',
  increment_weight_button_footer:
    'Cada control fija el salto de los botones de más y menos del teclado para ese material. Por ejemplo, 2 kg en mancuernas y 2,5 kg en barra.',
  intensity_as_separated_input: {
    label: 'Salta automáticamente al campo de RPE/RIR y quita la escala del teclado',
    title: 'Intensidad en un campo aparte',
  },
  intensity_indicator: {
    as_emoji_title: '{{indicator}} con emojis',
    footer: 'Registra la intensidad con RPE o RIR, según tu método y tus objetivos.',
    title: 'Escala de intensidad',
  },
  keep_screen_on: {
    label: 'La pantalla no se apaga mientras el entreno esté abierto.',
    title: 'Pantalla siempre encendida',
  },
  load_latest_goals: 'Cargar los últimos objetivos',
  required_plan_params: {
    intensity: {
      confirm_button: 'Activar escala de intensidad',
      description:
        'Este plan incluye ejercicios con intensidad definida. Para aprovecharlo del todo, activa «Escala de intensidad» (RPE/RIR) en los ajustes del entreno.',
      title: 'Intensidad en el plan',
    },
    tempo: {
      confirm_button: 'Activar tempo',
      description:
        'Este plan incluye ejercicios con tempo definido. Para aprovecharlo del todo, activa «Tempo» en los ajustes del entreno.',
      title: 'Tempo en el plan',
    },
  },
  set_settings: 'Ajustes de series',
  show_metrics: 'Mostrar métricas',
  show_previous_results: 'Mostrar resultados anteriores',
  show_previous_results_footer:
    'Los resultados anteriores proceden de:\n• Un entreno o una rutina que repites.\n• El último entreno del plan.\n• Un objetivo cargado a mano.\n• Al añadir un ejercicio, la última vez que lo hiciste.',
  show_rest_time: 'Mostrar descanso',
  show_scale_name: 'Mostrar escala {{scale_name}}',
  show_tempo: 'Mostrar tempo',
  timer_sound_ticker: {
    label: 'El temporizador suena durante los últimos 3 segundos.',
    title: 'Sonido del temporizador',
  },
  visible_cells_limit: {
    description:
      'Ya tienes activado el máximo de columnas. Desactiva una para añadir otra y que todo siga siendo legible.',
    title: 'Límite de columnas',
  },
  weight_suggestions: {
    footer:
      'Requisitos:\n• El resultado anterior no puede superar las 12 repeticiones\n• El resultado anterior debe tener RIR/RPE\n• El resultado actual no puede superar las 12 repeticiones',
    label: 'Calcula el peso sugerido a partir de tus datos con el algoritmo de RIR/RPE.',
    title: 'Sugerencias de peso',
  },
  workout_form: 'Pantalla del entreno',
}
