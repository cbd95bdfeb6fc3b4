import { isWeb } from '#/platform/flags'

/** For `exiting`. A browser would animate a copy, whose controls do nothing (react-native-reanimated 4.7). */
export const leaving = <Animation>(animation: Animation) => (isWeb ? undefined : animation)
