/**
 * Provides the English texts for the workout log list, the log and account settings, and the theme
 * picker. Most are fixed labels, while some have markers or come in plural forms. English grammar
 * needs only one and other, so the remaining forms repeat the plural wording. In trainings the
 * forms contain no count, so the number has to be shown separately: 1 goes with 'Workout', and 0
 * or 5 with 'Workouts'.
 */
export const logs = {
  calendar: 'Calendar',
  header: 'Logs',
  no_workouts_description:
    'To add your first workout session, go to the Trenvo tab and start a new workout.',
  no_workouts_title: 'No Workouts',
  trainings: {
    few: 'Workouts',
    one: 'Workout',
    other: 'Workouts',
    zero: 'Workouts',
  },
  workouts: 'Workouts',
}

export const logs_settings = {
  best_reps: 'Best reps',
  best_time: 'Best time',
  best_volume: 'Best volume',
  best_weight: 'Best weight',
  one_rep_max: 'One rep max',
  show_exercises_in_english: 'English translation of exercises',
}

/**
 * In delete_account_confirm the quotation marks belong to the sentence and not to the name: for
 * userName 'gymfan' the user is asked to type gymfan. The alert description lists what is lost for
 * good, so it has to stay in step with what deletion removes. Unlike logs.trainings, the export
 * forms include the number: 1 gives 'Export 1 workout', and 0 gives 'Export 0 workouts'.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Change your profile preferences to get new workout plan recommendations.',
  cooperation_info: 'Cooperation Information',
  cooperation_place: 'Collaboration Place',
  delete_account_alert_description:
    'This action cannot be undone. This will permanently delete the account, workout logs, body measurements and workout templates.',
  delete_account_alert_title: 'Are you absolutely sure?',
  delete_account_confirm: "Please type '{{userName}}' to confirm.",
  delete_my_account: 'Delete my account',
  developer_settings: 'Developer Settings',
  exercise_settings: 'Exercise Settings',
  export_workouts: {
    export_data: 'Export Data',
    export_number_of_workouts: {
      few: 'Export {{count}} workouts',
      many: 'Export {{count}} workouts',
      one: 'Export {{count}} workout',
      other: 'Export {{count}} workouts',
      zero: 'Export {{count}} workouts',
    },
    export_workout_data: 'Export workout data',
    no_data_to_export: 'No data to export',
    select_data_range_to_export_workout_to_csv_description:
      'Select the time period from which you want to export training data. The data will be exported in CSV format.',
  },
  gender: 'Gender',
  logs_settings: 'Logs Settings',
  name: 'Name',
  new_username: 'New username',
  operating_mode: 'Operating Mode',
  preferences: 'Preferences',
  privacy: 'Privacy',
  profile_settings: 'Profile Settings',
  rate_us_on: 'Rate us on {{store}}',
  select_gender: 'Select Gender',
  select_language: 'Select language',
  services: 'Services',
  social_links: 'Social links',
  title: 'Settings',
  units: 'Units',
  username: 'Username',
}

/**
 * footer_message needs the same appearance twice, and footer has a separate word for each place.
 * With darkOne and darkTwo it reads 'Change system appearance to dark to enable dark themes.' The
 * pairs are equal in English, but two keys leave room for languages in which the noun phrase and
 * the adjective take different forms. Mixing a dark word with a light one would give the user a
 * wrong instruction.
 */
export const themes = {
  black: 'Black',
  cyber_punk: 'Cyber Punk',
  dark_themes: 'Dark Themes',
  default_dark_theme: 'Dark (default)',
  default_light_theme: 'Light (default)',
  footer: {
    darkOne: 'dark',
    darkTwo: 'dark',
    lightOne: 'light',
    lightTwo: 'light',
  },
  footer_message: 'Change system appearance to {{appearance1}} to enable {{appearance2}} themes.',
  light_themes: 'Light Themes',
  mystic_neon: 'Mystic Neon',
  neon_pink: 'Neon Pink',
  styles: {
    app_style: 'App Style',
    'new': 'New',
    old: 'Old',
  },
  title: 'Themes',
}
