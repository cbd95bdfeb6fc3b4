/**
 * Brings together the Polish texts for the workout log, its display options, account settings and
 * themes. The objects are read separately by key, and counted texts offer a form per plural
 * category. The trainings forms hold no number, so the count has to be displayed beside them,
 * unlike the export labels in settings, which include {{count}}.
 */
export const logs = {
  calendar: 'Kalendarz',
  header: 'Dziennik',
  no_workouts_description: 'Aby dodać pierwszy trening, przejdź do zakładki Trenvo i zacznij nowy.',
  no_workouts_title: 'Brak treningów',
  trainings: {
    few: 'Treningi',
    one: 'Trening',
    other: 'Treningów',
    zero: 'Treningów',
  },
  workouts: 'Treningi',
}

/**
 * The best_* labels name different records: most repetitions, longest or best time, largest volume
 * and heaviest weight, so one set need not hold them all.
 */
export const logs_settings = {
  best_reps: 'Najwięcej powtórzeń',
  best_time: 'Najlepszy czas',
  best_volume: 'Największa objętość',
  best_weight: 'Największy ciężar',
  one_rep_max: 'Ciężar maksymalny',
  show_exercises_in_english: 'Nazwy ćwiczeń po angielsku',
}

/**
 * delete_account_confirm asks the user to type {{userName}}, so the name shown must be the same
 * value the input is compared with. The export label depends on the count: 1 gives "trening", 3
 * "treningi", and 5 or 0 "treningów". Polish plural rules place 0 under many, so the extra zero
 * form yields the same wording. {{store}} follows "w" and needs a name that reads well undeclined
 * after it.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Zmień preferencje w profilu, aby dostać nowe propozycje planów treningowych.',
  cooperation_info: 'Informacje o współpracy',
  cooperation_place: 'Miejsce współpracy',
  delete_account_alert_description:
    'Tego nie da się cofnąć. Konto, dziennik treningów, pomiary ciała i szablony treningów zostaną trwale usunięte.',
  delete_account_alert_title: 'Czy na pewno?',
  delete_account_confirm: 'Wpisz „{{userName}}”, aby potwierdzić.',
  delete_my_account: 'Usuń moje konto',
  developer_settings: 'Ustawienia deweloperskie',
  exercise_settings: 'Ustawienia ćwiczeń',
  export_workouts: {
    export_data: 'Eksport danych',
    export_number_of_workouts: {
      few: 'Eksportuj {{count}} treningi',
      many: 'Eksportuj {{count}} treningów',
      one: 'Eksportuj {{count}} trening',
      other: 'Eksportuj {{count}} treningów',
      zero: 'Eksportuj {{count}} treningów',
    },
    export_workout_data: 'Eksport treningów',
    no_data_to_export: 'Brak danych do eksportu',
    select_data_range_to_export_workout_to_csv_description:
      'Wybierz okres, z którego chcesz wyeksportować treningi. Dane zostaną zapisane w formacie CSV.',
  },
  gender: 'Płeć',
  logs_settings: 'Ustawienia dziennika',
  name: 'Nazwa',
  new_username: 'Nowa nazwa użytkownika',
  operating_mode: 'Tryb pracy',
  preferences: 'Preferencje',
  privacy: 'Prywatność',
  profile_settings: 'Ustawienia profilu',
  rate_us_on: 'Oceń nas w {{store}}',
  select_gender: 'Wybierz płeć',
  select_language: 'Wybierz język',
  services: 'Usługi',
  social_links: 'Media społecznościowe',
  title: 'Ustawienia',
  units: 'Jednostki',
  username: 'Nazwa użytkownika',
}

/**
 * footer holds two forms of each adjective because footer_message uses it twice: the One form
 * agrees with singular "wygląd", the Two form with plural "motywy". For dark themes the result is
 * "Zmień wygląd systemu na ciemny, aby włączyć ciemne motywy." Swapping the forms breaks the
 * grammar.
 */
export const themes = {
  black: 'Czarny',
  cyber_punk: 'Cyberpunk',
  dark_themes: 'Ciemne motywy',
  default_dark_theme: 'Ciemny (domyślny)',
  default_light_theme: 'Jasny (domyślny)',
  footer: {
    darkOne: 'ciemny',
    darkTwo: 'ciemne',
    lightOne: 'jasny',
    lightTwo: 'jasne',
  },
  footer_message: 'Zmień wygląd systemu na {{appearance1}}, aby włączyć {{appearance2}} motywy.',
  light_themes: 'Jasne motywy',
  mystic_neon: 'Mistyczny neon',
  neon_pink: 'Neonowy róż',
  styles: {
    app_style: 'Styl aplikacji',
    'new': 'Nowy',
    old: 'Stary',
  },
  title: 'Motywy',
}
