/**
 * Holds the German texts for confirmations, failures, short notices and username rules, as data
 * without logic. Questions and their explanations are separate members, often paired by the
 * endings _title and _description, so both have to be reworded together. In
 * workout_in_progress_description the count stands behind a label, "Fertige Sätze: 1" or "Fertige
 * Sätze: 5", which spares it plural forms. The day follows "am", so its value has to be something
 * like a weekday or a date; "heute" would not fit the sentence.
 */
export const alerts = {
  delete_band_description: 'Widerstandsband wirklich löschen?',
  delete_block_description: 'Diesen Block wirklich löschen?',
  delete_current_workout: 'Aktuelles Workout löschen?',
  delete_folder_description: 'Der Inhalt bleibt erhalten und steht dann unter „Ohne Ordner“.',
  delete_folder_message: 'Ordner wirklich löschen?',
  delete_post_description: 'Diesen Beitrag wirklich löschen?',
  delete_post_title: 'Beitrag löschen',
  delete_routine_description: 'Routine wirklich löschen?',
  delete_template_description: 'Diese Vorlage wirklich löschen?',
  delete_training_description: 'Workout „{{name}}“ wirklich löschen?',
  delete_week_description: 'Diese Woche wirklich löschen?',
  delete_workout_description: 'Aktuelles Workout wirklich löschen?',
  delete_workout_plan_description: 'Trainingsplan wirklich löschen?',
  discard_routine_description: 'Diese Routine wirklich verwerfen?',
  do_you_like_this_app: 'Gefällt dir die App?',
  do_you_want_load_new_sets: 'Neue Sätze laden?',
  folder_already_exists: 'Einen Ordner mit diesem Namen gibt es schon',
  load_latest_goals_description: 'Deine aktuellen Ziele werden dabei überschrieben',
  load_latest_goals_title: 'Neueste Ziele laden?',
  log_out_offline_description: 'Zum Anmelden brauchst du eine Internetverbindung.',
  log_out_unsent_description:
    'Der Rest bleibt auf diesem Gerät, bis du dich hier wieder anmeldest.',
  log_out_unsent_title: 'Noch ist nicht alles gesendet',
  not_implemented_title: 'Diese Funktion kommt bald',
  remove_follower_description: '{{name}} wirklich als Follower entfernen?',
  remove_follower_title: 'Follower entfernen',
  were_sets_done_with_new_exercise: 'Wurden die fertigen Sätze mit „{{exercise}}“ gemacht?',
  workout_in_progress_description:
    'Du hast am {{day}} ein anderes Workout begonnen: „{{workout}}“\nFertige Sätze: {{count}}\n\nMöchtest du es verwerfen und ein neues starten?',
}

/**
 * The doubled backslash in the shrugging figure is an escape and shows as a single one; with just
 * one in the source, the arm would vanish. The \n pairs are real line breaks that divide the
 * message into paragraphs, so the place that shows it has to preserve them.
 */
export const error_boundary = {
  content:
    'Ups, da ist etwas schiefgelaufen!\nKeine Sorge, du kannst nichts dafür.\n\nUnser Code hat sich wohl irgendwo zwischen Squat-Rack und Kurzhanteln verlaufen ¯\\_(ツ)_/¯ Schreib uns und erzähl, was du gerade gemacht hast, als es passiert ist.\n\nVersprochen: Wir reparieren das so schnell wie möglich.\n\nBis zum nächsten Satz,\ndein Trenvo-Team ;)',
  leave_review_on_store: 'Bewerte uns ({{store}})',
  reload_app: 'App neu laden',
  text_me: 'Schreib uns',
}

/**
 * The 14 days of the username cooldown are written into the sentence rather than passed in, so a
 * different waiting period needs a new text here as well. The text of username_taken also appears
 * word for word under validation.error; change both to keep the wording the same.
 */
export const errors = {
  cannot_save_title: 'Auf diesem Gerät wird nichts gespeichert',
  cannot_save_message:
    'Der Speicher ist voll oder gesperrt. Was noch nicht synchronisiert ist, geht beim Schließen der App verloren. Gib Speicherplatz frei oder erlaube dieser Seite, Daten zu speichern, und öffne die App dann erneut.',
  could_not_connect_with_server:
    'Der Server ist gerade nicht erreichbar.\nBitte versuch es später noch einmal.',
  display_name_can_not_be_empty: 'Der Name darf nicht leer sein',
  enable_photo_permissions_in_settings: 'Erlaube den Zugriff auf Fotos in den Einstellungen',
  gone: 'Das wurde inzwischen gelöscht',
  invalid_extension: 'Dateiformat nicht unterstützt',
  logged_out: 'Du wurdest abgemeldet',
  logged_out_description: 'Bitte melde dich wieder an.',
  network_error: 'Netzwerkfehler',
  permission_denied: 'Zugriff verweigert',
  registration_closed: 'Dieser Server nimmt keine neuen Konten an.',
  too_large: 'Die Datei ist zu groß',
  user_name_can_not_be_empty: 'Der Benutzername darf nicht leer sein',
  username_change_cooldown: 'Du kannst deinen Benutzernamen nur alle 14 Tage ändern.',
  username_taken: 'Dieser Benutzername ist schon vergeben.',
}

/**
 * The description tells the user to load the newest version, so it only suits a state in which
 * going on with the installed one is impossible.
 */
export const not_supported_version = {
  description:
    'Deine Version von Trenvo wird nicht mehr unterstützt. Lade dir die neueste Version, um Trenvo weiter zu nutzen. Danke!',
  title: 'Update nötig',
}

/**
 * Here a headline and its _description belong together, while the texts about invitations and
 * access stand alone. The general and the unexpected error differ in the headline only and share
 * the same advice.
 */
export const toast = {
  invitation_has_been_canceled: 'Einladung zurückgezogen',
  invitation_has_been_sent: 'Einladung gesendet',
  no_access_to_this_resource: 'Darauf hast du keinen Zugriff',
  server_is_down: 'Server nicht erreichbar',
  server_is_down_description: 'Wir arbeiten daran. Bitte versuch es später noch einmal.',
  something_went_wrong: 'Etwas ist schiefgelaufen',
  something_went_wrong_description: 'Bitte versuch es später noch einmal.',
  unexpected_error: 'Unerwarteter Fehler',
  unexpected_error_description: 'Bitte versuch es später noch einmal.',
}

/**
 * Each username rule has its own message, so the user learns which one was broken. By these texts
 * "1234" is long enough but refused for being digits only, and "anna..b" for its neighbouring
 * dots. The minimum of 4 is part of the sentence and has to follow the rule it describes. Letters
 * are limited to a-z and A-Z, which leaves out ä, ö, ü and ß.
 */
export const validation = {
  error: {
    allowed_characters:
      'Im Benutzernamen sind nur Buchstaben (a-z, A-Z), Ziffern, Unterstriche und Punkte erlaubt',
    ends_with_dot: 'Der Benutzername darf nicht mit einem Punkt enden',
    error_while_saving_workout_plan: 'Der Trainingsplan konnte nicht gespeichert werden.',
    min_length: 'Der Benutzername braucht mindestens 4 Zeichen',
    multiple_dots_in_a_row: 'Im Benutzernamen dürfen keine Punkte direkt aufeinanderfolgen',
    only_numbers: 'Der Benutzername darf nicht nur aus Ziffern bestehen',
    please_contact_support: 'Versuch es noch einmal oder schreib unserem Support: {{email}}.',
    starts_with_dot: 'Der Benutzername darf nicht mit einem Punkt beginnen',
    username_taken: 'Dieser Benutzername ist schon vergeben.',
  },
}
