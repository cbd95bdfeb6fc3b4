/**
 * Russian text for work between a coach and a pupil, from inviting and registering to assigning
 * plans, archiving and ending the cooperation. The coach's screens, the switch to a coach account,
 * the invitation dialogs and the pupil's side are separate constants. Slots such as {{coachName}}
 * and {{pupilName}} are case-sensitive and must match the values passed in. Some texts describe
 * consequences, so they must follow the behaviour: deleting a pupil also removes assigned plans,
 * and a plan shared without a copy changes for everybody who has it. The invitation body mentions
 * a link below but has no slot for it, so the wording holds only if the link follows the text.
 */
export const coach = {
  calendar: 'Календарь',
  do_you_want_to_migrate_account_to_coach: 'Перейти на аккаунт тренера?',
  find_coach: 'Найти тренера',
  invitation: {
    account_already_invited: 'Этот аккаунт уже приглашён',
    account_with_email_exists_sent_invitation:
      'Аккаунт с таким адресом уже есть. Приглашение отправлено.',
    generate_register_link: 'Создать ссылку для регистрации',
    invitation_body:
      'Здравствуйте, {{pupilName}}!\n\nСоздайте аккаунт по ссылке ниже, чтобы открыть дневник, который я для вас веду. В приложении Trenvo ваши планы тренировок, отчёты и прогресс всегда под рукой.\n\nС уважением,\n{{coachName}}',
    invitation_subject: 'Приглашение к сотрудничеству',
    no_longer_valid: 'Это приглашение больше не действует. Попросите у тренера новое.',
    send_invitation: 'Отправить приглашение',
    user_already_invited: 'Пользователь уже приглашён',
  },
  invitation_footer_description:
    'Если вы примете приглашение, {{coachName}} сможет назначать вам планы тренировок, следить за прогрессом и видеть ваши замеры, вес и данные профиля.',
  invitation_title: '{{coachName}} приглашает вас к сотрудничеству',
  new_pupil: {
    additional_information: 'Дополнительно',
    birth_date: 'Дата рождения',
    contact_date: 'Дата контакта',
    display_name: 'Отображаемое имя',
    email: 'Эл. почта',
    full_name: 'Имя и фамилия',
    height: 'Рост',
    injuries_and_posture_defects: 'Травмы и нарушения осанки',
    invitation_date: 'Дата приглашения',
    notes: 'Заметки',
    payment_date: 'Дата оплаты',
    phone_number: 'Телефон',
    plan: 'План',
    price: 'Цена',
    pupil_details: 'Данные подопечного',
    pupil_details_edit_footer:
      'Данные подопечного можно менять до его регистрации. После неё он меняет их сам.',
    pupil_name: 'Имя подопечного',
    training_days_per_week: 'Тренировок в неделю',
  },
  plan: {
    already_assigned: {
      description: 'Этот план уже назначен. Выберите для подопечного другой.',
      title: 'План уже назначен',
    },
    assign_plan: 'Назначить план',
    assign_workout_plan: 'Назначить план тренировок',
    copy_plan_explainer:
      'Если создать копию, исходный план останется без изменений. Подопечный получит копию, и её можно будет менять, не затрагивая оригинал.\n\nНе советуем назначать оригинал нескольким подопечным без копии: изменения в плане коснутся их всех.',
    make_a_copy: 'Создать копию',
    notes_for_pupil: 'Заметки для подопечного',
    unpin_plan: 'Открепить план',
  },
  plans: 'Планы',
  pupils: {
    add_first_pupil_description: 'Нажмите +, чтобы добавить первого подопечного',
    add_pupil: 'Добавить подопечного',
    advancement_level: 'Уровень подготовки',
    archive_pupil_description: 'Переместить подопечного в архив?',
    archive_pupil_title: 'Подопечного в архив',
    create_new_pupil: 'Создать подопечного',
    delete_pupil_description:
      'Вместе с подопечным будут удалены назначенные ему планы и все его данные.',
    delete_pupil_title: 'Удалить подопечного?',
    find_on_trenvo: 'Найти в Trenvo',
    header: 'Подопечные',
    invite: 'Пригласить подопечного в {{appName}}',
    invited_at: 'Приглашён',
    last_workout: 'Последняя тренировка',
    new_pupil: 'Новый подопечный',
    no_pupils: 'Подопечных пока нет',
    rejected: 'Приглашение отклонено',
    send_invitation_description: 'Отправить приглашение подопечному?',
    unregistered: 'Без аккаунта',
    waiting_for_acceptance: 'Ожидает ответа',
  },
  search_pupil: 'Поиск подопечного',
  search_pupil_placeholder: 'Почта, имя или имя пользователя',
  switch_to_coach_to_start_pupil_workout:
    'Переключитесь на {{appName}}, чтобы начать тренировку подопечного.',
  switch_to_trainer_account_type: 'Перейти на аккаунт тренера',
  workout_plans: 'Планы тренировок',
}

