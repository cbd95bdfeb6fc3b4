import { HeaderHeightContext } from '@react-navigation/elements'
import { type ComponentProps, type PropsWithChildren, use } from 'react'
import { View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useTheme } from '../theme/ThemeContext'
import { HeaderPicture, useHeaderPictureHeight } from './HeaderPicture'

export interface PictureTopProps {
  headerImage?: ComponentProps<typeof HeaderPicture>['image']
  /** Moves the content by so much, and what follows with it: negative values lay it over the picture. */
  childrenShift?: number
  /** The picture fades into it; into the screen's background unless it is given. */
  gradientColor?: string
}

interface Props extends PropsWithChildren<PictureTopProps> {
  imageContainerAnimatedStyle: ComponentProps<typeof Animated.View>['style']
  isGradientLate?: boolean
}

/** The picture that a screen opens with, and what stands on or under it. */
export function PictureTop(props: Props) {
  const { headerImage, childrenShift = 0, gradientColor, isGradientLate, children } = props
  const { colors } = useTheme()
  // On the lowest screens the content would lie over the header's buttons.
  const highest = (use(HeaderHeightContext) ?? 0) - useHeaderPictureHeight()
  const shift = headerImage === undefined ? childrenShift : Math.max(childrenShift, highest)
  return (
    <>
      <Animated.View style={props.imageContainerAnimatedStyle}>
        {headerImage !== undefined && (
          <HeaderPicture
            image={headerImage}
            color={gradientColor ?? colors.Background}
            isLate={isGradientLate}
          />
        )}
      </Animated.View>
      <View style={{ top: shift, marginBottom: shift }}>{children}</View>
    </>
  )
}
