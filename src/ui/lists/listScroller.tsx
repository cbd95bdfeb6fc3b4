import { Animated, type ScrollViewProps } from 'react-native'
import { isWeb } from '#/platform/flags'

/**
 * The `renderScrollComponent` of every `FlashList`. Browsers are told of a scroll's end 100 ms later (react-native-web
 * 0.21). A list that is hidden by then would take itself to be at its top, and come back blank.
 */
export const listScroller = isWeb ? ScrollerInSight : undefined

function ScrollerInSight({ onScroll, ...rest }: ScrollViewProps) {
  return (
    <Animated.ScrollView
      {...rest}
      onScroll={(event) => {
        if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event)
      }}
    />
  )
}
