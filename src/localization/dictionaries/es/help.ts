/**
 * Spanish texts for the photo picker, the help screen and the information links. The three
 * constants stand alone, and a caller picks one by the screen it draws.
 */
export const camera_roll = {
  empty_gallery: 'No hay fotos ni vídeos',
  limited_access: 'Trenvo solo puede ver las fotos y los vídeos que has seleccionado.',
}

/**
 * Besides the menu captions, some entries are pieces of an error report: describe_error asks what
 * the user was doing, comments_error marks where to type and stack_trace labels the technical
 * part. They read as one message, so keep their tone and punctuation in step.
 */
export const help = {
  about_description:
    'Trenvo es un diario de entrenamiento para quien quiere ganar fuerza y verlo en números. Con Trenvo registras tus entrenos en segundos, sigues planes, controlas tu peso y tus medidas y compartes tu progreso con tus amigos o tu entrenador. Nosotros también entrenamos, así que hacemos Trenvo como nos gusta usarlo y leemos todos los mensajes que nos envías.',
  account_issue: 'Problema con la cuenta',
  application_error: 'Error de la app',
  bug_report: 'Informe de error',
  comments_error: '(Escribe aquí tus comentarios)',
  contact: 'Contacto',
  describe_error: 'Describe qué estabas haciendo cuando ocurrió el error:',
  drop_five_star: 'Déjanos cinco estrellas',
  error_on_screen: 'Error en la pantalla',
  header: 'Ayuda',
  other: 'Soporte / Otros',
  recalculate_records: 'Recalcular récords',
  share_app_with_friends: 'Compartir la app con amigos',
  share_qr_code_of_app: 'Compartir el QR de la app',
  show_your_support: 'Apóyanos',
  stack_trace: 'Traza del error',
  still_need_help: '¿Necesitas más ayuda?',
  support: 'Apoyo',
  translation_issue: 'Error de traducción',
  troubleshooting: 'Solución de problemas',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Ver el tutorial del editor de planes',
    play_workout_tracker_tutorial: 'Ver el tutorial del diario',
    tutorials: 'Tutoriales',
  },
  version: 'versión',
}

/**
 * Captions for links and legal pages; the addresses are not part of these texts.
 */
export const information = {
  about_trenvo: 'Acerca de Trenvo',
  have_an_idea_share_it: 'Nueva idea',
  header: 'Información',
  join_test_flight: 'Únete al TestFlight de Trenvo',
  open_source_libraries: 'Bibliotecas de código abierto',
  privacy_policy: 'Política de privacidad',
  terms_of_service: 'Términos del servicio',
}
