/**
 * Holds the Portuguese text for workout history, app settings and theme selection. Labels stand
 * alone, while plural groups offer one entry per plural category, from which the reader of the
 * dictionary must choose by number. The trainings group has no {{count}} slot, so it yields just
 * the noun and any number has to be shown beside it.
 */
export const logs = {
  calendar: 'Calendário',
  header: 'Histórico',
  no_workouts_description: 'Para adicionar seu primeiro treino, abra a aba Trenvo e inicie um.',
  no_workouts_title: 'Nenhum treino',
  trainings: {
    few: 'Treinos',
    one: 'Treino',
    other: 'Treinos',
    zero: 'Treinos',
  },
  workouts: 'Treinos',
}

export const logs_settings = {
  best_reps: 'Máximo de reps',
  best_time: 'Melhor tempo',
  best_volume: 'Maior volume',
  best_weight: 'Maior carga',
  one_rep_max: 'Repetição máxima',
  show_exercises_in_english: 'Nomes dos exercícios em inglês',
}

/**
 * In export_number_of_workouts the number is part of the text: 1 gives "Exportar 1 treino" and 5
 * gives "Exportar 5 treinos". Standard plural rules for Brazilian Portuguese put 0 in the "one"
 * category, so the separate zero entry is what allows "Exportar 0 treinos". The account deletion
 * text promises permanent loss of workouts, measurements and templates, so it must keep matching
 * what deletion removes.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Mude as preferências do perfil para receber novas sugestões de planos.',
  cooperation_info: 'Dados de atendimento',
  cooperation_place: 'Local de atendimento',
  delete_account_alert_description:
    'Esta ação não pode ser desfeita. Sua conta, seus treinos, medidas e modelos serão excluídos para sempre.',
  delete_account_alert_title: 'Tem certeza absoluta?',
  delete_account_confirm: 'Digite “{{userName}}” para confirmar.',
  delete_my_account: 'Excluir minha conta',
  developer_settings: 'Opções de desenvolvedor',
  exercise_settings: 'Ajustes dos exercícios',
  export_workouts: {
    export_data: 'Exportar dados',
    export_number_of_workouts: {
      few: 'Exportar {{count}} treinos',
      many: 'Exportar {{count}} treinos',
      one: 'Exportar {{count}} treino',
      other: 'Exportar {{count}} treinos',
      zero: 'Exportar {{count}} treinos',
    },
    export_workout_data: 'Exportar dados de treino',
    no_data_to_export: 'Nenhum dado para exportar',
    select_data_range_to_export_workout_to_csv_description:
      'Escolha o período que quer exportar. Os dados serão exportados em formato CSV.',
  },
  gender: 'Gênero',
  logs_settings: 'Ajustes do histórico',
  name: 'Nome',
  new_username: 'Novo nome de usuário',
  operating_mode: 'Forma de atendimento',
  preferences: 'Preferências',
  privacy: 'Privacidade',
  profile_settings: 'Ajustes do perfil',
  rate_us_on: 'Avaliar na loja {{store}}',
  select_gender: 'Escolher gênero',
  select_language: 'Escolher idioma',
  services: 'Serviços',
  social_links: 'Redes sociais',
  title: 'Ajustes',
  units: 'Unidades',
  username: 'Nome de usuário',
}

/**
 * footer_message needs two forms of the same adjective: {{appearance1}} takes the singular and
 * {{appearance2}} the plural. With darkOne and darkTwo it reads "modo escuro para ativar os temas
 * escuros"; swapping them breaks the agreement.
 */
export const themes = {
  black: 'Preto',
  cyber_punk: 'Cyberpunk',
  dark_themes: 'Temas escuros',
  default_dark_theme: 'Escuro (padrão)',
  default_light_theme: 'Claro (padrão)',
  footer: {
    darkOne: 'escuro',
    darkTwo: 'escuros',
    lightOne: 'claro',
    lightTwo: 'claros',
  },
  footer_message:
    'Mude o sistema para o modo {{appearance1}} para ativar os temas {{appearance2}}.',
  light_themes: 'Temas claros',
  mystic_neon: 'Neon místico',
  neon_pink: 'Rosa neon',
  styles: {
    app_style: 'Estilo do app',
    'new': 'Novo',
    old: 'Antigo',
  },
  title: 'Temas',
}
