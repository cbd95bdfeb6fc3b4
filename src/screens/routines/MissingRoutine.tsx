import { useEffect, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder } from '#/ui'

/** An address may be opened before the routines have arrived, so it asks before it says no. */
export function MissingRoutine({ fetch }: { fetch: () => Promise<unknown> }) {
  const { t } = useLocalize()
  const [isLoading, setLoading] = useState(true)
  useEffect(() => {
    void fetch().then(() => setLoading(false))
  }, [fetch])
  return <EmptyListPlaceholder loading={isLoading} title={t('routine.not_found')} />
}
