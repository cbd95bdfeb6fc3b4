import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { causeOf } from '#/services/feedback/reportFailure'
import { EmptyListPlaceholder } from '../../pieces/EmptyListPlaceholder'
import { EmptyPlaceholder } from '../../pieces/EmptyPlaceholder'

export interface Retry {
  /** Without one, nobody has answered. */
  failure?: unknown
  onRetry: () => void
}

interface Props extends Retry {
  /** The first records are there, and only more of them could not be had. */
  isBelowRecords?: boolean
}

/** In place of records that could not be had: an empty list would say that there are none. */
export function Unreachable({ failure, onRetry, isBelowRecords }: Props) {
  const { t } = useLocalize()
  const button = { title: t('common.button.try_again'), onPress: onRetry }
  const Placeholder = isBelowRecords ? EmptyPlaceholder : EmptyListPlaceholder
  return <Placeholder isCertain title={t(titleOf(failure))} button={button} />
}

function titleOf(failure: unknown): TextKey {
  const cause = failure ? causeOf(failure) : 'offline'
  if (cause === 'offline') return 'errors.network_error'
  return cause === 'server_is_down' ? 'toast.server_is_down' : 'toast.something_went_wrong'
}
