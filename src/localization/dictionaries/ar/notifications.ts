/**
 * Holds the Arabic text for asking permission to notify, for the push messages themselves and for
 * reminder settings. Push texts sit under numeric ids written as strings, and each id has the same
 * title and message pair, so one lookup gives both halves of a notification. An id therefore has
 * to match the one used by whatever sends or schedules the message, and renumbering an entry
 * breaks that link. Ids 320 to 323 are separate congratulations on a reached goal, each complete
 * in itself, so a title should not be mixed with the message of another id.
 */
export const notifications = {
  are_disabled: 'الإشعارات متوقفة',
  grant_permissions_button: 'السماح بالإشعارات',
  grant_permissions_description: 'اسمح لتطبيق Trenvo بإرسال الإشعارات.',
  permission_sheet: {
    allow_in_browser: 'اسمح بالإشعارات لهذا الموقع في إعدادات المتصفح.',
    benefits: {
      receive_collaboration_requests: 'تصلك إشعارات بدعوات التعاون الجديدة',
      receive_notifications: 'تصلك إشعارات بالرسائل الجديدة',
      you_can_change_that_anytime: 'يمكنك تغيير هذا الإعداد في أي وقت',
    },
    button: 'فتح الإعدادات',
    description: 'اسمح لتطبيق Trenvo بإرسال الإشعارات لتبقى على تواصل مع أصدقائك.',
    title: 'تفعيل إشعارات Trenvo',
  },
  push: {
    '1': {
      message: 'تعرّف كيف تستفيد من تطبيق Trenvo بأفضل شكل.',
      title: 'أكمل إعداد حسابك!',
    },
    '11': {
      message: 'نحن هنا لمساعدتك! راسلنا وسنجد لك حلًا بسرعة.',
      title: 'لديك أسئلة؟ تواصل معنا!',
    },
    '100': {
      message: 'هل نسيت إنهاء تدريبك؟',
      title: 'تدريبك ما زال جاريًا!',
    },
    '200': {
      message: 'انتهى وقت الراحة!',
      title: '',
    },
    '210': {
      message: 'انتهى الوقت!',
      title: '',
    },
    '300': {
      message: '',
      title: 'حدّث وزن جسمك.',
    },
    '310': {
      message: '',
      title: 'حدّث قياسات جسمك.',
    },
    '320': {
      message:
        'تهانينا! 🎉 تعبك والتزامك أثمرا. 💪 واصل هذا العمل الرائع وحافظ على نمط حياة صحي! 🌟',
      title: 'وصلت إلى وزنك المستهدف! 🎯',
    },
    '321': {
      message: 'تهانينا! 🌟 إصرارك يستحق الإعجاب. 💪 أنت مصدر إلهام للآخرين! 🌿',
      title: 'هدف آخر تحقق! 🎯',
    },
    '322': {
      message: 'تهانينا! 🌟 عزيمتك مذهلة. 💪 واصل هكذا!',
      title: 'مذهل! 🎉 حققت هدف وزن جديدًا!',
    },
    '323': {
      message: 'أحسنت! 🌟 التزامك يأتي بنتائج رائعة. 💪 تقدّم دائمًا وحافظ على نمط حياة صحي! 🌿',
      title: 'رائع! 🎯 حققت هدف الوزن!',
    },
  },
  repeat_week_days: {
    every_friday: 'كل يوم جمعة',
    every_monday: 'كل يوم اثنين',
    every_saturday: 'كل يوم سبت',
    every_sunday: 'كل يوم أحد',
    every_thursday: 'كل يوم خميس',
    every_tuesday: 'كل يوم ثلاثاء',
    every_wednesday: 'كل يوم أربعاء',
  },
  timer_notifications: 'إشعارات المؤقت',
}

/**
 * These labels go with a repeating reminder, whose day phrases are in
 * notifications.repeat_week_days. Those day keys are sorted alphabetically, starting with Friday,
 * so a list in calendar order can't rely on the order of the object.
 */
export const push_notification = {
  header: 'الإشعارات',
  records_notifications: 'إشعارات التقدم',
  reminder_time: 'وقت التذكير',
  repeat: 'التكرار',
  select_time_interval: 'اختر الفترة الزمنية',
}
