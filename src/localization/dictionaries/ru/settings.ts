/**
 * Holds the Russian texts for the workout log, its settings, the account settings and the themes.
 * Plural entries are objects keyed by form, and the caller picks the form that suits a number. The
 * trainings forms contain no count, so they work as a label beside a number shown separately, such
 * as 3 with "Тренировки".
 */
export const logs = {
  calendar: 'Календарь',
  header: 'Дневник',
  no_workouts_description:
    'Чтобы добавить первую тренировку, откройте вкладку Trenvo и начните новую.',
  no_workouts_title: 'Тренировок пока нет',
  trainings: {
    few: 'Тренировки',
    one: 'Тренировка',
    other: 'Тренировок',
    zero: 'Тренировок',
  },
  workouts: 'Тренировки',
}

export const logs_settings = {
  best_reps: 'Максимум повторов',
  best_time: 'Лучшее время',
  best_volume: 'Лучший объём',
  best_weight: 'Лучший вес',
  one_rep_max: 'Разовый максимум',
  show_exercises_in_english: 'Названия упражнений на английском',
}

/**
 * Russian needs a different noun ending by count: 1 gives "тренировку", 3 gives "тренировки" and 5
 * gives "тренировок". In export_number_of_workouts the many, other and zero forms are identical,
 * so 5 reads correctly whichever of them is picked. The deletion warning lists what is lost for
 * good, so it must stay in step with what deletion removes.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'Измените предпочтения в профиле, чтобы получить новые рекомендации планов.',
  cooperation_info: 'О сотрудничестве',
  cooperation_place: 'Место работы',
  delete_account_alert_description:
    'Это действие нельзя отменить. Аккаунт, дневник тренировок, замеры и шаблоны тренировок будут удалены навсегда.',
  delete_account_alert_title: 'Вы точно уверены?',
  delete_account_confirm: 'Введите «{{userName}}» для подтверждения.',
  delete_my_account: 'Удалить мой аккаунт',
  developer_settings: 'Для разработчиков',
  exercise_settings: 'Настройки упражнений',
  export_workouts: {
    export_data: 'Экспорт данных',
    export_number_of_workouts: {
      few: 'Выгрузить {{count}} тренировки',
      many: 'Выгрузить {{count}} тренировок',
      one: 'Выгрузить {{count}} тренировку',
      other: 'Выгрузить {{count}} тренировок',
      zero: 'Выгрузить {{count}} тренировок',
    },
    export_workout_data: 'Экспорт тренировок',
    no_data_to_export: 'Нет данных для экспорта',
    select_data_range_to_export_workout_to_csv_description:
      'Выберите период, за который нужно выгрузить тренировки. Данные будут сохранены в формате CSV.',
  },
  gender: 'Пол',
  logs_settings: 'Настройки дневника',
  name: 'Имя',
  new_username: 'Новое имя пользователя',
  operating_mode: 'Формат работы',
  preferences: 'Предпочтения',
  privacy: 'Приватность',
  profile_settings: 'Настройки профиля',
  rate_us_on: 'Оценить в {{store}}',
  select_gender: 'Выберите пол',
  select_language: 'Выберите язык',
  services: 'Услуги',
  social_links: 'Соцсети',
  title: 'Настройки',
  units: 'Единицы',
  username: 'Имя пользователя',
}

/**
 * The footer words come in pairs because Russian adjectives must agree: darkOne and lightOne are
 * neuter singular for "оформление" in {{appearance1}}, while darkTwo and lightTwo are plural for
 * "темы" in {{appearance2}}. Swapping them breaks the grammar. The quotes around new do not change
 * the key.
 */
export const themes = {
  black: 'Чёрная',
  cyber_punk: 'Киберпанк',
  dark_themes: 'Тёмные темы',
  default_dark_theme: 'Тёмная (основная)',
  default_light_theme: 'Светлая (основная)',
  footer: {
    darkOne: 'тёмное',
    darkTwo: 'тёмные',
    lightOne: 'светлое',
    lightTwo: 'светлые',
  },
  footer_message:
    'Включите в системе {{appearance1}} оформление, чтобы использовать {{appearance2}} темы.',
  light_themes: 'Светлые темы',
  mystic_neon: 'Мистический неон',
  neon_pink: 'Розовый неон',
  styles: {
    app_style: 'Стиль приложения',
    'new': 'Новый',
    old: 'Старый',
  },
  title: 'Темы',
}
