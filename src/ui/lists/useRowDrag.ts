import type { ComponentProps } from 'react'
import type { View } from 'react-native'
import { useIsActive, useReorderableDrag } from 'react-native-reorderable-list'

export interface RowDrag {
  /** For the view around the row. */
  ref?: ComponentProps<typeof View>['ref']
  drag: () => void
  isActive: boolean
}

export function useRowDrag(): RowDrag {
  return { drag: useReorderableDrag(), isActive: useIsActive() }
}

/** Phones know by themselves whether a finger scrolls the list or moves a row. */
export const useListGesture = <Gesture>(gesture: Gesture, _waitsForHold: boolean) => gesture
