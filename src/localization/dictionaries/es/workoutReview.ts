/**
 * Supplies the Spanish text for starting, sharing, finishing and looking up a workout. The four
 * constants are independent objects of plain strings, with no functions and no shared state, so
 * the order in which they are read does not matter. Callers depend on the key names, and the
 * wording can change freely as long as the keys stay. Markers such as {{count}} and {{hours}} are
 * ordinary characters here, so the code that displays the text has to replace them, and their
 * spelling must survive any rewording.
 */
export const new_workout_sheet = {
  generate_schema: 'Generar esquema',
  generate_schema_desc:
    'Elige tu objetivo y tus ejercicios y crea en un momento una plantilla básica. Luego adáptala hasta tener el plan perfecto',
  new_workout: 'Nuevo entreno',
  new_workout_footer: 'Monta tu entreno eligiendo los ejercicios uno a uno.',
  repeat_workout: 'Repetir entreno',
  repeat_workout_desc: 'Repetir un entreno del diario',
  repeat_workout_from_routine: 'Repetir un entreno de una rutina',
}

/**
 * The copied-to-clipboard message tells the user to paste the workout into a post or message, so
 * it only makes sense once the copy has succeeded.
 */
export const share_workout = {
  copy_to_clipboard: 'Copiar al portapapeles',
  full_screen: 'Pantalla completa',
  no_images_to_share: 'No hay imágenes que compartir',
  other_share_options: 'Otras formas de compartir',
  preview: 'Vista previa',
  select_content: 'Elegir contenido',
  share_snapchat: 'Compartir en Snapchat',
  workout_copied_to_clipboard_message:
    'Entreno copiado al portapapeles. Pégalo en tu publicación o mensaje.',
  workout_created_with: 'Entreno creado con',
}

/**
 * Keys and wording can differ in sense: complete is the label for going back to the sets, while
 * discard_invalid_sets is the one that drops unfinished ones. Inside routine_diff, added and
 * removed are sentence openings to be joined with a counted noun, so 'Has añadido' with two
 * exercises reads "Has añadido 2 ejercicios". The few and other forms match because Spanish has a
 * single ordinary plural.
 */
export const submit_workout = {
  all_workout_incorrect: 'Sin datos',
  all_workout_incorrect_description: 'Completa las series que faltan',
  clone_featured_routine_message:
    'Para seguir mejor tu progreso, duplica esta rutina y hazla tuya. Así podrás personalizarla y ver cómo mejoras con el tiempo.',
  clone_this_routine: 'Duplicar rutina',
  complete: 'Volver a las series',
  complete_missing_sets: 'Completa las series que faltan',
  create_new_routine: 'Crear una rutina nueva',
  create_new_routine_for_workout_description:
    'Puedes crear una rutina a partir de este entreno para seguir mejor tus logros.',
  discard_invalid_sets: 'Descartar series incompletas',
  enter_name_for_routine: 'Ponle nombre a la rutina',
  have_note_completed_all_series: 'No has completado todas las series.',
  have_note_completed_all_series_description:
    '¿Quieres rellenar lo que falta o terminar el entreno y quitar las series incompletas?',
  missing_sets_description: 'Tienes series vacías. ¿Quieres terminar el entreno y eliminarlas?',
  name_cannot_be_empty: 'El nombre no puede estar vacío',
  new_routine_will_be_created: 'Se creará una rutina nueva',
  number_of_exercises: 'Número de ejercicios',
  routine_diff: {
    added: 'Has añadido',
    exercise: {
      few: '{{count}} ejercicios',
      one: '{{count}} ejercicio',
      other: '{{count}} ejercicios',
    },
    removed: 'Has quitado',
    reordered_exercises: 'Ha cambiado el orden de los ejercicios',
    set: {
      few: '{{count}} series',
      one: '{{count}} serie',
      other: '{{count}} series',
    },
  },
  routine_has_been_modified: 'La rutina ha cambiado',
  routine_modified_description_1:
    'Añadir o quitar ejercicios de esta rutina distorsionaría las gráficas de volumen.',
  routine_modified_description_2: 'Crea una rutina nueva para seguir tus próximos logros.',
  select_photo: 'Elegir foto',
  share_workout_on_trenvo: 'Compartir entreno en Trenvo',
  update_results: 'Actualizar todos los resultados',
  update_results_description:
    'Actualiza en la rutina los descansos, reps, pesos y series añadidas o quitadas de este entreno',
  workout_cant_be_longer: 'El entreno no puede durar más de {{hours}} horas.',
  workout_name_is_required: 'Falta el nombre del entreno',
}

/**
 * The not_found text covers a workout that cannot be located, so the details view has wording for
 * that case too.
 */
export const workout_details = {
  achievements: 'Logros',
  header: 'Detalles',
  not_found: 'Entreno no encontrado',
  show_summary: 'Ver resumen',
}
