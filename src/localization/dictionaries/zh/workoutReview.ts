/**
 * Chinese texts for the path of a workout from its start to its review: choosing how to begin,
 * finishing with incomplete sets, updating the routine, sharing the result and looking at its
 * details. Messages with a choice name both outcomes, because dropping incomplete sets removes
 * data from the workout.
 */
export const new_workout_sheet = {
  generate_schema: '生成训练方案',
  generate_schema_desc: '选择目标和动作，快速生成基础训练模板，再按需调整成理想的计划',
  new_workout: '新训练',
  new_workout_footer: '逐个挑选动作，组合你的训练。',
  repeat_workout: '再练一次',
  repeat_workout_desc: '从日志中选择以往的训练',
  repeat_workout_from_routine: '按课表训练',
}

/**
 * The text of workout_created_with is left open, so the name of the source has to follow it.
 */
export const share_workout = {
  copy_to_clipboard: '复制到剪贴板',
  full_screen: '全屏',
  no_images_to_share: '没有可分享的图片',
  other_share_options: '其他分享方式',
  preview: '预览',
  select_content: '选择内容',
  share_snapchat: '分享到 Snapchat',
  workout_copied_to_clipboard_message: '训练已复制到剪贴板，可粘贴到动态或消息中。',
  workout_created_with: '训练记录来自',
}

/**
 * Under routine_diff, added and removed are prefixes ending in a full-width colon, and the counted
 * phrases follow them: two new exercises read as the prefix and then 2 with its measure word and
 * noun. The forms few, one and other are equal in Chinese. The longest duration comes in through
 * {{hours}}, so the text needs no change when the limit does.
 */
export const submit_workout = {
  all_workout_incorrect: '暂无数据',
  all_workout_incorrect_description: '请补全未完成的组',
  clone_featured_routine_message:
    '为了更好地追踪进步，你可以把这个课表复制为自己的，之后就能自由调整并查看长期变化。',
  clone_this_routine: '复制课表',
  complete: '返回各组',
  complete_missing_sets: '请补全未完成的组',
  create_new_routine: '创建新课表',
  create_new_routine_for_workout_description: '你可以用本次训练创建新课表，更好地追踪成绩。',
  discard_invalid_sets: '丢弃未完成的组',
  enter_name_for_routine: '输入课表名称',
  have_note_completed_all_series: '还有未完成的组。',
  have_note_completed_all_series_description: '要补全缺少的数据，还是结束训练并移除未完成的组？',
  missing_sets_description: '有空白的组，要删除它们并完成训练吗？',
  name_cannot_be_empty: '名称不能为空',
  new_routine_will_be_created: '将创建新课表',
  number_of_exercises: '动作数量',
  routine_diff: {
    added: '新增：',
    exercise: {
      few: '{{count}} 个动作',
      one: '{{count}} 个动作',
      other: '{{count}} 个动作',
    },
    removed: '移除：',
    reordered_exercises: '动作顺序已调整',
    set: {
      few: '{{count}} 组',
      one: '{{count}} 组',
      other: '{{count}} 组',
    },
  },
  routine_has_been_modified: '课表有改动',
  routine_modified_description_1: '在当前课表中增删动作，会导致容量图表的数据前后不一致。',
  routine_modified_description_2: '创建新课表来追踪之后的成绩。',
  select_photo: '选择照片',
  share_workout_on_trenvo: '在 Trenvo 分享训练',
  update_results: '更新全部成绩',
  update_results_description: '用本次训练更新课表中的休息时间、次数、重量及增删的组',
  workout_cant_be_longer: '训练时长不能超过 {{hours}} 小时。',
  workout_name_is_required: '请填写训练名称',
}

export const workout_details = {
  achievements: '成就',
  header: '训练详情',
  not_found: '未找到训练',
  show_summary: '查看总结',
}
