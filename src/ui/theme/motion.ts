import { Easing } from 'react-native-reanimated'

/** The curve of timed movements: answers the finger at once and settles gently. */
export const curve = Easing.bezier(0.2, 0, 0, 1)
