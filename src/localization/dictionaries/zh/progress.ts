/**
 * Chinese texts for charts, body measurements, resistance bands and the calculators for plates,
 * RPE/RIR and averages. Several sentences are put together from fragments in the same object, so a
 * fragment and the sentence around it have to be changed together. In sum_unit_period_dif both the
 * period and the difference arrive as finished phrases.
 */
export const analytics = {
  header: '分析',
  overview: {
    title: '概览',
  },
  sum: '合计',
  sum_unit_period_dif: '{{period}}的总量与之前相比{{diff}}',
  volumes: '容量',
  weekly_muscle_volume: '每周肌群容量',
}

/**
 * Bands are told apart by their resistance: power_taken is the message for a second band with a
 * resistance already in use.
 */
export const bands = {
  add_first_band_description: '点按 + 添加第一条弹力带',
  band_description_opt: '弹力带描述（选填）',
  band_name: '弹力带名称',
  band_power: '弹力带阻力',
  choose_band_color: '选择弹力带颜色',
  edit_band: '编辑弹力带',
  max_resistance_band_count: '最多可选 {{count}} 条弹力带',
  invalid_values: '输入的内容无效。',
  new_training_band: '新弹力带',
  no_training_bands: '暂无弹力带',
  power_taken: '已有相同阻力的弹力带。',
  select_resistance_bands: '选择弹力带',
  training_bands: '弹力带',
}

/**
 * The weight in available_weight_is is the one that the user's own plates can make up, which need
 * not equal the weight entered.
 */
export const bar_calculator = {
  available_weight_is: '可配出的重量为 {{weight}}',
  barbell: '杠铃',
  barbell_weight: '杠铃杆重量',
  calculation: '计算',
  enter_weight: '输入重量',
  plates_per_side: '每侧杠铃片',
  title: '杠铃配片',
  to_many_plates: '杠铃片过多',
  your_weights: '你的杠铃片',
}

/**
 * UP, DOWN and EQUAL are worded to fit {{increase}} in weight_overview_description_start. With UP
 * the sentence says that the weight has gone up, and weight_overview_description_end adds the
 * value; its leading space is the only gap between the two parts.
 */
export const bodyweight = {
  add_bodyweight_measurement: '添加体重记录',
  add_measurement: '添加围度',
  add_weight: '记录体重',
  average_weight: '平均体重',
  body_fat_level: '体脂率',
  body_fat_short: '体脂 {{percent}}%',
  body_measurement: '身体围度',
  bodyweight_involvement: '体重参与比例',
  bodyweight_multiplier: '体重系数',
  cant_remove_last_weight: '不能删除唯一的体重记录。',
  DOWN: '减少了',
  EQUAL: '没有变化',
  goal_achieved: '目标达成',
  last_measurement: '上次测量',
  max_weight: '最高体重',
  measurements: '身体数据',
  min_weight: '最低体重',
  percentage_body_weight_involvement: '体重参与百分比',
  start_point: '起点',
  to_goal: '即达目标',
  UP: '增加了',
  update_weight: '更新体重',
  weight: '体重',
  weight_measurements: '体重记录',
  weight_overview_description_end: ' {{value}}',
  weight_overview_description_start: '你的体重{{increase}}',
  your_weight: '你的体重',
}

/**
 * The top-level higher and lower lack the particle 了 because last_measurement_diff adds it after
 * {{isHigher}}; the pair under progresses carries its own. Swapping the pairs would double or drop
 * it. The unit cm is fixed in the text, while {{months}} must bring its own unit word.
 */
export const overview = {
  bodypart: '部位',
  higher: '增加',
  last_month: '上个月',
  lower: '减少',
  measurements: {
    forgotten_measurement: '{{bodyPart}}已经很久没有测量了。',
    last_measurement_diff: '{{bodyPart}}比上次{{isHigher}}了 {{diff}} cm。',
    no_measurements_message: '你还没有围度记录。添加第一条，开始追踪变化吧。',
    no_measurements_since: '已有 {{months}}没有记录围度了。',
  },
  no_earlier: {
    Daily: '还没有更早的一天可供比较',
    Monthly: '还没有更早的月份可供比较',
    Weekly: '还没有更早的一周可供比较',
    Yearly: '还没有更早的年份可供比较',
  },
  not_changed: '没有变化',
  progresses: {
    higher: '增加了',
    lower: '减少了',
    no_progresses_in: '{{in}}没有进步',
    overview: '{{thisOrLast}}的进步次数与上一周期相比{{diff}}',
  },
  sections: {
    Daily: '昨天',
    decreased: '有所下降',
    incerased: '有所上升',
    Monthly: '上个月',
    the_same: '持平',
    Weekly: '上周',
    Yearly: '去年',
  },
}

/**
 * The limit of 12 reps is written into the message, so it has to be kept equal to the limit that
 * the calculator applies.
 */
export const rpe_rir_calculator = {
  description: '估算在不同的重量和次数组合下你能举起多少。',
  feature_in_workout_tracker_footer:
    '此计算器已内置于训练日志，即训练设置中的“{{feature_name}}”。输入 RIR/RPE 和次数后，应用会自动算出建议重量，无需回到这里手动计算。',
  last_set: '上一组',
  min_weight_increment: '最小加重幅度',
  next_set: '下一组',
  number_of_reps_cannot_exceed_12: '次数不能超过 12',
  title: 'RIR/RPE 计算器',
}

export const statistics = {
  average_duration: '平均时长',
  average_reps_per_set: '每组平均次数',
  average_sets_per_exercise: '每个动作平均组数',
  best_1rm: '最佳 1RM',
  best_volume_in_exercise: '单个动作最高容量',
  since_last_measurement: '（与上次测量相比）',
  statistics: '统计',
  total_exercises: '动作总数',
  total_reps: '总次数',
  total_series: '总组数',
  total_time_spent_on_gym: '健身总时长',
  total_volume: '总容量',
  total_weight: '总重量',
  total_weight_lifted: '举起的总重量',
  total_weight_lifted_is: '举起的总重量为',
  weight_left_overview: '距离目标还差 {{value}}！',
  you_have_higher_workout_volume_last_month_rather_than_previous_month:
    '你上个月的训练容量高于前一个月',
  you_have_lower_workout_volume_last_month_rather_than_previous_month:
    '你上个月的训练容量低于前一个月',
  your_goal: '你的目标',
}
