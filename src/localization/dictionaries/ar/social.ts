/**
 * Holds the Arabic text for profiles, following, posts and sharing, together with the coach
 * banner, the newsletter choices and short explanatory popovers. Prompts mostly come as a title
 * with a description, and those that lead to an action add a button label, so the parts of one
 * prompt have to be changed together. Placeholders bring in names, dates and counts; the
 * surrounding sentence is fixed, so the inserted value has to arrive ready for display.
 */
export const message_banner = {
  find_coach: {
    button: 'ابحث عن مدرب',
    description:
      'تبحث عن مدرب أو تحتاج إلى خطة تدريب على مقاسك؟ اعثر على مدرب يساعدك في تحقيق أهدافك.',
    title: 'ابحث عن مدرب 🔎',
  },
}

/**
 * These texts describe what the user agrees to, so they have to match what is done with the data.
 * The offers text says that data is used for tracking with third parties, and the footer says that
 * the newsletter is still being prepared while consents are collected for later use. A change in
 * either practice needs a change of wording here.
 */
export const newsletter = {
  app_news: 'أخبار التطبيق',
  app_news_description: 'نخبرك بالجديد في التطبيق وبالتحديثات والميزات التي قد لا تعرفها.',
  footer: 'ما زلنا نجهّز النشرة البريدية، ونجمع الموافقات الآن لاستخدامها لاحقًا.',
  monthly_reports: 'التقارير الشهرية',
  monthly_reports_description:
    'نُعدّ لك كل شهر ملخصًا لتدريباتك وإحصائياتك، ونحلل تقدمك لترى حصيلة خططك التدريبية.',
  trenvo_offers: 'عروض Trenvo',
  trenvo_offers_description:
    'نعرض لك عروضًا وخصومات مخصصة من Trenvo عند زيارتك مواقع أخرى، ونستخدم بياناتك للتتبع لدى جهات خارجية.',
}

/**
 * The popovers one_rep_max and volume define figures, so their wording has to follow the
 * calculation. Volume is weight times reps, added up over all sets: three sets of 10 reps with 50
 * kg give 1500 kg. The one-rep maximum is described as calculated from the user's sets, not as a
 * lift that was performed.
 */
export const popover = {
  classic_app: {
    description:
      'انتقل إلى تطبيق Trenvo الكلاسيكي لتسجّل تدريباتك وتتابع قياسات جسمك وتحقق أهدافك أسرع من أي وقت مضى!',
    title: '🏋️ تابع تقدمك!',
  },
  complete_profile: {
    description: 'أكمل ملفك الشخصي ليجدك المستخدمون الآخرون بسهولة.',
    title: 'أكمل ملفك الشخصي',
  },
  one_rep_max: {
    description: 'أقصى وزن يمكنك رفعه لتكرار واحد، محسوبًا من مجموعاتك.',
    title: 'أقصى وزن لتكرار واحد',
  },
  volume: {
    description: 'مجموع الوزن الذي رفعته: الوزن مضروبًا في التكرارات لكل المجموعات.',
    title: 'الحجم',
  },
}

/**
 * In weekly_streak the few and other forms put the number after a colon, so the noun needn't agree
 * with it: count 5 reads "consecutive training weeks: 5". The one form says "one training week"
 * without count. edit_display_name_footer tells the user that the name can change once every 14
 * days, so that number has to equal the interval being enforced; its double newline separates two
 * paragraphs.
 */
export const profile = {
  edit_display_name_footer:
    'ساعد الناس على إيجاد حسابك باسم يعرفونك به، سواء كان اسمك الحقيقي أو لقبك أو اسم نشاطك التجاري.\n\nيمكنك تغيير الاسم مرة كل 14 يومًا.',
  edit_photo: 'تعديل الصورة',
  edit_profile: 'تعديل الملف الشخصي',
  email: 'البريد الإلكتروني',
  gender: 'الجنس',
  invalid_username: 'اسم المستخدم غير صحيح',
  motivations: 'الدوافع',
  public_info: 'المعلومات العامة',
  show_profile: 'عرض الملف الشخصي',
  title: 'الحساب',
  weekly_streak: {
    few: 'أسابيع التدريب المتتالية: {{count}}',
    one: 'أسبوع تدريب واحد',
    other: 'أسابيع التدريب المتتالية: {{count}}',
  },
}

/**
 * workout_post.message already puts quotation marks around workoutName, so pass the plain name.
 * duration is inserted unchanged and needs its unit: "Legs" and "45 min" give a first line with
 * the quoted name and a second with the time. The newline between them is part of the shared text.
 */
export const share = {
  profile: {
    button: 'مشاركة الملف الشخصي',
    message: 'شاهد ملفي الشخصي على Trenvo!',
  },
  workout_post: {
    message: 'أنهيت تدريب «{{workoutName}}» على Trenvo.\nالمدة: {{duration}}. شاهد تحليل أدائي!',
  },
}

