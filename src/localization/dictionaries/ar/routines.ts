/**
 * Gives the Arabic labels for saved routines and the folders that group them. The strings are
 * fixed, without placeholders, so names and numbers have to be shown beside them and not inside
 * them.
 */
export const folder = {
  add_a_new_routine: 'إضافة روتين جديد',
  create_new_folder: 'إنشاء مجلد جديد',
  delete_folder: 'حذف المجلد',
  duplicate_folder: 'نسخ المجلد',
  empty_folder: 'مجلد فارغ',
  enter_folder_name: 'أدخل اسم المجلد',
  folder: 'المجلد',
  move_to_folder: 'نقل إلى مجلد',
  new_folder_name: 'اسم المجلد الجديد',
  no_folder: 'بلا مجلد',
  rename_folder: 'إعادة تسمية المجلد',
  select_folder: 'اختيار مجلد',
}

export const new_routine = {
  name_is_missing: 'أدخل اسمًا',
}

/**
 * The errors pair explains a rule: workouts logged with a routine have to be deleted before the
 * routine itself. edit_routine and edit_routine_title hold the same words under two keys, so
 * either can be reworded alone. sum_of_records reads as the number of records, so it labels a
 * count.
 */
export const routine = {
  create_routine: 'إنشاء روتين',
  delete_routine: 'حذف الروتين',
  discard_routine: 'تجاهل الروتين',
  edit_routine: 'تعديل الروتين',
  edit_routine_title: 'تعديل الروتين',
  errors: {
    routine_includes_workouts_message: 'احذف أولًا التدريبات المسجّلة بهذا الروتين.',
    routine_includes_workouts_title: 'لهذا الروتين تدريبات مسجّلة',
  },
  go_to_routine: 'الانتقال إلى الروتين',
  last_updated: 'آخر تحديث',
  new_routine: 'روتين جديد',
  no_routines: 'لا توجد روتينات',
  no_routines_description: 'أضف أول روتين لك لتبدأ تدريباتك أسرع!',
  return_to_routine: 'العودة إلى الروتين',
  routine: 'روتين',
  routine_cannot_be_modified: 'لا يمكن تعديل هذا الروتين',
  routine_history: 'سجل الروتين',
  routine_name: 'اسم الروتين',
  routine_volume: 'حجم الروتين',
  routines: 'الروتينات',
  save_as_routine: 'حفظ كروتين',
  select_routine: 'اختيار روتين',
  share_routine: 'مشاركة الروتين',
  show_history: 'عرض السجل',
  start_routine: 'بدء الروتين',
  start_this_routine: 'بدء هذا الروتين',
  sum_of_records: 'عدد الأرقام القياسية',
}
