/**
 * Holds the Italian text for asking permission to notify, for the push messages and for the weekly
 * repeat choices. A push message is found by its numeric code, which leads to a title and message
 * pair; changing a code breaks that link even if the text stays the same. Because the keys are
 * integer-like, push[200] and push['200'] reach the same entry, and JavaScript lists them in
 * ascending order whatever order they are written in. Codes 320 to 323 are different
 * congratulations for a goal reached, so they can replace one another without changing the
 * meaning. The browser has its own permission text because the setting belongs to the site there.
 */
export const notifications = {
  are_disabled: 'Le notifiche sono disattivate',
  grant_permissions_button: 'Consenti',
  grant_permissions_description: 'Consenti a Trenvo di inviarti notifiche.',
  permission_sheet: {
    allow_in_browser: 'Consenti le notifiche di questo sito nelle impostazioni del browser.',
    benefits: {
      receive_collaboration_requests: 'Ricevi i nuovi inviti a collaborare',
      receive_notifications: 'Ricevi un avviso per i nuovi messaggi',
      you_can_change_that_anytime: 'Puoi cambiare questa scelta quando vuoi',
    },
    button: 'Apri le impostazioni',
    description: 'Consenti le notifiche di Trenvo per restare in contatto con gli amici.',
    title: 'Attiva le notifiche di Trenvo',
  },
  push: {
    '1': {
      message: 'Scopri come usare al meglio Trenvo.',
      title: 'Completa la configurazione!',
    },
    '11': {
      message: 'Siamo qui per aiutarti! Scrivici e troveremo presto una soluzione.',
      title: 'Hai domande? Contattaci!',
    },
    '100': {
      message: 'Hai dimenticato di terminare l’allenamento?',
      title: 'Il tuo allenamento è ancora in corso!',
    },
    '200': {
      message: 'Il recupero è finito!',
      title: '',
    },
    '210': {
      message: 'Tempo scaduto!',
      title: '',
    },
    '300': {
      message: '',
      title: 'Aggiorna il tuo peso.',
    },
    '310': {
      message: '',
      title: 'Aggiorna le tue misure.',
    },
    '320': {
      message:
        'Complimenti! 🎉 Il tuo impegno ha dato i suoi frutti. 💪 Continua così e mantieni uno stile di vita sano! 🌟',
      title: 'Hai raggiunto il tuo obiettivo di peso! 🎯',
    },
    '321': {
      message: 'Complimenti! 🌟 La tua costanza è ammirevole. 💪 Sei un esempio per gli altri! 🌿',
      title: 'Un altro obiettivo raggiunto! 🎯',
    },
    '322': {
      message: 'Complimenti! 🌟 Che determinazione. 💪 Avanti così!',
      title: 'Fantastico! 🎉 Un altro obiettivo di peso raggiunto!',
    },
    '323': {
      message:
        'Ottimo lavoro! 🌟 La tua costanza dà grandi risultati. 💪 Vai avanti e mantieni uno stile di vita sano! 🌿',
      title: 'Grande! 🎯 Obiettivo di peso raggiunto!',
    },
  },
  repeat_week_days: {
    every_friday: 'Ogni venerdì',
    every_monday: 'Ogni lunedì',
    every_saturday: 'Ogni sabato',
    every_sunday: 'Ogni domenica',
    every_thursday: 'Ogni giovedì',
    every_tuesday: 'Ogni martedì',
    every_wednesday: 'Ogni mercoledì',
  },
  timer_notifications: 'Notifiche del timer',
}

/**
 * Labels for setting up a repeating reminder: its time, its repetition and its interval. The
 * weekday names it can be combined with are in notifications.repeat_week_days.
 */
export const push_notification = {
  header: 'Notifiche',
  records_notifications: 'Notifiche sui progressi',
  reminder_time: 'Ora del promemoria',
  repeat: 'Ripeti',
  select_time_interval: 'Scegli l’intervallo',
}
