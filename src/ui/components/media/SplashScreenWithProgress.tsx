/*
 * Fills the screen with the logo and, while something downloads, a bar near the lower edge. The
 * caller owns the progress, and each new value of it sets both the number for screen readers and
 * the width to which the bar glides.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { Trenvo } from '../../brand/Trenvo'
import { Radius } from '../../layout/radius'
import { Spacing } from '../../layout/spacing'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

interface Props {
  /** From 0 to 1. */
  progress: number
  /**
   * If false, the logo stands alone and `progress` is not seen.
   */
  isDownloading: boolean
}

export function SplashScreenWithProgress({ progress, isDownloading }: Props) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const { bottom } = useSafeAreaInsets()
  // A progress of 0.35 becomes "35%" of the track. The bar takes 200 ms to get there, so that rare
  // updates do not look like jumps.
  const growing = useAnimatedStyle(() => ({
    width: withTiming(`${progress * 100}%` as const, { duration: 200 }),
  }))
  return (
    <View style={styles.screen}>
      <Trenvo size={190} />
      {isDownloading && (
        <View
          accessible
          role="progressbar"
          aria-label={t('common.loading')}
          aria-valuenow={Math.round(progress * 100)}
          style={[styles.track, { bottom: bottom + Spacing.Base }]}
        >
          <Animated.View style={[styles.bar, growing]} />
        </View>
      )}
    </View>
  )
}

/**
 * The track lies outside the layout, so the logo does not move when it appears. Its `overflow`
 * cuts the bar, which has square corners, to the round ends.
 */
const themed = createStyleSheet((colors) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.Background,
  },
  track: {
    position: 'absolute',
    width: '80%',
    height: 6,
    borderRadius: Radius.Full,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.Gray(1),
    backgroundColor: colors.Gray(5),
    overflow: 'hidden',
  },
  bar: { height: 6, backgroundColor: colors.Gray(1) },
}))
