/**
 * Provides the Spanish texts for asking notification permission, for the push messages themselves
 * and for reminder schedules. Push texts are looked up by a numeric id written as a string, and
 * each entry has both title and message, so callers can read the two without checking the shape.
 * JavaScript lists such integer-like keys in ascending order wherever they are placed. Ids 320 to
 * 323 all announce a reached weight goal in different words, so a change of meaning concerns all
 * four. The weekday keys are in alphabetical order, starting with Friday, so a list in calendar
 * order has to be arranged by the caller.
 */
export const notifications = {
  are_disabled: 'Las notificaciones están desactivadas',
  grant_permissions_button: 'Dar permiso',
  grant_permissions_description: 'Permite que Trenvo te envíe notificaciones.',
  permission_sheet: {
    allow_in_browser: 'Permite las notificaciones de este sitio en los ajustes del navegador.',
    benefits: {
      receive_collaboration_requests: 'Entérate de las nuevas invitaciones',
      receive_notifications: 'Entérate de los mensajes nuevos',
      you_can_change_that_anytime: 'Puedes cambiarlo cuando quieras',
    },
    button: 'Abrir ajustes',
    description:
      'Permite que Trenvo te envíe notificaciones para seguir en contacto con tus amigos.',
    title: 'Activa las notificaciones de Trenvo',
  },
  push: {
    '1': {
      message: 'Aprende a sacarle partido a Trenvo.',
      title: '¡Completa los primeros pasos!',
    },
    '11': {
      message: '¡Estamos para ayudarte! Escríbenos y lo resolveremos enseguida.',
      title: '¿Tienes dudas? ¡Escríbenos!',
    },
    '100': {
      message: '¿Se te ha olvidado terminar el entreno?',
      title: '¡Tu entreno sigue en curso!',
    },
    '200': {
      message: '¡Se acabó el descanso!',
      title: '',
    },
    '210': {
      message: '¡Tiempo!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Actualiza tu peso.',
    },
    '310': {
      message: '',
      title: 'Actualiza tus medidas.',
    },
    '320': {
      message:
        '¡Enhorabuena! 🎉 Tu esfuerzo y tu dedicación han dado fruto. 💪 ¡Sigue así y mantén tus buenos hábitos! 🌟',
      title: '¡Has alcanzado tu peso objetivo! 🎯',
    },
    '321': {
      message:
        '¡Enhorabuena! 🌟 Tu constancia es admirable. 💪 ¡Eres un ejemplo para los demás! 🌿',
      title: '¡Otro objetivo cumplido! 🎯',
    },
    '322': {
      message: '¡Enhorabuena! 🌟 Tu determinación es increíble. 💪 ¡Sigue así!',
      title: '¡Increíble! 🎉 ¡Otro objetivo de peso cumplido!',
    },
    '323': {
      message:
        '¡Buen trabajo! 🌟 Tu constancia está dando grandes resultados. 💪 ¡Sigue adelante y mantén tus buenos hábitos! 🌿',
      title: '¡Genial! 🎯 ¡Peso objetivo alcanzado!',
    },
  },
  repeat_week_days: {
    every_friday: 'Cada viernes',
    every_monday: 'Cada lunes',
    every_saturday: 'Cada sábado',
    every_sunday: 'Cada domingo',
    every_thursday: 'Cada jueves',
    every_tuesday: 'Cada martes',
    every_wednesday: 'Cada miércoles',
  },
  timer_notifications: 'Avisos del temporizador',
}

/**
 * Captions for setting up a reminder: the time of day and how often it repeats. The weekday
 * wording for the repetition is in notifications.repeat_week_days.
 */
export const push_notification = {
  header: 'Notificaciones',
  records_notifications: 'Avisos de progreso',
  reminder_time: 'Hora del recordatorio',
  repeat: 'Repetir',
  select_time_interval: 'Elige la frecuencia',
}
