/**
 * Holds the Japanese text for the exercise library: browsing, filtering, viewing and editing
 * exercises. Japanese nouns do not change with number, so the plural groups mostly repeat one
 * text, yet the separate forms remain for callers that select by plural category. reps is the
 * counter 回 that follows a number, while repetitions is the noun 回数 used as a heading. reps_plural
 * takes {{range}} rather than a count, so "8-12" gives "8-12回".
 */
export const exercise = {
  add_exercise: '種目を追加',
  add_exercises_from_logs: 'ログから種目を追加',
  add_new_exercise: '新しい種目を追加',
  alternative_exercises: '代替種目',
  change_exercise: '種目を変更',
  current_record: '現在の自己ベスト',
  delete_exercise: '種目を削除',
  double_counted_volume: 'ボリュームを2倍で計算',
  edit_exercise: '種目を編集',
  exercise_is_missing: '種目がありません',
  exercise_list: '種目リスト',
  exercise_name: '種目名',
  exercise_name_in_english: '種目名（英語）',
  exercise_plural: {
    few: '種目',
    one: '種目',
    other: '種目',
    zero: '種目',
  },
  exercises: '種目',
  exercises_visibility: '種目の表示',
  filter: {
    active_filter: '適用中のフィルター',
    count_selected: {
      few: '{{count}}件選択中',
      one: '{{count}}件選択中',
      other: '{{count}}件選択中',
    },
    no_active_filter: 'フィルターなし',
    select: '選択',
  },
  hide_other_users_exercises: '他のユーザーの種目を非表示',
  historical_data: '過去のデータ',
  history: '履歴',
  library: 'ライブラリ',
  muscle_group: '部位',
  my_exercise_list: 'マイ種目',
  new_exercise: '新しい種目',
  next_rest_time: '休憩',
  no_exercises: '種目がありません',
  not_found: '種目が見つかりません',
  notes: {
    clear_notes_button: 'メモを消去',
    clear_notes_description: 'メモを消去しますか？',
  },
  performed_exercises: '実施した種目',
  primary_muscle: '主働筋',
  public_exercise: '公開種目',
  record: '自己ベスト',
  repetitions: '回数',
  reps: '回',
  reps_performed: '実施回数',
  reps_plural: { one: '{{range}}回', other: '{{range}}回' },
  search_exercises: '種目を検索',
  show_exercise: '種目を見る',
  show_exercise_statistics: '種目の統計を見る',
  this_exercise_is_created_by: '{{name}}が確認済みの種目です。',
  verified_exercise: '確認済みの種目',
  vol: '総量',
  volume: 'ボリューム',
  weight: '重量',
  weight_lifted: '挙上重量',
  weight_type: '器具',
}

/**
 * used_times places {{count}} directly before the counter, so 5 gives "5回使用".
 */
export const exercise_details = {
  secondary_muscles: '補助筋',
  trenvo_library: 'Trenvo™ライブラリの種目',
  used_times: {
    few: '{{count}}回使用',
    one: '{{count}}回使用',
    other: '{{count}}回使用',
  },
}

/**
 * filter_tab and header carry the same word, while the sort orders belong under sorter_tab.
 */
export const exercise_filters = {
  alphabetically: '名前順',
  by_body_part: '部位別',
  by_popularity: '人気順',
  by_weight_type: '器具別',
  filter_tab: '絞り込み',
  header: '絞り込み',
  remove_filters: 'フィルターを解除',
  sorter_tab: '並べ替え',
  subgroup: 'サブグループ',
}

/**
 * The bodyweight footer explains the multiplier: with 0.7 for push-ups, a person of 80 kg is
 * credited with 56 kg of load. Double volume is meant for one-arm or one-leg work, so 10
 * repetitions at 20 kg count as 400 instead of 200. The hyphenated measure_unit keys need their
 * quotes and must match the unit values used for lookup.
 */
export const exercise_form = {
  bodyweight_involved: '体重を負荷に含める',
  bodyweight_involved_footer:
    '体重に係数を掛けて計算します。例えば腕立て伏せの負荷は体重の約70%なので、係数は0.7です',
  copy_from_another_exercise: '他の種目からコピー',
  description: '説明',
  double_volume: 'ボリューム2倍',
  double_volume_footer: '片手・片脚の種目では、ボリュームを2倍で計算します。',
  locked_footer:
    'ほかの人がすでにこの種目でトレーニングしているため、名前、器具、記録方法は変更できません。',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: 'バンド、回数',
    },
    reps: {
      description: 'アイソメトリック種目、動的ストレッチ、シットアップ',
      short_description: '回数',
    },
    time: {
      description: '静的ストレッチやウォームアップなど、時間で行う種目',
      short_description: '時間',
    },
    'weight-reps': {
      description: 'ベンチプレスやダンベルロウなどの定番種目',
      short_description: '重量、回数',
    },
    'weight-time': {
      description: 'タバタやプランクなど、アイソメトリック・静止種目',
      short_description: '重量、時間',
    },
  },
  muscle_groups: '部位',
  public_exercise_footer:
    'Trenvoは、公開種目を必要に応じて修正し、重複している場合は削除することがあります。',
  public_exercise_require_additional_translation: '公開種目には翻訳がもう1つ必要です',
  unit_of_measure: '記録方法',
  validation: {
    body_part: '部位を1つ以上選んでください',
    measure_unit: '記録方法を選んでください',
    name: '種目名を入力してください',
    save_unexpected_error: '予期しないエラーのため、種目を保存できません',
    secondary_language: '翻訳がありません',
    weight_type: '器具を選んでください',
  },
}

/**
 * The zero and one forms leave the number out, while the others show it: 3 gives "3種目を追加", 1 gives
 * just "種目を追加".
 */
export const exercise_list = {
  add_exercises: {
    few: '{{count}}種目を追加',
    one: '種目を追加',
    other: '{{count}}種目を追加',
    zero: '種目を追加',
  },
}
