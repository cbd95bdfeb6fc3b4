/**
 * Chinese texts that explain training terms in tooltips and describe the switches of the workout
 * form. The two belong together: the tooltips define RIR, RPE, tempo and previous results, and the
 * settings use those terms without defining them again. RIR counts the reps left before failure,
 * so it falls as effort grows, while RPE rises from 0 to 10. Tempo is given as four numbers in a
 * fixed order: eccentric, greatest stretch, concentric, isometric.
 */
export const tooltip = {
  pupil_body_volume: {
    description: '点按肌群，查看练过哪些动作。',
    title: '查看学员进展',
  },
  workout: {
    current_results_description: '记录训练详情：每个动作的次数、重量和时长。',
    current_results_title: '本次成绩',
    exercise_units: '动作单位',
    previous_results_description: '上次成绩是指之前训练中该动作的重量、次数或时长。',
    previous_results_title: '上次成绩',
    rest_time: '组间休息是完成一组后、开始下一组前用来恢复的时间。',
    rir: 'RIR（保留次数）表示力竭前你还能再做几次。',
    rpe: 'RPE（主观用力程度）衡量你觉得动作有多吃力，范围为 0 到 10：0 为毫不费力，10 为拼尽全力。',
    tempo_description:
      '节奏指完成动作的速度，由四个数字组成，依次表示离心、最大拉伸、向心和等长收缩各阶段的时长。',
    tempo_title: '节奏',
  },
}

/**
 * Several limits are written into the sentences: at most 4 metrics on the panel, a sound in the
 * last 3 seconds, and weight suggestions only up to 12 reps. They do not follow the code by
 * themselves, so a changed limit needs a changed text. Bulleted footers use line breaks inside one
 * string. {{indicator}} and {{scale_name}} stand for the name of the chosen scale, so one text
 * serves both RPE and RIR.
 */
export const workout_settings = {
  auto_timer: {
    footer: '每记录一组后，计时器会按上次训练最后使用的时间开始倒计时。',
    title: '自动计时',
  },
  autofill_sets: {
    footer: '添加动作或重复训练时，自动填入上次训练的组数、重量、次数、RIR/RPE 和休息时间。',
    title: '填入上次成绩',
  },
  automatic_approve_sets: {
    footer: '开启后，输入次数和重量即自动完成该组，并启动休息计时器。',
    title: '自动完成组',
  },
  automatic_navigation: '自动跳转',
  automatic_navigation_footer: '在空白栏中按退格键，会自动跳到上一栏或上方动作的最后一栏。',
  automation: '自动化',
  compare_metrics_hint:
    '按计划或课表训练时，目标可能与上次成绩不同。容量差、重量差、次数差等指标可以与目标比较，也可以与上次训练比较。',
  compare_metrics_with_goal: '与目标比较',
  compare_metrics_with_previous_result: '与上次成绩比较',
  configure_panel: {
    description: '最多选择 4 项显示在训练面板中。',
    title: '面板设置',
  },
  increment_weight_button: '重量增减按钮',
  increment_weight_button_footer:
    '每个滑块设定该类器材在键盘上加减按钮的默认幅度，例如哑铃 2 kg、杠铃 2.5 kg。',
  intensity_as_separated_input: {
    label: '自动跳到 RPE/RIR 栏，并隐藏键盘上的量表选项',
    title: '强度单独一栏',
  },
  intensity_indicator: {
    as_emoji_title: '用表情显示 {{indicator}}',
    footer: '按你的训练方法和目标，选择用 RPE 或 RIR 记录强度。',
    title: '强度量表',
  },
  keep_screen_on: {
    label: '训练日志打开时屏幕不会熄灭。',
    title: '屏幕常亮',
  },
  load_latest_goals: '载入最新目标',
  required_plan_params: {
    intensity: {
      confirm_button: '开启强度量表',
      description:
        '该计划包含指定了强度的动作。要充分利用计划，请在训练日志中开启“强度量表”（RPE/RIR）。',
      title: '计划中的训练强度',
    },
    tempo: {
      confirm_button: '开启节奏',
      description: '该计划包含指定了节奏的动作。要充分利用计划，请在训练日志中开启“节奏”。',
      title: '计划中的训练节奏',
    },
  },
  set_settings: '组设置',
  show_metrics: '显示指标',
  show_previous_results: '显示上次成绩',
  show_previous_results_footer:
    '上次成绩来自：\n• 重复的训练或课表。\n• 训练计划中的上一次训练。\n• 手动载入的目标。\n• 添加的动作上次的成绩。',
  show_rest_time: '显示休息时间',
  show_scale_name: '显示 {{scale_name}} 量表',
  show_tempo: '显示节奏',
  timer_sound_ticker: {
    label: '每组计时的最后 3 秒会播放提示音。',
    title: '计时器提示音',
  },
  visible_cells_limit: {
    description: '显示的列已达上限。为保证清晰易用，请先关闭一列再添加。',
    title: '显示列已达上限',
  },
  weight_suggestions: {
    footer: '使用条件：\n• 上次成绩不超过 12 次\n• 上次成绩须有 RIR/RPE\n• 本次成绩不超过 12 次',
    label: '根据输入的数据，用 RIR/RPE 算法自动计算建议重量。',
    title: '重量建议',
  },
  workout_form: '训练表单',
}
