/**
 * Russian text for moments that interrupt the user: confirmations, a crash screen, errors, a
 * forced update, short notices and user name checks. Each group is a separate constant, and a
 * title and its description are sibling keys that should be reworded together. Slots in double
 * braces take values at run time, so the sentences are built to need no inflection of them. For
 * example, «пользователя {{name}}» lets the noun carry the case, and «Сделано подходов: {{count}}»
 * reads well for 1, 3 or 5.
 */
export const alerts = {
  delete_band_description: 'Удалить эту резинку?',
  delete_block_description: 'Удалить этот блок?',
  delete_current_workout: 'Удалить текущую тренировку?',
  delete_folder_description: 'После удаления папки её комплексы останутся в списке без папки',
  delete_folder_message: 'Удалить эту папку?',
  delete_post_description: 'Удалить этот пост?',
  delete_post_title: 'Удалить пост',
  delete_routine_description: 'Удалить этот комплекс?',
  delete_template_description: 'Удалить этот шаблон?',
  delete_training_description: 'Удалить тренировку «{{name}}»?',
  delete_week_description: 'Удалить эту неделю?',
  delete_workout_description: 'Вы точно хотите удалить текущую тренировку?',
  delete_workout_plan_description: 'Удалить план тренировок?',
  discard_routine_description: 'Выйти, не сохранив комплекс?',
  do_you_like_this_app: 'Вам нравится приложение?',
  do_you_want_load_new_sets: 'Загрузить новые подходы?',
  folder_already_exists: 'Папка с таким названием уже есть',
  load_latest_goals_description: 'Текущие цели будут заменены',
  load_latest_goals_title: 'Загрузить последние цели?',
  log_out_offline_description: 'Чтобы войти, нужно подключение к интернету.',
  log_out_unsent_description:
    'Остальное будет храниться на этом устройстве, пока вы снова не войдёте здесь.',
  log_out_unsent_title: 'Ещё не всё отправлено',
  not_implemented_title: 'Эта функция скоро появится',
  remove_follower_description: 'Удалить пользователя {{name}} из подписчиков?',
  remove_follower_title: 'Удалить подписчика',
  were_sets_done_with_new_exercise: 'Сделанные подходы относятся к упражнению «{{exercise}}»?',
  workout_in_progress_description:
    'У вас уже идёт тренировка от {{day}}: «{{workout}}»\nСделано подходов: {{count}}\n\nПрервать её и начать новую?',
}

/**
 * The doubled backslash in the shrug is needed: in a string literal it yields one backslash, while
 * a single one before the underscore would vanish and the figure would lose an arm. Paragraph
 * breaks come from \n\n, so the text needs a view that keeps line breaks.
 */
export const error_boundary = {
  content:
    'Ой, что-то пошло не так!\nНе волнуйтесь, вы тут ни при чём.\n\nПохоже, наш код заблудился где-то между силовой рамой и гантелями ¯\\_(ツ)_/¯ Напишите нам, что вы делали, когда это случилось.\n\nМы всё исправим как можно быстрее.\n\nДо встречи в следующем подходе,\nкоманда Trenvo ;)',
  leave_review_on_store: 'Оставить отзыв в {{store}}',
  reload_app: 'Перезапустить',
  text_me: 'Написать нам',
}

/**
 * The 14 days in username_change_cooldown are fixed text with no slot, so they must be edited by
 * hand if the interval changes. cannot_save_message warns that unsynchronised data is lost on
 * closing the app, so softening it would hide a real loss from the user.
 */
export const errors = {
  cannot_save_title: 'На этом устройстве ничего не сохраняется',
  cannot_save_message:
    'Память заполнена или недоступна. Несинхронизированные данные пропадут, когда вы закроете приложение. Освободите место или разрешите сайту хранить данные и откройте приложение снова.',
  could_not_connect_with_server: 'Не удалось связаться с сервером.\nПопробуйте позже.',
  display_name_can_not_be_empty: 'Отображаемое имя не может быть пустым',
  enable_photo_permissions_in_settings: 'Разрешите доступ к фото в настройках',
  gone: 'Это уже удалено',
  invalid_extension: 'Недопустимое расширение файла',
  logged_out: 'Вы вышли из аккаунта',
  logged_out_description: 'Войдите снова.',
  network_error: 'Ошибка сети',
  permission_denied: 'Нет доступа',
  registration_closed: 'Этот сервер не принимает новые аккаунты.',
  too_large: 'Файл слишком большой',
  user_name_can_not_be_empty: 'Имя пользователя не может быть пустым',
  username_change_cooldown: 'Имя пользователя можно менять раз в 14 дней.',
  username_taken: 'Это имя уже занято.',
}

/**
 * Names no version number, so the wording fits whichever release is being turned away.
 */
export const not_supported_version = {
  description:
    'Эта версия Trenvo больше не поддерживается. Обновите приложение, чтобы и дальше пользоваться Trenvo. Спасибо!',
  title: 'Нужно обновление',
}

/**
 * Two of the descriptions are the same sentence, «Попробуйте позже.», but have their own keys, so
 * one can be made more specific without touching the other.
 */
export const toast = {
  invitation_has_been_canceled: 'Приглашение отозвано',
  invitation_has_been_sent: 'Приглашение отправлено',
  no_access_to_this_resource: 'У вас нет доступа к этим данным',
  server_is_down: 'Сервер недоступен',
  server_is_down_description: 'Мы уже разбираемся. Попробуйте позже.',
  something_went_wrong: 'Что-то пошло не так',
  something_went_wrong_description: 'Попробуйте позже.',
  unexpected_error: 'Непредвиденная ошибка',
  unexpected_error_description: 'Попробуйте позже.',
}

/**
 * The messages together spell out the user name rules: «anna_1» fits them all, «abc» has 3
 * characters and falls short of 4, «1234» is only digits, «.anna» and «anna.» break the edge
 * rules, and «an..na» has two dots in a row. The minimum of 4 is written into the text, so it must
 * change along with the check itself.
 */
export const validation = {
  error: {
    allowed_characters:
      'В имени пользователя допустимы только латинские буквы (a-z, A-Z), цифры, подчёркивания и точки',
    ends_with_dot: 'Имя пользователя не может заканчиваться точкой',
    error_while_saving_workout_plan: 'Не удалось сохранить план тренировок.',
    min_length: 'В имени пользователя должно быть не меньше 4 символов',
    multiple_dots_in_a_row: 'В имени пользователя не может быть нескольких точек подряд',
    only_numbers: 'Имя пользователя не может состоять из одних цифр',
    please_contact_support: 'Попробуйте ещё раз или напишите в поддержку: {{email}}.',
    starts_with_dot: 'Имя пользователя не может начинаться с точки',
    username_taken: 'Это имя уже занято.',
  },
}
