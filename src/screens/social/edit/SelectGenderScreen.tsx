/*
 * Lets the user choose a gender from two figures side by side, sized to fit the window, and saves
 * it through the header's Done.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { Spacing, useContentWidth } from '#/ui'
import { SelectGenderButton } from '#/visualization/SelectGenderButton'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function SelectGenderScreen() {
  const stored = useUserStore(({ user }) => user.gender)
  const [gender, setGender] = useChanged(stored)
  useProfileForm({ update: { gender }, canSave: gender !== stored })
  // The height is the least of three limits. With a content width of 360 and a window height of
  // 800 it is min(306, 400, 440) = 306, and with 1000 and 1200 it is min(850, 600, 440) = 440.
  const halfWindow = useWindowDimensions().height / 2
  // Two figures of half a screen's height are wider than a narrow phone.
  const height = Math.min(useContentWidth() * 0.85, halfWindow, 440)
  // Both figures get the same props, so they stay equally tall and share one current choice.
  const choice = { currentGender: gender, setGender, height }
  return (
    <FormPage>
      <View style={styles.figures}>
        <SelectGenderButton gender="Female" {...choice} />
        <SelectGenderButton gender="Male" {...choice} />
      </View>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: Spacing.Large * 2 },
})
