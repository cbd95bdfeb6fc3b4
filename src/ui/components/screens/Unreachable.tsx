import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder } from '../../pieces/EmptyListPlaceholder'

/** In place of records that could not be had: an empty list would say that there are none. */
export function Unreachable({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocalize()
  const button = { title: t('common.button.try_again'), onPress: onRetry }
  return <EmptyListPlaceholder isCertain title={t('errors.network_error')} button={button} />
}
