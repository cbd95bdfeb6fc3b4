/**
 * Holds the Arabic texts for confirmations, failures, toasts and the rules for usernames, in
 * exported groups whose keys identify the texts. Names in double braces are filled in when a text
 * is looked up: they may move within the sentence, but must keep their spelling. The unfinished
 * workout's completed sets are counted after a colon, so the noun need not agree with the number.
 */
export const alerts = {
  delete_band_description: 'هل تريد حذف شريط المقاومة؟',
  delete_block_description: 'هل تريد حذف هذه المرحلة؟',
  delete_current_workout: 'هل تريد حذف التدريب الحالي؟',
  delete_folder_description: 'سينتقل محتواه إلى قسم «بلا مجلد».',
  delete_folder_message: 'هل تريد حذف المجلد؟',
  delete_post_description: 'هل تريد حذف هذا المنشور؟',
  delete_post_title: 'حذف المنشور',
  delete_routine_description: 'هل تريد حذف الروتين؟',
  delete_template_description: 'هل تريد حذف هذا القالب؟',
  delete_training_description: 'هل تريد حذف التدريب «{{name}}»؟',
  delete_week_description: 'هل تريد حذف هذا الأسبوع؟',
  delete_workout_description: 'هل تريد حذف التدريب الحالي؟',
  delete_workout_plan_description: 'هل تريد حذف خطة التدريب؟',
  discard_routine_description: 'هل تريد الخروج دون حفظ هذا الروتين؟',
  do_you_like_this_app: 'هل يعجبك التطبيق؟',
  do_you_want_load_new_sets: 'هل تريد تحميل المجموعات الجديدة؟',
  folder_already_exists: 'يوجد مجلد بهذا الاسم',
  load_latest_goals_description: 'سيحل ذلك محل الأهداف الحالية',
  load_latest_goals_title: 'هل تريد تحميل أحدث الأهداف؟',
  log_out_offline_description: 'يحتاج تسجيل الدخول إلى اتصال بالإنترنت.',
  log_out_unsent_description: 'يبقى ما لم يُرسَل على هذا الجهاز حتى تسجّل الدخول عليه مرة أخرى.',
  log_out_unsent_title: 'لم يُرسَل كل شيء بعد',
  not_implemented_title: 'هذه الميزة قادمة قريبًا',
  remove_follower_description: 'هل تريد إزالة {{name}} من متابعيك؟',
  remove_follower_title: 'إزالة المتابع',
  were_sets_done_with_new_exercise: 'هل المجموعات المكتملة من تمرين «{{exercise}}»؟',
  workout_in_progress_description:
    'لديك تدريب آخر لم يكتمل منذ {{day}}: «{{workout}}»\nالمجموعات المكتملة: {{count}}\n\nهل تريد تركه وبدء تدريب جديد؟',
}

/**
 * The content is one string whose blank lines part the paragraphs, so the breaks belong to the
 * translation. The backslash of the shrug is doubled because a single one would be read as an
 * escape and vanish from the face.
 */
export const error_boundary = {
  content:
    'عذرًا، حدث خطأ ما!\nلا تقلق، ليس ذنبك.\n\nيبدو أن الكود ضلّ طريقه بين رف السكوات والدمبلز ¯\\_(ツ)_/¯ راسلنا وأخبرنا بما كنت تفعله حين حدث ذلك.\n\nنعدك بإصلاحه بأسرع ما يمكن.\n\nنراك في المجموعة القادمة،\nفريق Trenvo ;)',
  leave_review_on_store: 'اترك رأيك على {{store}}',
  reload_app: 'إعادة تشغيل التطبيق',
  text_me: 'راسلنا',
}

/**
 * The wait of 14 days between changes of a username is written into the sentence and not passed
 * in, so a new period has to be entered here by hand.
 */
export const errors = {
  cannot_save_title: 'لا يتم حفظ أي شيء على هذا الجهاز',
  cannot_save_message:
    'مساحة التخزين ممتلئة أو محظورة. سيُفقد ما لم تتم مزامنته عند إغلاق التطبيق. أفرغ بعض المساحة أو اسمح لهذا الموقع بتخزين البيانات، ثم افتح التطبيق من جديد.',
  could_not_connect_with_server: 'تعذّر الاتصال بالخادم.\nحاول مرة أخرى لاحقًا.',
  display_name_can_not_be_empty: 'لا يمكن ترك الاسم فارغًا',
  enable_photo_permissions_in_settings: 'اسمح بالوصول إلى الصور من الإعدادات',
  gone: 'تم حذف هذا العنصر بالفعل',
  invalid_extension: 'نوع الملف غير مدعوم',
  logged_out: 'انتهت صلاحية تسجيل الدخول',
  logged_out_description: 'سجّل الدخول مرة أخرى.',
  network_error: 'خطأ في الشبكة',
  permission_denied: 'الإذن مرفوض',
  registration_closed: 'لا يقبل هذا الخادم حسابات جديدة.',
  too_large: 'الملف كبير جدًا',
  user_name_can_not_be_empty: 'لا يمكن ترك اسم المستخدم فارغًا',
  username_change_cooldown: 'يمكنك تغيير اسم المستخدم مرة كل 14 يومًا.',
  username_taken: 'اسم المستخدم هذا غير متاح.',
}

/**
 * The text offers no way on but the update, so it suits only a release that can no longer be used.
 */
export const not_supported_version = {
  description:
    'لم يعد إصدار Trenvo الذي تستخدمه مدعومًا. حدّث التطبيق إلى أحدث إصدار لتواصل استخدامه. شكرًا لك!',
  title: 'التحديث مطلوب',
}

/**
 * Three failures come in pairs, a title and a second line under the same key with "_description"
 * added. The invitations and the missing permission have a title alone.
 */
export const toast = {
  invitation_has_been_canceled: 'سُحبت الدعوة',
  invitation_has_been_sent: 'أُرسلت الدعوة',
  no_access_to_this_resource: 'ليس لديك إذن للوصول إلى هذا المحتوى',
  server_is_down: 'الخادم متوقف',
  server_is_down_description: 'نعمل على إصلاحه. حاول مرة أخرى لاحقًا.',
  something_went_wrong: 'حدث خطأ ما',
  something_went_wrong_description: 'حاول مرة أخرى لاحقًا.',
  unexpected_error: 'خطأ غير متوقع',
  unexpected_error_description: 'حاول مرة أخرى لاحقًا.',
}

/**
 * Each way a username can fail has its own sentence. "1234" is long enough but consists of digits
 * only, and "a..b" has its four characters but two dots in a row. The minimum of 4 stands in the
 * text itself, so it must be changed together with the check.
 */
export const validation = {
  error: {
    allowed_characters:
      'يُسمح في اسم المستخدم بالحروف اللاتينية (a-z وA-Z) والأرقام والشرطة السفلية والنقطة فقط',
    ends_with_dot: 'لا يمكن أن ينتهي اسم المستخدم بنقطة',
    error_while_saving_workout_plan: 'حدث خطأ أثناء حفظ خطة التدريب.',
    min_length: 'يجب ألا يقل اسم المستخدم عن 4 أحرف',
    multiple_dots_in_a_row: 'لا يمكن أن يحتوي اسم المستخدم على نقطتين متتاليتين أو أكثر',
    only_numbers: 'لا يمكن أن يتكون اسم المستخدم من أرقام فقط',
    please_contact_support: 'حاول مرة أخرى أو تواصل مع الدعم الفني على {{email}}.',
    starts_with_dot: 'لا يمكن أن يبدأ اسم المستخدم بنقطة',
    username_taken: 'اسم المستخدم هذا غير متاح.',
  },
}
