/**
 * Holds the Italian text for the workout diary, the settings screens and the theme picker. Where a
 * wording depends on a number, the entry is an object keyed by plural category instead of a
 * string, so the caller has to resolve a category first. The plural texts in trainings contain no
 * number, while those for the export do.
 */
export const logs = {
  calendar: 'Calendario',
  header: 'Diario',
  no_workouts_description:
    'Per aggiungere il primo allenamento, apri la sezione Trenvo e iniziane uno.',
  no_workouts_title: 'Nessun allenamento',
  trainings: {
    few: 'Allenamenti',
    one: 'Allenamento',
    other: 'Allenamenti',
    zero: 'Allenamenti',
  },
  workouts: 'Allenamenti',
}

/**
 * This object is separate from settings.logs_settings, which is a single string used as a label.
 */
export const logs_settings = {
  best_reps: 'Massimo di rip.',
  best_time: 'Tempo migliore',
  best_volume: 'Volume migliore',
  best_weight: 'Carico migliore',
  one_rep_max: 'Massimale',
  show_exercises_in_english: 'Nomi degli esercizi in inglese',
}

/**
 * delete_account_confirm wraps the name in guillemets that are punctuation, not part of what the
 * user types. For the export, a count of 1 with the key one gives "Esporta 1 allenamento"; the
 * other forms share "allenamenti".
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Cambia le preferenze del profilo per ricevere nuovi programmi consigliati.',
  cooperation_info: 'Dati sulla collaborazione',
  cooperation_place: 'Luogo di lavoro',
  delete_account_alert_description:
    'L’azione è irreversibile. Account, allenamenti, misure e modelli saranno eliminati per sempre.',
  delete_account_alert_title: 'Vuoi davvero procedere?',
  delete_account_confirm: 'Scrivi «{{userName}}» per confermare.',
  delete_my_account: 'Elimina il mio account',
  developer_settings: 'Opzioni sviluppatore',
  exercise_settings: 'Impostazioni esercizi',
  export_workouts: {
    export_data: 'Esporta dati',
    export_number_of_workouts: {
      few: 'Esporta {{count}} allenamenti',
      many: 'Esporta {{count}} allenamenti',
      one: 'Esporta {{count}} allenamento',
      other: 'Esporta {{count}} allenamenti',
      zero: 'Esporta {{count}} allenamenti',
    },
    export_workout_data: 'Esporta gli allenamenti',
    no_data_to_export: 'Nessun dato da esportare',
    select_data_range_to_export_workout_to_csv_description:
      'Scegli il periodo da esportare. I dati saranno esportati in formato CSV.',
  },
  gender: 'Genere',
  logs_settings: 'Impostazioni diario',
  name: 'Nome',
  new_username: 'Nuovo nome utente',
  operating_mode: 'Modalità di lavoro',
  preferences: 'Preferenze',
  privacy: 'Privacy',
  profile_settings: 'Impostazioni profilo',
  rate_us_on: 'Valutaci su {{store}}',
  select_gender: 'Scegli il genere',
  select_language: 'Scegli la lingua',
  services: 'Servizi',
  social_links: 'Link social',
  title: 'Impostazioni',
  units: 'Unità',
  username: 'Nome utente',
}

/**
 * footer_message needs two words, the system appearance and the theme's. darkOne and darkTwo are
 * equal in Italian but remain separate slots, giving "su scuro per usare un tema scuro".
 */
export const themes = {
  black: 'Nero',
  cyber_punk: 'Cyberpunk',
  dark_themes: 'Temi scuri',
  default_dark_theme: 'Scuro (predefinito)',
  default_light_theme: 'Chiaro (predefinito)',
  footer: {
    darkOne: 'scuro',
    darkTwo: 'scuro',
    lightOne: 'chiaro',
    lightTwo: 'chiaro',
  },
  footer_message:
    'Imposta l’aspetto del sistema su {{appearance1}} per usare un tema {{appearance2}}.',
  light_themes: 'Temi chiari',
  mystic_neon: 'Neon mistico',
  neon_pink: 'Rosa neon',
  styles: {
    app_style: 'Stile dell’app',
    'new': 'Nuovo',
    old: 'Vecchio',
  },
  title: 'Temi',
}
