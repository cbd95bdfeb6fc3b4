/*
 * Fetches a pupil's body measurements into local state and draws one row for each value of
 * `MeasureMuscleGroup`, so a site without a record has a row too. Pressing a row opens an action
 * sheet that leads to the form for a new measurement. What that form submits is merged into the
 * same state, and the row shows it without another fetch.
 */
import { useState } from 'react'
import { Api, type BodyMeasurementDto, MeasureMuscleGroup } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { siteName } from '#/state/body/overviewMessage'
import { ScreenScrollView, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { Unreachable } from '#/ui/components/screens/Unreachable'
import { useFetched } from '#/ui/components/screens/useFetched'
import { max, merge } from '#/utils/lists'

/** The newest circumference of each site of the pupil's body. */
export function PupilBodyMeasurementsScreen({ pupilId }: { pupilId: string }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const [measurements, setMeasurements] = useState<BodyMeasurementDto[]>([])
  const { isLoading, retry } = useFetched(async () =>
    setMeasurements(joinedWith(await Api.Measurement.v2MeasurementsUserIdGet(pupilId))),
  )

  function newestOf(site: MeasureMuscleGroup) {
    const ofSite = measurements.filter(({ bodyPart }) => bodyPart === site)
    // Newest goes by `createdAt`, not by size: 40 created in March and 38 created in May give "38
    // cm".
    const newest = max(ofSite, ({ createdAt }) => createdAt)
    if (newest) return `${newest.circumference} cm`
    // The dash claims that there is no record, which can only be said once loading has ended.
    return isLoading ? undefined : '-'
  }

  function offerToAdd(bodyPart: MeasureMuscleGroup) {
    // `joinedWith` returns an updater, so the measurement joins what is held at the time of the
    // submit, not what was held when the sheet opened.
    const onSubmit = (added: BodyMeasurementDto) => setMeasurements(joinedWith([added]))
    const add = () =>
      navigation.navigate('PupilAddBodyMeasurement', { bodyPart, pupilId, onSubmit })
    ThemedActionSheet({
      title: siteName(bodyPart),
      options: [{ title: t('bodyweight.add_measurement'), onPress: add }],
    })
  }

  if (retry) return <Unreachable {...retry} />
  return (
    <ScreenScrollView>
      <SectionSpacer />
      <Row.Group>
        {Object.values(MeasureMuscleGroup).map((site) => (
          <Row.Button
            key={site}
            title={siteName(site)}
            value={newestOf(site)}
            onPress={() => offerToAdd(site)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}

/**
 * The first call takes the new records and the second gets the held ones from React. Records are
 * matched by `id`.
 */
const joinedWith = (more: BodyMeasurementDto[]) => (held: BodyMeasurementDto[]) =>
  merge(more, held, ({ id }) => id)
