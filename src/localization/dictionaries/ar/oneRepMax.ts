/**
 * Gives the Arabic text for estimating a one-rep maximum from a set and for testing it by lifting.
 * The disclaimer ties accuracy to the reps: the more repetitions in the set, the rougher the
 * estimate.
 */
export const one_rep_max = {
  average: 'المتوسط',
  calculators: 'الحاسبات',
  disclaimer:
    'نتائج الحاسبة تقريبية، فاتخذها نقطة بداية لمعرفة قوتك. وكلما زاد عدد التكرارات قلّت دقة التقدير.',
  estimate_1rm_from_set: 'تقدير 1RM من مجموعة',
  formula: 'المعادلة',
  one_rep_max: 'أقصى وزن لتكرار واحد',
  one_rep_max_calculator: 'حاسبة 1RM',
}

/**
 * workout_plan_maxes_description asks for best results because plan weights are estimated from
 * them.
 */
export const rep_max_test = {
  footer: 'اختبر أقصى وزن يمكنك رفعه لتكرار واحد في تمرين تختاره.',
  list_of_suggested_results_description: 'وجدنا نتائج مقترحة من تدريباتك في آخر شهرين.',
  one_rep_max_test_description:
    'يحدد اختبار 1RM أقصى وزن يمكنك رفعه لتكرار واحد في التمرين الذي اخترته.',
  one_rep_max_test_test: 'اختبار 1RM',
  suggestion: 'اقتراح',
  title: 'اختبار أقصى وزن',
  workout_plan_maxes_description:
    'أدخل أفضل نتائجك في التمارين التالية ليقدّر التطبيق الأوزان المناسبة لك في خطة التدريب.',
}
