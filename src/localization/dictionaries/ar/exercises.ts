/**
 * Holds the Arabic texts for exercises: their list, details, filters and form. Where a noun
 * follows a number, its form depends on that number: for repetitions, 5 takes "few", 12 takes
 * "many" and 100 takes "other", each with a different ending. Those forms print {{range}} and not
 * the count, so the number shown can be a span. The plural of "exercise" holds the noun alone,
 * without a number. The count of selected filters stands after a colon, which is why its forms are
 * all alike.
 */
export const exercise = {
  add_exercise: 'إضافة تمرين',
  add_exercises_from_logs: 'إضافة تمارين من السجل',
  add_new_exercise: 'إضافة تمرين جديد',
  alternative_exercises: 'التمارين البديلة',
  change_exercise: 'تغيير التمرين',
  current_record: 'الرقم القياسي الحالي',
  delete_exercise: 'حذف التمرين',
  double_counted_volume: 'يُحسب الحجم مضاعفًا',
  edit_exercise: 'تعديل التمرين',
  exercise_is_missing: 'أضف تمرينًا واحدًا على الأقل',
  exercise_list: 'قائمة التمارين',
  exercise_name: 'اسم التمرين',
  exercise_name_in_english: 'اسم التمرين بالإنجليزية',
  exercise_plural: {
    few: 'تمارين',
    one: 'تمرين',
    other: 'تمرين',
    many: 'تمرينًا',
    two: 'تمارين',
    zero: 'تمرين',
  },
  exercises: 'التمارين',
  exercises_visibility: 'ظهور التمارين',
  filter: {
    active_filter: 'الفلاتر المفعّلة',
    count_selected: {
      few: 'المحدد: {{count}}',
      one: 'المحدد: {{count}}',
      other: 'المحدد: {{count}}',
    },
    no_active_filter: 'لا فلاتر مفعّلة',
    select: 'اختيار',
  },
  hide_other_users_exercises: 'إخفاء تمارين الآخرين',
  historical_data: 'البيانات السابقة',
  history: 'السجل',
  library: 'المكتبة',
  muscle_group: 'المجموعة العضلية',
  my_exercise_list: 'تماريني',
  new_exercise: 'تمرين جديد',
  next_rest_time: 'راحة',
  no_exercises: 'بلا تمارين',
  not_found: 'لم يُعثر على التمرين',
  notes: {
    clear_notes_button: 'مسح الملاحظات',
    clear_notes_description: 'هل تريد مسح الملاحظات؟',
  },
  performed_exercises: 'التمارين المنجزة',
  primary_muscle: 'العضلة الرئيسية',
  public_exercise: 'تمرين عام',
  record: 'الرقم القياسي',
  repetitions: 'التكرارات',
  reps: 'تكرار',
  reps_performed: 'التكرارات المنجزة',
  reps_plural: {
    few: '{{range}} تكرارات',
    many: '{{range}} تكرارًا',
    one: '{{range}} تكرار',
    other: '{{range}} تكرار',
  },
  search_exercises: 'ابحث عن تمرين',
  show_exercise: 'عرض التمرين',
  show_exercise_statistics: 'عرض إحصائيات التمرين',
  this_exercise_is_created_by: 'تمرين موثّق من {{name}}.',
  verified_exercise: 'تمرين موثّق',
  vol: 'الحجم',
  volume: 'الحجم',
  weight: 'الوزن',
  weight_lifted: 'الوزن المرفوع',
  weight_type: 'نوع الوزن',
}

/**
 * Only the form for one use is a sentence of its own, "used once", without a number. The others
 * put the count after a colon, where no noun has to agree with it.
 */
export const exercise_details = {
  secondary_muscles: 'العضلات الثانوية',
  trenvo_library: 'من مكتبة تمارين Trenvo™',
  used_times: {
    few: 'عدد مرات الاستخدام: {{count}}',
    one: 'استُخدم مرة واحدة',
    other: 'عدد مرات الاستخدام: {{count}}',
  },
}