/**
 * Each step in complete_profile has three keys with a common stem and the endings _title,
 * _description and _button, so a new step needs all three. Progress is split up: finished_of_total
 * with 3 and 8 reads "3 of 8", while number_completed is just the word "completed" and needs the
 * figure beside it. In friends, following and no_following speak about the profile's owner in the
 * third person, whereas you_following addresses the viewer, so they aren't interchangeable.
 * public_profile_description says that a public profile shows workouts together with their notes,
 * which has to stay true of what others can see.
 */
export const social = {
  comments: {
    reply: 'رد',
    title: 'التعليقات',
    write_comment: 'اكتب تعليقًا',
  },
  complete_profile: {
    add_bio_button: 'إضافة نبذة',
    add_bio_description: 'حدّثنا عن نفسك. هذه فرصتك لتعرّف مجتمع Trenvo بك.',
    add_bio_title: 'أضف نبذة عنك',
    add_cooperation_place_button: 'تعديل مكان العمل',
    add_cooperation_place_description:
      'أضف المكان الذي تعمل فيه ليجد الآخرون ملفك الشخصي العام بسهولة.',
    add_cooperation_place_title: 'أضف مكان العمل',
    add_display_name_button: 'تعديل الاسم',
    add_display_name_description: 'هذا هو الاسم الذي يراه المستخدمون الآخرون.',
    add_display_name_title: 'أضف اسمك',
    add_operating_mode_button: 'تعديل طريقة العمل',
    add_operating_mode_description: 'أضف طريقة عملك ليعرف الآخرون كيف يتدربون معك.',
    add_operating_mode_title: 'أضف طريقة العمل',
    add_profile_photo_button: 'إضافة صورة',
    add_profile_photo_description: 'اختر صورة تمثلك على Trenvo.',
    add_profile_photo_title: 'أضف صورة شخصية',
    add_services_button: 'تعديل الخدمات',
    add_services_description: 'أضف خدماتك ليعرف الآخرون ما تقدمه.',
    add_services_title: 'أضف خدماتك',
    add_social_links_button: 'تعديل الروابط',
    add_social_links_description: 'أضف روابط حساباتك ليعرف الآخرون أين يجدونك.',
    add_social_links_title: 'أضف روابط حساباتك',
    bio: 'النبذة',
    complete_your_profile_title: 'أكمل ملفك الشخصي',
    follow_friends_button: 'البحث عن أصدقاء',
    follow_friends_description: 'تابع أصدقاءك لترى تدريباتهم.',
    follow_friends_title: 'تابع أصدقاءك',
    finished_of_total: '{{finished}} من {{total}}',
    number_completed: 'مكتملة',
  },
  edit_post: 'تعديل المنشور',
  feed: {
    no_posts_description: 'تابع أصدقاءك لترى منشوراتهم.',
    no_posts_title: 'لا توجد منشورات',
  },
  friends: {
    follow: 'متابعة',
    follow_friends: 'متابعة الأصدقاء',
    followers: 'المتابعون',
    following: 'يتابع',
    invite: 'دعوة',
    invite_friends: 'دعوة الأصدقاء',
    invite_on_trenvo: 'دعوة إلى Trenvo',
    no_followers: 'لا يوجد متابعون',
    no_following: 'لا يتابع أحدًا',
    request_sent: 'أُرسل الطلب',
    unfollow: 'إلغاء المتابعة',
    unknown: 'غير معروف',
    username_wants_to_follow_you: 'يريد {{username}} متابعتك',
    you_following: 'أنت تتابع هذا المستخدم',
  },
  joined_date: 'عضو منذ {{date}}',
  likes: {
    like: 'إعجاب',
    title: 'الإعجابات',
  },
  mark_all_as_read: 'تحديد الكل كمقروء',
  mark_as_read: 'تحديد كمقروء',
  mark_as_unread: 'تحديد كغير مقروء',
  no_notifications: 'لا توجد إشعارات',
  post_not_found: 'لم يتم العثور على المنشور',
  profile: {
    subscribe: 'اشتراك',
    subscribed: 'مشترك',
  },
  public_profile: 'ملف شخصي عام',
  public_profile_description: 'عند تفعيله، يستطيع الجميع العثور عليك ورؤية تدريباتك مع ملاحظاتك.',
  show_all_comments: 'عرض كل التعليقات',
  there_are_no_posts_yet: 'لا توجد منشورات بعد',
  this_account_is_private: 'هذا الحساب خاص',
  this_account_is_private_description: 'تابع هذا الحساب لترى منشوراته.',
  title: 'المنشورات',
  user_not_found: 'لم يُعثر على المستخدم',
  watch_again: 'مشاهدة مجددًا',
}
