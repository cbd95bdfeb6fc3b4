/**
 * Holds the Japanese text for working as a coach: finding and inviting clients, recording their
 * details, assigning plans, and moving an account to the coach type. The keys say pupil, but the
 * wording shown is クライアント throughout, and new strings should follow it. The texts also state rules
 * that users rely on. Client details can be edited by the coach only until the client registers,
 * deleting a client also deletes their plans, and a plan assigned to several clients without
 * copying is shared, so one edit reaches all of them.
 */
export const coach = {
  calendar: 'カレンダー',
  do_you_want_to_migrate_account_to_coach: 'コーチアカウントに切り替えますか？',
  find_coach: 'コーチを探す',
  invitation: {
    account_already_invited: 'このアカウントは招待済みです',
    account_with_email_exists_sent_invitation:
      'このメールアドレスのアカウントはすでにあります。招待を送信しました。',
    generate_register_link: '登録リンクを作成',
    invitation_body:
      '{{pupilName}}さん\n\n下のリンクからアカウントを作成すると、私がつけているトレーニング記録を見られます。Trenvoアプリなら、プランやレポート、成長をいつでも確認できます。\n\nよろしくお願いします。\n{{coachName}}',
    invitation_subject: 'コーチングへの招待',
    no_longer_valid: 'この招待はもう無効です。コーチに新しい招待を頼んでください。',
    send_invitation: '招待を送る',
    user_already_invited: 'このユーザーは招待済みです',
  },
  invitation_footer_description:
    '招待を承認すると、{{coachName}}さんはあなたにプランを送ったり進捗を確認したりでき、サイズ、体重、プロフィールなどのデータを見られるようになります。',
  invitation_title: '{{coachName}}さんからコーチングの招待が届きました',
  new_pupil: {
    additional_information: 'その他の情報',
    birth_date: '生年月日',
    contact_date: '連絡日',
    display_name: '表示名',
    email: 'メール',
    full_name: '氏名',
    height: '身長',
    injuries_and_posture_defects: 'ケガ・姿勢の問題',
    invitation_date: '招待日',
    notes: 'メモ',
    payment_date: '支払日',
    phone_number: '電話番号',
    plan: 'プラン',
    price: '料金',
    pupil_details: 'クライアント情報',
    pupil_details_edit_footer:
      'クライアント情報は本人が登録するまで編集できます。登録後は本人が変更します。',
    pupil_name: 'クライアント名',
    training_days_per_week: '週のトレーニング日数',
  },
  plan: {
    already_assigned: {
      description: 'このプランは割り当て済みです。別のプランを選んでください。',
      title: '割り当て済みのプラン',
    },
    assign_plan: 'プランを割り当て',
    assign_workout_plan: 'プランを割り当てる',
    copy_plan_explainer:
      'コピーを作成すると、元のプランはそのまま残ります。クライアントにはコピーが割り当てられるので、元のプランに影響を与えずに編集できます。\n\nコピーせずに同じプランを複数のクライアントに割り当てると、変更が全員に反映されるため、おすすめしません。',
    make_a_copy: 'コピーを作成',
    notes_for_pupil: 'クライアントへのメモ',
    unpin_plan: '割り当てを解除',
  },
  plans: 'プラン',
  pupils: {
    add_first_pupil_description: '+ をタップして最初のクライアントを追加しましょう',
    add_pupil: 'クライアントを追加',
    advancement_level: 'レベル',
    archive_pupil_description: 'このクライアントをアーカイブしますか？',
    archive_pupil_title: 'クライアントをアーカイブ',
    create_new_pupil: 'クライアントを新規作成',
    delete_pupil_description:
      'クライアントを削除すると、そのプランや関連する情報もすべて削除されます。',
    delete_pupil_title: 'このクライアントを削除しますか？',
    find_on_trenvo: 'Trenvoで探す',
    header: 'クライアント',
    invite: 'クライアントを{{appName}}に招待',
    invited_at: '招待日',
    last_workout: '最後のワークアウト',
    new_pupil: '新規クライアント',
    no_pupils: 'クライアントはいません',
    rejected: '招待が辞退されました',
    send_invitation_description: 'クライアントに招待を送りますか？',
    unregistered: '未登録',
    waiting_for_acceptance: '承認待ち',
  },
  search_pupil: 'クライアントを検索',
  search_pupil_placeholder: 'メール、氏名、ユーザー名',
  switch_to_coach_to_start_pupil_workout:
    'クライアントのワークアウトを始めるには{{appName}}に切り替えてください。',
  switch_to_trainer_account_type: 'コーチアカウントに切り替え',
  workout_plans: 'トレーニングプラン',
}

/**
 * sections is an array, so its entries are reached by position and their order carries meaning for
 * whoever lists them. Each entry needs both a title and a description. The feedback message tells
 * coaches that the feature is still in beta, so it has to be reworded when that stops being true.
 */
export const coach_migration = {
  error: {
    message: 'コーチアカウントへの変更中にエラーが発生しました。しばらくしてからお試しください。',
    title: '変更エラー',
  },
  feedback: {
    message:
      'コーチ機能はまだベータ版のため、足りないツールや今後変わるツールがあります。日々の指導で役立つ点、使いにくい点を教えてください。ご意見をもとに次の機能を決めますので、いつでもお気軽にどうぞ。',
    title: '改善にご協力ください 🙌',
  },
  intro: {
    description:
      'プロのコーチとして活動を始めましょう。クライアントの管理、プランの作成、進捗の確認まで、いつものアプリひとつでできます。',
  },
  sections: [
    {
      description:
        'クライアントと進捗をまとめて管理。個別のプランを作り、必要に応じて種目を調整し、アプリ内でメッセージも送れます。',
      title: '指導に役立つツール',
    },
    {
      description:
        'あなたの強みを伝えましょう。サービスや教え方、対面かオンラインかを載せてプロフィールを公開すれば、ぴったりのクライアントに見つけてもらえます。',
      title: '選ばれるプロフィール',
    },
  ],
  what_you_need_to_know: '知っておきたいこと',
}

/**
 * Covers both directions of an invitation: one string says that {{userName}} wants to be your
 * coach, the other that they want to be coached by you. Swapping them would reverse the roles.
 * Cancelling (取り消す) is the sender's action and declining (辞退) the recipient's, so the two verbs
 * are not interchangeable.
 */
export const invitation = {
  cancel_invitation: '招待を取り消す',
  cooperation_invitation_sent: 'コーチングの招待を送信しました',
  do_you_want_to_undo_invitation: '招待を取り消しますか？',
  reject_description: '招待を辞退しますか？',
  reject_title: '招待を辞退',
  see_invitation: '招待を見る',
  start_cooperation: 'コーチングを始める',
  username_want_to_be_your_coach: '{{userName}}さんがあなたのコーチを希望しています。',
  username_want_to_be_your_pupil: '{{userName}}さんがあなたの指導を希望しています。',
}

/**
 * The keys say trainer, but the text uses コーチ, the same word as the coach strings above, so users
 * meet a single term.
 */
export const trainer = {
  cooperation: 'コーチング',
  end_cooperation: 'コーチングを終了',
  received_plans: '受け取ったプラン',
  trainers: 'コーチ',
}
