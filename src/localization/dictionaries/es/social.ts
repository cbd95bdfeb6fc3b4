/**
 * Supplies the Spanish text for the social side of the app: finding a coach, newsletter choices,
 * hint pop-ups, profile editing, sharing, and the feed with its comments, friends and
 * notifications. Prompts tend to come as groups of title, description and button that are meant to
 * be shown together. Similar names recur at different levels, such as complete_profile in both
 * popover and social, with different contents, so a key is meaningful only with its full path.
 * Messages that leave the app, under share, are complete sentences instead of labels.
 */
export const message_banner = {
  find_coach: {
    button: 'Buscar entrenador',
    description:
      '¿Buscas entrenador o necesitas un plan a medida? Encuentra a alguien que te ayude a lograr tus objetivos.',
    title: 'Busca entrenador 🔎',
  },
}

/**
 * These descriptions tell users what they are agreeing to, so they have to stay in step with what
 * is done with the consent. footer says that the newsletter is still being prepared and that
 * consent is gathered for later, which stops being true once mailing begins.
 * trenvo_offers_description mentions third-party tracking and offers on other websites; shortening
 * it must not drop either point.
 */
export const newsletter = {
  app_news: 'Novedades de la app',
  app_news_description:
    'Te contamos las novedades, actualizaciones y funciones que quizá no conozcas.',
  footer: 'El boletín está en preparación; recogemos tu consentimiento para más adelante.',
  monthly_reports: 'Informes mensuales',
  monthly_reports_description:
    'Preparamos un resumen mensual de tus entrenos y estadísticas, y analizamos tu progreso para que veas cómo van tus planes.',
  trenvo_offers: 'Ofertas de Trenvo',
  trenvo_offers_description:
    'Te enviamos ofertas y descuentos personalizados de Trenvo cuando visitas otros sitios web, con seguimiento de terceros.',
}

/**
 * The volume text defines the figure as weight times repetitions added up over the sets: three
 * sets of 10 reps with 50 kg make 3 × 10 × 50 = 1500 kg. one_rep_max says the value is estimated
 * from the user's sets, which sets it apart from a maximum measured in a test. Both explanations
 * should change if the calculation behind the figures does.
 */
export const popover = {
  classic_app: {
    description:
      '¡Cambia a Trenvo Classic para registrar tus propios entrenos, seguir tus medidas y lograr tus objetivos antes que nunca!',
    title: '🏋️ ¡Sigue tu progreso!',
  },
  complete_profile: {
    description: 'Completa tu perfil para que otros usuarios te encuentren.',
    title: 'Completar perfil',
  },
  one_rep_max: {
    description: 'El peso máximo que puedes levantar una vez, estimado a partir de tus series.',
    title: 'Repetición máxima',
  },
  volume: {
    description:
      'El peso total que has levantado: peso por repeticiones, sumando todas las series.',
    title: 'Volumen',
  },
}

/**
 * The 14-day wait between display name changes is written into edit_display_name_footer, so the
 * sentence must follow that rule by hand. Its \n\n separates the advice from the limit.
 * weekly_streak offers few, one and other: 1 gives "Racha de 1 semana", and 6 gives "Racha de 6
 * semanas". It has no zero form, unlike logs.trainings, so a streak of 0 depends on how the lookup
 * falls back.
 */
export const profile = {
  edit_display_name_footer:
    'Usa un nombre por el que te conozcan para que te encuentren: tu nombre real, un apodo o el de tu negocio.\n\nPuedes cambiarlo una vez cada 14 días.',
  edit_photo: 'Editar foto',
  edit_profile: 'Editar perfil',
  email: 'Correo',
  gender: 'Sexo',
  invalid_username: 'Nombre de usuario incorrecto',
  motivations: 'Motivación',
  public_info: 'Información pública',
  show_profile: 'Ver perfil',
  title: 'Perfil',
  weekly_streak: {
    few: 'Racha de {{count}} semanas',
    one: 'Racha de {{count}} semana',
    other: 'Racha de {{count}} semanas',
  },
}

/**
 * Neither message has a slot for a link, so an address has to be attached separately by the code
 * that shares it. In workout_post the \n puts the duration on its own line, and {{duration}} must
 * arrive formatted with its units: "45 min" gives "Duración: 45 min."
 */
export const share = {
  profile: {
    button: 'Compartir perfil',
    message: '¡Mira mi perfil en Trenvo!',
  },
  workout_post: {
    message:
      'He completado mi entreno {{workoutName}} en Trenvo.\nDuración: {{duration}}. ¡Mira los resultados!',
  },
}

