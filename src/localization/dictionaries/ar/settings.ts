/**
 * Holds the Arabic text for the workout log, account and profile settings, data export and themes.
 * Workout counts are worded in two ways. The forms in logs.trainings are bare nouns, so the number
 * has to be placed beside them, while most forms in export_number_of_workouts insert count
 * themselves. Arabic plural rules choose few for 3 to 10 and many for 11 to 99, so exporting 5 or
 * 20 workouts gives the same verb with a different noun ending.
 */
export const logs = {
  calendar: 'التقويم',
  header: 'السجل',
  no_workouts_description: 'لإضافة أول تدريب لك، انتقل إلى تبويب Trenvo وابدأ تدريبًا جديدًا.',
  no_workouts_title: 'لا توجد تدريبات',
  trainings: {
    few: 'تدريبات',
    one: 'تدريب',
    other: 'تدريب',
    many: 'تدريبًا',
    two: 'تدريبات',
    zero: 'تدريب',
  },
  workouts: 'تدريبات',
}

export const logs_settings = {
  best_reps: 'أكثر تكرارات',
  best_time: 'أفضل وقت',
  best_volume: 'أفضل حجم',
  best_weight: 'أفضل وزن',
  one_rep_max: 'أقصى وزن لتكرار واحد',
  show_exercises_in_english: 'أسماء التمارين بالإنجليزية',
}

/**
 * delete_account_confirm asks the user to type the inserted name, and its placeholder is userName
 * with a capital N, so a value passed as username would not fill it. The alert description lists
 * what is lost for good, so it has to change whenever deletion covers more or less.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations:
    'غيّر تفضيلات ملفك الشخصي لتحصل على توصيات جديدة بخطط التدريب.',
  cooperation_info: 'معلومات التعاون',
  cooperation_place: 'مكان العمل',
  delete_account_alert_description:
    'لا يمكن التراجع عن هذا الإجراء. سيُحذف نهائيًا حسابك وسجل تدريباتك وقياسات جسمك وقوالب التدريب.',
  delete_account_alert_title: 'هل أنت متأكد تمامًا؟',
  delete_account_confirm: 'اكتب «{{userName}}» للتأكيد.',
  delete_my_account: 'حذف حسابي',
  developer_settings: 'إعدادات المطوّر',
  exercise_settings: 'إعدادات التمارين',
  export_workouts: {
    export_data: 'تصدير البيانات',
    export_number_of_workouts: {
      few: 'تصدير {{count}} تدريبات',
      many: 'تصدير {{count}} تدريبًا',
      one: 'تصدير تدريب واحد',
      other: 'تصدير التدريبات ({{count}})',
      zero: 'تصدير {{count}} تدريب',
    },
    export_workout_data: 'تصدير بيانات التدريب',
    no_data_to_export: 'لا توجد بيانات للتصدير',
    select_data_range_to_export_workout_to_csv_description:
      'اختر الفترة التي تريد تصدير بيانات تدريباتك منها. ستُصدَّر البيانات بصيغة CSV.',
  },
  gender: 'الجنس',
  logs_settings: 'إعدادات السجل',
  name: 'الاسم',
  new_username: 'اسم المستخدم الجديد',
  operating_mode: 'طريقة العمل',
  preferences: 'التفضيلات',
  privacy: 'الخصوصية',
  profile_settings: 'إعدادات الملف الشخصي',
  rate_us_on: 'قيّمنا على {{store}}',
  select_gender: 'اختيار الجنس',
  select_language: 'اختيار اللغة',
  services: 'الخدمات',
  social_links: 'روابط الحسابات',
  title: 'الإعدادات',
  units: 'وحدات القياس',
  username: 'اسم المستخدم',
}

/**
 * The footer words are one adjective in two genders. The forms ending in One are masculine and
 * fill appearance1, after the device appearance; those ending in Two are feminine and fill
 * appearance2, since Arabic treats the plural "themes" as feminine. Swapping them breaks the
 * grammar.
 */
export const themes = {
  black: 'أسود',
  cyber_punk: 'سايبر بانك',
  dark_themes: 'السمات الداكنة',
  default_dark_theme: 'داكن (افتراضي)',
  default_light_theme: 'فاتح (افتراضي)',
  footer: {
    darkOne: 'الداكن',
    darkTwo: 'الداكنة',
    lightOne: 'الفاتح',
    lightTwo: 'الفاتحة',
  },
  footer_message: 'غيّر مظهر الجهاز إلى {{appearance1}} لتفعيل السمات {{appearance2}}.',
  light_themes: 'السمات الفاتحة',
  mystic_neon: 'نيون غامض',
  neon_pink: 'نيون وردي',
  styles: {
    app_style: 'شكل التطبيق',
    'new': 'جديد',
    old: 'قديم',
  },
  title: 'السمات',
}
