/*
 * Draws a rounded track with a fill whose width is the share of the way covered. One percentage
 * serves both the fill and the value told to screen readers, so the two agree.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { createStyleSheet, Radius, useStyles } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { percentOf } from './kit/shares'

interface Props {
  /** How far it has come. */
  start?: number | null
  /** How far it has to go in all. */
  end?: number | null
  'aria-label': string
  style?: StyleProp<ViewStyle>
  /** For track and fill. */
  barStyle?: StyleProp<ViewStyle>
}

export function ProgressBar({ start, end, style, barStyle, ...rest }: Props) {
  const styles = useStyles(themed)
  const percent = percentOf(start, end)
  return (
    <View accessible role="progressbar" aria-valuenow={percent} {...rest} style={style}>
      <View style={[styles.track, barStyle]}>
        <View style={[styles.fill, barStyle, { width: `${percent}%` }]} />
      </View>
    </View>
  )
}

/**
 * The fill is as high as the track. A barStyle goes to both and so keeps them alike, while the
 * fill's width comes after it and wins.
 */
const themed = createStyleSheet((colors) => ({
  track: { ...KEEPS_COLOR, height: 5, borderRadius: Radius.Full, backgroundColor: colors.Gray(4) },
  fill: { height: 5, borderRadius: Radius.Full, backgroundColor: colors.SecondaryFill },
}))
