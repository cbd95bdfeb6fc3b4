/**
 * Holds the Russian texts for the social side of the app: banners, mailing consents, explanatory
 * popovers, profiles, sharing and the feed. Most screens are served by small groups of strings
 * that belong together, usually a title, a description and sometimes a button. Within a group the
 * parts should be edited as one, since they are read side by side. Values such as {{username}} or
 * {{count}} are inserted by the caller.
 */
export const message_banner = {
  find_coach: {
    button: 'Найти тренера',
    description: 'Ищете тренера или план под себя? Найдите того, кто поможет вам добиться цели.',
    title: 'Найдите тренера 🔎',
  },
}

/**
 * These strings ask for consent, so their meaning matters beyond style. The offers description
 * discloses that third-party tracking and other sites are involved, and dropping that would change
 * what the user agrees to. The footer says that mailings are still being prepared and only
 * consents are collected, which holds just until sending starts.
 */
export const newsletter = {
  app_news: 'Новости приложения',
  app_news_description:
    'Рассказываем о новинках, обновлениях и функциях, о которых вы могли не знать.',
  footer: 'Рассылка ещё готовится, пока мы только собираем согласия.',
  monthly_reports: 'Ежемесячные отчёты',
  monthly_reports_description:
    'Каждый месяц подводим итоги ваших тренировок и статистики. Анализируем прогресс, чтобы вы видели, как идут ваши планы.',
  trenvo_offers: 'Предложения Trenvo',
  trenvo_offers_description:
    'Показываем вам персональные предложения и скидки Trenvo на других сайтах, в том числе с помощью стороннего отслеживания.',
}

/**
 * The two metric popovers define how their numbers should be understood. Volume is weight times
 * reps summed over the sets: three sets of 10 reps at 50 kg give 500 + 500 + 500 = 1500 kg. The
 * one-rep max is described as calculated from the user's sets, so it is an estimate and not a lift
 * that was actually tested.
 */
export const popover = {
  classic_app: {
    description:
      'Переключитесь на Trenvo Classic, чтобы записывать свои тренировки, следить за замерами и быстрее достигать целей!',
    title: '🏋️ Следите за прогрессом!',
  },
  complete_profile: {
    description: 'Заполните профиль, чтобы вас было проще найти.',
    title: 'Заполните профиль',
  },
  one_rep_max: {
    description: 'Максимальный вес на один повтор, рассчитанный по вашим подходам.',
    title: 'Разовый максимум',
  },
  volume: {
    description: 'Общий поднятый вес: вес, умноженный на повторы, в сумме по всем подходам.',
    title: 'Объём',
  },
}

/**
 * The weekly_streak forms carry the count themselves: 1 gives "1 неделя", 3 gives "3 недели" and 5
 * gives "5 недель". The caller should not print the number again beside them. The name footer
 * states a 14-day limit as plain text, so a change to that limit has to be repeated here.
 */
export const profile = {
  edit_display_name_footer:
    'Укажите имя, под которым вас знают: настоящее, прозвище или название компании. Так вас будет проще найти.\n\nИмя можно менять раз в 14 дней.',
  edit_photo: 'Изменить фото',
  edit_profile: 'Изменить профиль',
  email: 'Эл. почта',
  gender: 'Пол',
  invalid_username: 'Неверное имя пользователя',
  motivations: 'Мотивация',
  public_info: 'Открытые данные',
  show_profile: 'Открыть профиль',
  title: 'Профиль',
  weekly_streak: {
    few: '{{count}} недели тренировок подряд',
    one: '{{count}} неделя тренировок подряд',
    other: '{{count}} недель тренировок подряд',
  },
}

/**
 * These messages leave the app, so they must make sense without any surrounding screen. The
 * duration slot is followed directly by a full stop, so it needs an already formatted value such
 * as "45 мин" and not a bare number.
 */
export const share = {
  profile: {
    button: 'Поделиться профилем',
    message: 'Загляните в мой профиль в Trenvo!',
  },
  workout_post: {
    message:
      'Тренировка «{{workoutName}}» в Trenvo завершена.\nДлительность: {{duration}}. Посмотрите мои результаты!',
  },
}

