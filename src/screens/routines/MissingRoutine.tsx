import { useEffect, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'

interface Props {
  /** Never rejects: gives its failure, if there was one. */
  fetch: () => Promise<unknown>
}

/** An address may be opened before the routines have arrived, so it asks before it says no. */
export function MissingRoutine({ fetch }: Props) {
  const { t } = useLocalize()
  const [outcome, setOutcome] = useState<{ failure?: unknown }>()
  const isLoading = !outcome
  useEffect(() => {
    if (isLoading) void fetch().then((failure) => setOutcome({ failure }))
  }, [fetch, isLoading])
  const retry = outcome?.failure ? { ...outcome, onRetry: () => setOutcome(undefined) } : undefined
  return <MissingRecord {...{ isLoading, retry }} title={t('routine.not_found')} />
}
