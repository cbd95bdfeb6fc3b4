import { ScreenSpinner } from '../../feedback/ScreenSpinner'
import { EmptyListPlaceholder } from '../../pieces/EmptyListPlaceholder'
import { Unreachable } from './Unreachable'
import type { Lookup } from './useLookup'

interface Props extends Lookup {
  /** Says that there is no such record. */
  title: string
  subtitle?: string
}

/** In place of the one record that a screen shows. */
export function MissingRecord({ isLoading, retry, title, subtitle }: Props) {
  if (isLoading) return <ScreenSpinner />
  if (retry) return <Unreachable {...retry} />
  return <EmptyListPlaceholder isCertain title={title} subtitle={subtitle} />
}
