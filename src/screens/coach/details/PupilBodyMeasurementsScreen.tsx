import { useEffect, useState } from 'react'
import { Api, type BodyMeasurementDto, MeasureMuscleGroup } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { errorReporter } from '#/services/logging/errorReporter'
import { siteName } from '#/state/body/overviewMessage'
import { ScreenScrollView, SectionSpacer, tabularDigits } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { Unreachable } from '#/ui/components/screens/Unreachable'
import { max, merge } from '#/utils/lists'

/** The newest circumference of each site of the pupil's body. */
export function PupilBodyMeasurementsScreen({ pupilId }: { pupilId: string }) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const [measurements, setMeasurements] = useState<BodyMeasurementDto[]>([])
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')

  useEffect(() => {
    if (state !== 'loading') return
    Api.Measurement.v2MeasurementsUserIdGet(pupilId).then(
      (fetched) => {
        setMeasurements(joinedWith(fetched))
        setState('loaded')
      },
      (failure) => {
        errorReporter.capture(failure)
        setState('failed')
      },
    )
  }, [pupilId, state])

  function newestOf(site: MeasureMuscleGroup) {
    const ofSite = measurements.filter(({ bodyPart }) => bodyPart === site)
    const newest = max(ofSite, ({ createdAt }) => createdAt)
    if (newest) return `${newest.circumference} cm`
    return state === 'loading' ? undefined : '-'
  }

  function offerToAdd(bodyPart: MeasureMuscleGroup) {
    const onSubmit = (added: BodyMeasurementDto) => setMeasurements(joinedWith([added]))
    const add = () =>
      navigation.navigate('PupilAddBodyMeasurement', { bodyPart, pupilId, onSubmit })
    ThemedActionSheet({
      title: siteName(bodyPart),
      options: [
        { title: t('bodyweight.add_measurement'), onPress: add },
        { title: t('common.button.cancel') },
      ],
      cancelButtonIndex: 1,
    })
  }

  if (state === 'failed') return <Unreachable onRetry={() => setState('loading')} />
  return (
    <ScreenScrollView>
      <SectionSpacer />
      <Row.Group>
        {Object.values(MeasureMuscleGroup).map((site) => (
          <Row.Button
            key={site}
            title={siteName(site)}
            value={newestOf(site)}
            valueStyles={tabularDigits}
            onPress={() => offerToAdd(site)}
          />
        ))}
      </Row.Group>
    </ScreenScrollView>
  )
}

const joinedWith = (more: BodyMeasurementDto[]) => (held: BodyMeasurementDto[]) =>
  merge(more, held, ({ id }) => id)
