/**
 * Holds the German texts for asking permission to notify, for the push messages themselves and for
 * weekly reminders. Each push entry pairs a title with a message under a numeric id written as a
 * string; JavaScript lists such keys in ascending number order, however they are arranged here.
 * Entries 320 to 323 all congratulate on a reached weight goal in different words, so they should
 * keep the same meaning. The repeat_week_days keys are sorted alphabetically and start with
 * Friday, so a calendar needs its own day order instead of the order of this object.
 */
export const notifications = {
  are_disabled: 'Mitteilungen sind ausgeschaltet',
  grant_permissions_button: 'Mitteilungen erlauben',
  grant_permissions_description: 'Erlaube Trenvo, dir Mitteilungen zu senden.',
  permission_sheet: {
    allow_in_browser: 'Erlaube Mitteilungen für diese Seite in den Einstellungen deines Browsers.',
    benefits: {
      receive_collaboration_requests: 'Erfahre von neuen Coaching-Einladungen',
      receive_notifications: 'Erfahre von neuen Nachrichten',
      you_can_change_that_anytime: 'Du kannst das jederzeit ändern',
    },
    button: 'Einstellungen öffnen',
    description: 'Erlaube Trenvo, dir Mitteilungen zu senden, und bleib mit Freunden in Kontakt.',
    title: 'Mitteilungen von Trenvo einschalten',
  },
  push: {
    '1': {
      message: 'Finde heraus, wie du das Beste aus Trenvo herausholst.',
      title: 'Schließ deine Anmeldung ab!',
    },
    '11': {
      message: 'Wir helfen dir gern! Schreib uns, wir finden schnell eine Lösung.',
      title: 'Hast du Fragen? Schreib uns!',
    },
    '100': {
      message: 'Hast du vergessen, es zu beenden?',
      title: 'Dein Workout läuft noch!',
    },
    '200': {
      message: 'Deine Pause ist vorbei!',
      title: '',
    },
    '210': {
      message: 'Die Zeit ist um!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Zeit, dein Gewicht einzutragen.',
    },
    '310': {
      message: '',
      title: 'Zeit, deine Körpermaße einzutragen.',
    },
    '320': {
      message:
        'Glückwunsch! 🎉 Deine harte Arbeit hat sich gelohnt. 💪 Mach weiter so und bleib gesund! 🌟',
      title: 'Du hast dein Wunschgewicht erreicht! 🎯',
    },
    '321': {
      message:
        'Glückwunsch! 🌟 Dein Durchhaltevermögen ist beeindruckend. 💪 Du bist ein Vorbild für andere! 🌿',
      title: 'Schon wieder ein Ziel erreicht! 🎯',
    },
    '322': {
      message: 'Glückwunsch! 🌟 Dein Wille ist der Wahnsinn. 💪 Weiter so!',
      title: 'Wahnsinn! 🎉 Wieder ein Gewichtsziel geschafft!',
    },
    '323': {
      message: 'Stark! 🌟 Dranbleiben zahlt sich aus. 💪 Mach weiter und leb gesund! 🌿',
      title: 'Klasse! 🎯 Gewichtsziel erreicht!',
    },
  },
  repeat_week_days: {
    every_friday: 'Jeden Freitag',
    every_monday: 'Jeden Montag',
    every_saturday: 'Jeden Samstag',
    every_sunday: 'Jeden Sonntag',
    every_thursday: 'Jeden Donnerstag',
    every_tuesday: 'Jeden Dienstag',
    every_wednesday: 'Jeden Mittwoch',
  },
  timer_notifications: 'Timer-Mitteilungen',
}

/**
 * Here reminder_time labels a time of day (Uhrzeit), while select_time_interval asks how often
 * (Wie oft?), so the two are not interchangeable.
 */
export const push_notification = {
  header: 'Mitteilungen',
  records_notifications: 'Mitteilungen zu Rekorden',
  reminder_time: 'Uhrzeit',
  repeat: 'Wiederholen',
  select_time_interval: 'Wie oft?',
}
