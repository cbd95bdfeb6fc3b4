/**
 * Supplies the Arabic texts for starting, sharing, submitting and viewing a workout, as plain
 * objects without logic. The member names are the lookup keys and have to match the English
 * dictionary, so only the values may be reworded. Parts in double braces are filled in later and
 * must keep their exact spelling.
 */
export const new_workout_sheet = {
  generate_schema: 'إنشاء تلقائي',
  generate_schema_desc:
    'اختر هدفك وتمارينك، واحصل بسرعة على نموذج تدريب أساسي. ثم عدّله كما يناسبك لتبني الخطة المثالية',
  new_workout: 'تدريب جديد',
  new_workout_footer: 'كوّن تدريبك باختيار التمارين واحدًا واحدًا.',
  repeat_workout: 'إعادة تدريب',
  repeat_workout_desc: 'أعد تدريبًا من السجل',
  repeat_workout_from_routine: 'بدء تدريب من روتين',
}

/**
 * The last text stops after "using", so it only reads as a full sentence when a name is put behind
 * it.
 */
export const share_workout = {
  copy_to_clipboard: 'نسخ إلى الحافظة',
  full_screen: 'ملء الشاشة',
  no_images_to_share: 'لا توجد صور للمشاركة',
  other_share_options: 'خيارات مشاركة أخرى',
  preview: 'معاينة',
  select_content: 'اختيار المحتوى',
  share_snapchat: 'مشاركة على Snapchat',
  workout_copied_to_clipboard_message: 'نُسخ التدريب إلى الحافظة. الصقه تحت المنشور أو في الرسالة.',
  workout_created_with: 'سُجّل هذا التدريب باستخدام',
}

/**
 * Arabic picks the noun form by number, which is why routine_diff holds more forms than English
 * needs: 1 gives "تمرين واحد" and 2 gives "تمرينان", both without a digit, 5 gives "5 تمارين", 11
 * gives "11 تمرينًا" and 100 gives "100 تمرين". The word for set is spelled alike after 11 and
 * after 100, so a separate form for many would add nothing there.
 */
export const submit_workout = {
  all_workout_incorrect: 'لا توجد بيانات',
  all_workout_incorrect_description: 'أكمل المجموعات الناقصة',
  clone_featured_routine_message:
    'أنشئ نسختك الخاصة من هذا الروتين لتتابع تقدمك بدقة. هكذا يمكنك تعديله كما تشاء ومراقبة تحسنك مع الوقت.',
  clone_this_routine: 'إنشاء نسخة من الروتين',
  complete: 'العودة إلى المجموعات',
  complete_missing_sets: 'أكمل المجموعات الناقصة',
  create_new_routine: 'إنشاء روتين جديد',
  create_new_routine_for_workout_description:
    'يمكنك إنشاء روتين جديد من تدريبك الحالي لتتابع إنجازاتك بسهولة.',
  discard_invalid_sets: 'حذف المجموعات الناقصة',
  enter_name_for_routine: 'أدخل اسم الروتين',
  have_note_completed_all_series: 'لم تكمل كل المجموعات.',
  have_note_completed_all_series_description:
    'هل تريد إكمال البيانات الناقصة، أم إنهاء التدريب وحذف المجموعات غير المكتملة؟',
  missing_sets_description: 'لديك مجموعات فارغة. هل تريد إنهاء التدريب وحذفها؟',
  name_cannot_be_empty: 'لا يمكن ترك الاسم فارغًا',
  new_routine_will_be_created: 'سيُنشأ روتين جديد',
  number_of_exercises: 'عدد التمارين',
  routine_diff: {
    added: 'إضافة:',
    exercise: {
      few: '{{count}} تمارين',
      one: 'تمرين واحد',
      other: '{{count}} تمرين',
      two: 'تمرينان',
      many: '{{count}} تمرينًا',
    },
    removed: 'حذف:',
    reordered_exercises: 'تغيير ترتيب التمارين',
    set: {
      few: '{{count}} مجموعات',
      one: 'مجموعة واحدة',
      other: '{{count}} مجموعة',
      two: 'مجموعتان',
    },
  },
  routine_has_been_modified: 'عدّلت الروتين',
  routine_modified_description_1:
    'إضافة تمارين إلى الروتين الحالي أو حذفها منه يخلّ بدقة مخططات الحجم.',
  routine_modified_description_2: 'أنشئ روتينًا جديدًا لتواصل متابعة إنجازاتك.',
  select_photo: 'اختيار صورة',
  share_workout_on_trenvo: 'مشاركة التدريب على Trenvo',
  update_results: 'تحديث كل النتائج',
  update_results_description:
    'يحدّث في الروتين أوقات الراحة والتكرارات والأوزان والمجموعات المضافة أو المحذوفة وفق تدريبك الحالي',
  workout_cant_be_longer: 'لا يمكن أن تزيد مدة التدريب عن {{hours}} ساعة.',
  workout_name_is_required: 'اسم التدريب مطلوب',
}

export const workout_details = {
  achievements: 'الإنجازات',
  header: 'تفاصيل التدريب',
  not_found: 'لم يُعثر على التدريب',
  show_summary: 'عرض الملخص',
}
