/**
 * Holds the Chinese texts for the exercise library: browsing, filtering, details and the editing
 * form. Chinese nouns do not change with number, so forms such as few, one and other often repeat
 * one text; the keys remain so that lookups by form still find something. The reps_plural texts
 * take {{range}} and not a count, which lets them show "8–12 次". The this_exercise_is_created_by
 * text tells the user that {{name}} verified the exercise.
 */
export const exercise = {
  add_exercise: '添加动作',
  add_exercises_from_logs: '从日志添加动作',
  add_new_exercise: '添加新动作',
  alternative_exercises: '替代动作',
  change_exercise: '更换动作',
  current_record: '当前纪录',
  delete_exercise: '删除动作',
  double_counted_volume: '容量按双倍计',
  edit_exercise: '编辑动作',
  exercise_is_missing: '缺少动作',
  exercise_list: '动作列表',
  exercise_name: '动作名称',
  exercise_name_in_english: '动作英文名',
  exercise_plural: {
    few: '动作',
    one: '动作',
    other: '动作',
    zero: '动作',
  },
  exercises: '动作',
  exercises_visibility: '动作可见性',
  filter: {
    active_filter: '已用筛选',
    count_selected: {
      few: '已选 {{count}} 项',
      one: '已选 {{count}} 项',
      other: '已选 {{count}} 项',
    },
    no_active_filter: '未使用筛选',
    select: '选择',
  },
  hide_other_users_exercises: '隐藏其他用户的动作',
  historical_data: '历史数据',
  history: '历史',
  library: '动作库',
  muscle_group: '肌群',
  my_exercise_list: '我的动作',
  new_exercise: '新动作',
  next_rest_time: '休息',
  no_exercises: '暂无动作',
  not_found: '未找到动作',
  notes: {
    clear_notes_button: '清除备注',
    clear_notes_description: '确定清除备注吗？',
  },
  performed_exercises: '练过的动作',
  primary_muscle: '主要肌肉',
  public_exercise: '公开动作',
  record: '纪录',
  repetitions: '次数',
  reps: '次',
  reps_performed: '完成次数',
  reps_plural: { one: '{{range}} 次', other: '{{range}} 次' },
  search_exercises: '搜索动作',
  show_exercise: '查看动作',
  show_exercise_statistics: '查看动作统计',
  this_exercise_is_created_by: '该动作已由 {{name}} 认证。',
  verified_exercise: '已认证动作',
  vol: '容量',
  volume: '容量',
  weight: '重量',
  weight_lifted: '举起重量',
  weight_type: '负重类型',
}

export const exercise_details = {
  secondary_muscles: '辅助肌肉',
  trenvo_library: 'Trenvo™ 动作库动作',
  used_times: {
    few: '已使用 {{count}} 次',
    one: '已使用 {{count}} 次',
    other: '已使用 {{count}} 次',
  },
}

export const exercise_filters = {
  alphabetically: '按名称',
  by_body_part: '按部位',
  by_popularity: '按热度',
  by_weight_type: '按负重类型',
  filter_tab: '筛选',
  header: '筛选',
  remove_filters: '清除筛选',
  sorter_tab: '排序',
  subgroup: '子分组',
}

/**
 * Keys such as 'weight-reps' need their quotes because of the hyphen. The footers explain two
 * volume rules by example: a bodyweight factor of 0.7 means 70% of body weight, so 56 kg for a
 * person of 80 kg, and doubled volume turns 10 kg for 10 reps from 100 into 200 for one-arm or
 * one-leg work.
 */
export const exercise_form = {
  bodyweight_involved: '计入体重',
  bodyweight_involved_footer: '该指标使用体重系数。例如俯卧撑约承受体重的 70%，系数即为 0.7',
  copy_from_another_exercise: '从其他动作复制',
  description: '描述',
  double_volume: '双倍容量',
  double_volume_footer: '单臂或单腿动作的容量按两倍计算。',
  measure_unit: {
    'band-reps': {
      description: '',
      short_description: '弹力带、次数',
    },
    reps: {
      description: '等长训练、动态拉伸、仰卧起坐',
      short_description: '次数',
    },
    time: {
      description: '计时动作，如静态拉伸、热身',
      short_description: '时间',
    },
    'weight-reps': {
      description: '卧推、哑铃划船等经典动作',
      short_description: '重量、次数',
    },
    'weight-time': {
      description: '等长训练、静态支撑，如 Tabata、平板支撑',
      short_description: '重量、时间',
    },
  },
  muscle_groups: '肌群',
  public_exercise_footer: 'Trenvo 可能会修正有误的公开动作，并删除重复的动作。',
  public_exercise_require_additional_translation: '公开动作需要再添加一种翻译',
  unit_of_measure: '记录方式',
  validation: {
    body_part: '请至少选择一个肌群',
    measure_unit: '请选择记录方式',
    name: '请填写动作名称',
    save_unexpected_error: '发生意外错误，无法保存动作',
    secondary_language: '缺少翻译',
    weight_type: '请选择负重类型',
  },
}

/**
 * The forms differ on purpose here: zero and one leave the number out and give a plain "添加动作",
 * while few and other include it, so 3 selected exercises read "添加 3 个动作".
 */
export const exercise_list = {
  add_exercises: {
    few: '添加 {{count}} 个动作',
    one: '添加动作',
    other: '添加 {{count}} 个动作',
    zero: '添加动作',
  },
}
