/**
 * Chinese texts for the workout log, the settings screens and the themes. The forms under
 * trainings have no slot for the number: other starts with a measure word and reads well after a
 * digit, while one is the bare noun. Chinese itself knows only the plural category other, so that
 * is the form which matters most.
 */
export const logs = {
  calendar: '日历',
  header: '日志',
  no_workouts_description: '前往 Trenvo 标签页，开始你的第一次训练。',
  no_workouts_title: '暂无训练',
  trainings: {
    few: '次训练',
    one: '训练',
    other: '次训练',
    zero: '次训练',
  },
  workouts: '训练',
}

export const logs_settings = {
  best_reps: '最多次数',
  best_time: '最长时间',
  best_volume: '最高容量',
  best_weight: '最大重量',
  one_rep_max: '单次最大重量',
  show_exercises_in_english: '显示动作英文名',
}

/**
 * The slot in delete_account_confirm is {{userName}} with a capital N, unlike {{username}}
 * elsewhere, and is filled only under that exact name. The forms of export_number_of_workouts are
 * equal, so the number alone tells them apart.
 */
export const settings = {
  change_preferences_to_get_workout_plan_recommendations: '修改个人偏好，获取新的训练计划推荐。',
  cooperation_info: '授课信息',
  cooperation_place: '授课地点',
  delete_account_alert_description:
    '此操作无法撤销。你的账号、训练日志、身体围度和训练模板将被永久删除。',
  delete_account_alert_title: '真的要删除吗？',
  delete_account_confirm: '请输入“{{userName}}”以确认。',
  delete_my_account: '删除我的账号',
  developer_settings: '开发者设置',
  exercise_settings: '动作设置',
  export_workouts: {
    export_data: '导出数据',
    export_number_of_workouts: {
      few: '导出 {{count}} 次训练',
      many: '导出 {{count}} 次训练',
      one: '导出 {{count}} 次训练',
      other: '导出 {{count}} 次训练',
      zero: '导出 {{count}} 次训练',
    },
    export_workout_data: '导出训练数据',
    no_data_to_export: '没有可导出的数据',
    select_data_range_to_export_workout_to_csv_description:
      '选择要导出的时间范围，数据将导出为 CSV 格式。',
  },
  gender: '性别',
  logs_settings: '日志设置',
  name: '名称',
  new_username: '新用户名',
  operating_mode: '授课方式',
  preferences: '偏好',
  privacy: '隐私',
  profile_settings: '个人资料设置',
  rate_us_on: '在 {{store}} 给我们评分',
  select_gender: '选择性别',
  select_language: '选择语言',
  services: '服务',
  social_links: '社交链接',
  title: '设置',
  units: '单位',
  username: '用户名',
}

/**
 * The four words under footer fit the two slots of footer_message. Languages that inflect may need
 * different words for One and Two; Chinese does not, so both dark forms and both light forms are
 * the same.
 */
export const themes = {
  black: '纯黑',
  cyber_punk: '赛博朋克',
  dark_themes: '深色主题',
  default_dark_theme: '深色（默认）',
  default_light_theme: '浅色（默认）',
  footer: {
    darkOne: '深色',
    darkTwo: '深色',
    lightOne: '浅色',
    lightTwo: '浅色',
  },
  footer_message: '将系统外观切换为{{appearance1}}，即可使用{{appearance2}}主题。',
  light_themes: '浅色主题',
  mystic_neon: '神秘霓虹',
  neon_pink: '霓虹粉',
  styles: {
    app_style: '应用风格',
    'new': '新版',
    old: '旧版',
  },
  title: '主题',
}
