/**
 * Chinese texts for two generators: one builds a mesocycle from weeks and training days, the other
 * puts together a single workout from main and accessory exercises. Both exports are plain nested
 * objects, so a text is reached by its path of keys; renaming a key breaks that path, while
 * editing a value only changes what is shown. A slot such as {{name}} is filled by name and has to
 * keep its exact spelling. The forms in unit_plural are identical because Chinese nouns do not
 * change with the number, and they hold no slot, so the number has to be put in front from
 * outside.
 */
export const cycles_gen = {
  define_mesocycle: {
    title: '设置中周期',
  },
  define_microcycle: {
    description: '为每个训练日添加动作。',
    title: '设置小周期',
  },
  enter_template_name: '输入模板名称',
  header: {
    DROPSET: '递减组',
    MYO_REPS: 'Myo-reps',
    NORMAL: '正式组',
    WARM_UP: '热身组',
  },
  legend: {
    macrocycle: {
      description: '大周期是最长的训练周期，由多个中周期组成，通常为 6 至 12 个月。',
      title: '大周期',
    },
    mesocycle: {
      description: '中周期通常为 2 至 6 周。',
      title: '中周期',
    },
    microcycle: {
      description: '小周期是最短的训练周期，为期一周。',
      title: '小周期',
    },
  },
  load_workout_parameters: '载入训练参数',
  merge_sets: '合并各组',
  microcycle_template_changed: '小周期模板“{{name}}”已修改。要更新该模板，还是存为新模板？',
  save_as_template_button: '存为模板',
  save_as_template_description: '要将这个小周期存为模板吗？',
  select_number_of_units: {
    footer: '小周期包含几个训练日？',
    header_title: '选择训练日数量',
    title: '训练日数量',
  },
  select_number_of_weeks: {
    footer: '中周期包含几周？',
    header_title: '选择周数',
    title: '周数',
  },
  select_parameters_template: '选择参数模板',
  select_unit: '选择训练日',
  split_sets: '拆分各组',
  tab_bar: {
    hide_exercise_illustrations: '隐藏动作图示',
    rest_time_field_options: '休息时间输入方式',
    save_as_template: '存为模板',
    sets_field_options: '组数输入方式',
    show_exercise_illustrations: '显示动作图示',
    switch_to_keyboard: '改用键盘',
    switch_to_segmented_control: '改用分段按钮',
    switch_to_spinner: '改用滚轮',
    switch_to_text_field: '改用输入框',
    template_saved_toast: '模板已保存！',
    template_updated_toast: '模板已更新！',
  },
  template: '模板',
  title: '中周期生成器',
  unit: '训练日',
  unit_name: '训练日名称',
  unit_plural: {
    few: '个训练日',
    many: '个训练日',
    one: '个训练日',
    other: '个训练日',
  },
  workout_parameters: '训练参数',
}

/**
 * The ranges of sets and reps under workout_types are prose, for example 3-4 sets of 8-12 for
 * hypertrophy; changing them changes the advice on screen and no calculation in this object. The
 * entries of content have no keys, so their position is their only identity: compound lifts come
 * first, then progress on them, accessories and balance between muscles.
 */
export const workout_generator = {
  accessory_exercises: '辅助动作',
  accessory_exercises_subtitle: '让训练更完整的小动作。',
  add_accessory_exercises: '添加辅助动作',
  add_main_exercises: '添加主项动作',
  find_out_more_modal: {
    content: [
      {
        description:
          '趁体力充沛，先做深蹲、硬拉、推举和划船。它们同时练到多块肌肉，也能用上最大的重量。',
        title: '从复合动作开始',
      },
      {
        description: '有余力就给主项加一点重量或多做一次。一周周的小进步最能涨力量。',
        title: '在基础动作上进步',
      },
      {
        description: '用较轻的动作补练主项练不到或想加强的肌肉。',
        title: '加入辅助动作',
      },
      {
        description: '把一周的组数分配到所有肌群，练背要和练胸一样认真。',
        title: '保持肌肉均衡',
      },
    ],
    footnote: '请根据自己的水平、目标和健康状况调整计划。如有疑问，请咨询教练或医生。',
    title: '如何安排训练 🧠📝',
  },
  generated_workout: '生成的训练',
  include_warm_ups: '包含热身',
  main_exercises: '主项动作',
  main_exercises_subtitle: '撑起整次训练的大动作。',
  select_number_of_series_for_each_exercise: '选择每个动作的组数',
  select_workout_type: '选择训练类型',
  warm_up_series: '热身组',
  workout_types: {
    endurance: {
      description: '坚持更久。通常用较轻重量做 2-3 组，每组 12-20 次。',
      title: '耐力 🏃‍♂️',
    },
    hypertrophy: {
      description: '增长肌肉。通常用中等重量做 3-4 组，每组 8-12 次。',
      title: '增肌 💪',
    },
    power: {
      description: '又重又快。通常做 3-5 组，每组 1-3 次，组间充分休息。',
      title: '爆发力 ⚡',
    },
    strength: {
      description: '变得更强。通常用大重量做 4-6 组，每组 4-6 次。',
      title: '力量 🏋️‍♂️',
    },
  },
}
