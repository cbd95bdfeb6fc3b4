/*
 * Shows two rows, one for body weight and one for body measurements, each with a short summary and
 * a way to its own screen. The weight texts are worked out by weightOverview from the stored
 * history.
 */
import { useFreshMeasurements } from '#/features/body/useFreshMeasurements'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { useBodyMeasurements, useBodyWeight } from '#/state/body/useBody'
import { icons } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { weightOverview } from './weightOverview'

export function MeasurementsGroup() {
  // Called for its effect alone; nothing it returns is used here, and the rows read their values
  // from the hooks below.
  useFreshMeasurements()
  const { t } = useLocalize()
  const { printUnits } = useUnits()
  const { weightHistory } = useBodyWeight()
  const { getOverviewMessage } = useBodyMeasurements()
  // Either text can be undefined, for instance both with an empty history, and the row is still
  // drawn so that Weight can be reached.
  const { toGoal, change } = weightOverview(weightHistory, (kg) => printUnits(kg, true, 1))

  return (
    <Row.Group variant="primary" largeTitle={t('bodyweight.measurements')}>
      <Row.Button
        icon={icons.bodyweight}
        headerTitle={toGoal}
        title={t('bodyweight.weight')}
        label={change}
        onPress={() => Navigation.navigate('Weight')}
      />
      <Row.Button
        icon={icons.ruler}
        title={t('bodyweight.body_measurement')}
        label={getOverviewMessage()?.message}
        onPress={() => Navigation.navigate('BodyMeasureMenu')}
      />
    </Row.Group>
  )
}
