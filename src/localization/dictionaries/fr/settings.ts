/**
 * Holds the French labels for the workout log, its options, the account settings and the themes.
 * Counted nouns follow French usage, where zero takes the singular: trainings.zero is "Séance",
 * like trainings.one. Those forms leave the number out, whereas the export labels in settings
 * include it through {{count}}. Theme and account texts are also completed by tokens whose names
 * are case-sensitive.
 */
export const logs = {
  calendar: 'Calendrier',
  header: 'Journal',
  no_workouts_description:
    'Pour ajouter ta première séance, ouvre l’onglet Trenvo et lance une séance.',
  no_workouts_title: 'Aucune séance',
  trainings: {
    few: 'Séances',
    one: 'Séance',
    other: 'Séances',
    zero: 'Séance',
  },
  workouts: 'Séances',
}

/**
 * The best_ labels each name a different measure of a record, so a time goes under best_time and a
 * load under best_weight.
 */
export const logs_settings = {
  best_reps: 'Max de rép.',
  best_time: 'Meilleur temps',
  best_volume: 'Meilleur volume',
  best_weight: 'Meilleure charge',
  one_rep_max: 'Charge maximale',
  show_exercises_in_english: 'Noms des exercices en anglais',
}

/**
 * delete_account_confirm shows the exact text to type between guillemets, and the marks are not
 * part of it. Its token is {{userName}}, with a capital N, so a value passed as username would not
 * fill it. In export_number_of_workouts, 0 gives "Exporter 0 séance" and 4 gives "Exporter 4
 * séances".
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Modifie tes préférences pour recevoir d’autres suggestions de programmes.',
  cooperation_info: 'Informations sur le coaching',
  cooperation_place: 'Lieu de coaching',
  delete_account_alert_description:
    'Cette action est irréversible. Ton compte, tes séances, tes mensurations et tes modèles seront définitivement supprimés.',
  delete_account_alert_title: 'Veux-tu vraiment continuer ?',
  delete_account_confirm: 'Saisis « {{userName}} » pour confirmer.',
  delete_my_account: 'Supprimer mon compte',
  developer_settings: 'Réglages développeur',
  exercise_settings: 'Réglages des exercices',
  export_workouts: {
    export_data: 'Exporter les données',
    export_number_of_workouts: {
      few: 'Exporter {{count}} séances',
      many: 'Exporter {{count}} séances',
      one: 'Exporter {{count}} séance',
      other: 'Exporter {{count}} séances',
      zero: 'Exporter {{count}} séance',
    },
    export_workout_data: 'Exporter mes séances',
    no_data_to_export: 'Aucune donnée à exporter',
    select_data_range_to_export_workout_to_csv_description:
      'Choisis la période à exporter. Les données seront exportées au format CSV.',
  },
  gender: 'Genre',
  logs_settings: 'Réglages du journal',
  name: 'Nom',
  new_username: 'Nouveau nom d’utilisateur',
  operating_mode: 'Mode de travail',
  preferences: 'Préférences',
  privacy: 'Confidentialité',
  profile_settings: 'Réglages du profil',
  rate_us_on: 'Nous noter sur {{store}}',
  select_gender: 'Choisir le genre',
  select_language: 'Choisir la langue',
  services: 'Services',
  social_links: 'Réseaux sociaux',
  title: 'Réglages',
  units: 'Unités',
  username: 'Nom d’utilisateur',
}

/**
 * The words in footer exist to fill footer_message and agree with their nouns: the One forms are
 * singular after "mode", the Two forms plural after "thèmes". With darkOne and darkTwo it reads
 * "Passe le système en mode sombre pour activer les thèmes sombres." Use both from the same pair.
 * The quotes around 'new' change nothing; styles.new reads it.
 */
export const themes = {
  black: 'Noir',
  cyber_punk: 'Cyberpunk',
  dark_themes: 'Thèmes sombres',
  default_dark_theme: 'Sombre (par défaut)',
  default_light_theme: 'Clair (par défaut)',
  footer: {
    darkOne: 'sombre',
    darkTwo: 'sombres',
    lightOne: 'clair',
    lightTwo: 'clairs',
  },
  footer_message:
    'Passe le système en mode {{appearance1}} pour activer les thèmes {{appearance2}}.',
  light_themes: 'Thèmes clairs',
  mystic_neon: 'Néon mystique',
  neon_pink: 'Rose néon',
  styles: {
    app_style: 'Style de l’app',
    'new': 'Nouveau',
    old: 'Ancien',
  },
  title: 'Thèmes',
}
