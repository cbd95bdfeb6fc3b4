import type { ComponentProps } from 'react'
import type { View } from 'react-native'

export interface Zoom {
  zoomBy: (factor: number) => void
  panBy: (x: number, y: number) => void
}

/** Phones have two fingers for it. */
export const useZoomByMouseAndKeys = (_zoom: Zoom): ComponentProps<typeof View> => ({})
