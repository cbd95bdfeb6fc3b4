/**
 * Holds the Russian texts for tracking progress: analytics, body measurements, resistance bands,
 * the plate and RPE/RIR calculators, and statistics. Many entries are sentence fragments that only
 * make sense once joined, so case, gender and lower-case initials matter as much as the words. For
 * example, sum_unit_period_dif can take "За прошлый месяц", "объёма" and "больше, чем" to read "За
 * прошлый месяц объёма больше, чем за предыдущий период". Rewording one fragment therefore means
 * rereading the sentences it can land in.
 */
export const analytics = {
  header: 'Аналитика',
  overview: {
    title: 'Обзор',
  },
  sum: 'Сумма',
  sum_unit_period_dif: '{{period}} {{unit}} {{diff}} за предыдущий период',
  volumes: 'объёма',
  weekly_muscle_volume: 'Недельный объём по мышцам',
}

/**
 * The power_taken text reflects a rule that one user's bands differ in resistance. In
 * max_resistance_band_count the noun is fixed in the genitive plural, which suits limits such as 2
 * or 5 but would not agree with 1.
 */
export const bands = {
  add_first_band_description: 'Нажмите +, чтобы добавить первую резинку',
  band_description_opt: 'Описание (необязательно)',
  band_name: 'Название резинки',
  band_power: 'Сопротивление',
  choose_band_color: 'Выберите цвет резинки',
  edit_band: 'Изменить резинку',
  max_resistance_band_count: 'Можно выбрать не больше {{count}} резинок',
  invalid_values: 'Неверные значения.',
  new_training_band: 'Новая резинка',
  no_training_bands: 'Резинок пока нет',
  power_taken: 'У вас уже есть резинка с таким сопротивлением.',
  select_resistance_bands: 'Выберите резинки',
  training_bands: 'Резинки',
}

/**
 * Figures under plates_per_side are for one end of the bar, not the total. The {{weight}} slot has
 * no unit after it, so the value passed in must bring its own.
 */
export const bar_calculator = {
  available_weight_is: 'Доступный вес: {{weight}}',
  barbell: 'Гриф',
  barbell_weight: 'Вес грифа',
  calculation: 'Расчёт',
  enter_weight: 'Введите вес',
  plates_per_side: 'Блины на сторону',
  title: 'Собрать штангу',
  to_many_plates: 'Слишком много блинов',
  your_weights: 'Ваши блины',
}

/**
 * The upper-case keys DOWN, EQUAL and UP hold lower-case verbs that fit the {{increase}} slot of
 * weight_overview_description_start. With UP and a value of "2 кг", the start and end parts read
 * "Ваш вес вырос на 2 кг". EQUAL already completes the sentence as "Ваш вес не изменился", so the
 * end part adds nothing there.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'Добавить взвешивание',
  add_measurement: 'Добавить замер',
  add_weight: 'Добавить вес',
  average_weight: 'Средний вес',
  body_fat_level: 'Процент жира',
  body_fat_short: '{{percent}}% жира',
  body_measurement: 'Замеры тела',
  bodyweight_involvement: 'Доля веса тела',
  bodyweight_multiplier: 'Коэффициент веса тела',
  cant_remove_last_weight: 'Нельзя удалить единственную запись веса.',
  DOWN: 'снизился',
  EQUAL: 'не изменился',
  goal_achieved: 'Цель достигнута',
  last_measurement: 'Последний замер',
  max_weight: 'Наибольший вес',
  measurements: 'Замеры',
  min_weight: 'Наименьший вес',
  percentage_body_weight_involvement: 'Доля веса тела в процентах',
  start_point: 'Старт',
  to_goal: 'до цели',
  UP: 'вырос',
  update_weight: 'Обновить вес',
  weight: 'Вес',
  weight_measurements: 'Взвешивания',
  weight_overview_description_end: 'на {{value}}',
  weight_overview_description_start: 'Ваш вес {{increase}}',
  your_weight: 'Ваш вес',
}

/**
 * The isHigher slot takes a word such as "больше" or "меньше", not a boolean, and since that word
 * gives the direction, diff should be unsigned: "на 2 см больше, чем в прошлый раз". Centimetres
 * are written into the text, so the number must already be in them. Under progresses, "выросло"
 * and "снизилось" are neuter to agree with "Число". The Daily, Monthly, Weekly and Yearly keys are
 * case-sensitive and appear in both no_earlier and sections.
 */
