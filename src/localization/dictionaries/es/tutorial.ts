/**
 * Supplies the Spanish text of two guided tours, one for the workout keyboard and one for the plan
 * editor. Each step pairs a title with a description, and the steps where the user makes a choice
 * or closes the tour add their own button labels. Several descriptions use \n\n and bullets, so
 * line breaks must survive rendering. The worked examples explain input rules: 4020 must keep four
 * digits and match "cuatro segundos de bajada y dos de subida", and an exact rep target means
 * entering the same number in both fields, such as 8 and 8. With "kg", «+{{unit}}» reads «+kg».
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: 'Pulsa este botón para confirmar un valor y saltar al siguiente campo.',
      title: 'Botón de confirmar',
      understood: 'Entendido',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        'Un plan se compone de bloques, y cada bloque, de semanas.\n\nUsa un bloque para cada fase: por ejemplo, cuatro semanas de fuerza seguidas de dos más suaves.',
      title: 'Bloques y semanas',
    },
    block_tab: {
      description:
        'Cada pestaña es un bloque de tu plan. Tócala para ver sus semanas.\n\n• Mantenla pulsada para renombrar, mover, duplicar o eliminar el bloque.',
      title: 'Pestaña de bloque',
    },
    completed: {
      button: '¡Gracias!',
      description: 'Ya sabes crear un plan en Trenvo. ¡Haz el primero y a entrenar!',
      title: '¡Todo listo!',
    },
    extra_weight_input: {
      description:
        'Usa el campo «+{{unit}}» para sumar peso al que calcula el plan.\n\nEs una forma sencilla de progresar: repite la semana y añade un poco más cada vez.',
      title: 'Peso extra',
    },
    intensity_input: {
      description:
        'Indica lo dura que debe ser la serie en RIR, RPE o porcentaje de tu 1RM. El plan lo usa para calcular el peso.',
      title: 'Intensidad',
    },
    intro: {
      description:
        'Aprende a crear un plan, del primer bloque a la última serie. Solo te llevará un minuto.',
      skip_tutorial_button: 'Omitir tutorial',
      take_the_tour_button: '¡Vamos!',
      title: 'Este es el editor de planes',
    },
    max_reps_input: {
      description:
        'Indica el máximo de repeticiones que buscas en esta serie.\n\nSi prefieres un número exacto a un rango, pon el mismo valor en los dos campos.',
      title: 'Repeticiones máximas',
    },
    max_time_input: {
      description:
        'Indica el tiempo máximo que buscas. Cuando lo alcances, toca una variante más difícil.',
      title: 'Tiempo máximo',
    },
    min_reps_input: {
      description: 'Indica el mínimo de repeticiones para dar la serie por completada.',
      title: 'Repeticiones mínimas',
    },
    min_time_input: {
      description:
        'En ejercicios por tiempo, como la plancha, indica el mínimo que quieres aguantar.',
      title: 'Tiempo mínimo',
    },
    rest_time_input: {
      description:
        'Indica cuánto descansar tras la serie. El temporizador del diario usará este tiempo.',
      title: 'Descanso',
    },
    tempo_input: {
      description:
        'Escribe cuatro cifras: los segundos de cada fase del movimiento. Por ejemplo, 4020 son cuatro segundos de bajada y dos de subida.',
      title: 'Tempo',
    },
    week_tab: {
      description:
        'Aquí están las semanas del bloque elegido. Toca una para planificar sus entrenos.\n\n• Mantén pulsada una pestaña para mover, duplicar o eliminar la semana.',
      title: 'Pestaña de semana',
    },
  },
}
