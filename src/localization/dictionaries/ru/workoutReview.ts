/**
 * Holds the Russian texts for starting a workout, finishing it, viewing its details and sharing
 * it. The finishing texts form the largest group and cover the choices a user faces at the end:
 * fill in or drop incomplete sets, and update a routine or create a new one. The sharing texts
 * then cover copying, previewing and sending the result.
 */
export const new_workout_sheet = {
  generate_schema: 'Составить схему',
  generate_schema_desc:
    'Выберите цель и упражнения, чтобы быстро получить основу тренировки. Потом подстройте её под себя',
  new_workout: 'Новая тренировка',
  new_workout_footer: 'Соберите тренировку из отдельных упражнений.',
  repeat_workout: 'Повторить тренировку',
  repeat_workout_desc: 'Повторить тренировку из дневника',
  repeat_workout_from_routine: 'Повторить тренировку по комплексу',
}

/**
 * The workout_created_with text ends in the preposition "в", so it is unfinished by itself and
 * needs a name placed straight after it.
 */
export const share_workout = {
  copy_to_clipboard: 'Скопировать',
  full_screen: 'Во весь экран',
  no_images_to_share: 'Нет изображений для отправки',
  other_share_options: 'Другие способы',
  preview: 'Предпросмотр',
  select_content: 'Выберите содержимое',
  share_snapchat: 'Поделиться в Snapchat',
  workout_copied_to_clipboard_message: 'Тренировка скопирована. Вставьте её в пост или сообщение.',
  workout_created_with: 'Тренировка записана в',
}

/**
 * Under routine_diff, a lead-in and a counted noun are joined: "Вы добавили" with the few form for
 * 2 gives "Вы добавили 2 упражнения", and "Вы удалили" with one gives "Вы удалили 1 подход". The
 * texts on unfinished sets warn that completing the workout deletes them, so that consequence must
 * stay in the wording. The hour limit uses the abbreviation "ч.", which avoids plural forms for
 * {{hours}}. The update_results_description lists exactly what is carried into the routine and
 * should change with it.
 */
export const submit_workout = {
  all_workout_incorrect: 'Нет данных',
  all_workout_incorrect_description: 'Заполните пропущенные подходы',
  clone_featured_routine_message:
    'Чтобы лучше следить за прогрессом, дублируйте этот комплекс и сделайте его своим. Тогда его можно будет менять и видеть, как растут результаты.',
  clone_this_routine: 'Дублировать комплекс',
  complete: 'Вернуться к подходам',
  complete_missing_sets: 'Заполнить подходы',
  create_new_routine: 'Создать новый комплекс',
  create_new_routine_for_workout_description:
    'Из этой тренировки можно создать комплекс, чтобы удобнее следить за достижениями.',
  discard_invalid_sets: 'Убрать неполные подходы',
  enter_name_for_routine: 'Введите название комплекса',
  have_note_completed_all_series: 'Выполнены не все подходы.',
  have_note_completed_all_series_description:
    'Заполнить недостающее или завершить тренировку и удалить неполные подходы?',
  missing_sets_description: 'Остались пустые подходы. Завершить тренировку и удалить их?',
  name_cannot_be_empty: 'Название не может быть пустым',
  new_routine_will_be_created: 'Будет создан новый комплекс',
  number_of_exercises: 'Число упражнений',
  routine_diff: {
    added: 'Вы добавили',
    exercise: {
      few: '{{count}} упражнения',
      one: '{{count}} упражнение',
      other: '{{count}} упражнений',
    },
    removed: 'Вы удалили',
    reordered_exercises: 'Изменён порядок упражнений',
    set: {
      few: '{{count}} подхода',
      one: '{{count}} подход',
      other: '{{count}} подходов',
    },
  },
  routine_has_been_modified: 'Комплекс изменён',
  routine_modified_description_1:
    'Если добавить или убрать упражнения в этом комплексе, графики объёма исказятся.',
  routine_modified_description_2:
    'Создайте новый комплекс, чтобы и дальше следить за достижениями.',
  select_photo: 'Выбрать фото',
  share_workout_on_trenvo: 'Опубликовать в Trenvo',
  update_results: 'Обновить все результаты',
  update_results_description:
    'Переносит в комплекс отдых, повторы, веса, добавленные и удалённые подходы из этой тренировки',
  workout_cant_be_longer: 'Тренировка не может длиться дольше {{hours}} ч.',
  workout_name_is_required: 'Укажите название тренировки',
}

export const workout_details = {
  achievements: 'Достижения',
  header: 'О тренировке',
  not_found: 'Тренировка не найдена',
  show_summary: 'Показать итоги',
}
