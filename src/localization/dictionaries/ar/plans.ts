/**
 * Holds the Arabic text for building, starting and following a training plan. A plan contains
 * blocks, a block weeks and a week workouts, and the error texts follow the same nesting, naming
 * the block or week at fault through a placeholder. The two series counters are objects keyed by
 * plural category, since Arabic changes the noun with the number. The category has to come from
 * count, the number of sets, and not from the minutes or reps: reps 8 with count 3 takes few and
 * reads "8 in 3 sets", while one and two express the number in words and leave count out.
 */
export const workout_blocks = {
  add_block: 'إضافة مرحلة',
  add_empty_block: 'إضافة مرحلة فارغة',
  add_empty_week: 'إضافة أسبوع فارغ',
  add_unit: 'إضافة وحدة',
  add_week: 'إضافة أسبوع',
  add_workout: 'إضافة تدريب',
  block: 'مرحلة',
  blocks: 'المراحل',
  copy_another_plan: 'نسخ خطة أخرى',
  copy_from_current_plan: 'نسخ من الخطة الحالية',
  create_mesocycle: 'إنشاء دورة متوسطة',
  create_microcycle: 'إنشاء دورة صغرى',
  description: 'الوصف',
  edit_block_name: 'تعديل اسم المرحلة',
  errors: {
    min_values_higher_than_max_values:
      'في بعض التمارين، الحد الأدنى للتكرارات أو المدة أعلى من الحد الأقصى. راجع تدريباتك وصحّح القيم.',
    missing_blocks: {
      subtitle: 'يبدو أنك لم تضف أي مرحلة إلى خطة التدريب',
      title: 'لا توجد مراحل',
    },
    missing_plan_name: 'أدخل اسم الخطة',
    missing_weeks_in_block: {
      add_weeks: 'إضافة أسابيع',
      remove_empty_block: 'حذف المرحلة الفارغة',
      subtitle: 'لم تضف أي أسبوع إلى «{{blockName}}» بعد.',
      title: 'لا توجد أسابيع',
    },
    missing_workouts_in_week: {
      remove_empty_week: 'حذف الأسبوع الفارغ',
      subtitle: 'لم تضف أي تدريب إلى «{{weekName}}» بعد.',
      title: 'لا توجد وحدات تدريب',
    },
  },
  microcycle_generator: 'مولّد الدورة الصغرى',
  move_weeks: 'نقل الأسابيع',
  move_weeks_from_block: 'نقل أسابيع من المرحلة {{blockSequence}}',
  move_workouts: 'نقل التدريبات',
  move_workouts_from_week: 'نقل تدريبات من الأسبوع {{weekSequence}}',
  number_minutes_in_number_series: {
    few: '{{minutesCount}} د في {{count}} مجموعات',
    one: '{{minutesCount}} د في مجموعة واحدة',
    other: '{{minutesCount}} د في {{count}} مجموعة',
    two: '{{minutesCount}} د في مجموعتين',
  },
  number_reps_in_number_series: {
    few: '{{reps}} في {{count}} مجموعات',
    one: '{{reps}} في مجموعة واحدة',
    other: '{{reps}} في {{count}} مجموعة',
    two: '{{reps}} في مجموعتين',
  },
  plan_name: 'اسم الخطة',
  preferred_gender: 'الجنس المفضل',
  remove_week: 'حذف الأسبوع',
  reorder_workouts: 'إعادة ترتيب التدريبات',
  reset_plan_title: 'هل تريد مسح محتوى الخطة؟',
  select_block: 'اختيار مرحلة',
  select_load_indicator: 'اختيار معيار الحمل',
  select_load_indicator_description: 'اختر كيف تحدد الخطة شدة المجموعة.',
  select_week: 'اختيار أسبوع',
  weeks: 'الأسابيع',
  workout_units: 'وحدات التدريب',
}

/**
 * test_workout_description is a single string whose line breaks and bullets form the layout, so
 * the view has to preserve newlines. It lists six warm-up sets, from 10 reps at 40% up to 1 rep at
 * 85%, then three single lifts at 92%, 97% and 100% or more. The percentages refer to the maximum
 * the user expects: for 100 kg the first set is 10 reps with 40 kg and the last warm-up is one rep
 * with 85 kg. The opening sentence states the six and the three in words, so adding or removing a
 * set means changing it too.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'اختر تمارين التدريب الاختباري',
  start_pre_training: 'بدء التدريب الاختباري',
  test_workout_description:
    'ابدأ بست مجموعات تمهيدية للإحماء، ثم أدِّ ثلاث مجموعات أساسية. النسب محسوبة من أقصى وزن تتوقعه.\n\nالمجموعات التمهيدية:\n• 10 تكرارات بنسبة 40%\n• 8 تكرارات بنسبة 50%\n• 5 تكرارات بنسبة 60%\n• 3 تكرارات بنسبة 70%\n• تكراران بنسبة 80%\n• تكرار واحد بنسبة 85%\n\nالمجموعات الأساسية:\n• تكرار واحد بنسبة 92%\n• تكرار واحد بنسبة 97%\n• تكرار واحد بنسبة 100% أو أكثر',
  test_your_maxes: 'اختبر أقصى أوزانك',
  your_maxes: 'أقصى أوزانك',
}

/**
 * A session here is one run through a plan, and the another_session texts state the rule that a
 * new run can't begin while another run of that plan is in progress. The status keys are
 * capitalised, unlike their neighbours, so a status value with the same spelling can index its
 * label directly: Paused gives "temporarily stopped".
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'هل تريد ترك هذه الجولة من الخطة؟',
  abandon_session: 'ترك الجولة',
  another_session_is_active: 'لديك جولة أخرى جارية في هذه الخطة.',
  another_session_is_active_description:
    'لا يمكنك بدء جولة جديدة ما دامت هناك جولة أخرى جارية في الخطة.',
  remove_plan_session: 'حذف الجولة',
  remove_plan_session_title: 'هل تريد حذف هذه الجولة من الخطة؟',
  resume_session: 'متابعة الجولة',
  sessions: 'الجولات',
  status: { Abandoned: 'متروكة', Active: 'نشطة', Completed: 'مكتملة', Paused: 'متوقفة مؤقتًا' },
}

/**
 * requires_intensity_info.content is an array, so it has to be read as a list of objects, and its
 * order is the reading order. Its texts promise that a rep range is calculated for its lower end
 * (8 to 12 uses 8) and that skipping the 1RM test leaves the weights uncalculated. indicator_hint
 * has an entry for ONE_RM alone, so looking up RIR or RPE there gives undefined. changed_elsewhere
 * tells the user that saving again replaces the other edits, and saved_without_photo reports a
 * plan that was kept although its picture failed to upload.
 */
