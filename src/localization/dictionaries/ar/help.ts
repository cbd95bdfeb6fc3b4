/**
 * Supplies the Arabic wording for an empty or restricted photo gallery, the help and error-report
 * screens, and the information links. Nothing here runs: a reader picks a string by its key path,
 * so the keys are the contract, while the values can be reworded without touching other code. None
 * of these strings has a placeholder, so they can be shown as they stand.
 */
export const camera_roll = {
  empty_gallery: 'لا توجد صور أو مقاطع فيديو',
  limited_access: 'لا يرى Trenvo إلا الصور ومقاطع الفيديو التي اخترتها.',
}

/**
 * describe_error ends with a colon and comments_error stands in brackets because both are prompts
 * around text the user writes; keep that punctuation when rewording.
 */
export const help = {
  about_description:
    'تطبيق Trenvo سجل تدريب لمن يريد أن يزداد قوة وأن يرى ذلك بالأرقام. مع Trenvo تسجّل تدريباتك في ثوانٍ، وتتبع خطط التدريب، وتراقب وزنك وقياسات جسمك، وتشارك تقدمك مع أصدقائك أو مدربك. نحن أيضًا نرفع الأثقال، لذلك نبني Trenvo كما نحب أن نستخدمه، ونقرأ كل رسالة ترسلها إلينا.',
  account_issue: 'مشكلة في الحساب',
  application_error: 'خطأ في التطبيق',
  bug_report: 'الإبلاغ عن خطأ',
  comments_error: '(اكتب تعليقاتك هنا)',
  contact: 'تواصل معنا',
  describe_error: 'صف لنا ما كنت تفعله عندما حدث الخطأ:',
  drop_five_star: 'امنحنا خمس نجوم',
  error_on_screen: 'خطأ في الشاشة',
  header: 'المساعدة',
  other: 'الدعم / أخرى',
  recalculate_records: 'إعادة حساب الأرقام القياسية',
  share_app_with_friends: 'شارك التطبيق مع أصدقائك',
  share_qr_code_of_app: 'شارك رمز QR للتطبيق',
  show_your_support: 'أظهر دعمك',
  stack_trace: 'تتبع الخطأ',
  still_need_help: 'ما زلت تحتاج إلى المساعدة؟',
  support: 'الدعم',
  translation_issue: 'مشكلة في الترجمة',
  troubleshooting: 'حل المشكلات',
  tutorial: {
    play_workout_plan_creator_tutorial: 'تشغيل شرح محرر الخطط',
    play_workout_tracker_tutorial: 'تشغيل شرح تسجيل التدريب',
    tutorials: 'الشروحات',
  },
  version: 'الإصدار',
}

/**
 * Latin names such as TestFlight sit inside right-to-left text in logical order; the display
 * reorders them, so don't rearrange them by hand.
 */
export const information = {
  about_trenvo: 'عن Trenvo',
  have_an_idea_share_it: 'فكرة جديدة',
  header: 'معلومات',
  join_test_flight: 'انضم إلى Trenvo على TestFlight',
  open_source_libraries: 'المكتبات مفتوحة المصدر',
  privacy_policy: 'سياسة الخصوصية',
  terms_of_service: 'شروط الخدمة',
}
