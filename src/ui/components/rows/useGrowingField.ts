import type { RefObject } from 'react'

/** On phones a field of several lines grows by itself. */
export function useGrowingField(_field: RefObject<unknown>, _isGrowing: boolean) {}
