/**
 * Russian text for exercises: the library and its records, a detail view, filters, the form that
 * creates or edits one, and the button that adds several. Counted texts hold one string per plural
 * category, because Russian nouns change with the number. In exercise_plural these are bare nouns,
 * so the number is shown apart: 1 Упражнение, 3 Упражнения, 5 Упражнений. Where the wording
 * doesn't inflect, as in «Выбрано: {{count}}» or «{{range}} повт.», the forms are equal on purpose
 * of grammar and the keys must still stay. reps_plural takes {{range}}, so it can show 8–12 as
 * well as a single number.
 */
export const exercise = {
  add_exercise: 'Добавить упражнение',
  add_exercises_from_logs: 'Добавить из дневника',
  add_new_exercise: 'Добавить новое упражнение',
  alternative_exercises: 'Похожие упражнения',
  change_exercise: 'Заменить упражнение',
  current_record: 'Текущий рекорд',
  delete_exercise: 'Удалить упражнение',
  double_counted_volume: 'Двойной объём',
  edit_exercise: 'Правка упражнения',
  exercise_is_missing: 'Нет упражнения',
  exercise_list: 'Список упражнений',
  exercise_name: 'Название упражнения',
  exercise_name_in_english: 'Название на английском',
  exercise_plural: {
    few: 'Упражнения',
    one: 'Упражнение',
    other: 'Упражнений',
    zero: 'Упражнений',
  },
  exercises: 'Упражнения',
  exercises_visibility: 'Видимость упражнений',
  filter: {
    active_filter: 'Активные фильтры',
    count_selected: {
      few: 'Выбрано: {{count}}',
      one: 'Выбрано: {{count}}',
      other: 'Выбрано: {{count}}',
    },
    no_active_filter: 'Нет активных фильтров',
    select: 'Выбрать',
  },
  hide_other_users_exercises: 'Скрыть чужие упражнения',
  historical_data: 'Прошлые результаты',
  history: 'История',
  library: 'Библиотека',
  muscle_group: 'Группа мышц',
  my_exercise_list: 'Мои упражнения',
  new_exercise: 'Новое упражнение',
  next_rest_time: 'Отдых',
  no_exercises: 'Нет упражнений',
  not_found: 'Упражнение не найдено',
  notes: {
    clear_notes_button: 'Очистить заметки',
    clear_notes_description: 'Вы точно хотите очистить заметки?',
  },
  performed_exercises: 'Выполненные упражнения',
  primary_muscle: 'Основная мышца',
  public_exercise: 'Публичное упражнение',
  record: 'Рекорд',
  repetitions: 'Повторы',
  reps: 'повт.',
  reps_performed: 'Выполнено повторов',
  reps_plural: { one: '{{range}} повт.', other: '{{range}} повт.' },
  search_exercises: 'Поиск упражнений',
  show_exercise: 'Показать упражнение',
  show_exercise_statistics: 'Статистика упражнения',
  this_exercise_is_created_by: 'Упражнение проверено: {{name}}.',
  verified_exercise: 'Проверенное упражнение',
  vol: 'Объём',
  volume: 'Объём',
  weight: 'Вес',
  weight_lifted: 'Поднятый вес',
  weight_type: 'Тип нагрузки',
}

/**
 * The few form exists for «раза»: 3 gives «Использовано 3 раза», while 1 and 5 both take «раз». By
 * Russian plural rules 21 goes with 1 and 22 with 3, so the choice can't be made by comparing the
 * count with one.
 */
export const exercise_details = {
  secondary_muscles: 'Вспомогательные мышцы',
  trenvo_library: 'Упражнение из библиотеки Trenvo™',
  used_times: {
    few: 'Использовано {{count}} раза',
    one: 'Использовано {{count}} раз',
    other: 'Использовано {{count}} раз',
  },
}

/**
 * filter_tab and header share the word «Фильтр» but are separate keys, so the tab can be renamed
 * without changing the heading.
 */
export const exercise_filters = {
  alphabetically: 'По алфавиту',
  by_body_part: 'По части тела',
  by_popularity: 'По популярности',
  by_weight_type: 'По типу нагрузки',
  filter_tab: 'Фильтр',
  header: 'Фильтр',
  remove_filters: 'Сбросить фильтры',
  sorter_tab: 'Сортировка',
  subgroup: 'Подгруппа',
}

/**
 * Keys in measure_unit with a hyphen must be quoted and read with brackets, and they have to equal
 * the unit value used for the lookup. The body weight footer explains a factor: at 0.7, a person
 * of 80 kg lifts about 56 kg in a push-up. Double volume counts one-sided work twice, so 10
 * repetitions with 20 kg give 400 kg instead of 200. In validation the keys stand for form fields,
 * except save_unexpected_error, which reports a failed save.
 */
export const exercise_form = {
  bodyweight_involved: 'Учитывать вес тела',
  bodyweight_involved_footer:
    'Используется коэффициент веса тела. Например, в отжиманиях вы поднимаете около 70% своего веса, поэтому коэффициент равен 0,7',
  copy_from_another_exercise: 'Копировать из другого упражнения',
  description: 'Описание',
  double_volume: 'Двойной объём',
  double_volume_footer: 'В упражнениях на одну руку или ногу объём считается дважды.',
  locked_footer:
    'Другие уже тренируются с этим упражнением, поэтому его название, тип нагрузки и единицу измерения больше нельзя изменить.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'Резинка, повторы',
    },
    reps: {
      description: 'Изометрия, динамическая растяжка, подъёмы корпуса',
      short_description: 'Повторы',
    },
    time: {
      description: 'Упражнения на время: статическая растяжка, разминка',
      short_description: 'Время',
    },
    'weight-reps': {
      description: 'Классические упражнения: жим лёжа, тяга гантели и другие',
      short_description: 'Вес, повторы',
    },
    'weight-time': {
      description: 'Изометрия и удержания: табата, планка',
      short_description: 'Вес, время',
    },
  },
  muscle_groups: 'Группы мышц',
  public_exercise_footer:
    'Trenvo может исправить публичное упражнение или удалить его, если такое уже есть.',
  public_exercise_require_additional_translation: 'Публичному упражнению нужен ещё один перевод',
  unit_of_measure: 'Единица измерения',
  validation: {
    body_part: 'Выберите хотя бы одну группу мышц',
    measure_unit: 'Выберите единицу измерения',
    name: 'Укажите название упражнения',
    save_unexpected_error: 'Не удалось сохранить упражнение: непредвиденная ошибка',
    secondary_language: 'Не хватает перевода',
    weight_type: 'Выберите тип нагрузки',
  },
}

/**
 * The zero form has no {{count}}, so with nothing selected the button reads «Добавить упражнение»
 * instead of naming a 0. With 1, 3 and 5 the noun becomes упражнение, упражнения and упражнений.
 */
export const exercise_list = {
  add_exercises: {
    few: 'Добавить {{count}} упражнения',
    one: 'Добавить {{count}} упражнение',
    other: 'Добавить {{count}} упражнений',
    zero: 'Добавить упражнение',
  },
}
