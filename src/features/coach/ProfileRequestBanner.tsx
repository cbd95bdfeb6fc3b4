/*
 * A strip with a message and one button beside it. It holds no state: the caller says when the
 * button is busy and what a press does.
 */
import { StyleSheet, View } from 'react-native'
import { keepDirection } from '#/localization/lineStart'
import { Button, Spacing, Text, useTheme } from '#/ui'

interface Props {
  message: string
  buttonTitle: string
  onPress(): void
  /**
   * Blocks the button while the action runs, so a second press can't start it again.
   */
  loading?: boolean
}

export function ProfileRequestBanner({ message, buttonTitle, onPress, loading }: Props) {
  const { colors, Mixins } = useTheme()
  const backgroundColor = colors.BackgroundSecondary
  return (
    <View style={[styles.strip, Mixins.border.top, Mixins.border.bottom, { backgroundColor }]}>
      <Text variant="subhead" style={styles.message}>
        {keepDirection(message)}
      </Text>
      <Button size="small" title={buttonTitle} disabled={loading} onPress={onPress} />
    </View>
  )
}

/**
 * The message takes the width that the button leaves, so a long one wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  message: { flex: 1 },
})
