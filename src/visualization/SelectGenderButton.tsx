/*
 * Draws a button with a front figure and the name of its gender, and hands that gender to
 * `setGender` when pressed. It keeps no choice of its own: the caller passes the current one back,
 * which colours the outline and the name. The fill of the muscles changes only while a press
 * lasts.
 */
import { StyleSheet, View } from 'react-native'
import type { Gender } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { Colors, Spacer, Text, useTheme } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'
import { VisualizationFemaleFront, VisualizationMaleFront } from './figures'

interface Props {
  gender: Gender
  /**
   * Null or missing leaves the button unselected, since neither equals a gender.
   */
  currentGender?: Gender | null
  setGender: (gender: Gender) => void
  /** Of the figure, where half the screen is too much. */
  height?: number
}

export function SelectGenderButton({ gender, currentGender, setGender, height }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const name = t(`enums.gender.${gender}`)
  const isSelected = gender === currentGender
  const neutral = colors.Gray(colors.isDark ? 2 : 1)
  // Any gender but "Female" gets the male figure.
  const Front = gender === 'Female' ? VisualizationFemaleFront : VisualizationMaleFront

  // Runs for the selected button too, so `setGender` may get the value it already has.
  function press() {
    HapticFeedback.TriggerIos('impactLight')
    setGender(gender)
  }

  return (
    <Touchable
      aria-label={`${t('profile.gender')} ${name}`.toLowerCase()}
      aria-pressed={isSelected}
      onPress={press}
      style={styles.button}
    >
      {({ pressed }) => (
        <>
          <View style={styles.picture}>
            <Front
              height={height}
              style={{
                contoursWidth: 4,
                contours: isSelected ? colors.Primary : neutral,
                inactiveMuscleColor: pressed ? Colors.setOpacity(colors.Primary, 0.6) : neutral,
              }}
            />
          </View>
          <Spacer />
          <Text variant="headline" color={isSelected ? 'primary' : 'inactive'}>
            {name}
          </Text>
        </>
      )}
    </Touchable>
  )
}

/**
 * Without `pointerEvents: 'none'` the drawing could take a touch meant for the button around it.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center' },
  picture: { pointerEvents: 'none' },
})
