/**
 * Holds the Chinese chart labels. The title_long and title_short objects share the same keys, so
 * one metric key finds both its full and its compact name.
 */
export const charts = {
  chart_parameters: '图表参数',
  curve_type: {
    curveBasis: '平滑',
    curveMonotoneX: '精确',
    title: '曲线类型',
  },
  period: { all: '全部', months: '{{count}}个月', years: '{{count}}年' },
  title: '图表',
  title_long: {
    best_weight: '最大重量',
    highest_time: '最长时间',
    one_reps_max: '1RM 重量',
    total_reps: '总次数',
    total_volume: '容量',
  },
  title_short: {
    best_weight: '重量',
    highest_time: '时间',
    one_reps_max: '1RM',
    total_reps: '总次数',
    total_volume: '容量',
  },
  too_many_curves_description: '图表最多显示 {{max}} 条曲线，请先移除一条再添加。',
  too_many_curves_title: '曲线过多',
}
