/**
 * Holds the Japanese text for estimating a one-rep maximum from a set and for testing it directly.
 */
export const one_rep_max = {
  average: '平均',
  calculators: '計算ツール',
  disclaimer:
    '計算結果は100%正確ではありません。筋力を知る目安としてお使いください。回数が多いほど推定の精度は下がります。',
  estimate_1rm_from_set: 'セットから1RMを推定',
  formula: '計算式',
  one_rep_max: '最大挙上重量',
  one_rep_max_calculator: '1RM計算',
}

/**
 * The entered maximums feed the plan's loads: at 85%, a maximum of 100 kg gives 85 kg.
 */
export const rep_max_test = {
  footer: 'その種目で1回だけ挙げられる最大重量を測定します。',
  list_of_suggested_results_description: '過去2か月のワークアウトから候補が見つかりました。',
  one_rep_max_test_description: '1RMテストでは、その種目で1回だけ挙げられる最大重量を調べます。',
  one_rep_max_test_test: '1RMテスト',
  suggestion: '候補',
  title: '1RMテスト',
  workout_plan_maxes_description:
    '以下の種目のMAXを入力すると、プランで使う重量をアプリが計算します。',
}
