/**
 * Holds the Arabic texts for work between coach and pupil, from the invitation through the pupil's
 * details and plans to the end of the cooperation. The body of the invitation speaks of a link
 * below but has no placeholder for one, so the link has to be added after the text. Some sentences
 * state how the app behaves and must change with it: a coach edits a pupil's details only until
 * the pupil registers, a copied plan leaves the original untouched, and accepting an invitation
 * opens the pupil's progress, measurements and profile to the coach.
 */
export const coach = {
  calendar: 'التقويم',
  do_you_want_to_migrate_account_to_coach: 'هل تريد تحويل حسابك إلى حساب مدرب؟',
  find_coach: 'البحث عن مدرب',
  invitation: {
    account_already_invited: 'سبقت دعوة هذا الحساب',
    account_with_email_exists_sent_invitation: 'يوجد حساب بهذا البريد الإلكتروني. أُرسلت إليه دعوة.',
    generate_register_link: 'إنشاء رابط تسجيل',
    invitation_body:
      'مرحبًا {{pupilName}}،\n\nأنشئ حسابًا من الرابط أدناه لترى السجل الذي أعدّه لك! في تطبيق Trenvo تجد خططك التدريبية وتقاريرك وتقدمك بسهولة.\n\nمع أطيب التحيات،\n{{coachName}}',
    invitation_subject: 'دعوة للتدرّب معي',
    no_longer_valid: 'لم تعد هذه الدعوة صالحة. اطلب من مدربك دعوة جديدة.',
    send_invitation: 'إرسال دعوة',
    user_already_invited: 'سبقت دعوة هذا المستخدم',
  },
  invitation_footer_description:
    'إذا قبلت الدعوة، فسيصبح بإمكان {{coachName}} تعيين خطط تدريب لك ومتابعة تقدمك والاطلاع على بياناتك، مثل قياسات جسمك ووزنك ومعلومات ملفك الشخصي.',
  invitation_title: 'دعوة للتدرّب مع {{coachName}}',
  new_pupil: {
    additional_information: 'معلومات إضافية',
    birth_date: 'تاريخ الميلاد',
    contact_date: 'موعد التواصل',
    display_name: 'الاسم الظاهر',
    email: 'البريد الإلكتروني',
    full_name: 'الاسم الكامل',
    height: 'الطول',
    injuries_and_posture_defects: 'الإصابات ومشكلات القوام',
    invitation_date: 'تاريخ الدعوة',
    notes: 'ملاحظات',
    payment_date: 'تاريخ الدفع',
    phone_number: 'رقم الهاتف',
    plan: 'الخطة',
    price: 'السعر',
    pupil_details: 'بيانات المتدرب',
    pupil_details_edit_footer:
      'يمكنك تعديل بيانات المتدرب إلى أن يسجّل حسابه. بعد ذلك يعدّلها هو بنفسه.',
    pupil_name: 'اسم المتدرب',
    training_days_per_week: 'أيام التدريب في الأسبوع',
  },
  plan: {
    already_assigned: {
      description: 'هذه الخطة معيّنة بالفعل. اختر خطة أخرى للمتدرب.',
      title: 'الخطة معيّنة من قبل',
    },
    assign_plan: 'تعيين خطة',
    assign_workout_plan: 'تعيين خطة تدريب',
    copy_plan_explainer:
      'إذا أنشأت نسخة من الخطة، تبقى الخطة الأصلية كما هي. تُعيَّن النسخة للمتدرب، ويمكنك تعديلها دون أن تتأثر الخطة الأصلية.\n\nلا ننصح بتعيين الخطة الأصلية لأكثر من متدرب دون نسخها، لأن أي تغيير فيها يشمل كل من عُيّنت لهم.',
    make_a_copy: 'إنشاء نسخة',
    notes_for_pupil: 'ملاحظات للمتدرب',
    unpin_plan: 'إلغاء تعيين الخطة',
  },
  plans: 'الخطط',
  pupils: {
    add_first_pupil_description: 'اضغط على + لإضافة أول متدرب',
    add_pupil: 'إضافة متدرب',
    advancement_level: 'المستوى',
    archive_pupil_description: 'هل تريد أرشفة المتدرب؟',
    archive_pupil_title: 'أرشفة المتدرب',
    create_new_pupil: 'إنشاء متدرب جديد',
    delete_pupil_description: 'ستُحذف معه خطط التدريب المعيّنة له وكل المعلومات المتعلقة به.',
    delete_pupil_title: 'هل تريد حذف المتدرب؟',
    find_on_trenvo: 'البحث في Trenvo',
    header: 'المتدربون',
    invite: 'دعوة متدرب إلى {{appName}}',
    invited_at: 'تاريخ الدعوة',
    last_workout: 'آخر تدريب',
    new_pupil: 'متدرب جديد',
    no_pupils: 'لا يوجد متدربون',
    rejected: 'رُفضت الدعوة',
    send_invitation_description: 'هل تريد إرسال دعوة إلى المتدرب؟',
    unregistered: 'غير مسجّل',
    waiting_for_acceptance: 'بانتظار القبول',
  },
  search_pupil: 'البحث عن متدرب',
  search_pupil_placeholder: 'البريد أو الاسم أو اسم المستخدم',
  switch_to_coach_to_start_pupil_workout: 'انتقل إلى {{appName}} لبدء تدريب المتدرب.',
  switch_to_trainer_account_type: 'التحويل إلى حساب مدرب',
  workout_plans: 'خطط التدريب',
}

