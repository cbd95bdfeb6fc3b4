import type { RefObject } from 'react'

/** Only a browser needs help with a list that is drawn upside down. */
export function useUprightScrolling(_list: RefObject<{ getScrollableNode(): unknown } | null>) {}
