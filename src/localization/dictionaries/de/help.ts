/**
 * Supplies the German wording for photo access, the help screen with its error report, and the app
 * information entries. The three exported objects are plain data and hold no state, so a text
 * appears only where other code reads its key. Readers are addressed with the informal du, and new
 * strings should keep that tone.
 */
export const camera_roll = {
  empty_gallery: 'Keine Fotos oder Videos',
  limited_access: 'Trenvo sieht nur die Fotos und Videos, die du ausgewählt hast.',
}

/**
 * Some texts are parts of a larger message: describe_error ends in a colon because the user's own
 * account follows it, and comments_error keeps its brackets to mark a spot for remarks. The
 * tutorial entries sit one level deeper, so they are reached through help.tutorial.
 */
export const help = {
  about_description:
    'Trenvo ist ein Trainingstagebuch für alle, die stärker werden und das in Zahlen sehen wollen. Mit Trenvo trägst du deine Workouts in Sekunden ein, trainierst nach Plan, behältst Gewicht und Körpermaße im Blick und teilst deinen Fortschritt mit Freunden oder deinem Coach. Wir trainieren selbst, deshalb bauen wir Trenvo so, wie wir es gern benutzen, und lesen jede Nachricht von dir.',
  account_issue: 'Problem mit dem Konto',
  application_error: 'Fehler in der App',
  bug_report: 'Fehler melden',
  comments_error: '(Deine Anmerkungen)',
  contact: 'Kontakt',
  describe_error: 'Bitte beschreib, was du gemacht hast, als der Fehler auftrat:',
  drop_five_star: 'Gib uns fünf Sterne',
  error_on_screen: 'Fehler auf dem Bildschirm',
  header: 'Hilfe',
  other: 'Support / Sonstiges',
  recalculate_records: 'Rekorde neu berechnen',
  share_app_with_friends: 'App mit Freunden teilen',
  share_qr_code_of_app: 'QR-Code der App teilen',
  show_your_support: 'Zeig uns deine Unterstützung',
  stack_trace: 'Stacktrace',
  still_need_help: 'Brauchst du noch Hilfe?',
  support: 'Unterstütze uns',
  translation_issue: 'Fehler in der Übersetzung',
  troubleshooting: 'Problemlösung',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Einführung in den Plan-Editor abspielen',
    play_workout_tracker_tutorial: 'Einführung ins Workout abspielen',
    tutorials: 'Einführungen',
  },
  version: 'Version',
}

export const information = {
  about_trenvo: 'Über Trenvo',
  have_an_idea_share_it: 'Neue Idee',
  header: 'Informationen',
  join_test_flight: 'Teste Trenvo mit TestFlight',
  open_source_libraries: 'Open-Source-Bibliotheken',
  privacy_policy: 'Datenschutzerklärung',
  terms_of_service: 'Nutzungsbedingungen',
}
