/*
 * Builds the header menu of the exercise chart, which switches curves on and off and picks how
 * their lines are drawn. State and setters come in through settings; the menu adds only the limit
 * on the number of curves.
 */
import type { ExerciseChartCurve } from '#/features/charts/exercise/curves'
import { useLocalize } from '#/localization/LocalizationContext'
import { Alert, type ContextMenuAction, Header, icons, WrappedContextMenu } from '#/ui'
import { MAX_CURVES } from './curves'
import { type ChartSettings, curveTypes } from './useChartSettings'

export function ChartMenu({ settings }: { settings: ChartSettings }) {
  const { offered, visible } = settings
  const { t } = useLocalize()

  // A visible curve can be switched off whatever the count. With three showing, a fourth brings an
  // alert and stores nothing. The visible curves are counted, so a stored one that this exercise
  // does not offer takes up no place.
  function toggle(curve: ExerciseChartCurve) {
    if (visible.includes(curve) || visible.length < MAX_CURVES) return settings.toggleCurve(curve)
    Alert.alert(
      t('charts.too_many_curves_title'),
      t('charts.too_many_curves_description', { max: MAX_CURVES }),
    )
  }

  const actions: ContextMenuAction[] = [
    {
      title: t('charts.chart_parameters'),
      inlineChildren: true,
      actions: offered.map((curve) => ({
        title: t(`charts.title_long.${curve}`),
        selected: visible.includes(curve),
        onPress: () => toggle(curve),
      })),
    },
    {
      title: t('charts.curve_type.title'),
      systemIcon: 'chart.xyaxis.line',
      actions: curveTypes.map((type) => ({
        title: t(`charts.curve_type.${type}`),
        selected: type === settings.curveType,
        onPress: () => settings.setCurveType(type),
      })),
    },
  ]

  return (
    <WrappedContextMenu {...Header.menu()} actions={actions}>
      <Header.Icon {...icons.chart} aria-label={t('charts.chart_parameters')} />
    </WrappedContextMenu>
  )
}
