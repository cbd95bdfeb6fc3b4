/*
 * Renders its text as a native text that carries the colours, padding and font of the tag itself.
 * Styles are layered from the base through type and size to the caller's, and the later one wins.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { View } from 'react-native'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import * as Colors from '../../theme/colors'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

interface Props {
  children?: string
  /**
   * Without a type the tag sets neither text colour nor background, leaving both to the style.
   */
  type?: 'level' | 'new' | 'rounded'
  size?: 'large' | 'medium'
  /** For the text, which carries the colours. */
  style?: StyleProp<TextStyle>
}

/** Says what a routine or a plan is for. */
export function FeatureTag({ children, type, size = 'large', style }: Props) {
  const styles = useStyles(themed)
  return (
    <View>
      <Text.Native style={[styles.tag, type && styles[type], styles[size], style]}>
        {children}
      </Text.Native>
    </View>
  )
}

/**
 * The rounded type replaces the base letter spacing of 0.9 with 0.5, and needs its hidden overflow
 * for the background to follow the corners on iOS.
 */
const themed = createStyleSheet((colors) => ({
  tag: { alignSelf: 'flex-start', letterSpacing: 0.9 },
  level: { color: Colors.WHITE, fontWeight: '500', backgroundColor: Colors.GRAY_DARK_6 },
  new: { color: Colors.WHITE, fontWeight: '700', backgroundColor: colors.Primary },
  rounded: {
    color: colors.Appearance,
    fontWeight: '600',
    backgroundColor: colors.Secondary,
    borderRadius: Radius.Tiny,
    letterSpacing: 0.5,
    overflow: 'hidden',
  },
  large: { fontSize: 11, paddingVertical: 3, paddingHorizontal: 4 },
  medium: { fontSize: 9, paddingVertical: 1, paddingHorizontal: 3 },
}))
