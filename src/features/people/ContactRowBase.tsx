/*
 * Lays out one row for a person: photo and texts on the left, an optional action on the right. It
 * holds no state and takes all content and handlers from its props.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonProps, Spacing, Text, ThemedTouchable } from '#/ui'
import {
  ProfilePhotoBase,
  type ProfilePhotoBaseProps,
} from '#/ui/components/cards/ProfilePhotoBase'

/**
 * Only the name is required. A subtitle or footer that is null or empty takes no line at all, so
 * rows differ in height.
 */
export interface ContactRowProps extends Pick<ProfilePhotoBaseProps, 'image' | 'role'> {
  userName: string
  subtitle?: string | null
  footer?: string | null
  onPress?: () => void
  /** A small button, or what stands in its place. */
  actionButton?: ButtonProps | (() => ReactNode)
}

/** A person in a list, with something to do about them. */
export function ContactRowBase(props: ContactRowProps) {
  // `actionButton` comes either as button props, whose own `size` would win over the small
  // default, or as a function that renders something else. It sits beside the pressable part, so
  // pressing it does not trigger `onPress`.
  const { image, role, userName, subtitle, footer, onPress, actionButton } = props
  // Without a handler the row is a plain view and gives no sign of being pressable.
  const Person = onPress ? ThemedTouchable : View
  return (
    <View style={styles.row}>
      <Person {...(onPress && { onPress })} style={styles.person}>
        <ProfilePhotoBase image={image} role={role} />
        <View style={styles.texts}>
          <Text variant="subhead" weight="600" numberOfLines={1}>
            {userName}
          </Text>
          {subtitle ? (
            <Text variant="footnote" color="inactive" numberOfLines={1}>
              {subtitle}
            </Text>
          ) : null}
          {footer ? (
            <Text variant="footnote" numberOfLines={3}>
              {footer}
            </Text>
          ) : null}
        </View>
      </Person>
      {actionButton && (
        <View style={styles.action}>
          {typeof actionButton === 'function' ? (
            actionButton()
          ) : (
            <Button size="small" {...actionButton} />
          )}
        </View>
      )}
    </View>
  )
}

/**
 * `flex: 1` lets the person's part fill what the action leaves, so long names are cut instead of
 * pushing it out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  person: {
    flex: 1,
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  action: { marginEnd: Spacing.Horizontal },
})