/**
 * The tab and the header have the same word for filters but separate keys, so either can change
 * alone. The text for the subgroup means "within each group", and names an order inside groups
 * rather than one of the whole list.
 */
export const exercise_filters = {
  alphabetically: 'أبجديًا',
  by_body_part: 'حسب جزء الجسم',
  by_popularity: 'الأكثر شيوعًا',
  by_weight_type: 'حسب نوع الوزن',
  filter_tab: 'الفلاتر',
  header: 'الفلاتر',
  remove_filters: 'إزالة الفلاتر',
  sorter_tab: 'الترتيب',
  subgroup: 'داخل كل مجموعة',
}

/**
 * The keys under measure_unit are identifiers of units, quoted where they contain a hyphen, and
 * must not be translated. The footers explain sums: with the factor 0.7, a body weight of 80 kg
 * counts as 56 kg, and 10 repetitions of 20 kg with one arm count as 400 kg instead of 200. The
 * 0.7 is an example for push-ups, written into the text.
 */
export const exercise_form = {
  bodyweight_involved: 'يُحتسب وزن الجسم',
  bodyweight_involved_footer:
    'يُضرب وزن جسمك في معامل ثابت. في تمرين الضغط مثلًا ترفع نحو 70% من وزن جسمك، فيكون المعامل 0.7',
  copy_from_another_exercise: 'نسخ من تمرين آخر',
  description: 'الوصف',
  double_volume: 'حجم مضاعف',
  double_volume_footer: 'يُحسب الحجم مرتين في تمارين الذراع الواحدة أو الساق الواحدة.',
  locked_footer:
    'يتدرّب آخرون بهذا التمرين بالفعل، لذلك لم يعد بالإمكان تغيير اسمه أو نوع وزنه أو وحدة قياسه.',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'شريط مقاومة، تكرارات',
    },
    reps: {
      description: 'تمارين الثبات، والإطالة الحركية، وتمارين البطن',
      short_description: 'تكرارات',
    },
    time: {
      description: 'تمارين بالوقت، مثل الإطالة الثابتة والإحماء',
      short_description: 'وقت',
    },
    'weight-reps': {
      description: 'التمارين المعتادة، مثل ضغط الصدر والتجديف بالدمبل',
      short_description: 'وزن، تكرارات',
    },
    'weight-time': {
      description: 'تمارين الثبات، مثل البلانك والتاباتا',
      short_description: 'وزن، وقت',
    },
  },
  muscle_groups: 'المجموعات العضلية',
  // The mark keeps the text running from right to left although it begins with a Latin name.
  public_exercise_footer:
    '\u200fTrenvo قد يعدّل التمارين العامة إذا احتاجت إلى تصحيح، ويحذفها إذا كانت موجودة من قبل.',
  public_exercise_require_additional_translation: 'التمرين العام يحتاج إلى ترجمة إضافية',
  unit_of_measure: 'وحدة القياس',
  validation: {
    body_part: 'اختر مجموعة عضلية واحدة على الأقل',
    measure_unit: 'اختر وحدة القياس',
    name: 'أدخل اسم التمرين',
    save_unexpected_error: 'تعذّر حفظ التمرين بسبب خطأ غير متوقع',
    secondary_language: 'أضف ترجمة للتمرين',
    weight_type: 'اختر نوع الوزن',
  },
}

/**
 * Arabic has a form of the noun that itself means two, so "two" carries no number, and neither
 * does "one". 5 exercises take "few" with the plural, 11 take "many" and 100 take "other", all
 * three with the count. Zero reads like one, so the label stays a plain "add exercise" while the
 * count is 0.
 */
export const exercise_list = {
  add_exercises: {
    few: 'إضافة {{count}} تمارين',
    one: 'إضافة تمرين',
    other: 'إضافة {{count}} تمرين',
    two: 'إضافة تمرينين',
    many: 'إضافة {{count}} تمرينًا',
    zero: 'إضافة تمرين',
  },
}
