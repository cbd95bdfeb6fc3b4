/**
 * Holds the Arabic texts of two generators, one for a mesocycle and one for a single workout. The
 * legend nests three periods: a week's microcycle, a mesocycle of two to six weeks, and a
 * macrocycle of 6 to 12 months made of several mesocycles. The choice of units therefore speaks of
 * the microcycle, and the choice of weeks of the mesocycle. The capitalized keys under header are
 * identifiers of kinds of sets and stay as they are. A changed template can be updated or saved as
 * a new one, and each outcome has its own toast. The plural of "unit" is a bare noun without its
 * number.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: 'إعداد الدورة المتوسطة',
  },
  define_microcycle: {
    description: 'أضف تمارين إلى كل وحدة في أسبوعك التدريبي.',
    title: 'إعداد الدورة الصغرى',
  },
  enter_template_name: 'أدخل اسم القالب',
  header: {
    DROPSET: 'دروب سيت',
    MYO_REPS: 'مايو ريبس',
    NORMAL: 'مجموعات أساسية',
    WARM_UP: 'مجموعات إحماء',
  },
  legend: {
    macrocycle: {
      description:
        'الدورة الكبرى هي أطول فترة تدريبية، وتتكون من عدة دورات متوسطة وتستمر عادةً من 6 إلى 12 شهرًا.',
      title: 'الدورة الكبرى',
    },
    mesocycle: {
      description: 'الدورة المتوسطة فترة تدريبية تستمر عادةً من أسبوعين إلى 6 أسابيع.',
      title: 'الدورة المتوسطة',
    },
    microcycle: {
      description: 'الدورة الصغرى هي أقصر فترة تدريبية، ومدتها أسبوع واحد.',
      title: 'الدورة الصغرى',
    },
  },
  load_workout_parameters: 'تحميل معايير التدريب',
  merge_sets: 'دمج المجموعات',
  microcycle_template_changed:
    'عدّلت قالب الدورة الصغرى «{{name}}». هل تريد تحديث القالب أم حفظ التغييرات كقالب جديد؟',
  save_as_template_button: 'حفظ كقالب',
  save_as_template_description: 'هل تريد حفظ هذه الدورة الصغرى كقالب؟',
  select_number_of_units: {
    footer: 'كم وحدة تدريب تريد في الدورة الصغرى؟',
    header_title: 'اختر عدد الوحدات',
    title: 'عدد الوحدات',
  },
  select_number_of_weeks: {
    footer: 'كم أسبوعًا تريد في الدورة المتوسطة؟',
    header_title: 'اختر عدد الأسابيع',
    title: 'عدد الأسابيع',
  },
  select_parameters_template: 'اختيار قالب المعايير',
  select_unit: 'اختيار وحدة',
  split_sets: 'تقسيم المجموعات',
  tab_bar: {
    hide_exercise_illustrations: 'إخفاء رسوم التمارين',
    rest_time_field_options: 'خيارات حقل الراحة',
    save_as_template: 'حفظ كقالب',
    sets_field_options: 'خيارات حقل المجموعات',
    show_exercise_illustrations: 'إظهار رسوم التمارين',
    switch_to_keyboard: 'التبديل إلى لوحة المفاتيح',
    switch_to_segmented_control: 'التبديل إلى الأزرار',
    switch_to_spinner: 'التبديل إلى العجلة',
    switch_to_text_field: 'التبديل إلى حقل نصي',
    template_saved_toast: 'حُفظ القالب!',
    template_updated_toast: 'حُدّث القالب!',
  },
  template: 'القالب',
  title: 'مولّد الدورة المتوسطة',
  unit: 'وحدة',
  unit_name: 'اسم الوحدة',
  unit_plural: {
    few: 'وحدات',
    many: 'وحدة',
    one: 'وحدة',
    other: 'وحدة',
  },
  workout_parameters: 'معايير التدريب',
}

/**
 * The advice is a list without keys, so its order is part of the text: compound exercises come
 * first, then progress, accessories and balance. The sets and repetitions of the workout types are
 * words, not placeholders, and do not follow numbers kept elsewhere. They describe what is usual,
 * and their ranges touch: 3 sets of 10 fit hypertrophy alone, while 3 sets of 12 fit both
 * hypertrophy and endurance. 5 sets of 5 fit strength, since power stops at 3 repetitions. A
 * change to one range should be compared with its neighbours, so that the descriptions still tell
 * the types apart.
 */
export const workout_generator = {
  accessory_exercises: 'التمارين المساعدة',
  accessory_exercises_subtitle: 'تمارين أصغر تكمّل تدريبك.',
  add_accessory_exercises: 'إضافة تمارين مساعدة',
  add_main_exercises: 'إضافة تمارين رئيسية',
  find_out_more_modal: {
    content: [
      {
        description:
          'ابدأ بالقرفصاء والرفعة الميتة والضغط والتجديف وأنت في كامل نشاطك. هذه التمارين تشغّل عدة عضلات معًا وترفع فيها أثقل الأوزان.',
        title: 'ابدأ بالتمارين المركبة',
      },
      {
        description:
          'زد قليلًا من الوزن أو تكرارًا واحدًا في تمارينك الرئيسية كلما استطعت. الخطوات الصغيرة على مدى أسابيع هي ما يبني القوة.',
        title: 'تدرّج في الأساسيات',
      },
      {
        description:
          'استخدم تمارين أخف للعضلات التي لا تصل إليها التمارين الرئيسية، أو لتلك التي تريد إبرازها.',
        title: 'أضف تمارين مساعدة',
      },
      {
        description:
          'وزّع مجموعاتك على كل العضلات خلال الأسبوع، ودرّب ظهرك بالجدية نفسها التي تدرّب بها صدرك.',
        title: 'حافظ على توازن عضلاتك',
      },
    ],
    footnote:
      'عدّل أي خطة بما يناسب مستواك وأهدافك وصحتك. وإن لم تكن متأكدًا، فاستشر مدربًا أو طبيبًا.',
    title: 'كيف تخطط لتدريبك 🧠📝',
  },
  generated_workout: 'التدريب المولّد',
  include_warm_ups: 'إضافة مجموعات إحماء',
  main_exercises: 'التمارين الرئيسية',
  main_exercises_subtitle: 'التمارين الكبيرة التي يقوم عليها تدريبك.',
  select_number_of_series_for_each_exercise: 'اختر عدد المجموعات لكل تمرين',
  select_workout_type: 'اختر نوع التدريب',
  warm_up_series: 'مجموعات الإحماء',
  workout_types: {
    endurance: {
      description: 'لتواصل مدة أطول. عادةً 2 إلى 3 مجموعات من 12 إلى 20 تكرارًا بأوزان خفيفة.',
      title: 'التحمل 🏃‍♂️',
    },
    hypertrophy: {
      description: 'لبناء العضلات. عادةً 3 إلى 4 مجموعات من 8 إلى 12 تكرارًا بأوزان متوسطة.',
      title: 'التضخيم 💪',
    },
    power: {
      description: 'لرفع الثقيل بسرعة. عادةً 3 إلى 5 مجموعات من تكرار إلى 3 تكرارات مع راحة طويلة.',
      title: 'القوة الانفجارية ⚡',
    },
    strength: {
      description: 'لتصبح أقوى. عادةً 4 إلى 6 مجموعات من 4 إلى 6 تكرارات بأوزان ثقيلة.',
      title: 'القوة 🏋️‍♂️',
    },
  },
}
