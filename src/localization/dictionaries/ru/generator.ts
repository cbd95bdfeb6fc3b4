/**
 * Russian text for two planning tools: a mesocycle builder working with weeks, sessions and
 * templates, and a generator for a single workout. In the builder the user defines a microcycle,
 * picks the number of sessions and weeks, and may save the result as a template. The legend fixes
 * how the periods nest: a microcycle is one week, a mesocycle 2 to 6 weeks, a macrocycle 6 to 12
 * months, so a 4-week mesocycle holds 4 microcycles. The upper-case keys under header must match
 * the set type exactly. unit_plural holds nouns without a number: 1 занятие, 3 занятия, 5 занятий.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'Задать мезоцикл',
  },
  define_microcycle: {
    description: 'Добавьте упражнения в каждое занятие тренировочной недели.',
    title: 'Задать микроцикл',
  },
  enter_template_name: 'Введите название шаблона',
  header: {
    DROPSET: 'Дропсет',
    MYO_REPS: 'Миоповторы',
    NORMAL: 'Рабочий подход',
    WARM_UP: 'Разминочные подходы',
  },
  legend: {
    macrocycle: {
      description:
        'Макроцикл — самый длинный тренировочный период. Он состоит из нескольких мезоциклов и обычно длится от 6 до 12 месяцев.',
      title: 'Макроцикл',
    },
    mesocycle: {
      description: 'Мезоцикл — тренировочный период, который обычно длится от 2 до 6 недель.',
      title: 'Мезоцикл',
    },
    microcycle: {
      description: 'Микроцикл — самый короткий тренировочный период длиной в неделю.',
      title: 'Микроцикл',
    },
  },
  load_workout_parameters: 'Загрузить параметры тренировки',
  merge_sets: 'Объединить подходы',
  microcycle_template_changed:
    'Шаблон микроцикла «{{name}}» изменён. Обновить его или сохранить изменения как новый шаблон?',
  save_as_template_button: 'Сохранить как шаблон',
  save_as_template_description: 'Сохранить этот микроцикл как шаблон?',
  select_number_of_units: {
    footer: 'Сколько занятий будет в микроцикле?',
    header_title: 'Выберите число занятий',
    title: 'Число занятий',
  },
  select_number_of_weeks: {
    footer: 'Сколько недель будет в мезоцикле?',
    header_title: 'Выберите число недель',
    title: 'Число недель',
  },
  select_parameters_template: 'Выберите шаблон параметров',
  select_unit: 'Выберите занятие',
  split_sets: 'Разделить подходы',
  tab_bar: {
    hide_exercise_illustrations: 'Скрыть иллюстрации',
    rest_time_field_options: 'Настройки поля отдыха',
    save_as_template: 'Сохранить как шаблон',
    sets_field_options: 'Настройки поля подходов',
    show_exercise_illustrations: 'Показать иллюстрации',
    switch_to_keyboard: 'Вводить с клавиатуры',
    switch_to_segmented_control: 'Выбирать переключателем',
    switch_to_spinner: 'Выбирать прокруткой',
    switch_to_text_field: 'Вводить в текстовом поле',
    template_saved_toast: 'Шаблон сохранён!',
    template_updated_toast: 'Шаблон обновлён!',
  },
  template: 'Шаблон',
  title: 'Генератор мезоцикла',
  unit: 'Занятие',
  unit_name: 'Название занятия',
  unit_plural: {
    few: 'занятия',
    many: 'занятий',
    one: 'занятие',
    other: 'занятий',
  },
  workout_parameters: 'Параметры тренировки',
}

/**
 * The tips in content are an array read by position, and their order matters: later tips build on
 * the basic lifts that the first one introduces. The set and repetition ranges in workout_types
 * are plain text, so they must be kept in step with any numbers used to build a workout. For
 * strength, 4–6 sets of 4–6 repetitions mean 16 to 36 in total; for endurance, 2–3 sets of 12–20
 * mean 24 to 60. The noun follows the last number of a range, as in «1–3 повтора» but «8–12
 * повторов», so changing a range can also change its ending.
 */
export const workout_generator = {
  accessory_exercises: 'Подсобные упражнения',
  accessory_exercises_subtitle: 'Упражнения полегче, которые дополняют тренировку.',
  add_accessory_exercises: 'Добавить подсобные упражнения',
  add_main_exercises: 'Добавить основные упражнения',
  find_out_more_modal: {
    content: [
      {
        description:
          'Приседания, становую, жимы и тяги делайте первыми, пока есть силы. Они нагружают сразу несколько мышц и позволяют брать самый большой вес.',
        title: 'Начинайте с базы',
      },
      {
        description:
          'При любой возможности добавляйте в основных упражнениях немного веса или один повтор. Сила растёт от маленьких шагов неделя за неделей.',
        title: 'Прогрессируйте в основных движениях',
      },
      {
        description:
          'Упражнениями полегче прорабатывайте мышцы, которые отстают или не получают нагрузки в базе.',
        title: 'Добавьте подсобку',
      },
      {
        description:
          'Распределяйте подходы за неделю по всем группам мышц и тренируйте спину не меньше, чем грудь.',
        title: 'Следите за балансом',
      },
    ],
    footnote:
      'Подстраивайте любой план под свой уровень, цели и здоровье. Если сомневаетесь, посоветуйтесь с тренером или врачом.',
    title: 'Как планировать тренировки 🧠📝',
  },
  generated_workout: 'Готовая тренировка',
  include_warm_ups: 'Добавить разминку',
  main_exercises: 'Основные упражнения',
  main_exercises_subtitle: 'Базовые движения, на которых строится тренировка.',
  select_number_of_series_for_each_exercise: 'Выберите число подходов в каждом упражнении',
  select_workout_type: 'Выберите тип тренировки',
  warm_up_series: 'Разминочные подходы',
  workout_types: {
    endurance: {
      description: 'Работайте дольше. Обычно 2–3 подхода по 12–20 повторов с лёгким весом.',
      title: 'Выносливость 🏃‍♂️',
    },
    hypertrophy: {
      description: 'Растите мышцы. Обычно 3–4 подхода по 8–12 повторов со средним весом.',
      title: 'Гипертрофия 💪',
    },
    power: {
      description:
        'Поднимайте много и быстро. Обычно 3–5 подходов по 1–3 повтора с долгим отдыхом.',
      title: 'Мощность ⚡',
    },
    strength: {
      description: 'Становитесь сильнее. Обычно 4–6 подходов по 4–6 повторов с большим весом.',
      title: 'Сила 🏋️‍♂️',
    },
  },
}
