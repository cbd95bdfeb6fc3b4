/*
 * Draws a photo, a name and an optional second line as one pressable heading. A press opens the
 * public profile by `userName` unless the caller gives its own `onPress`. Both texts are held to
 * one line and to a width worked out from the window, so a long name is cut off instead of running
 * under the header's buttons.
 */
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native'
import type { PublicProfileBaseDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { Radius, Text, ThemedTouchable } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'

interface Props {
  user: Pick<PublicProfileBaseDto, 'userName' | 'profilePhoto' | 'role'>
  /**
   * Given apart from `user`, whose picked fields do not include it, so the caller decides which
   * text stands here.
   */
  displayName: string
  label?: string
  /** In place of opening the user's public profile. */
  onPress?: () => void
  displayNameStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** For the photo, and for the header's buttons on both sides. */
const KEPT_FREE = 150

/** A person as the title of a header. */
export function UserHeader({ user, displayName, label, onPress, ...look }: Props) {
  const { userName, profilePhoto, role } = user
  // Follows the window: at a width of 390 the texts get at most 240, and a rotation works it out
  // anew.
  const maxWidth = useWindowDimensions().width - KEPT_FREE
  return (
    <View role="heading" aria-level={1}>
      <ThemedTouchable
        iosVariant="opacity"
        onPress={onPress ?? (() => Navigation.navigate('PublicProfile', { userName }))}
        style={styles.row}
      >
        <ProfilePhotoBase size="xs" image={profilePhoto} role={role} />
        <View style={[styles.texts, { maxWidth }]}>
          <Text size={17} weight="600" numberOfLines={1} style={look.displayNameStyle}>
            {displayName}
          </Text>
          {label ? (
            <Text variant="footnote" color="inactive" numberOfLines={1} style={look.labelStyle}>
              {label}
            </Text>
          ) : null}
        </View>
      </ThemedTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingEnd: 10,
    borderRadius: Radius.Full,
  },
  texts: { flexShrink: 1 },
})
