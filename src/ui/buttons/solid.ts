import { isAndroid } from '#/platform/flags'

/**
 * For what is pressed and lies over something else: on Android gestures reach through a view without a
 * background (react-native-gesture-handler 3.3). Nobody sees this one.
 */
export const SOLID = isAndroid && ({ backgroundColor: '#00000001' } as const)
