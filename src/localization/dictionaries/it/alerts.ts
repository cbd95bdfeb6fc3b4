/**
 * Collects the Italian messages that interrupt the user: confirmations, error texts, short notices
 * and username checks. The exports are separate constants, split by the way a message arises, and
 * hold strings without logic. Where a message needs a value, it carries a name in double braces
 * that must be spelled the same by the code that fills it. A few wordings occur in more than one
 * export, so a correction in one place does not reach the other.
 */
export const alerts = {
  delete_band_description: 'Vuoi davvero eliminare questo elastico?',
  delete_block_description: 'Vuoi davvero eliminare questo blocco?',
  delete_current_workout: 'Eliminare l’allenamento in corso?',
  delete_folder_description: 'Le routine di questa cartella passeranno tra quelle senza cartella',
  delete_folder_message: 'Vuoi davvero eliminare la cartella?',
  delete_post_description: 'Vuoi davvero eliminare questo post?',
  delete_post_title: 'Elimina post',
  delete_routine_description: 'Vuoi davvero eliminare la routine?',
  delete_template_description: 'Vuoi davvero eliminare questo modello?',
  delete_training_description: 'Vuoi davvero eliminare l’allenamento {{name}}?',
  delete_week_description: 'Vuoi davvero eliminare questa settimana?',
  delete_workout_description: 'Vuoi davvero eliminare l’allenamento in corso?',
  delete_workout_plan_description: 'Vuoi davvero eliminare il programma?',
  discard_routine_description: 'Vuoi davvero scartare questa routine?',
  do_you_like_this_app: 'Ti piace questa app?',
  do_you_want_load_new_sets: 'Vuoi caricare nuove serie?',
  folder_already_exists: 'Esiste già una cartella con questo nome',
  load_latest_goals_description: 'Gli obiettivi attuali saranno sostituiti',
  load_latest_goals_title: 'Caricare gli ultimi obiettivi?',
  log_out_offline_description: 'Per accedere serve una connessione a Internet.',
  log_out_unsent_description:
    'Il resto rimane su questo dispositivo finché non accedi di nuovo da qui.',
  log_out_unsent_title: 'Non è ancora stato inviato tutto',
  not_implemented_title: 'Questa funzione arriverà presto',
  remove_follower_description: 'Vuoi davvero rimuovere {{name}} dai tuoi follower?',
  remove_follower_title: 'Rimuovi follower',
  were_sets_done_with_new_exercise: 'Le serie completate sono state fatte con {{exercise}}?',
  workout_in_progress_description:
    'Hai già iniziato un allenamento: {{workout}} ({{day}})\nSerie completate: {{count}}\n\nVuoi abbandonarlo e iniziarne uno nuovo?',
}

/**
 * In the drawn shrug the backslash is doubled because a single one would start an escape sequence
 * in the string; the user sees one backslash. The \n marks split the message into paragraphs and
 * set the signature on its own line. The value for {{store}} completes the review caption, so the
 * same string serves different app stores.
 */
export const error_boundary = {
  content:
    'Ops, qualcosa è andato storto!\nNiente paura, non è colpa tua.\n\nIl nostro codice si è perso tra il rack e i manubri ¯\\_(ツ)_/¯ Scrivici e raccontaci cosa stavi facendo.\n\nPromettiamo di risolvere al più presto.\n\nAlla prossima serie,\nil team Trenvo ;)',
  leave_review_on_store: 'Lascia una recensione su {{store}}',
  reload_app: 'Ricarica l’app',
  text_me: 'Scrivici',
}

/**
 * Most entries are single sentences, but cannot_save and logged_out come in two parts, a short
 * heading and the text that explains it. The cannot_save message warns that unsynchronised data is
 * lost when the app closes, and so asks the user to free space or allow storage first and to
 * reopen the app afterwards. The 14 days in username_change_cooldown are fixed in the wording and
 * do not follow a changed limit.
 */
export const errors = {
  cannot_save_title: 'Su questo dispositivo non viene salvato nulla',
  cannot_save_message:
    'La memoria è piena o bloccata. Ciò che non è stato sincronizzato andrà perso alla chiusura dell’app. Libera spazio o consenti a questo sito di salvare dati, poi riapri l’app.',
  could_not_connect_with_server: 'Impossibile connettersi al server.\nRiprova più tardi.',
  display_name_can_not_be_empty: 'Il nome visualizzato non può essere vuoto',
  enable_photo_permissions_in_settings: 'Consenti l’accesso alle foto nelle impostazioni',
  gone: 'Questo elemento è già stato eliminato',
  invalid_extension: 'Estensione non valida',
  logged_out: 'L’accesso è scaduto',
  logged_out_description: 'Accedi di nuovo.',
  network_error: 'Errore di rete',
  permission_denied: 'Permesso negato',
  registration_closed: 'Questo server non accetta nuovi account.',
  too_large: 'Il file è troppo grande',
  user_name_can_not_be_empty: 'Il nome utente non può essere vuoto',
  username_change_cooldown: 'Puoi cambiare nome utente ogni 14 giorni.',
  username_taken: 'Questo nome utente è già in uso.',
}

/**
 * The text tells the user that the app cannot be used further until it is updated, so it suits a
 * blocking screen and not a passing hint.
 */
export const not_supported_version = {
  description:
    'Questa versione di Trenvo non è più supportata. Aggiorna l’app per continuare a usarla. Grazie!',
  title: 'Aggiornamento necessario',
}

/**
 * Keys with a _description partner are meant as heading and detail; the invitation and access
 * notices stand alone. The details for something_went_wrong and unexpected_error are identical, so
 * their headings alone tell the two cases apart.
 */
export const toast = {
  invitation_has_been_canceled: 'Invito ritirato',
  invitation_has_been_sent: 'Invito inviato',
  no_access_to_this_resource: 'Non hai accesso a questo contenuto',
  server_is_down: 'Server non disponibile',
  server_is_down_description: 'Ci stiamo lavorando. Riprova più tardi.',
  something_went_wrong: 'Qualcosa è andato storto',
  something_went_wrong_description: 'Riprova più tardi.',
  unexpected_error: 'Errore imprevisto',
  unexpected_error_description: 'Riprova più tardi.',
}

/**
 * Together the username messages describe one set of rules: at least 4 characters, from unaccented
 * letters, digits, underscores and dots, with no dot at either end, no two dots in a row and not
 * digits alone. So 'ab.1' fits, 'abc' is too short, '1234' is long enough but only digits, and
 * 'ab..c' breaks the rule on dots. The username_taken text repeats the one in errors and should be
 * kept in step with it. {{email}} receives the support address.
 */
export const validation = {
  error: {
    allowed_characters:
      'Il nome utente può contenere solo lettere (a-z, A-Z), numeri, trattini bassi e punti',
    ends_with_dot: 'Il nome utente non può finire con un punto',
    error_while_saving_workout_plan: 'Errore nel salvataggio del programma.',
    min_length: 'Il nome utente deve avere almeno 4 caratteri',
    multiple_dots_in_a_row: 'Il nome utente non può contenere più punti di seguito',
    only_numbers: 'Il nome utente non può contenere solo numeri',
    please_contact_support: 'Riprova o contatta l’assistenza all’indirizzo {{email}}.',
    starts_with_dot: 'Il nome utente non può iniziare con un punto',
    username_taken: 'Questo nome utente è già in uso.',
  },
}
