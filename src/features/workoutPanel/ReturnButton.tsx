/*
 * Shows a secondary button that hands its press to the given handler, and exports its measures as
 * mainButton for other buttons to share.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, Radius, Spacing } from '#/ui'

/** The way back to a workout that is not finished. */
export function ReturnButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocalize()
  return (
    <Button
      testID="return-to-workout-button"
      title={t('workout.return_to_workout')}
      color="secondary"
      style={mainButton.button}
      textStyle={mainButton.title}
      onPress={onPress}
    />
  )
}

/**
 * The height is only a minimum, so a title that wraps over several lines can make the button
 * taller.
 */
export const mainButton = StyleSheet.create({
  button: {
    minHeight: 60,
    marginTop: 12,
    marginBottom: Spacing.Large,
    marginHorizontal: Spacing.Horizontal,
    borderRadius: Radius.Large,
  },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '700' },
})
