import { HeaderHeightContext } from '@react-navigation/elements'
import { createContext, use } from 'react'
import { isIOS } from '#/platform/flags'

/** Whether content shows through the header of the screen around. */
export const TransparentHeaderContext = createContext(false)

/**
 * The offset of a list that stands at its top. With 0, iOS leaves the first rows behind such a header (test:
 * "the first finds of a search").
 */
export function useListTop() {
  const headerHeight = use(HeaderHeightContext) ?? 0
  return use(TransparentHeaderContext) && isIOS ? -headerHeight : 0
}