/**
 * The entries of sections have no keys and are told apart only by position, so the array order is
 * the only thing that says which text is which. Swapping the two would put the profile pitch where
 * the tools text is expected. Keep title and description in every entry, since code that walks the
 * list can rely on both. The feedback message says the coach mode is in beta, so it stops being
 * true once that stage ends.
 */
export const coach_migration = {
  error: {
    message: 'Не удалось перейти на аккаунт тренера. Попробуйте позже.',
    title: 'Ошибка перехода',
  },
  feedback: {
    message:
      'Режим тренера пока в бета-версии: одних инструментов ещё нет, другие изменятся. Расскажите, что помогает вам в работе с подопечными, а что мешает. От ваших отзывов зависит, что мы сделаем дальше, так что пишите сколько угодно.',
    title: 'Помогите нам стать лучше 🙌',
  },
  intro: {
    description:
      'Начните работать тренером на нашей платформе. Ведите подопечных, составляйте им планы и следите за прогрессом в приложении, с которым тренируетесь сами.',
  },
  sections: [
    {
      description:
        'Ведите подопечных и следите за их прогрессом в одном месте. Пишите индивидуальные планы, меняйте упражнения, когда нужно, и общайтесь прямо в приложении.',
      title: 'Инструменты для работы',
    },
    {
      description:
        'Покажите, чем вы отличаетесь. Добавьте услуги, опишите свои методы и укажите, работаете ли вы очно, онлайн или и так и так. Если профиль открыт, вас найдут ваши клиенты.',
      title: 'Профиль, который привлекает клиентов',
    },
  ],
  what_you_need_to_know: 'Что нужно знать?',
}

/**
 * Covers both ends of an invitation: the cancel and undo texts speak to the sender who withdraws
 * it, the reject texts to the receiver who declines. The last two strings differ in who is to
 * coach whom, so swapping them would reverse the offer. The present tense «хочет» has no gender,
 * so {{userName}} fits anybody; a past tense would need a masculine or feminine ending.
 */
export const invitation = {
  cancel_invitation: 'Отозвать приглашение',
  cooperation_invitation_sent: 'Приглашение к сотрудничеству отправлено',
  do_you_want_to_undo_invitation: 'Отозвать приглашение?',
  reject_description: 'Вы точно хотите отклонить приглашение?',
  reject_title: 'Отклонить приглашение',
  see_invitation: 'Открыть приглашение',
  start_cooperation: 'Начать сотрудничество',
  username_want_to_be_your_coach: '{{userName}} хочет стать вашим тренером.',
  username_want_to_be_your_pupil: '{{userName}} хочет стать вашим подопечным.',
}

/**
 * The pupil's view of the same cooperation: here the plans are received and the list holds
 * trainers, while the coach's texts assign plans and list pupils.
 */
export const trainer = {
  cooperation: 'Сотрудничество',
  end_cooperation: 'Завершить сотрудничество',
  received_plans: 'Полученные планы',
  trainers: 'Тренеры',
}
