import { useWindowDimensions } from 'react-native'

/** What bar and plates are scaled by. Beyond a large phone they would push the figures out of sight. */
export const useDrawingWidth = () => Math.min(useWindowDimensions().width, 480)
