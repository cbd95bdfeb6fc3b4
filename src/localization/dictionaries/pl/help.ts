/**
 * Holds the Polish texts for the photo picker, the help and contact screen, and the information
 * list with its legal links. The three objects are independent and are read by key. limited_access
 * covers the case where the system exposes just the photos the user picked, which differs from
 * empty_gallery, where there is nothing to show.
 */
export const camera_roll = {
  empty_gallery: 'Brak zdjęć i filmów',
  limited_access: 'Trenvo widzi tylko wybrane przez Ciebie zdjęcia i filmy.',
}

/**
 * describe_error ends with a colon and comments_error is a bracketed spot for the user's remarks,
 * so the two read as a prompt and its answer field. version is lower case because it labels a
 * number and does not open a sentence.
 */
export const help = {
  about_description:
    'Trenvo to dziennik treningowy dla tych, którzy chcą być silniejsi i widzieć to w liczbach. W Trenvo zapiszesz trening w kilka sekund, zrealizujesz plan, przypilnujesz wagi i obwodów oraz pokażesz postępy znajomym lub trenerowi. Sami też dźwigamy, więc tworzymy Trenvo tak, jak chcemy z niego korzystać, i czytamy każdą wiadomość.',
  account_issue: 'Problem z kontem',
  application_error: 'Błąd aplikacji',
  bug_report: 'Zgłoszenie błędu',
  comments_error: '(Miejsce na Twoje uwagi)',
  contact: 'Kontakt',
  describe_error: 'Opisz, co działo się w aplikacji, gdy wystąpił błąd:',
  drop_five_star: 'Daj nam pięć gwiazdek',
  error_on_screen: 'Błąd na ekranie',
  header: 'Pomoc',
  other: 'Wsparcie / Inne',
  recalculate_records: 'Przelicz rekordy',
  share_app_with_friends: 'Poleć aplikację znajomym',
  share_qr_code_of_app: 'Udostępnij kod QR aplikacji',
  show_your_support: 'Wesprzyj nas',
  stack_trace: 'Ślad stosu',
  still_need_help: 'Nadal potrzebujesz pomocy?',
  support: 'Wsparcie',
  translation_issue: 'Błąd w tłumaczeniu',
  troubleshooting: 'Rozwiązywanie problemów',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Samouczek edytora planów',
    play_workout_tracker_tutorial: 'Samouczek dziennika treningowego',
    tutorials: 'Samouczki',
  },
  version: 'wersja',
}

/**
 * These are short list labels in the nominative, so they also fit after a colon, as in a consent
 * line that names the documents.
 */
export const information = {
  about_trenvo: 'O Trenvo',
  have_an_idea_share_it: 'Nowy pomysł',
  header: 'Informacje',
  join_test_flight: 'Testuj Trenvo w TestFlight',
  open_source_libraries: 'Biblioteki open source',
  privacy_policy: 'Polityka prywatności',
  terms_of_service: 'Regulamin',
}
