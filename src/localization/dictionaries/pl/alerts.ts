/**
 * Supplies the Polish wording for confirmations, errors, toasts and username validation.
 * Confirmations ask about one specific item, and some insert its name through a placeholder, which
 * must keep its spelling for the value to appear. Most errors and toasts are short statements,
 * with a separate description where the user can do something next. In
 * workout_in_progress_description three values are combined: with day "wczoraj", workout "Nogi"
 * and count 4, it names the workout „Nogi”, then gives „Ukończone serie: 4” on its own line, then
 * asks whether to abandon it.
 */
export const alerts = {
  delete_band_description: 'Czy na pewno chcesz usunąć tę gumę?',
  delete_block_description: 'Czy na pewno chcesz usunąć ten blok?',
  delete_current_workout: 'Usunąć bieżący trening?',
  delete_folder_description: 'Po usunięciu folderu jego rutyny trafią do rutyn bez folderu',
  delete_folder_message: 'Czy na pewno chcesz usunąć ten folder?',
  delete_post_description: 'Czy na pewno chcesz usunąć ten post?',
  delete_post_title: 'Usuń post',
  delete_routine_description: 'Czy na pewno chcesz usunąć tę rutynę?',
  delete_template_description: 'Czy na pewno chcesz usunąć ten szablon?',
  delete_training_description: 'Czy na pewno chcesz usunąć trening „{{name}}”?',
  delete_week_description: 'Czy na pewno chcesz usunąć ten tydzień?',
  delete_workout_description: 'Czy na pewno chcesz usunąć bieżący trening?',
  delete_workout_plan_description: 'Czy na pewno chcesz usunąć plan treningowy?',
  discard_routine_description: 'Czy na pewno chcesz odrzucić tę rutynę?',
  do_you_like_this_app: 'Podoba Ci się aplikacja?',
  do_you_want_load_new_sets: 'Wczytać nowe serie?',
  folder_already_exists: 'Folder o tej nazwie już istnieje',
  load_latest_goals_description: 'Obecne cele zostaną nadpisane',
  load_latest_goals_title: 'Czy na pewno chcesz wczytać ostatnie cele?',
  log_out_offline_description: 'Do zalogowania się potrzebne jest połączenie z internetem.',
  log_out_unsent_description:
    'Reszta pozostanie na tym urządzeniu, dopóki znów się tu nie zalogujesz.',
  log_out_unsent_title: 'Nie wszystko zostało jeszcze wysłane',
  not_implemented_title: 'Ta funkcja pojawi się wkrótce',
  remove_follower_description: 'Czy na pewno chcesz usunąć użytkownika {{name}} z obserwujących?',
  remove_follower_title: 'Usuń obserwującego',
  were_sets_done_with_new_exercise: 'Czy ukończone serie należą do ćwiczenia „{{exercise}}”?',
  workout_in_progress_description:
    'Masz już trening rozpoczęty {{day}}: „{{workout}}”\nUkończone serie: {{count}}\n\nChcesz go porzucić i zacząć nowy?',
}

/**
 * The doubled backslash in the shrugging figure is required: in a JavaScript string \\ yields one
 * backslash, while a single one before the underscore would vanish. The \n pairs separate the
 * paragraphs of the message, and the sign-off is part of the same string.
 */
export const error_boundary = {
  content:
    'Ups, coś poszło nie tak!\nSpokojnie, to nie Twoja wina.\n\nWygląda na to, że nasz kod zgubił się gdzieś między stojakiem do przysiadów a hantlami ¯\\_(ツ)_/¯ Napisz do nas, co działo się w aplikacji tuż przed błędem.\n\nNaprawimy to najszybciej, jak się da.\n\nDo zobaczenia w następnej serii,\nzespół Trenvo ;)',
  leave_review_on_store: 'Zostaw opinię w {{store}}',
  reload_app: 'Uruchom ponownie',
  text_me: 'Napisz do nas',
}

