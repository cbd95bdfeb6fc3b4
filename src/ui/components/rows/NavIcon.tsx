import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Icon, type IconSpec } from '../../icons/Icon'
import { ProfilePhotoBase } from '../cards/ProfilePhotoBase'
import { ICON_RIGHT_MARGIN, ICON_SIZE } from './rowMeasures'

/** A glyph, or a picture that is shown as an avatar. */
export type RowIcon = IconSpec | NonNullable<ComponentProps<typeof ProfilePhotoBase>['image']>

export const isIconProps = (icon?: RowIcon): icon is IconSpec =>
  typeof icon === 'object' && 'name' in icon

/** What stands before the title of a row. `color` wins over that of the glyph. */
export function NavIcon({ icon, color }: { icon?: RowIcon; color?: string }) {
  if (!icon) return null
  if (!isIconProps(icon)) {
    return <ProfilePhotoBase image={icon} size="s" testID="nav-image" rootStyle={styles.image} />
  }
  return (
    <Icon
      testID="nav-icon"
      size={ICON_SIZE}
      {...icon}
      color={color ?? icon.color}
      style={[styles.glyph, icon.style]}
    />
  )
}

const styles = StyleSheet.create({
  // Glyphs differ in width, and the titles after them must not.
  glyph: { minWidth: ICON_SIZE, textAlign: 'center', marginEnd: ICON_RIGHT_MARGIN },
  image: { marginEnd: 5 },
})
