import { HeaderHeightContext } from '@react-navigation/elements'
import { createContext, use } from 'react'
import { isIOS } from '#/platform/flags'

/** Whether content shows through the header of the screen around. */
export const TransparentHeaderContext = createContext(false)

/** A list's offset at its top: at 0, iOS has rows behind such a header (test: "the first finds of a search"). */
export function useListTop() {
  const headerHeight = use(HeaderHeightContext) ?? 0
  return use(TransparentHeaderContext) && isIOS ? -headerHeight : 0
}