export const workout_plans = {
  copy_from_routine: 'نسخ من روتين',
  copy_from_routine_description: 'انسخ أحد روتيناتك لإنشاء وحدة تدريب جديدة.',
  copy_from_workout_log: 'نسخ من السجل',
  copy_from_workout_log_description: 'انسخ أحد تدريباتك السابقة لإنشاء وحدة تدريب جديدة.',
  create_empty_unit: 'إنشاء وحدة فارغة',
  create_new_plan: 'إنشاء خطة جديدة',
  current_block: 'المرحلة الحالية',
  current_week: 'الأسبوع الحالي',
  discard_changes_title: 'هل تريد الخروج دون حفظ التغييرات في خطة التدريب؟',
  edit_plan: 'تعديل خطة التدريب',
  how_to: {
    section_title: 'كيف تبدأ',
  },
  last_workout_different_alert: {
    continue_with_last_workout: 'المتابعة بآخر تدريب',
    continue_with_plan: 'المتابعة حسب الخطة',
    description:
      'غيّرت تمارين هذا التدريب في المرة السابقة. هل تريد بدء التدريب حسب الخطة أم بتمارين آخر تدريب؟',
    title: 'تغييرات في التدريب',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: 'يُحدَّد الوزن كنسبة من أقصى وزن يمكنك رفعه لتكرار واحد.',
    },
    loss_description: 'لا يمكن تحويل قيم الشدة في هذه الخطة إلى {{indicator}} دون أن يضيع بعضها.',
    subtitle: 'اختر كيف تحدد الخطة شدة المجموعة.',
    title: 'معيار الحمل',
  },
  my_plans: 'خططي',
  new_plan: 'خطة تدريب جديدة',
  new_workout_unit: 'وحدة تدريب جديدة',
  no_folder: 'بلا مجلد',
  no_plans_description: 'ليست لديك خطط تدريب بعد. أنشئ خطتك الأولى أو مجلدًا لحفظ خططك.',
  no_plans_title: 'لا توجد خطط تدريب',
  not_found: 'لم يُعثر على خطة التدريب',
  plan_programming: 'برمجة الخطة',
  plan_started: 'بدأت الخطة',
  program_periodization: 'تقسيم الخطة إلى فترات',
  requires_intensity_info: {
    content: [
      {
        description: 'تحسب الخطة أوزان مجموعاتك من RIR أو RPE أو كنسبة من نتيجتك المرجعية.',
        title: 'حساب الوزن',
      },
      {
        description:
          'إذا كان للمجموعة نطاق تكرارات، مثلًا من 8 إلى 12، يُحسب الوزن للحد الأدنى، أي 8 تكرارات.',
        title: 'نطاق التكرارات',
      },
    ],
    footnote: 'تُؤخذ نتيجتك المرجعية قبل بدء الخطة. إذا تخطيت اختبار 1RM فلن تُحسب الأوزان.',
    title: 'تحسب الخطة الوزن من نتائجك الحالية',
  },
  changed_elsewhere:
    'عُدِّلت هذه الخطة في مكان آخر في هذه الأثناء. احفظ مرة أخرى لاستبدال تلك التعديلات بتعديلاتك.',
  saved_without_photo: 'تم حفظ الخطة، لكن تعذّر رفع صورتها.',
  select_load_indicator: 'اختيار معيار الحمل',
  select_load_indicator_hint: 'يوضح معيار الحمل مدى صعوبة كل مجموعة.',
  select_workout_plan: 'اختيار خطة تدريب',
  start_plan_at_this_workout: 'بدء الخطة من هذا التدريب',
  start_planning: 'ابدأ التخطيط',
  start_planning_description:
    'صمّم خططك بنفسك: انقل خطة مدربك أو ابدأ من الصفر. تابع تقدمك وعدّل تدريباتك لتناسب أهدافك تمامًا.',
  untitled: 'بلا عنوان',
  workout_plan: 'خطة تدريب',
  workout_plans: 'خطط التدريب',
}
