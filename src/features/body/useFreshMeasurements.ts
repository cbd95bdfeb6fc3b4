import { useEffect } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { useMeasurementStore } from '#/state/body/measurementStore'

/** For a screen with the user's own measurements: a coach or another device may have added some. */
export function useFreshMeasurements(only?: 'weights' | 'circumferences') {
  const isInView = useIsInView()

  useEffect(() => {
    if (!isInView) return
    const { fetchWeightMeasurements, fetchBodyMeasurement } = useMeasurementStore.getState()
    if (only !== 'circumferences') void fetchWeightMeasurements()
    if (only !== 'weights') void fetchBodyMeasurement()
  }, [isInView, only])
}
