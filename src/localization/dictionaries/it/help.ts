/**
 * Gathers the Italian wording for the photo picker, the help screen and the app information page.
 * Several help texts are parts of an error report rather than buttons: describe_error ends in a
 * colon because the user's answer follows it, and comments_error is a bracketed prompt for the
 * user to write over.
 */
export const camera_roll = {
  empty_gallery: 'Nessuna foto o video',
  limited_access: 'Trenvo vede solo le foto e i video che hai selezionato.',
}

/**
 * The version label is lower case, unlike its neighbours, so it reads correctly beside other text
 * but not as a heading. The tutorial group separates the plan editor from the workout diary.
 */
export const help = {
  about_description:
    'Trenvo è un diario di allenamento per chi vuole diventare più forte e vederlo nei numeri. Con Trenvo registri gli allenamenti in pochi secondi, segui programmi, tieni d’occhio peso e misure e condividi i progressi con gli amici o con il coach. Ci alleniamo anche noi, quindi facciamo Trenvo come vorremmo usarlo, e leggiamo ogni tuo messaggio.',
  account_issue: 'Problema con l’account',
  application_error: 'Errore dell’app',
  bug_report: 'Segnalazione di errore',
  comments_error: '(Scrivi qui i tuoi commenti)',
  contact: 'Contatti',
  describe_error: 'Descrivi cosa stavi facendo quando si è verificato l’errore:',
  drop_five_star: 'Lasciaci cinque stelle',
  error_on_screen: 'Errore nella schermata',
  header: 'Aiuto',
  other: 'Assistenza / Altro',
  recalculate_records: 'Ricalcola i record',
  share_app_with_friends: 'Condividi l’app con gli amici',
  share_qr_code_of_app: 'Condividi il codice QR dell’app',
  show_your_support: 'Sostienici',
  stack_trace: 'Traccia dello stack',
  still_need_help: 'Ti serve ancora aiuto?',
  support: 'Sostegno',
  translation_issue: 'Problema di traduzione',
  troubleshooting: 'Risoluzione dei problemi',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Tutorial dell’editor di programmi',
    play_workout_tracker_tutorial: 'Tutorial del diario di allenamento',
    tutorials: 'Tutorial',
  },
  version: 'versione',
}

export const information = {
  about_trenvo: 'Informazioni su Trenvo',
  have_an_idea_share_it: 'Nuova idea',
  header: 'Informazioni',
  join_test_flight: 'Prova Trenvo su TestFlight',
  open_source_libraries: 'Librerie open source',
  privacy_policy: 'Norme sulla privacy',
  terms_of_service: 'Termini di servizio',
}
