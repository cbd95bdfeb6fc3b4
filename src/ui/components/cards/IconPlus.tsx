/*
 * Draws a plus from two crossed bars in a round badge, with the badge and the bars scaled from the
 * avatar's side.
 */
import { View } from 'react-native'
import { Radius } from '../../layout/radius'
import { WHITE } from '../../theme/colors'
import { KEEPS_COLOR } from '../../theme/keepsColor'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

/** The badge in the corner of an avatar of this size. */
export function IconPlus({ size }: { size: number }) {
  const styles = useStyles(themed)
  // For an avatar of 42 the badge is 15 across, and the bars are about 5.8 long and 1.2 thick.
  const diameter = size / 2.8
  const length = diameter / 2.6
  return (
    <View style={[styles.badge, { width: diameter, height: diameter }]}>
      <View style={[styles.bar, { width: length, height: length / 5 }]} />
      <View style={[styles.bar, { width: length / 5, height: length }]} />
    </View>
  )
}

/**
 * Absolute bars take no room from each other, so the centring of the badge lays both on its
 * middle. The border in the background's colour looks like a gap cut out of the avatar.
 */
const themed = createStyleSheet((colors) => ({
  badge: {
    ...KEEPS_COLOR,
    position: 'absolute',
    bottom: -3,
    end: -3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
    borderWidth: 4,
    borderColor: colors.Background,
    backgroundColor: colors.Primary,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', borderRadius: Radius.Full, backgroundColor: WHITE },
}))
