/**
 * Covers the Spanish wording of the workout diary, the settings screens and the theme picker. Some
 * entries are objects of plural forms (zero, one, few, many, other), from which one form is picked
 * by number, and the forms an entry offers differ. trainings gives the bare noun and leaves the
 * number to the caller, while export_number_of_workouts includes {{count}} in the phrase. The
 * remaining entries are labels or full sentences, a few with slots for a username, a store or a
 * theme's appearance.
 */
export const logs = {
  calendar: 'Calendario',
  header: 'Diario',
  no_workouts_description:
    'Para añadir tu primer entreno, ve a la pestaña Trenvo y empieza uno nuevo.',
  no_workouts_title: 'No hay entrenos',
  trainings: {
    few: 'Entrenos',
    one: 'Entreno',
    other: 'Entrenos',
    zero: 'Entrenos',
  },
  workouts: 'Entrenos',
}

/**
 * These name per-exercise records and a display option. best_reps, best_time, best_volume and
 * best_weight are four different measures, so a set of 12 light reps can hold the first while a
 * heavy single holds the last.
 */
export const logs_settings = {
  best_reps: 'Máximo de reps',
  best_time: 'Mejor tiempo',
  best_volume: 'Mejor volumen',
  best_weight: 'Mejor peso',
  one_rep_max: 'Repetición máxima',
  show_exercises_in_english: 'Nombres de ejercicios en inglés',
}

/**
 * The deletion texts form a sequence: the alert title asks, the description lists what is lost for
 * good, and delete_account_confirm asks the user to type {{userName}}. The guillemets around that
 * slot are punctuation, not part of the text to type. Extend the list in the description if
 * deletion comes to cover more data. In export_number_of_workouts a count of 1 gives "Exportar 1
 * entreno" and 5 gives "Exportar 5 entrenos"; few, many, other and zero share one wording, so edit
 * them together.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Cambia las preferencias de tu perfil para recibir otras recomendaciones de planes.',
  cooperation_info: 'Datos de colaboración',
  cooperation_place: 'Lugar de trabajo',
  delete_account_alert_description:
    'No se puede deshacer. Se eliminarán para siempre tu cuenta, tus entrenos, tus medidas y tus plantillas.',
  delete_account_alert_title: '¿Seguro del todo?',
  delete_account_confirm: 'Escribe «{{userName}}» para confirmar.',
  delete_my_account: 'Eliminar mi cuenta',
  developer_settings: 'Ajustes de desarrollo',
  exercise_settings: 'Ajustes de ejercicios',
  export_workouts: {
    export_data: 'Exportar datos',
    export_number_of_workouts: {
      few: 'Exportar {{count}} entrenos',
      many: 'Exportar {{count}} entrenos',
      one: 'Exportar {{count}} entreno',
      other: 'Exportar {{count}} entrenos',
      zero: 'Exportar {{count}} entrenos',
    },
    export_workout_data: 'Exportar entrenos',
    no_data_to_export: 'No hay datos que exportar',
    select_data_range_to_export_workout_to_csv_description:
      'Elige el periodo que quieres exportar. Los datos se exportan en formato CSV.',
  },
  gender: 'Sexo',
  logs_settings: 'Ajustes del diario',
  name: 'Nombre',
  new_username: 'Nuevo nombre de usuario',
  operating_mode: 'Modalidad',
  preferences: 'Preferencias',
  privacy: 'Privacidad',
  profile_settings: 'Ajustes del perfil',
  rate_us_on: 'Valóranos en {{store}}',
  select_gender: 'Elegir sexo',
  select_language: 'Elegir idioma',
  services: 'Servicios',
  social_links: 'Redes sociales',
  title: 'Ajustes',
  units: 'Unidades',
  username: 'Nombre de usuario',
}

/**
 * footer_message has two slots, one describing the system mode and one the theme, and footer keeps
 * a separate word for each. "modo" and "tema" are both masculine in Spanish, so darkOne equals
 * darkTwo and the result is "Cambia el sistema al modo oscuro para usar un tema oscuro". Keep both
 * pairs even though they match, because each slot agrees with its own noun and a reworded sentence
 * could need two different forms.
 */
export const themes = {
  black: 'Negro',
  cyber_punk: 'Ciberpunk',
  dark_themes: 'Temas oscuros',
  default_dark_theme: 'Oscuro (por defecto)',
  default_light_theme: 'Claro (por defecto)',
  footer: {
    darkOne: 'oscuro',
    darkTwo: 'oscuro',
    lightOne: 'claro',
    lightTwo: 'claro',
  },
  footer_message: 'Cambia el sistema al modo {{appearance1}} para usar un tema {{appearance2}}.',
  light_themes: 'Temas claros',
  mystic_neon: 'Neón místico',
  neon_pink: 'Rosa neón',
  styles: {
    app_style: 'Estilo de la app',
    'new': 'Nuevo',
    old: 'Antiguo',
  },
  title: 'Temas',
}
