import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder } from '../../pieces/EmptyListPlaceholder'
import { EmptyPlaceholder } from '../../pieces/EmptyPlaceholder'

interface Props {
  onRetry: () => void
  /** The first of them are there. */
  isBelowRecords?: boolean
}

/** In place of records that could not be had: an empty list would say that there are none. */
export function Unreachable({ onRetry, isBelowRecords }: Props) {
  const { t } = useLocalize()
  const button = { title: t('common.button.try_again'), onPress: onRetry }
  const Placeholder = isBelowRecords ? EmptyPlaceholder : EmptyListPlaceholder
  return <Placeholder isCertain title={t('errors.network_error')} button={button} />
}
