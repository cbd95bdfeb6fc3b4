/**
 * Holds the German texts for the training log, the account and app settings, and the themes. Some
 * entries offer several plural forms, although German distinguishes only one and other; few, many
 * and zero therefore repeat the plural wording and should change with it.
 */
export const logs = {
  calendar: 'Kalender',
  header: 'Tagebuch',
  no_workouts_description:
    'Geh zum Trenvo-Tab und starte ein neues Workout, um deinen ersten Eintrag anzulegen.',
  no_workouts_title: 'Keine Workouts',
  trainings: {
    few: 'Workouts',
    one: 'Workout',
    other: 'Workouts',
    zero: 'Workouts',
  },
  workouts: 'Workouts',
}

/**
 * These labels name different kinds of best result, so Höchstes Volumen and Höchstes Gewicht must
 * stay distinct: a lighter set with more repetitions can have the higher volume.
 */
export const logs_settings = {
  best_reps: 'Meiste Wiederholungen',
  best_time: 'Beste Zeit',
  best_volume: 'Höchstes Volumen',
  best_weight: 'Höchstes Gewicht',
  one_rep_max: 'Maximalkraft (1RM)',
  show_exercises_in_english: 'Übungsnamen auf Englisch',
}

/**
 * Account deletion is described as final, and delete_account_confirm asks the user to type the
 * name shown in userName, written with a capital N unlike the username placeholder used elsewhere.
 * Under export_number_of_workouts, a count of 1 gives 1 Workout exportieren and 5 gives 5 Workouts
 * exportieren.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Ändere diese Angaben, um neue Vorschläge für Trainingspläne zu bekommen.',
  cooperation_info: 'Angaben zum Coaching',
  cooperation_place: 'Arbeitsort',
  delete_account_alert_description:
    'Das lässt sich nicht rückgängig machen. Dein Konto, deine Workouts, Körpermaße und Vorlagen werden endgültig gelöscht.',
  delete_account_alert_title: 'Bist du ganz sicher?',
  delete_account_confirm: 'Gib zur Bestätigung „{{userName}}“ ein.',
  delete_my_account: 'Mein Konto löschen',
  developer_settings: 'Entwickleroptionen',
  exercise_settings: 'Übungseinstellungen',
  export_workouts: {
    export_data: 'Daten exportieren',
    export_number_of_workouts: {
      few: '{{count}} Workouts exportieren',
      many: '{{count}} Workouts exportieren',
      one: '{{count}} Workout exportieren',
      other: '{{count}} Workouts exportieren',
      zero: '{{count}} Workouts exportieren',
    },
    export_workout_data: 'Trainingsdaten exportieren',
    no_data_to_export: 'Keine Daten zum Exportieren',
    select_data_range_to_export_workout_to_csv_description:
      'Wähle den Zeitraum, aus dem du deine Trainingsdaten exportieren möchtest. Du bekommst sie als CSV-Datei.',
  },
  gender: 'Geschlecht',
  logs_settings: 'Tagebuch-Einstellungen',
  name: 'Name',
  new_username: 'Neuer Benutzername',
  operating_mode: 'Arbeitsweise',
  preferences: 'Vorlieben',
  privacy: 'Datenschutz',
  profile_settings: 'Profileinstellungen',
  rate_us_on: 'Bewerte uns ({{store}})',
  select_gender: 'Geschlecht wählen',
  select_language: 'Sprache wählen',
  services: 'Leistungen',
  social_links: 'Social-Media-Links',
  title: 'Einstellungen',
  units: 'Maßeinheiten',
  username: 'Benutzername',
}

/**
 * The footer words are adjectives placed into footer_message, with appearance1 before
 * Erscheinungsbild and appearance2 before Design. Both nouns are neuter, which is why the One and
 * Two forms are identical; replacing either noun with one of another gender would require a
 * different ending.
 */
export const themes = {
  black: 'Schwarz',
  cyber_punk: 'Cyberpunk',
  dark_themes: 'Dunkle Designs',
  default_dark_theme: 'Dunkel (Standard)',
  default_light_theme: 'Hell (Standard)',
  footer: {
    darkOne: 'dunkles',
    darkTwo: 'dunkles',
    lightOne: 'helles',
    lightTwo: 'helles',
  },
  footer_message:
    'Wähle am Gerät ein {{appearance1}} Erscheinungsbild, um hier ein {{appearance2}} Design zu nutzen.',
  light_themes: 'Helle Designs',
  mystic_neon: 'Mystisches Neon',
  neon_pink: 'Neonpink',
  styles: {
    app_style: 'App-Stil',
    'new': 'Neu',
    old: 'Alt',
  },
  title: 'Designs',
}
