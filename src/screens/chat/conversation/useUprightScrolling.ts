import type { RefObject } from 'react'

/** Only a browser needs help with a list that is drawn upside down. */
export const useUprightScrolling = <List>(list: RefObject<List | null>) => list
