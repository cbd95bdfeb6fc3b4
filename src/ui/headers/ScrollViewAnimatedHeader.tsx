import type { PropsWithChildren } from 'react'
import Animated from 'react-native-reanimated'
import { readableWidth } from '../layout/readableWidth'
import { PictureTop, type PictureTopProps } from './PictureTop'
import { usePictureScroll } from './usePictureScroll'

interface Props extends PropsWithChildren<PictureTopProps> {
  headerTitle?: string
  /** Only the back button stays over the content. */
  disableHeader?: boolean
}

/** Any content that opens with a picture and scrolls under a header that fades in. */
export function ScrollViewAnimatedHeader({ headerTitle, disableHeader, ...top }: Props) {
  const { scrollProps, contentStyle, imageContainerAnimatedStyle } = usePictureScroll({
    headerTitle,
    disableHeader,
  })
  return (
    <Animated.ScrollView {...scrollProps} contentContainerStyle={[readableWidth, contentStyle]}>
      <PictureTop
        {...top}
        isGradientLate
        imageContainerAnimatedStyle={imageContainerAnimatedStyle}
      />
    </Animated.ScrollView>
  )
}
