/**
 * Holds the Arabic text for statistics, body weight, resistance bands and the weight calculators.
 * Several sentences have slots for other translated words as well as for numbers, so such a word
 * must agree in grammar with the sentence around it. In sum_unit_period_dif the word for "past" is
 * masculine and definite, so period needs a noun of that kind, such as the Arabic for "the week"
 * or "the month".
 */
export const analytics = {
  header: 'التحليلات',
  overview: {
    title: 'نظرة عامة',
  },
  sum: 'الإجمالي',
  sum_unit_period_dif: 'إجمالي {{unit}} {{period}} الماضي {{diff}} مقارنةً بما قبله',
  volumes: 'حجم',
  weekly_muscle_volume: 'حجم العضلات الأسبوعي',
}

/**
 * power_taken reports a clash of strength, not of name. The noun in max_resistance_band_count
 * suits limits from 3 to 10; other numbers need a different Arabic form.
 */
export const bands = {
  add_first_band_description: 'اضغط على + لإضافة أول شريط مقاومة',
  band_description_opt: 'وصف الشريط (اختياري)',
  band_name: 'اسم الشريط',
  band_power: 'قوة الشريط',
  choose_band_color: 'اختر لون الشريط',
  edit_band: 'تعديل الشريط',
  max_resistance_band_count: 'يمكنك اختيار {{count}} أشرطة مقاومة كحد أقصى',
  invalid_values: 'القيم غير صالحة.',
  new_training_band: 'شريط مقاومة جديد',
  no_training_bands: 'لا توجد أشرطة مقاومة',
  power_taken: 'لديك بالفعل شريط بهذه القوة.',
  select_resistance_bands: 'اختيار أشرطة المقاومة',
  training_bands: 'أشرطة المقاومة',
}

export const bar_calculator = {
  available_weight_is: 'الوزن المتاح هو {{weight}}',
  barbell: 'البار',
  barbell_weight: 'وزن البار',
  calculation: 'الحساب',
  enter_weight: 'أدخل الوزن',
  plates_per_side: 'الأقراص على كل جانب',
  title: 'حاسبة البار',
  to_many_plates: 'عدد الأقراص كبير جدًا',
  your_weights: 'أقراصك',
}

/**
 * UP, DOWN and EQUAL are verbs that fit the increase slot of weight_overview_description_start,
 * and the matching end string adds the amount: with UP and 2 kg the halves read "your weight rose"
 * and "by 2 kg". body_fat_short already contains the percent sign, so pass the bare number.
 */
export const bodyweight = {
  add_bodyweight_measurement: 'إضافة وزن الجسم',
  add_measurement: 'إضافة قياس',
  add_weight: 'إضافة وزن',
  average_weight: 'متوسط الوزن',
  body_fat_level: 'نسبة الدهون',
  body_fat_short: 'دهون {{percent}}%',
  body_measurement: 'قياسات الجسم',
  bodyweight_involvement: 'مشاركة وزن الجسم',
  bodyweight_multiplier: 'معامل وزن الجسم',
  cant_remove_last_weight: 'لا يمكنك حذف الوزن الوحيد المسجّل.',
  DOWN: 'نقص',
  EQUAL: 'لم يتغير',
  goal_achieved: 'تحقق الهدف',
  last_measurement: 'آخر قياس',
  max_weight: 'أعلى وزن',
  measurements: 'القياسات',
  min_weight: 'أقل وزن',
  percentage_body_weight_involvement: 'نسبة مشاركة وزن الجسم',
  start_point: 'البداية',
  to_goal: 'حتى الهدف',
  UP: 'زاد',
  update_weight: 'تحديث الوزن',
  weight: 'الوزن',
  weight_measurements: 'قياسات الوزن',
  weight_overview_description_end: 'بمقدار {{value}}',
  weight_overview_description_start: '{{increase}} وزنك',
  your_weight: 'وزنك',
}

/**
 * Daily, Weekly, Monthly and Yearly are spelled alike in no_earlier and sections, so one period
 * value can index both. The outer higher and lower are comparatives ("larger", "smaller") and fit
 * the isHigher slot, which takes a word and not a boolean; the pair inside progresses are verbs
 * ("rose", "fell") and would not fit there. last_measurement_diff has cm written into it, so diff
 * has to be in centimetres.
 */
