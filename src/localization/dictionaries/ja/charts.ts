/**
 * Holds the Japanese labels for the charts. The curve keys match d3-shape names: curveMonotoneX
 * passes through the data points, hence "exact", while curveBasis only approximates them, hence
 * "smooth".
 */
export const charts = {
  chart_parameters: 'グラフの設定',
  curve_type: {
    curveBasis: 'なめらか',
    curveMonotoneX: '正確',
    title: '線の種類',
  },
  period: { all: '全期間', months: '{{count}}か月', years: '{{count}}年' },
  title: 'グラフ',
  title_long: {
    best_weight: '最高重量',
    highest_time: '最長時間',
    one_reps_max: '1RMの重量',
    total_reps: '合計回数',
    total_volume: 'ボリューム',
  },
  title_short: {
    best_weight: '重量',
    highest_time: '時間',
    one_reps_max: '1RM',
    total_reps: '合計回数',
    total_volume: 'ボリューム',
  },
  too_many_curves_description:
    'グラフに表示できる線は{{max}}本までです。追加するには、どれかを外してください。',
  too_many_curves_title: '線が多すぎます',
}
