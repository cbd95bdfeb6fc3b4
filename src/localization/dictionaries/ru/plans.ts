/**
 * Holds the Russian texts for building training plans, running through them and warming up before
 * a max test. Each exported object is a plain namespace of strings, some nested by topic, and
 * nothing here is computed. Text in double braces, such as {{blockName}}, is a slot filled by the
 * caller, so slot names must survive any rewording. In this block the two number_..._series
 * entries give one and other the same wording: the count stands after a colon, as in "Подходов: 3,
 * всего 24", so no noun has to agree with it.
 */
export const workout_blocks = {
  add_block: 'Добавить блок',
  add_empty_block: 'Добавить пустой блок',
  add_empty_week: 'Добавить пустую неделю',
  add_unit: 'Добавить занятие',
  add_week: 'Добавить неделю',
  add_workout: 'Добавить тренировку',
  block: 'Блок',
  blocks: 'Блоки',
  copy_another_plan: 'Копировать другой план',
  copy_from_current_plan: 'Копировать из этого плана',
  create_mesocycle: 'Создать мезоцикл',
  create_microcycle: 'Создать микроцикл',
  description: 'Описание',
  edit_block_name: 'Переименовать блок',
  errors: {
    min_values_higher_than_max_values:
      'В некоторых упражнениях минимум повторов или времени больше максимума. Проверьте тренировки и исправьте значения.',
    missing_blocks: {
      subtitle: 'В плане пока нет ни одного блока',
      title: 'Нет блоков',
    },
    missing_plan_name: 'Укажите название плана',
    missing_weeks_in_block: {
      add_weeks: 'Добавить недели',
      remove_empty_block: 'Удалить пустой блок',
      subtitle: 'В блоке «{{blockName}}» пока нет ни одной недели.',
      title: 'Нет недель',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'Удалить пустую неделю',
      subtitle: 'В неделе «{{weekName}}» пока нет ни одной тренировки.',
      title: 'Нет занятий',
    },
  },
  microcycle_generator: 'Генератор микроцикла',
  move_weeks: 'Перенести недели',
  move_weeks_from_block: 'Перенести недели из блока {{blockSequence}}',
  move_workouts: 'Перенести тренировки',
  move_workouts_from_week: 'Перенести тренировки из недели {{weekSequence}}',
  number_minutes_in_number_series: {
    one: 'Подходов: {{count}}, всего {{minutesCount}} мин',
    other: 'Подходов: {{count}}, всего {{minutesCount}} мин',
  },
  number_reps_in_number_series: {
    one: 'Подходов: {{count}}, всего {{reps}}',
    other: 'Подходов: {{count}}, всего {{reps}}',
  },
  plan_name: 'Название плана',
  preferred_gender: 'Рекомендуемый пол',
  remove_week: 'Удалить неделю',
  reorder_workouts: 'Изменить порядок тренировок',
  reset_plan_title: 'Очистить план?',
  select_block: 'Выберите блок',
  select_load_indicator: 'Выберите показатель нагрузки',
  select_load_indicator_description: 'Выберите, как план задаёт интенсивность подхода.',
  select_week: 'Выберите неделю',
  weeks: 'Недели',
  workout_units: 'Занятия',
}