export const overview = {
  bodypart: 'Часть тела',
  higher: 'больше',
  last_month: 'в прошлом месяце',
  lower: 'меньше',
  measurements: {
    forgotten_measurement: '{{bodyPart}}: давно не было замеров.',
    last_measurement_diff: '{{bodyPart}}: на {{diff}} см {{isHigher}}, чем в прошлый раз.',
    no_measurements_message: 'Замеров пока нет. Добавьте первые и следите за прогрессом.',
    no_measurements_since: 'Последний замер был {{months}} назад.',
  },
  no_earlier: {
    Daily: 'Пока нет более раннего дня для сравнения',
    Monthly: 'Пока нет более раннего месяца для сравнения',
    Weekly: 'Пока нет более ранней недели для сравнения',
    Yearly: 'Пока нет более раннего года для сравнения',
  },
  not_changed: 'без изменений',
  progresses: {
    higher: 'выросло',
    lower: 'снизилось',
    no_progresses_in: 'Прогресса {{in}} не было',
    overview: 'Число улучшений {{thisOrLast}} {{diff}} по сравнению с предыдущим',
  },
  sections: {
    Daily: 'За вчерашний день',
    decreased: 'меньше, чем',
    incerased: 'больше, чем',
    Monthly: 'За прошлый месяц',
    the_same: 'столько же, сколько',
    Weekly: 'За прошлую неделю',
    Yearly: 'За прошлый год',
  },
}

/**
 * The limit of 12 reps is written into both the key and the message, and 12 itself is still
 * allowed. The footer puts {{feature_name}} in quotes, so it should match the label users see in
 * the workout settings.
 */
export const rpe_rir_calculator = {
  description: 'Оцените, какой вес вы поднимете при другом числе повторов и другом усилии.',
  feature_in_workout_tracker_footer:
    'Этот калькулятор работает и в дневнике: включите «{{feature_name}}» в настройках тренировки. Укажите RIR/RPE и число повторов, и приложение само рассчитает вес, так что возвращаться сюда не придётся.',
  last_set: 'Последний подход',
  min_weight_increment: 'Минимальный шаг веса',
  next_set: 'Следующий подход',
  number_of_reps_cannot_exceed_12: 'Повторов должно быть не больше 12',
  title: 'Калькулятор RIR/RPE',
}

/**
 * The slot in weight_left_overview needs a value with its unit, as the sentence adds none. The two
 * long keys compare last month with the month before it, not with the current month.
 */
export const statistics = {
  average_duration: 'Средняя длительность',
  average_reps_per_set: 'В среднем повторов в подходе',
  average_sets_per_exercise: 'В среднем подходов в упражнении',
  best_1rm: 'Лучший 1RM',
  best_volume_in_exercise: 'Лучший объём в упражнении',
  since_last_measurement: 'с последнего замера',
  statistics: 'Статистика',
  total_exercises: 'Всего упражнений',
  total_reps: 'Всего повторов',
  total_series: 'Всего подходов',
  total_time_spent_on_gym: 'Всего времени в зале',
  total_volume: 'Общий объём',
  total_weight: 'Общий вес',
  total_weight_lifted: 'Всего поднято',
  total_weight_lifted_is: 'Всего поднято',
  weight_left_overview: 'До цели осталось {{value}}!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'В прошлом месяце объём тренировок был больше, чем месяцем ранее',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'В прошлом месяце объём тренировок был меньше, чем месяцем ранее',
  your_goal: 'Ваша цель',
}