/**
 * complete_profile holds eight steps, each made of _button, _description and _title keys with a
 * common prefix, so a new step needs all three. finished_of_total and number_completed are stored
 * in capitals and read as one phrase: 3 and 8 give "3 DE 8" followed by "COMPLETADOS".
 * mark_as_read and mark_as_unread are feminine to agree with "notificación".
 * public_profile_description tells users that strangers can see their workouts and notes, so it
 * must keep matching what a public profile exposes. Here user_not_found is a plain string, whereas
 * in auth the same name is an object.
 */
export const social = {
  comments: {
    reply: 'Responder',
    title: 'Comentarios',
    write_comment: 'Escribe un comentario',
  },
  complete_profile: {
    add_bio_button: 'Añadir bio',
    add_bio_description: 'Háblanos de ti y preséntate a la comunidad de Trenvo.',
    add_bio_title: 'Añade una bio',
    add_cooperation_place_button: 'Editar lugar',
    add_cooperation_place_description:
      'Indica dónde trabajas para que encuentren fácilmente tu perfil público.',
    add_cooperation_place_title: 'Añade tu lugar de trabajo',
    add_display_name_button: 'Editar nombre',
    add_display_name_description: 'Es el nombre con el que te verán los demás.',
    add_display_name_title: 'Añade un nombre visible',
    add_operating_mode_button: 'Editar modalidad',
    add_operating_mode_description:
      'Indica tu modalidad para que sepan cómo pueden entrenar contigo.',
    add_operating_mode_title: 'Añade tu modalidad',
    add_profile_photo_button: 'Añadir foto',
    add_profile_photo_description: 'Elige una foto que te represente en Trenvo.',
    add_profile_photo_title: 'Añade una foto de perfil',
    add_services_button: 'Editar servicios',
    add_services_description: 'Añade tus servicios para que vean lo que ofreces.',
    add_services_title: 'Añade tus servicios',
    add_social_links_button: 'Editar enlaces',
    add_social_links_description: 'Añade tus redes para que sepan dónde encontrarte.',
    add_social_links_title: 'Añade tus redes',
    bio: 'Bio',
    complete_your_profile_title: 'Completa tu perfil',
    follow_friends_button: 'Buscar amigos',
    follow_friends_description: 'Sigue a tus amigos para ver sus entrenos.',
    follow_friends_title: 'Seguir a amigos',
    finished_of_total: '{{finished}} DE {{total}}',
    number_completed: 'COMPLETADOS',
  },
  edit_post: 'Editar publicación',
  feed: {
    no_posts_description: 'Sigue a tus amigos para ver sus publicaciones.',
    no_posts_title: 'No hay publicaciones',
  },
  friends: {
    follow: 'Seguir',
    follow_friends: 'Seguir a amigos',
    followers: 'Seguidores',
    following: 'Siguiendo',
    invite: 'Invitar',
    invite_friends: 'Invitar a amigos',
    invite_on_trenvo: 'Invitar a Trenvo',
    no_followers: 'Sin seguidores',
    no_following: 'Aún no sigue a nadie',
    request_sent: 'Solicitud enviada',
    unfollow: 'Dejar de seguir',
    unknown: 'Desconocido',
    username_wants_to_follow_you: '{{username}} quiere seguirte',
    you_following: 'Sigues a este usuario',
  },
  joined_date: 'Se unió: {{date}}',
  likes: {
    like: 'Me gusta',
    title: 'Me gusta',
  },
  mark_all_as_read: 'Marcar todo como leído',
  mark_as_read: 'Marcar como leída',
  mark_as_unread: 'Marcar como no leída',
  no_notifications: 'No hay notificaciones',
  post_not_found: 'Publicación no encontrada',
  profile: {
    subscribe: 'Suscribirse',
    subscribed: 'Suscrito',
  },
  public_profile: 'Perfil público',
  public_profile_description:
    'Si está activado, cualquiera puede encontrarte y ver tus entrenos, con tus notas.',
  show_all_comments: 'Ver todos los comentarios',
  there_are_no_posts_yet: 'Aún no hay publicaciones',
  this_account_is_private: 'Esta cuenta es privada',
  this_account_is_private_description: 'Sigue esta cuenta para ver sus publicaciones.',
  title: 'Feed',
  user_not_found: 'Usuario no encontrado',
  watch_again: 'Volver a ver',
}
