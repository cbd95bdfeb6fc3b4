/**
 * Holds the Japanese text for progress tracking: analytics, bands, the plate and RPE/RIR
 * calculators, body measurements and statistics. Many strings are fragments that callers join into
 * a sentence, so wording has to be checked in the joined form and not alone.
 */
export const analytics = {
  header: '分析',
  overview: {
    title: '概要',
  },
  sum: '合計',
  sum_unit_period_dif: '{{period}}の{{unit}}の合計は、その前と比べて{{diff}}',
  volumes: 'ボリューム',
  weekly_muscle_volume: '部位別の週間ボリューム',
}

/**
 * power_taken states that no two bands may have the same strength.
 */
export const bands = {
  add_first_band_description: '+ をタップして最初のバンドを追加しましょう',
  band_description_opt: 'バンドの説明（任意）',
  band_name: 'バンド名',
  band_power: 'バンドの強度',
  choose_band_color: 'バンドの色を選択',
  edit_band: 'バンドを編集',
  max_resistance_band_count: 'バンドは{{count}}本まで選べます',
  invalid_values: '入力内容が正しくありません。',
  new_training_band: '新しいバンド',
  no_training_bands: 'バンドはありません',
  power_taken: '同じ強度のバンドがすでにあります。',
  select_resistance_bands: 'バンドを選択',
  training_bands: 'トレーニングバンド',
}

/**
 * Plates are given per side: 100 kg on a 20 kg bar leaves 80 kg, so 40 kg on each side.
 */
export const bar_calculator = {
  available_weight_is: '組める重量は{{weight}}です',
  barbell: 'バーベル',
  barbell_weight: 'バーの重量',
  calculation: '計算',
  enter_weight: '重量を入力',
  plates_per_side: '片側のプレート',
  title: 'プレート計算',
  to_many_plates: 'プレートが多すぎます',
  your_weights: '手持ちのプレート',
}

/**
 * to_goal starts with the particle で, so a value has to come before it. UP, DOWN and EQUAL are
 * words for the direction of a weight change and suit {{increase}}, giving for example
 * "体重の変化：プラス".
 */
export const bodyweight = {
  add_bodyweight_measurement: '体重を記録',
  add_measurement: 'サイズを記録',
  add_weight: '体重を追加',
  average_weight: '平均体重',
  body_fat_level: '体脂肪率',
  body_fat_short: '体脂肪 {{percent}}%',
  body_measurement: 'ボディサイズ',
  bodyweight_involvement: '体重がかかる割合',
  bodyweight_multiplier: '体重の係数',
  cant_remove_last_weight: '唯一の体重記録は削除できません。',
  DOWN: 'マイナス',
  EQUAL: 'なし',
  goal_achieved: '目標達成',
  last_measurement: '前回の測定',
  max_weight: '最高体重',
  measurements: '体の記録',
  min_weight: '最低体重',
  percentage_body_weight_involvement: '体重がかかる割合（%）',
  start_point: '開始時',
  to_goal: 'で目標達成',
  UP: 'プラス',
  update_weight: '体重を更新',
  weight: '体重',
  weight_measurements: '体重の記録',
  weight_overview_description_end: '{{value}}',
  weight_overview_description_start: '体重の変化：{{increase}}',
  your_weight: 'あなたの体重',
}

/**
 * last_measurement_diff has cm written in and ends with {{isHigher}}: a diff of 2 with the text of
 * higher reads "2 cm増えました". In sections, each period key names the previous period, so Daily is
 * yesterday and Weekly is last week. Keep key spellings as they stand, since lookups depend on
 * them.
 */
export const overview = {
  bodypart: '部位',
  higher: '増えました',
  last_month: '先月',
  lower: '減りました',
  measurements: {
    forgotten_measurement: '{{bodyPart}}のサイズをしばらく記録していません。',
    last_measurement_diff: '{{bodyPart}}は前回より{{diff}} cm{{isHigher}}。',
    no_measurements_message:
      'サイズの記録はまだありません。最初の記録を追加して、変化を追いましょう。',
    no_measurements_since: '{{months}}の間、サイズの記録がありません。',
  },
  no_earlier: {
    Daily: '比較できる前の日がまだありません',
    Monthly: '比較できる前の月がまだありません',
    Weekly: '比較できる前の週がまだありません',
    Yearly: '比較できる前の年がまだありません',
  },
  not_changed: '変わっていません',
  progresses: {
    higher: '増えました',
    lower: '減りました',
    no_progresses_in: '{{in}}は進歩がありませんでした',
    overview: '{{thisOrLast}}の記録更新は、その前と比べて{{diff}}',
  },
  sections: {
    Daily: '昨日',
    decreased: '減りました',
    incerased: '増えました',
    Monthly: '先月',
    the_same: '変わっていません',
    Weekly: '先週',
    Yearly: '昨年',
  },
}

/**
 * {{feature_name}} should receive the label shown in the workout settings so that users can find
 * the feature. The limit of 12 repetitions is fixed text.
 */
export const rpe_rir_calculator = {
  description: '重量と回数の組み合わせから、挙げられる重量を推定します。',
  feature_in_workout_tracker_footer:
    'この計算は、ワークアウト設定の「{{feature_name}}」として記録画面にも組み込まれています。RIR/RPEと回数を入力すれば重量が自動で提案されるので、この画面に戻る必要はありません。',
  last_set: '前のセット',
  min_weight_increment: '重量の最小刻み',
  next_set: '次のセット',
  number_of_reps_cannot_exceed_12: '回数は12回までです',
  title: 'RIR/RPE計算',
}

/**
 * since_last_measurement is bracketed to follow a figure, and total_weight_lifted_is ends in a
 * colon to precede one. The two monthly volume strings compare last month with the month before
 * it, not with the current month.
 */
export const statistics = {
  average_duration: '平均時間',
  average_reps_per_set: '1セットの平均回数',
  average_sets_per_exercise: '1種目の平均セット数',
  best_1rm: '最高1RM',
  best_volume_in_exercise: '1種目の最高ボリューム',
  since_last_measurement: '（前回比）',
  statistics: '統計',
  total_exercises: '合計種目数',
  total_reps: '合計回数',
  total_series: '合計セット数',
  total_time_spent_on_gym: 'ジムでの合計時間',
  total_volume: '総ボリューム',
  total_weight: '総重量',
  total_weight_lifted: '総挙上重量',
  total_weight_lifted_is: '総挙上重量：',
  weight_left_overview: '目標まであと{{value}}！',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    '先月のボリュームは、その前の月より増えました',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    '先月のボリュームは、その前の月より減りました',
  your_goal: 'あなたの目標',
}