/**
 * The sections are a list without keys, so an entry is known only by its place: first the tools
 * for the work, then the public profile. Each entry needs both a title and a description. The
 * second one promises that pupils can find the coach, but only on condition that the profile is
 * public.
 */
export const coach_migration = {
  error: {
    message: 'حدث خطأ أثناء التحويل إلى حساب مدرب. حاول مرة أخرى لاحقًا.',
    title: 'تعذّر تحويل الحساب',
  },
  feedback: {
    message:
      'ميزة المدربين ما زالت تجريبية، لذا تنقصها بعض الأدوات وستتغير أخرى. أخبرنا بما يساعدك في عملك اليومي مع متدربيك وما يعيقك. رأيك يحدد الأدوات التي نبنيها بعد ذلك، فراسلنا متى شئت.',
    title: 'ساعدنا على تحسينها 🙌',
  },
  intro: {
    description:
      'ابدأ العمل كمدرب محترف على منصتنا. اعتنِ بمتدربيك وأعدّ خططهم وتابع تقدمهم، كل ذلك في التطبيق الذي تتدرب به كل يوم.',
  },
  sections: [
    {
      description:
        'أدر متدربيك وتابع تقدمهم من مكان واحد. اكتب خططًا فردية، وعدّل التمارين كلما لزم الأمر، وراسل متدربيك من داخل التطبيق.',
      title: 'أدوات لعملك',
    },
    {
      description:
        'أظهر ما يميزك. أضف خدماتك واشرح أسلوبك في التدريب واختر العمل حضوريًا أو عن بُعد أو كليهما. وإذا كان ملفك الشخصي عامًا، فسيجدك المتدربون المناسبون.',
      title: 'ملف شخصي يجذب المتدربين',
    },
  ],
  what_you_need_to_know: 'ماذا تحتاج أن تعرف؟',
}

/**
 * Two pairs here are easily confused. Cancelling is for the one who sent the invitation and wants
 * it back, while rejecting is for the one who received it. Of the last two sentences, the first
 * tells a pupil that {{userName}} wants to be their coach, and the second tells a coach that
 * {{userName}} wants to train with them, so swapping the keys would reverse the roles.
 */
export const invitation = {
  cancel_invitation: 'سحب الدعوة',
  cooperation_invitation_sent: 'أُرسلت دعوة التعاون',
  do_you_want_to_undo_invitation: 'هل تريد سحب الدعوة؟',
  reject_description: 'هل تريد رفض الدعوة؟',
  reject_title: 'رفض الدعوة',
  see_invitation: 'عرض الدعوة',
  start_cooperation: 'بدء التعاون',
  username_want_to_be_your_coach: 'يريد {{userName}} أن يكون مدربك.',
  username_want_to_be_your_pupil: 'يريد {{userName}} أن يتدرب معك.',
}

/**
 * These labels belong to a cooperation that already exists; the texts that lead up to it are in
 * the invitation group.
 */
export const trainer = {
  cooperation: 'التعاون',
  end_cooperation: 'إنهاء التعاون',
  received_plans: 'الخطط المستلمة',
  trainers: 'المدربون',
}
