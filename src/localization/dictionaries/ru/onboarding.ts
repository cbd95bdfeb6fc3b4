/**
 * Russian text for a newcomer's path: the welcome carousel and sign-in, then the questions that
 * fill in a profile. The carousel slides are keyed '1' to '4' in an object, not an array.
 * JavaScript lists such integer-like keys in ascending order however they are written, so moving a
 * slide means renumbering it. The agreement line ends with a colon because the names of the
 * documents come after it. In the sign-in label {{provider}} follows «через», so a brand name fits
 * without a case ending.
 */
export const auth = {
  auth_apple_failed: 'Не удалось войти через Apple. Попробуйте ещё раз.',
  auth_complete_registration_subtitle: 'Выберите способ входа, чтобы завершить регистрацию',
  auth_error_title: 'Ошибка входа',
  auth_google_failed: 'Не удалось войти через Google. Попробуйте ещё раз.',
  by_signing_up_you_agree_to_our: 'Регистрируясь, вы принимаете документы:',
  carousel: {
    '1': {
      description:
        'Распишите план по неделям: подходы, повторы, темп и отдых в каждом упражнении. Trenvo подскажет, что дальше, а вам останется поднимать.',
      title: 'Планируйте каждую неделю тренировок',
    },
    '2': {
      description:
        'Trenvo превращает тренировки в понятные графики объёма, рекордов и замеров. Вы всегда знаете, что работает и когда пора прибавить.',
      title: 'Смотрите, как растут результаты',
    },
    '3': {
      description:
        'Записывайте подходы за секунды и держите прошлые результаты перед глазами. Trenvo подскажет вес, засечёт отдых и отметит каждый рекорд.',
      title: 'Берите новые веса уверенно',
    },
    '4': {
      description:
        'Trenvo хранит тренировки, комплексы и планы в одном месте даже без интернета. Войдите, начните тренировку и запишите первый подход.',
      title: 'Заведите дневник уже сегодня',
    },
  },
  have_an_account: 'Уже есть аккаунт?',
  hero_v3: 'Дневник для тех, кто тренируется всерьёз.',
  hi: 'Привет, {{username}}!',
  login: 'Войти',
  sign_up_with: 'Войти через {{provider}}',
  try_for_free: 'Попробовать бесплатно',
  user_not_found: {
    create_account: 'Создать аккаунт',
    description: 'Мы не нашли аккаунт с таким адресом почты. Создать новый?',
    title: 'Аккаунт не найден',
  },
}

/**
 * The user name minimum comes in through {{count}} here, while the validation message in the
 * alerts dictionary has 4 written out, so a new minimum needs an edit there as well. «не меньше
 * {{count}} символов» suits values such as 4 or 6, but 1 would call for «символа». The Apple
 * Health text gives the reason for the request, keeping body weight up to date, and should change
 * if the data is used for more.
 */
export const onboarding = {
  apple_health_permission_message:
    'Разрешите доступ к приложению «Здоровье», чтобы вес обновлялся сам.',
  enter_your_full_name: 'Введите имя пользователя',
  nickname_min_characters_message: 'В имени пользователя должно быть не меньше {{count}} символов.',
  press_to_start: 'Нажмите, чтобы начать',
  select_account_type: 'Выберите тип аккаунта',
  select_operating_mode: 'Выберите формат работы',
  select_your_gender: 'Укажите свой пол',
  set_date_of_birth: 'Укажите дату рождения',
  swipe_up_to_learn_more: 'Смахните вверх, чтобы узнать больше',
  welcome: 'Добро пожаловать',
  what_is_your_date_of_birth: 'Когда вы родились?',
  what_is_your_target_weight: 'Сколько вы хотите весить?',
  what_is_your_weight: 'Сколько вы весите?',
  what_services_you_provide: 'Какие услуги вы оказываете?',
  what_workout_type_do_you_prefer: 'Какие тренировки вам ближе?',
  whats_your_advancement_level: 'Какой у вас уровень?',
  whats_your_current_gym_goal: 'Какая у вас сейчас цель в зале?',
  your_journey_begins_now: 'Ваш путь начинается сейчас',
}
