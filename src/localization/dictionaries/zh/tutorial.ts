/**
 * Chinese texts for two guided tours: one hint about the confirm button of the workout keyboard,
 * and a walk through the plan editor. In the plan tour, intro and completed frame the steps, and
 * the others explain tabs and input fields one at a time. The keys are sorted by alphabet, so the
 * order of the steps has to come from the code that shows them. A double line break separates the
 * explanation from the tip. In the tempo example 4020, the digits mean four seconds down and two
 * seconds up, with no pause.
 */
export const tutorial = {
  workout_keyboard: {
    submit_button: {
      description: '点按此按钮确认数值，并直接跳到下一栏。',
      title: '确定按钮',
      understood: '知道了',
    },
  },
  workout_program: {
    block_and_weeks: {
      description:
        '训练计划由阶段组成，每个阶段又由若干周组成。\n\n可以按训练重点划分阶段，例如先练四周力量，再安排两周减量。',
      title: '阶段与周',
    },
    block_tab: {
      description:
        '每个标签代表计划中的一个阶段，点按即可查看其中的各周。\n\n• 长按标签可重命名、移动、复制或删除该阶段。',
      title: '阶段标签',
    },
    completed: {
      button: '谢谢！',
      description: '现在你已经会在 Trenvo 中制定计划了。创建第一个计划，好好练吧！',
      title: '准备就绪！',
    },
    extra_weight_input: {
      description:
        '在“+{{unit}}”栏中，可以在计划算出的重量上再加重。\n\n这是一种简单的渐进方式：重复同一周，每次多加一点。',
      title: '附加重量',
    },
    intensity_input: {
      description: '用 RIR、RPE 或 1RM 百分比填写本组的强度，计划会据此计算重量。',
      title: '强度',
    },
    intro: {
      description: '花一分钟，了解如何制定训练计划，从第一个阶段到最后一组。',
      skip_tutorial_button: '跳过教程',
      take_the_tour_button: '开始吧！',
      title: '欢迎使用计划编辑器',
    },
    max_reps_input: {
      description:
        '输入本组的目标次数上限。\n\n如果想要固定次数而不是范围，在两栏中填入相同数值即可。',
      title: '最多次数',
    },
    max_time_input: {
      description: '输入目标的最长时间。达到后就该换更难的变式了。',
      title: '最长时间',
    },
    min_reps_input: {
      description: '输入算作完成一组所需的最少次数。',
      title: '最少次数',
    },
    min_time_input: {
      description: '对于平板支撑等计时动作，输入至少要坚持的时间。',
      title: '最短时间',
    },
    rest_time_input: {
      description: '输入本组之后的休息时长，训练日志中的计时器会使用这个时间。',
      title: '休息时间',
    },
    tempo_input: {
      description: '输入四位数字，表示动作四个阶段的秒数。例如 4020 表示下放四秒、举起两秒。',
      title: '节奏',
    },
    week_tab: {
      description:
        '这里是所选阶段的各周，点按某一周即可安排训练。\n\n• 长按标签可移动、复制或删除该周。',
      title: '周标签',
    },
  },
}