/**
 * The test description is one string whose \n breaks and bullets form its layout, so it needs a
 * display that keeps line breaks. Its opening sentence promises six warm-up sets and three main
 * ones, and the bullets must keep matching those numbers. Percentages refer to the expected max:
 * at 100 kg the warm-up goes 40, 50, 60, 70, 80 and 85 kg, then the main sets are 92, 97 and 100
 * kg or more.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'Выберите упражнения для проходки',
  start_pre_training: 'Начать проходку',
  test_workout_description:
    'Разомнитесь в шести подводящих подходах, затем сделайте три основных. Проценты считаются от ожидаемого максимума.\n\nПодводящие подходы:\n• 10 повт. с 40%\n• 8 повт. с 50%\n• 5 повт. с 60%\n• 3 повт. с 70%\n• 2 повт. с 80%\n• 1 повт. с 85%\n\nОсновные подходы:\n• 1 повт. с 92%\n• 1 повт. с 97%\n• 1 повт. со 100% или больше',
  test_your_maxes: 'Проверьте свои максимумы',
  your_maxes: 'Ваши максимумы',
}

/**
 * Here a session means one run through a plan, which is why the wording uses "прохождение" and not
 * the word for a single workout. The keys under status are capitalised, unlike their neighbours,
 * so a lookup by status must use exactly Abandoned, Active, Completed or Paused. The texts also
 * state a rule: a new run cannot begin while another one is going.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'Прервать прохождение плана?',
  abandon_session: 'Прервать прохождение',
  another_session_is_active: 'Уже идёт другое прохождение этого плана.',
  another_session_is_active_description: 'Нельзя начать новое прохождение, пока идёт другое.',
  remove_plan_session: 'Удалить прохождение',
  remove_plan_session_title: 'Удалить это прохождение плана?',
  resume_session: 'Возобновить прохождение',
  sessions: 'Прохождения',
  status: { Abandoned: 'Прервано', Active: 'Идёт', Completed: 'Завершено', Paused: 'На паузе' },
}

/**
 * Several texts describe behaviour and must change together with it. For a rep range the weight
 * follows the lower bound, so 8–12 is calculated for 8 reps, and without the 1RM test no weights
 * are calculated. Saving again after changed_elsewhere replaces the other edits, while
 * saved_without_photo reports a plan that was stored although its photo was not. Under
 * load_indicator, indicator_hint has an entry for ONE_RM only, so RIR and RPE have no hint to
 * show. The requires_intensity_info content is an array, so its order carries meaning.
 */
export const workout_plans = {
  copy_from_routine: 'Копировать из комплекса',
  copy_from_routine_description: 'Создайте занятие на основе своего комплекса.',
  copy_from_workout_log: 'Копировать из дневника',
  copy_from_workout_log_description: 'Создайте занятие на основе прошлой тренировки.',
  create_empty_unit: 'Создать пустое занятие',
  create_new_plan: 'Создать новый план',
  current_block: 'Текущий блок',
  current_week: 'Текущая неделя',
  discard_changes_title: 'Выйти, не сохранив изменения в плане?',
  edit_plan: 'Изменить план',
  how_to: {
    section_title: 'Как это работает',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'Как в прошлый раз',
    continue_with_plan: 'По плану',
    description:
      'Вы меняли упражнения в этой тренировке. Начать её по плану или взять упражнения из прошлой тренировки?',
    title: 'Изменения в тренировке',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'Вес задаётся в процентах от вашего максимума на один повтор.',
    },
    loss_description: 'Интенсивность в этом плане нельзя пересчитать в {{indicator}} без потерь.',
    subtitle: 'Выберите, как план задаёт интенсивность подхода.',
    title: 'Показатель нагрузки',
  },
  my_plans: 'Мои планы',
  new_plan: 'Новый план',
  new_workout_unit: 'Новое занятие',
  no_folder: 'Без папки',
  no_plans_description:
    'У вас пока нет планов тренировок. Создайте первый план или папку для планов.',
  no_plans_title: 'Планов пока нет',
  not_found: 'План не найден',
  plan_programming: 'Составление плана',
  plan_started: 'План начат',
  program_periodization: 'Периодизация плана',
  requires_intensity_info: {
    content: [
      {
        description:
          'План рассчитывает вес в подходах по RIR, RPE или проценту от вашего исходного результата.',
        title: 'Расчёт веса',
      },
      {
        description:
          'Если в подходе задан диапазон повторов, например 8–12, вес считается по нижней границе, то есть на 8 повторов.',
        title: 'Диапазон повторов',
      },
    ],
    footnote:
      'Исходный результат определяется до начала плана. Если пропустить тест 1RM, веса рассчитываться не будут.',
    title: 'План рассчитывает вес по текущим результатам',
  },
  changed_elsewhere:
    'Тем временем этот план изменили в другом месте. Сохраните ещё раз, чтобы заменить те изменения своими.',
  saved_without_photo: 'План сохранён, но загрузить фото не удалось.',
  select_load_indicator: 'Выберите показатель нагрузки',
  select_load_indicator_hint: 'Показатель нагрузки задаёт, насколько тяжёлым должен быть подход.',
  select_workout_plan: 'Выберите план',
  start_plan_at_this_workout: 'Начать план с этой тренировки',
  start_planning: 'Составить план',
  start_planning_description:
    'Тренируйтесь по собственным планам. Перенесите план своего тренера или начните с нуля. Следите за прогрессом и подстраивайте тренировки под свои цели.',
  untitled: 'Без названия',
  workout_plan: 'План тренировок',
  workout_plans: 'Планы тренировок',
}
