/**
 * Russian text for photo access, the help and feedback screen, and the app information page. The
 * gallery has two separate messages because an empty gallery and access limited to chosen items
 * look alike to the user but have different causes. Most of the rest are short menu labels.
 */
export const camera_roll = {
  empty_gallery: 'Нет фото и видео',
  limited_access: 'Trenvo видит только выбранные вами фото и видео.',
}

/**
 * describe_error ends with a colon because the user's own account is meant to follow it. «версия»
 * is in lower case, unlike the labels around it, so it reads as part of a longer line.
 */
export const help = {
  about_description:
    'Trenvo — дневник тренировок для тех, кто хочет становиться сильнее и видеть это в цифрах. В Trenvo можно за секунды записывать тренировки, заниматься по планам, следить за весом и замерами и делиться прогрессом с друзьями или тренером. Мы и сами ходим в зал, поэтому делаем Trenvo как для себя и читаем каждое ваше сообщение.',
  account_issue: 'Проблема с аккаунтом',
  application_error: 'Ошибка приложения',
  bug_report: 'Сообщение об ошибке',
  comments_error: '(Ваш комментарий)',
  contact: 'Связаться',
  describe_error: 'Опишите, что вы делали, когда произошла ошибка:',
  drop_five_star: 'Поставить пять звёзд',
  error_on_screen: 'Ошибка на экране',
  header: 'Помощь',
  other: 'Поддержка / Другое',
  recalculate_records: 'Пересчитать рекорды',
  share_app_with_friends: 'Рассказать друзьям',
  share_qr_code_of_app: 'Поделиться QR-кодом',
  show_your_support: 'Поддержите нас',
  stack_trace: 'Стек вызовов',
  still_need_help: 'Остались вопросы?',
  support: 'Поддержка',
  translation_issue: 'Ошибка в переводе',
  troubleshooting: 'Решение проблем',
  tutorial: {
    play_workout_plan_creator_tutorial: 'Обучение: редактор планов',
    play_workout_tracker_tutorial: 'Обучение: дневник тренировок',
    tutorials: 'Обучение',
  },
  version: 'версия',
}

/**
 * Plain menu labels; the TestFlight entry makes sense only on Apple platforms.
 */
export const information = {
  about_trenvo: 'О Trenvo',
  have_an_idea_share_it: 'Предложить идею',
  header: 'Информация',
  join_test_flight: 'Тестировать Trenvo в TestFlight',
  open_source_libraries: 'Библиотеки с открытым кодом',
  privacy_policy: 'Политика конфиденциальности',
  terms_of_service: 'Условия использования',
}
