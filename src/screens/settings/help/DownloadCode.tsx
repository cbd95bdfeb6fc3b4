/*
 * Draws DownloadLink as a QR code, in one SVG path filled with a gradient. Matrix and path are
 * built once, when the module loads, and the component adds size and colours at each render. The
 * viewBox counts in squares, so the same path serves every size.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { encode } from 'uqr'
import { DownloadLink } from '#/services/links'
import { Colors, Radius, useContentWidth, useTheme } from '#/ui'

/** In the code's own squares; scanners ask for four. */
const QUIET_ZONE = 4

const code = encode(DownloadLink, { ecc: 'M', border: QUIET_ZONE })
/**
 * A filled cell becomes a closed square of side 1: x 5, y 4 gives `M5 4h1v1h-1z`. Other cells give
 * [], which flatMap removes.
 */
const squares = code.data
  .flatMap((row, y) => row.flatMap((isFilled, x) => (isFilled ? `M${x} ${y}h1v1h-1z` : [])))
  .join('')

/** The page from which the app is downloaded, for a friend's camera. */
export function DownloadCode() {
  const { colors } = useTheme()
  const { height } = useWindowDimensions()
  // The share of the height keeps the code from outgrowing a wide, low window: a content width of
  // 800 and a height of 400 give min(680, 240), so 240.
  const size = Math.min(useContentWidth() * 0.85, height * 0.6)
  // The frame stays white in the dark theme too, so the theme's colours are scaled there before
  // they serve as ink.
  const inkOf = (color: string) => (colors.isDark ? Colors.scaleLightness(color, 0.6) : color)
  return (
    <View accessible role="img" aria-label={DownloadLink} style={styles.frame}>
      <Svg width={size} height={size} viewBox={`0 0 ${code.size} ${code.size}`}>
        <Defs>
          <LinearGradient id="download-code" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={inkOf(colors.Primary)} />
            <Stop offset="1" stopColor={inkOf(colors.Secondary)} />
          </LinearGradient>
        </Defs>
        <Path d={squares} fill="url(#download-code)" />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    marginVertical: 20,
    borderRadius: Radius.XLarge,
    // Many cameras read no light code on a dark ground.
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 12px ${Colors.setOpacity(Colors.BLACK, 0.2)}`,
  },
})
