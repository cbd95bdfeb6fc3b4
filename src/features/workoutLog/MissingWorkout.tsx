/*
 * Fills the general screen for a missing record with the workout's title, passing the loading
 * state and retry through.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import type { Lookup } from '#/ui/components/screens/useLookup'

export function MissingWorkout({ isLoading, retry }: Lookup) {
  const { t } = useLocalize()
  return <MissingRecord {...{ isLoading, retry }} title={t('workout_details.not_found')} />
}
