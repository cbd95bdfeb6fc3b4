import { useWindowDimensions } from 'react-native'

/** The page is zoomed to twice its size on a small phone, and has room for half of a line. */
export const useIsTight = () => useWindowDimensions().width < 240
