/**
 * Holds the Arabic text for signing in and for the questions of the first setup. Three strings
 * receive a value when shown: username, provider and count; the name between the braces has to
 * stay exactly as it is, because values are matched to it by name. The carousel slides use the
 * keys 1 to 4, which JavaScript enumerates in ascending order however they are written, so
 * changing the slide order means swapping the texts and not moving the blocks.
 * by_signing_up_you_agree_to_our stops in mid-sentence, so the names of the accepted documents
 * have to follow it.
 */
export const auth = {
  auth_apple_failed: 'تعذّر تسجيل الدخول بحساب Apple. حاول مرة أخرى.',
  auth_complete_registration_subtitle: 'اختر طريقة تسجيل الدخول لإكمال إنشاء حسابك',
  auth_error_title: 'خطأ في تسجيل الدخول',
  auth_google_failed: 'تعذّر تسجيل الدخول بحساب Google. حاول مرة أخرى.',
  by_signing_up_you_agree_to_our: 'بالتسجيل، أنت توافق على',
  carousel: {
    '1': {
      description:
        'ابنِ خطتك أسبوعًا بعد أسبوع، وحدد لكل تمرين مجموعاته وتكراراته وإيقاعه وراحته. يخبرك Trenvo بما يأتي بعد ذلك، لتركز أنت على رفع الحديد.',
      title: 'خطّط لكل أسبوع تدريب',
    },
    '2': {
      description:
        'يحوّل Trenvo كل تدريب إلى مخططات واضحة لحجم تدريبك وأرقامك القياسية وقياسات جسمك. فتعرف دائمًا ما ينفعك ومتى تزيد الجهد.',
      title: 'شاهد تقدمك يومًا بعد يوم',
    },
    '3': {
      description:
        'سجّل مجموعاتك في ثوانٍ ونتائجك السابقة أمام عينيك. يقترح Trenvo وزنك التالي ويضبط وقت راحتك ويحتفل معك بكل رقم قياسي.',
      title: 'ارفع أوزانك بثقة أكبر',
    },
    '4': {
      description:
        'يحفظ Trenvo تدريباتك وروتيناتك وخططك في مكان واحد، حتى دون إنترنت. سجّل الدخول وابدأ تدريبًا ودوّن مجموعتك الأولى اليوم.',
      title: 'ابدأ سجل تدريبك اليوم',
    },
  },
  have_an_account: 'لديك حساب؟',
  hero_v3: 'سجل تدريب لمن يتدرب بجدية.',
  hi: 'مرحبًا {{username}}!',
  login: 'تسجيل الدخول',
  sign_up_with: 'الدخول بحساب {{provider}}',
  try_for_free: 'جرّبه مجانًا',
  user_not_found: {
    create_account: 'إنشاء حساب',
    description: 'لم نجد حسابًا مرتبطًا بهذا البريد الإلكتروني. هل تريد إنشاء حساب جديد؟',
    title: 'لم يُعثر على الحساب',
  },
}

/**
 * enter_your_full_name really asks for the user name, the same term that
 * nickname_min_characters_message uses. That message has one fixed noun form, which Arabic pairs
 * with 3 to 10: a count of 3 reads "not less than 3 characters", while a minimum of 11 or more
 * would need another form.
 */
export const onboarding = {
  apple_health_permission_message: 'اسمح بالوصول إلى Apple Health ليبقى وزن جسمك محدّثًا.',
  enter_your_full_name: 'أدخل اسم المستخدم',
  nickname_min_characters_message: 'يجب ألا يقل اسم المستخدم عن {{count}} أحرف.',
  press_to_start: 'اضغط للبدء',
  select_account_type: 'اختر نوع الحساب',
  select_operating_mode: 'اختر طريقة العمل',
  select_your_gender: 'اختر جنسك',
  set_date_of_birth: 'أدخل تاريخ ميلادك',
  swipe_up_to_learn_more: 'اسحب للأعلى لتعرف المزيد',
  welcome: 'أهلًا بك',
  what_is_your_date_of_birth: 'ما تاريخ ميلادك؟',
  what_is_your_target_weight: 'ما وزنك المستهدف؟',
  what_is_your_weight: 'كم وزنك؟',
  what_services_you_provide: 'ما الخدمات التي تقدمها؟',
  what_workout_type_do_you_prefer: 'ما نوع التدريب الذي تفضله؟',
  whats_your_advancement_level: 'ما مستواك؟',
  whats_your_current_gym_goal: 'ما هدفك الحالي في الجيم؟',
  your_journey_begins_now: 'رحلتك تبدأ الآن',
}
