/*
 * Draws a round button with an icon and, where there is something to count, the number beside it.
 */
import { StyleSheet } from 'react-native'
import { Icon, Radius, Text, ThemedTouchable, type ThemedTouchableProps, useTheme } from '#/ui'
import type { GlyphName } from '#/ui/icons/families'

interface Props extends ThemedTouchableProps {
  label: string
  icon: GlyphName<'Ionicons'>
  /** Left out when it is 0. */
  count?: number
  /**
   * Used for the icon and the number alike; without it both take the theme's inactive colour.
   */
  color?: string
  size?: number
}

/**
 * What isn't named here, onPress included, goes to the touchable. It is spread after the label, so
 * a caller's own aria-label wins, but before the style, which is merged with the button's own
 * instead of replacing it.
 */
export function CountedIconButton({ label, icon, count, color, size = 22, style, ...rest }: Props) {
  const { colors } = useTheme()
  const ink = color ?? colors.Inactive
  return (
    <ThemedTouchable
      iosVariant="opacity"
      aria-label={count ? `${label}, ${count}` : label}
      {...rest}
      style={[styles.button, style]}
    >
      <Icon name={icon} size={size} color={ink} />
      {count ? (
        <Text variant="subhead" weight="500" tabular style={{ color: ink }}>
          {count}
        </Text>
      ) : null}
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: 44,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 11,
    borderRadius: Radius.Full,
  },
})
