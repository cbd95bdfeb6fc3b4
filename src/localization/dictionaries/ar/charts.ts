/**
 * Holds the Arabic labels of the charts. The long and the short titles share the same five keys,
 * so one measure finds its name in either length. The limit on curves is passed in as {{max}}.
 */
export const charts = {
  chart_parameters: 'عناصر المخطط',
  curve_type: {
    curveBasis: 'ناعم',
    curveMonotoneX: 'دقيق',
    title: 'نوع المنحنى',
  },
  period: { all: 'الكل', months: '{{count}} ش', years: '{{count}} سنة' },
  title: 'المخططات',
  title_long: {
    best_weight: 'أفضل وزن',
    highest_time: 'أطول وقت',
    one_reps_max: 'الوزن حسب 1RM',
    total_reps: 'إجمالي التكرارات',
    total_volume: 'الحجم',
  },
  title_short: {
    best_weight: 'الوزن',
    highest_time: 'الوقت',
    one_reps_max: '1RM',
    total_reps: 'التكرارات',
    total_volume: 'الحجم',
  },
  too_many_curves_description:
    'يمكنك عرض {{max}} منحنيات كحد أقصى. لإضافة منحنى جديد، أزل أحد المنحنيات الظاهرة.',
  too_many_curves_title: 'منحنيات كثيرة على المخطط',
}
