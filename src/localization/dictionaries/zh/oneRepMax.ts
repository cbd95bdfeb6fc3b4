/**
 * Chinese texts for estimating a one-rep max from a set and for testing it directly.
 */
export const one_rep_max = {
  average: '平均',
  calculators: '计算器',
  disclaimer: '计算结果并非 100% 准确，仅供了解自身力量水平时参考。次数越多，估算越不准确。',
  estimate_1rm_from_set: '根据一组估算 1RM',
  formula: '公式',
  one_rep_max: '单次最大重量',
  one_rep_max_calculator: '1RM 计算器',
}

/**
 * The plan text asks for best results because the app estimates the plan's working weights from
 * them.
 */
export const rep_max_test = {
  footer: '测试你在某个动作上单次能举起的最大重量。',
  list_of_suggested_results_description: '根据你近两个月的训练找到的参考成绩。',
  one_rep_max_test_description: '1RM 测试用于确定某个动作单次能举起的最大重量。',
  one_rep_max_test_test: '1RM 测试',
  suggestion: '建议',
  title: '1RM 测试',
  workout_plan_maxes_description: '输入以下动作的最好成绩，应用会据此估算计划中应使用的重量。',
}
