import { useEffect } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { useMeasurementStore } from '#/state/body/measurementStore'

/** For a screen with the user's own measurements: a coach or another device may have added some. */
export function useFreshMeasurements() {
  const isInView = useIsInView()

  useEffect(() => {
    if (!isInView) return
    const { fetchWeightMeasurements, fetchBodyMeasurement } = useMeasurementStore.getState()
    void fetchWeightMeasurements()
    void fetchBodyMeasurement()
  }, [isInView])
}