export const overview = {
  bodypart: 'جزء الجسم',
  higher: 'أكبر',
  last_month: 'الشهر الماضي',
  lower: 'أصغر',
  measurements: {
    forgotten_measurement: 'لم تُسجَّل قياسات {{bodyPart}} منذ مدة طويلة.',
    last_measurement_diff: '{{bodyPart}}: القياس {{isHigher}} من سابقه بمقدار {{diff}} cm.',
    no_measurements_message: 'لم تضف أي قياسات بعد. أضف قياساتك الأولى وتابع تقدمك.',
    no_measurements_since: 'لم تُسجَّل أي قياسات منذ {{months}}.',
  },
  no_earlier: {
    Daily: 'لا يوجد يوم سابق للمقارنة به بعد',
    Monthly: 'لا يوجد شهر سابق للمقارنة به بعد',
    Weekly: 'لا يوجد أسبوع سابق للمقارنة به بعد',
    Yearly: 'لا يوجد عام سابق للمقارنة به بعد',
  },
  not_changed: 'بلا تغيير',
  progresses: {
    higher: 'زاد',
    lower: 'نقص',
    no_progresses_in: 'لا يوجد تقدم {{in}}',
    overview: 'مقدار التقدم {{thisOrLast}} {{diff}} مقارنةً بما قبله',
  },
  sections: {
    Daily: 'اليوم',
    decreased: 'نقص',
    incerased: 'زاد',
    Monthly: 'الشهر',
    the_same: 'لم يتغير',
    Weekly: 'الأسبوع',
    Yearly: 'العام',
  },
}

/**
 * The limit of 12 reps is part of both the key and the sentence, so a different limit in the
 * calculation needs a new text as well.
 */
export const rpe_rir_calculator = {
  description: 'قدّر الوزن الذي يمكنك رفعه بعدد مختلف من التكرارات وبجهد مختلف.',
  feature_in_workout_tracker_footer:
    'هذه الحاسبة موجودة داخل التدريب أيضًا، في ميزة «{{feature_name}}» ضمن إعدادات التدريب. أدخل RIR/RPE وعدد التكرارات فيحسب التطبيق الوزن المقترح تلقائيًا، دون أن تعود إلى هنا.',
  last_set: 'آخر مجموعة',
  min_weight_increment: 'أقل زيادة في الوزن',
  next_set: 'المجموعة التالية',
  number_of_reps_cannot_exceed_12: 'لا يمكن أن يزيد عدد التكرارات عن 12',
  title: 'حاسبة RIR/RPE',
}

/**
 * The two long volume keys cover a higher and a lower month but not equal ones, so a caller has to
 * treat equality separately. total_weight_lifted_is is left open for the figure to follow.
 */
export const statistics = {
  average_duration: 'متوسط المدة',
  average_reps_per_set: 'متوسط التكرارات في المجموعة',
  average_sets_per_exercise: 'متوسط المجموعات في التمرين',
  best_1rm: 'أفضل 1RM',
  best_volume_in_exercise: 'أفضل حجم في تمرين',
  since_last_measurement: 'منذ آخر قياس',
  statistics: 'الإحصائيات',
  total_exercises: 'إجمالي التمارين',
  total_reps: 'إجمالي التكرارات',
  total_series: 'إجمالي المجموعات',
  total_time_spent_on_gym: 'إجمالي الوقت في الجيم',
  total_volume: 'إجمالي الحجم',
  total_weight: 'إجمالي الوزن',
  total_weight_lifted: 'إجمالي الوزن المرفوع',
  total_weight_lifted_is: 'إجمالي الوزن المرفوع هو',
  weight_left_overview: 'بقي {{value}} لتحقق هدفك!',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    'حجم تدريبك في الشهر الماضي أعلى من الشهر الذي قبله',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    'حجم تدريبك في الشهر الماضي أقل من الشهر الذي قبله',
  your_goal: 'هدفك',
}