/**
 * cannot_save_message warns that unsynchronised data is lost when the app closes, so it has to
 * stay explicit about freeing space or allowing storage and then reopening. The 14 days in
 * username_change_cooldown are literal text, matching the interval in the Japanese profile footer
 * for names.
 */
export const errors = {
  cannot_save_title: 'Na tym urządzeniu nic się nie zapisuje',
  cannot_save_message:
    'Pamięć jest pełna lub zablokowana. Niezsynchronizowane dane przepadną po zamknięciu aplikacji. Zwolnij miejsce lub pozwól tej stronie zapisywać dane, a potem otwórz aplikację ponownie.',
  could_not_connect_with_server: 'Nie udało się połączyć z serwerem.\nSpróbuj ponownie później.',
  display_name_can_not_be_empty: 'Wyświetlana nazwa nie może być pusta',
  enable_photo_permissions_in_settings: 'Zezwól na dostęp do zdjęć w ustawieniach',
  gone: 'To zostało już usunięte',
  invalid_extension: 'Nieprawidłowe rozszerzenie pliku',
  logged_out: 'Nastąpiło wylogowanie',
  logged_out_description: 'Zaloguj się ponownie.',
  network_error: 'Błąd sieci',
  permission_denied: 'Brak uprawnień',
  registration_closed: 'Ten serwer nie przyjmuje nowych kont.',
  too_large: 'Plik jest za duży',
  user_name_can_not_be_empty: 'Nazwa użytkownika nie może być pusta',
  username_change_cooldown: 'Nazwę użytkownika można zmieniać co 14 dni.',
  username_taken: 'Ta nazwa jest już zajęta.',
}

/**
 * The description tells the user to update in order to keep using the app, so it reads as a stop
 * and not as a suggestion.
 */
export const not_supported_version = {
  description:
    'Ta wersja Trenvo nie jest już obsługiwana. Zaktualizuj aplikację, aby dalej korzystać z Trenvo. Dzięki!',
  title: 'Wymagana aktualizacja',
}

/**
 * A key ending in _description is the second line for the key without that ending. The invitation
 * and access messages have no such partner and must make sense alone.
 */
export const toast = {
  invitation_has_been_canceled: 'Zaproszenie zostało cofnięte',
  invitation_has_been_sent: 'Zaproszenie zostało wysłane',
  no_access_to_this_resource: 'Nie masz dostępu do tych danych',
  server_is_down: 'Serwer nie działa',
  server_is_down_description: 'Pracujemy nad tym. Spróbuj ponownie później.',
  something_went_wrong: 'Coś poszło nie tak',
  something_went_wrong_description: 'Spróbuj ponownie później.',
  unexpected_error: 'Nieoczekiwany błąd',
  unexpected_error_description: 'Spróbuj ponownie później.',
}

/**
 * Most entries state one username rule each, so the user learns which one was broken: "abc" is
 * under 4 characters, "a..b" has dots in a row, "1234" is digits only, and "abc." ends with a dot.
 * A name such as "ab.1" meets all the format rules. Two entries are about other things: a failed
 * plan save, and a contact hint that inserts {{email}}.
 */
export const validation = {
  error: {
    allowed_characters:
      'Nazwa użytkownika może zawierać tylko litery (a-z, A-Z), cyfry, podkreślenia i kropki',
    ends_with_dot: 'Nazwa użytkownika nie może kończyć się kropką',
    error_while_saving_workout_plan: 'Nie udało się zapisać planu treningowego.',
    min_length: 'Nazwa użytkownika musi mieć co najmniej 4 znaki',
    multiple_dots_in_a_row: 'Nazwa użytkownika nie może zawierać kilku kropek z rzędu',
    only_numbers: 'Nazwa użytkownika nie może składać się z samych cyfr',
    please_contact_support: 'Spróbuj ponownie lub napisz do pomocy technicznej: {{email}}.',
    starts_with_dot: 'Nazwa użytkownika nie może zaczynać się kropką',
    username_taken: 'Ta nazwa jest już zajęta.',
  },
}