/**
 * Each step under complete_profile has a matching button, description and title, so adding a step
 * means adding all three keys. The progress texts are in capitals to match each other, for example
 * "3 ИЗ 8" with "ВЫПОЛНЕНО". The public_profile_description tells users that their workouts become
 * visible together with the notes, which is a privacy statement and must follow the real
 * visibility rules. Strings such as "Подписаться" occur under both friends and profile, so a
 * wording change needs to be made in both places.
 */
export const social = {
  comments: {
    reply: 'Ответить',
    title: 'Комментарии',
    write_comment: 'Напишите комментарий',
  },
  complete_profile: {
    add_bio_button: 'Добавить описание',
    add_bio_description: 'Расскажите о себе и познакомьтесь с сообществом Trenvo.',
    add_bio_title: 'Расскажите о себе',
    add_cooperation_place_button: 'Указать место',
    add_cooperation_place_description:
      'Укажите, где вы работаете, чтобы ваш открытый профиль было легко найти.',
    add_cooperation_place_title: 'Добавьте место работы',
    add_display_name_button: 'Изменить имя',
    add_display_name_description: 'Под этим именем вас увидят другие пользователи.',
    add_display_name_title: 'Добавьте имя',
    add_operating_mode_button: 'Указать формат',
    add_operating_mode_description:
      'Укажите формат работы, чтобы было понятно, как с вами заниматься.',
    add_operating_mode_title: 'Добавьте формат работы',
    add_profile_photo_button: 'Добавить фото',
    add_profile_photo_description: 'Выберите фото, по которому вас узнают в Trenvo.',
    add_profile_photo_title: 'Добавьте фото профиля',
    add_services_button: 'Указать услуги',
    add_services_description: 'Добавьте услуги, чтобы другие видели, что вы предлагаете.',
    add_services_title: 'Добавьте услуги',
    add_social_links_button: 'Указать ссылки',
    add_social_links_description: 'Добавьте ссылки на соцсети, чтобы другие знали, где вас найти.',
    add_social_links_title: 'Добавьте соцсети',
    bio: 'О себе',
    complete_your_profile_title: 'Заполните профиль',
    follow_friends_button: 'Найти друзей',
    follow_friends_description: 'Подпишитесь на друзей, чтобы видеть их тренировки.',
    follow_friends_title: 'Подпишитесь на друзей',
    finished_of_total: '{{finished}} ИЗ {{total}}',
    number_completed: 'ВЫПОЛНЕНО',
  },
  edit_post: 'Изменить пост',
  feed: {
    no_posts_description: 'Подпишитесь на друзей, чтобы видеть их посты.',
    no_posts_title: 'Постов пока нет',
  },
  friends: {
    follow: 'Подписаться',
    follow_friends: 'Найти друзей',
    followers: 'Подписчики',
    following: 'Подписки',
    invite: 'Пригласить',
    invite_friends: 'Пригласить друзей',
    invite_on_trenvo: 'Пригласить в Trenvo',
    no_followers: 'Подписчиков пока нет',
    no_following: 'Подписок пока нет',
    request_sent: 'Запрос отправлен',
    unfollow: 'Отписаться',
    unknown: 'Неизвестно',
    username_wants_to_follow_you: '{{username}} хочет на вас подписаться',
    you_following: 'Вы подписаны',
  },
  joined_date: 'Регистрация: {{date}}',
  likes: {
    like: 'Нравится',
    title: 'Лайки',
  },
  mark_all_as_read: 'Прочитать все',
  mark_as_read: 'Отметить прочитанным',
  mark_as_unread: 'Отметить непрочитанным',
  no_notifications: 'Уведомлений нет',
  post_not_found: 'Пост не найден',
  profile: {
    subscribe: 'Подписаться',
    subscribed: 'Вы подписаны',
  },
  public_profile: 'Открытый профиль',
  public_profile_description:
    'Если он включён, все могут найти вас и видеть ваши тренировки вместе с заметками.',
  show_all_comments: 'Показать все комментарии',
  there_are_no_posts_yet: 'Постов пока нет',
  this_account_is_private: 'Это закрытый аккаунт',
  this_account_is_private_description: 'Подпишитесь, чтобы видеть посты.',
  title: 'Лента',
  user_not_found: 'Пользователь не найден',
  watch_again: 'Смотреть снова',
}
