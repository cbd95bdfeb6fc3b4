/**
 * Carries the French texts for asking permission to notify, for the push messages themselves and
 * for weekly reminders. The entries under push are keyed by numeric codes written as strings, and
 * each pairs a message with a title. A lookup by number also works, since JavaScript turns
 * push[320] into push['320'], but a code with no entry gives undefined. Codes 320 to 323 all
 * congratulate the user on a goal reached, in different words. The permission sheet has one text
 * for browsers, where the site is allowed in the browser's settings, and a button for opening the
 * settings.
 */
export const notifications = {
  are_disabled: 'Les notifications sont désactivées',
  grant_permissions_button: 'Autoriser',
  grant_permissions_description: 'Autorise Trenvo à t’envoyer des notifications.',
  permission_sheet: {
    allow_in_browser: 'Autorise les notifications de ce site dans les réglages de ton navigateur.',
    benefits: {
      receive_collaboration_requests: 'Reçois les nouvelles invitations à un coaching',
      receive_notifications: 'Reçois une alerte à chaque nouveau message',
      you_can_change_that_anytime: 'Tu peux changer ce réglage à tout moment',
    },
    button: 'Ouvrir les réglages',
    description: 'Autorise les notifications de Trenvo pour garder le contact avec tes amis.',
    title: 'Active les notifications de Trenvo',
  },
  push: {
    '1': {
      message: 'Découvre comment bien utiliser Trenvo.',
      title: 'Termine ton inscription !',
    },
    '11': {
      message: 'On est là pour t’aider ! Écris-nous et on trouvera vite une solution.',
      title: 'Des questions ? Contacte-nous !',
    },
    '100': {
      message: 'As-tu oublié de terminer ta séance ?',
      title: 'Ta séance est toujours en cours !',
    },
    '200': {
      message: 'Ton repos est terminé !',
      title: '',
    },
    '210': {
      message: 'Temps écoulé !',
      title: '',
    },
    '300': {
      message: '',
      title: 'Mets ton poids à jour.',
    },
    '310': {
      message: '',
      title: 'Mets tes mensurations à jour.',
    },
    '320': {
      message:
        'Félicitations ! 🎉 Tes efforts ont payé. 💪 Continue comme ça et garde tes bonnes habitudes ! 🌟',
      title: 'Tu as atteint ton objectif de poids ! 🎯',
    },
    '321': {
      message:
        'Félicitations ! 🌟 Ta persévérance force le respect. 💪 Tu es un exemple pour les autres ! 🌿',
      title: 'Encore un objectif atteint ! 🎯',
    },
    '322': {
      message: 'Félicitations ! 🌟 Quelle détermination. 💪 Ne lâche rien !',
      title: 'Génial ! 🎉 Encore un objectif de poids atteint !',
    },
    '323': {
      message:
        'Beau travail ! 🌟 Ta régularité porte ses fruits. 💪 Continue et garde tes bonnes habitudes ! 🌿',
      title: 'Bravo ! 🎯 Objectif de poids atteint !',
    },
  },
  repeat_week_days: {
    every_friday: 'Chaque vendredi',
    every_monday: 'Chaque lundi',
    every_saturday: 'Chaque samedi',
    every_sunday: 'Chaque dimanche',
    every_thursday: 'Chaque jeudi',
    every_tuesday: 'Chaque mardi',
    every_wednesday: 'Chaque mercredi',
  },
  timer_notifications: 'Notifications du minuteur',
}

/**
 * The labels here belong to choosing when a reminder comes: an hour, a repeat and an interval. Day
 * names for the repeat are in notifications.repeat_week_days, keyed by English day and not by
 * index.
 */
export const push_notification = {
  header: 'Notifications',
  records_notifications: 'Notifications de progrès',
  reminder_time: 'Heure du rappel',
  repeat: 'Répéter',
  select_time_interval: 'Choisis un intervalle',
}
