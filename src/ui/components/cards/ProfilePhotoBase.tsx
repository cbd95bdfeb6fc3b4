/*
 * Draws a round picture in a coloured ring, with a person icon in its place while there is no
 * address or after loading has failed. The same ring goes into a plain view or a touchable,
 * depending on whether a press has anything to do. Children are laid in the ring beside the
 * picture, so an absolute badge is placed from the ring's edges.
 */
import { type ComponentProps, type PropsWithChildren, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Icon } from '../../icons/Icon'
import { icons } from '../../icons/icons'
import { ImageWithPreview } from '../../images/ImageWithPreview'
import { Radius } from '../../layout/radius'
import type { ThemePalette } from '../../theme/palette'
import { useTheme } from '../../theme/ThemeContext'

/**
 * The side of the picture alone. The ring adds its border of 1 all round, so `s` comes to 44
 * across.
 */
export const AVATAR_SIDES = {
  xxxs: 13,
  xxs: 26,
  header: 32,
  xs: 36,
  s: 42,
  m: 56,
  l: 70,
  xl: 68,
  xxl: 80,
}

export interface ProfilePhotoBaseProps extends PropsWithChildren {
  image?: ComponentProps<typeof ImageWithPreview>['image'] | null
  size?: keyof typeof AVATAR_SIDES
  /** The user's role, which colours the ring. */
  role?: string | null
  onPress?: () => void
  disabled?: boolean
  /** For one that can be pressed. */
  'aria-label'?: string
  testID?: string
  rootStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ViewStyle>
}

/** A user's picture in a ring. */
export function ProfilePhotoBase(props: ProfilePhotoBaseProps) {
  const { image, size = 'm', role, onPress, disabled, testID, imageStyle, children } = props
  const { t } = useLocalize()
  const { colors } = useTheme()
  // An image that isn't an object stands for itself in the comparison below.
  const uri = image && typeof image === 'object' ? image.uri : image
  // Keeps the address that failed rather than a flag, so a new address is free of the old failure
  // without a reset.
  const [missingUri, setMissingUri] = useState<typeof uri>()
  const side = AVATAR_SIDES[size]
  const picture = [styles.picture, { width: side, height: side }, imageStyle]
  const root = [styles.root, !isIOS && size === 'header' && styles.inHeader, props.rootStyle]
  const ring = (
    <View style={[styles.ring, { borderColor: ringColor(role, colors) }]}>
      <View style={[{ backgroundColor: colors.Gray(4) }, picture]}>
        {(!uri || uri === missingUri) && (
          <Icon {...icons.person} size={side * 0.6} color={colors.Inactive} />
        )}
        {image ? (
          <ImageWithPreview
            image={image}
            style={[StyleSheet.absoluteFill, styles.picture]}
            onError={() => setMissingUri(uri)}
          />
        ) : null}
      </View>
      {children}
    </View>
  )
  // In a row that is pressed itself, even a disabled button would take the press.
  if (!onPress || disabled) {
    // The `aria-label` is not passed on here, as this view is no control.
    return (
      <View testID={testID} style={root}>
        {ring}
      </View>
    )
  }
  // The slop brings a small photo up to 44 for the finger: `xxs` with 26 gets 9 on each side, `m`
  // with 56 gets 0.
  return (
    <OpacityTouchable
      aria-label={props['aria-label'] ?? t('profile.title')}
      testID={testID}
      hitSlop={Math.max(0, (44 - side) / 2)}
      yieldsToGestures
      style={root}
      onPress={onPress}
    >
      {ring}
    </OpacityTouchable>
  )
}

/**
 * The order matters: no role gives grey, and `admin` must match as a whole, while `coach` may
 * stand anywhere in the text. So `head_coach` gets the tertiary colour, as `admin_coach` would,
 * and any other role the primary one.
 */
function ringColor(role: ProfilePhotoBaseProps['role'], colors: ThemePalette) {
  if (!role) return colors.Gray(4)
  if (role === 'admin') return colors.Secondary
  return role.includes('coach') ? colors.Tertiary : colors.Primary
}

const styles = StyleSheet.create({
  root: { borderRadius: Radius.Full },
  inHeader: { marginEnd: 15 },
  ring: { alignSelf: 'center', borderRadius: Radius.Full, borderWidth: 1 },
  picture: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.Full },
})
