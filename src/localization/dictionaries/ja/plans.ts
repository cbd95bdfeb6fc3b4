/**
 * Holds the Japanese text for building, testing, running and browsing workout plans. A plan
 * contains blocks, a block contains weeks and a week contains workouts, and the errors follow that
 * nesting, with a message for an empty plan, block or week. The range error covers a minimum above
 * its maximum, such as 12 to 8 repetitions. In the series strings {{count}} is the number of sets:
 * 3 with a minutesCount of 10 gives "3セットで10分". {{reps}} has no counter after it, so the value
 * passed in must bring its own.
 */
export const workout_blocks = {
  add_block: 'ブロック追加',
  add_empty_block: '空のブロックを追加',
  add_empty_week: '空の週を追加',
  add_unit: 'トレーニング日を追加',
  add_week: '週を追加',
  add_workout: 'ワークアウトを追加',
  block: 'ブロック',
  blocks: 'ブロック',
  copy_another_plan: '他のプランをコピー',
  copy_from_current_plan: 'このプランからコピー',
  create_mesocycle: 'メゾサイクルを作成',
  create_microcycle: 'ミクロサイクルを作成',
  description: '説明',
  edit_block_name: 'ブロック名を変更',
  errors: {
    min_values_higher_than_max_values:
      '回数や時間の最小値が最大値を超えている種目があります。ワークアウトを確認して修正してください。',
    missing_blocks: {
      subtitle: 'プランにブロックがありません',
      title: 'ブロックがありません',
    },
    missing_plan_name: 'プラン名を入力してください',
    missing_weeks_in_block: {
      add_weeks: '週を追加',
      remove_empty_block: '空のブロックを削除',
      subtitle: 'ブロック「{{blockName}}」に週がありません。',
      title: '週がありません',
    },
    missing_workouts_in_week: {
      remove_empty_week: '空の週を削除',
      subtitle: '週「{{weekName}}」にワークアウトがありません。',
      title: 'トレーニング日がありません',
    },
  },
  microcycle_generator: 'ミクロサイクル作成',
  move_weeks: '週を移動',
  move_weeks_from_block: 'ブロック{{blockSequence}}の週を移動',
  move_workouts: 'ワークアウトを移動',
  move_workouts_from_week: '第{{weekSequence}}週のワークアウトを移動',
  number_minutes_in_number_series: {
    one: '{{count}}セットで{{minutesCount}}分',
    other: '{{count}}セットで{{minutesCount}}分',
  },
  number_reps_in_number_series: {
    one: '{{count}}セットで{{reps}}',
    other: '{{count}}セットで{{reps}}',
  },
  plan_name: 'プラン名',
  preferred_gender: '対象の性別',
  remove_week: '週を削除',
  reorder_workouts: 'ワークアウトを並べ替え',
  reset_plan_title: 'プランの内容をすべて消去しますか？',
  select_block: 'ブロックを選択',
  select_load_indicator: '強度の指標を選択',
  select_load_indicator_description: 'プランでセットの強度をどう表すかを選びます。',
  select_week: '週を選択',
  weeks: '週数',
  workout_units: 'トレーニング日',
}

/**
 * The description spells out the whole test protocol, and its opening counts must match the
 * bullets: 6 warm-up sets and 3 main sets. Percentages refer to the expected maximum, so for 100
 * kg the warm-up climbs from 40 kg to 85 kg and the main sets are 92 kg, 97 kg and at least 100
 * kg.
 */
export const workout_plan_pre_workout = {
  select_exercises_for_pre_workout: 'テストする種目を選択',
  start_pre_training: 'テストを開始',
  test_workout_description:
    'ウォームアップを6セット、続けてメインを3セット行います。割合は予想されるMAXに対するものです。\n\nウォームアップ：\n• 40%で10回\n• 50%で8回\n• 60%で5回\n• 70%で3回\n• 80%で2回\n• 85%で1回\n\nメインセット：\n• 92%で1回\n• 97%で1回\n• 100%以上で1回',
  test_your_maxes: 'MAXを測定',
  your_maxes: 'あなたのMAX',
}

/**
 * The status keys are capitalised, unlike their neighbours, and lookups depend on that exact
 * spelling. Abandoning and removing are separate actions with their own confirmations: 中止 stops a
 * session, 削除 deletes it.
 */
