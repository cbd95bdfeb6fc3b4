/**
 * Holds the Spanish wording for confirmations, failures, short status messages and username
 * checks. The six exports are independent constants, split by the kind of message rather than by
 * screen, and none refers to another. Long messages are split into a title and a description under
 * sibling keys, while simple questions stand as one string. Slots such as {{name}}, {{day}} and
 * {{count}} must keep their exact spelling, because the value is matched by that name. The text
 * for a workout in progress needs three of them at once: day, workout and count.
 */
export const alerts = {
  delete_band_description: '¿Eliminar esta banda?',
  delete_block_description: '¿Eliminar este bloque?',
  delete_current_workout: '¿Eliminar el entreno actual?',
  delete_folder_description: 'Si eliminas la carpeta, sus rutinas pasarán a la sección sin carpeta',
  delete_folder_message: '¿Eliminar la carpeta?',
  delete_post_description: '¿Eliminar esta publicación?',
  delete_post_title: 'Eliminar publicación',
  delete_routine_description: '¿Eliminar la rutina?',
  delete_template_description: '¿Eliminar esta plantilla?',
  delete_training_description: '¿Eliminar el entreno {{name}}?',
  delete_week_description: '¿Eliminar esta semana?',
  delete_workout_description: '¿Seguro que quieres eliminar el entreno actual?',
  delete_workout_plan_description: '¿Eliminar el plan?',
  discard_routine_description: '¿Descartar esta rutina?',
  do_you_like_this_app: '¿Te gusta la app?',
  do_you_want_load_new_sets: '¿Quieres cargar las series nuevas?',
  folder_already_exists: 'Ya existe una carpeta con este nombre',
  load_latest_goals_description: 'Se sustituirán los objetivos actuales',
  load_latest_goals_title: '¿Cargar los últimos objetivos?',
  log_out_offline_description: 'Para iniciar sesión necesitas conexión a Internet.',
  log_out_unsent_description:
    'El resto se queda en este dispositivo hasta que vuelvas a iniciar sesión aquí.',
  log_out_unsent_title: 'Aún no se ha enviado todo',
  not_implemented_title: 'Esta función llegará pronto',
  remove_follower_description: '¿Quitar a {{name}} de tus seguidores?',
  remove_follower_title: 'Quitar seguidor',
  were_sets_done_with_new_exercise: '¿Las series terminadas se hicieron con {{exercise}}?',
  workout_in_progress_description:
    'Empezaste otro entreno el {{day}}: {{workout}}\nSeries terminadas: {{count}}\n\n¿Quieres abandonarlo y empezar otro?',
}

/**
 * The content string is one message laid out with \n, where \n\n leaves a blank line between
 * paragraphs. The shrug figure needs its doubled backslash: in a JavaScript string \\ yields one
 * backslash, while a single one before the underscore would vanish and leave the figure without an
 * arm. The store slot takes the name of the shop, so one sentence serves for whichever shop is
 * passed in.
 */
export const error_boundary = {
  content:
    '¡Vaya, algo ha fallado!\nNo te preocupes, no es culpa tuya.\n\nParece que nuestro código se ha perdido entre la jaula y las mancuernas ¯\\_(ツ)_/¯ Escríbenos y cuéntanos qué estabas haciendo.\n\nLo arreglaremos lo antes posible.\n\nNos vemos en la próxima serie,\nel equipo de Trenvo ;)',
  leave_review_on_store: 'Deja tu opinión en {{store}}',
  reload_app: 'Recargar la app',
  text_me: 'Escríbenos',
}

/**
 * Two entries come as pairs that belong together, cannot_save_title with cannot_save_message and
 * logged_out with logged_out_description; the rest are complete on their own. The waiting period
 * of 14 days is part of the username_change_cooldown sentence and has no slot, so it must be
 * edited by hand if the period changes. The username_taken text is repeated word for word in
 * validation.error, and both copies need the same edit to stay alike.
 */
export const errors = {
  cannot_save_title: 'No se está guardando nada en este dispositivo',
  cannot_save_message:
    'El almacenamiento está lleno o bloqueado. Lo que no esté sincronizado se perderá al cerrar la app. Libera espacio o permite que este sitio guarde datos y vuelve a abrirla.',
  could_not_connect_with_server: 'No se ha podido conectar con el servidor.\nInténtalo más tarde.',
  display_name_can_not_be_empty: 'El nombre visible no puede estar vacío',
  enable_photo_permissions_in_settings: 'Permite el acceso a las fotos en los ajustes',
  gone: 'Esto ya se ha eliminado',
  invalid_extension: 'Extensión no válida',
  logged_out: 'Se ha cerrado tu sesión',
  logged_out_description: 'Vuelve a iniciar sesión.',
  network_error: 'Error de red',
  permission_denied: 'Permiso denegado',
  registration_closed: 'Este servidor no admite cuentas nuevas.',
  too_large: 'El archivo es demasiado grande',
  user_name_can_not_be_empty: 'El nombre de usuario no puede estar vacío',
  username_change_cooldown: 'Puedes cambiar el nombre de usuario cada 14 días.',
  username_taken: 'Este nombre de usuario ya está en uso.',
}

/**
 * Title and description form one notice: the description tells the user that updating is required
 * to go on using the app.
 */
export const not_supported_version = {
  description:
    'Esta versión de Trenvo ya no es compatible. Actualiza a la más reciente para seguir usando la app. ¡Gracias!',
  title: 'Actualización necesaria',
}

/**
 * Three messages carry a second line under the same key plus _description: server_is_down,
 * something_went_wrong and unexpected_error. The invitation and access messages have no such
 * partner, so code that builds the second key from the first must cope with its absence.
 */
export const toast = {
  invitation_has_been_canceled: 'Invitación retirada',
  invitation_has_been_sent: 'Invitación enviada',
  no_access_to_this_resource: 'No tienes acceso a este contenido',
  server_is_down: 'El servidor no responde',
  server_is_down_description: 'Estamos en ello. Inténtalo más tarde.',
  something_went_wrong: 'Algo ha fallado',
  something_went_wrong_description: 'Inténtalo más tarde.',
  unexpected_error: 'Error inesperado',
  unexpected_error_description: 'Inténtalo más tarde.',
}

/**
 * Each username rule has its own message, so the user learns which one was broken. Going by the
 * wording, "ana" is too short with 3 characters against a minimum of 4, "1234" has only numbers,
 * ".anna" starts with a dot and "an..na" has two dots in a row. Letters are limited to a-z and
 * A-Z, which leaves out ñ and accented vowels. The support text expects an email slot, and the
 * minimum of 4 is fixed in the sentence.
 */
export const validation = {
  error: {
    allowed_characters:
      'El nombre de usuario solo admite letras (a-z, A-Z), números, guiones bajos y puntos',
    ends_with_dot: 'El nombre de usuario no puede acabar en punto',
    error_while_saving_workout_plan: 'No se ha podido guardar el plan.',
    min_length: 'El nombre de usuario necesita al menos 4 caracteres',
    multiple_dots_in_a_row: 'El nombre de usuario no puede tener dos puntos seguidos',
    only_numbers: 'El nombre de usuario no puede tener solo números',
    please_contact_support: 'Vuelve a intentarlo o escribe a nuestro soporte: {{email}}.',
    starts_with_dot: 'El nombre de usuario no puede empezar por punto',
    username_taken: 'Este nombre de usuario ya está en uso.',
  },
}