export const workout_plan_session = {
  abandon_plan_session_title: 'このプランのセッションを中止しますか？',
  abandon_session: 'セッションを中止',
  another_session_is_active: '別のセッションが進行中です。',
  another_session_is_active_description:
    '別のセッションが進行中のため、新しいセッションは開始できません。',
  remove_plan_session: 'セッションを削除',
  remove_plan_session_title: 'このプランのセッションを削除しますか？',
  resume_session: 'セッションを再開',
  sessions: 'セッション',
  status: { Abandoned: '中止', Active: '進行中', Completed: '完了', Paused: '一時停止中' },
}

/**
 * The load texts explain how weights are derived: for a range such as 8 to 12 repetitions the
 * lower number, 8, is used, and skipping the 1RM test means that no weights are calculated.
 * indicator_hint has text for ONE_RM alone, so a caller must cope with RIR and RPE having none.
 * loss_description warns that switching the indicator drops intensities that cannot be converted.
 * changed_elsewhere tells the user that saving again replaces the other edit, so it must be shown
 * before that second save.
 */
export const workout_plans = {
  copy_from_routine: 'ルーティンからコピー',
  copy_from_routine_description: 'ルーティンをコピーしてトレーニング日を作成します。',
  copy_from_workout_log: 'ログからコピー',
  copy_from_workout_log_description: '過去のワークアウトをコピーしてトレーニング日を作成します。',
  create_empty_unit: '空のトレーニング日を作成',
  create_new_plan: 'プランを作成',
  current_block: '現在のブロック',
  current_week: '現在の週',
  discard_changes_title: 'プランの変更を破棄しますか？',
  edit_plan: 'プランを編集',
  how_to: {
    section_title: '使い方',
  },
  last_workout_different_alert: {
    continue_with_last_workout: '前回の内容で始める',
    continue_with_plan: 'プランどおりに始める',
    description:
      'このワークアウトの種目が変更されています。プランどおりに始めますか？それとも前回の種目を使いますか？',
    title: 'ワークアウトの変更',
  },
  load_indicator: {
    indicator: {
      ONE_RM: '1RM',
      RIR: 'RIR',
      RPE: 'RPE',
    },
    indicator_hint: {
      ONE_RM: '1回だけ挙げられる最大重量に対する割合で重量を決めます。',
    },
    loss_description: 'このプランの強度の一部は{{indicator}}に換算できず、失われます。',
    subtitle: 'プランでセットの強度をどう表すかを選びます。',
    title: '強度の指標',
  },
  my_plans: 'マイプラン',
  new_plan: '新しいプラン',
  new_workout_unit: '新しいトレーニング日',
  no_folder: 'フォルダなし',
  no_plans_description:
    'プランはまだありません。最初のプランか、プランを入れるフォルダを作成しましょう。',
  no_plans_title: 'プランはありません',
  not_found: 'プランが見つかりません',
  plan_programming: 'プランの設計',
  plan_started: 'プラン開始済み',
  program_periodization: 'ピリオダイゼーション',
  requires_intensity_info: {
    content: [
      {
        description: 'RIR、RPE、または基準記録に対する割合から、各セットの重量を計算します。',
        title: '重量の計算',
      },
      {
        description:
          '8〜12回のように回数に幅がある場合は、少ないほうの回数（この例では8回）で重量を計算します。',
        title: '回数の範囲',
      },
    ],
    footnote:
      '基準記録はプランの開始前に測ります。1RMテストをスキップすると、重量は計算されません。',
    title: '現在の記録をもとに重量を計算します',
  },
  changed_elsewhere:
    'このプランは別の場所で変更されました。もう一度保存すると、その変更はあなたの内容に置き換わります。',
  saved_without_photo: 'プランは保存しましたが、写真をアップロードできませんでした。',
  select_load_indicator: '強度の指標を選択',
  select_load_indicator_hint: '強度の指標は、各セットのきつさの目安です。',
  select_workout_plan: 'プランを選択',
  start_plan_at_this_workout: 'このワークアウトからプランを開始',
  start_planning: 'プランを作ろう',
  start_planning_description:
    '自分だけのプランを作りましょう。コーチのプランを書き写しても、ゼロから作っても構いません。進捗を見ながら、目標に合わせて調整できます。',
  untitled: '無題',
  workout_plan: 'プラン',
  workout_plans: 'トレーニングプラン',
}
