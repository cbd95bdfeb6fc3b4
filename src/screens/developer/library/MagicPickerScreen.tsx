/*
 * Shows one of several pickers at a time, chosen from the header's options menu. The chosen entry
 * of KINDS is the only state: it sets the title, the ticked option and the rendered picker.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ScreenProps } from '#/navigation/params/all'
import { useHeader } from '#/ui/components/screens/useHeader'
import { Header, icons, ScreenScrollView, Spacing } from '../kit'
import { BodyWeightPicker, IntervalPicker, RestTimePicker } from './numberPickers'
import { WorkoutPicker } from './WorkoutPicker'

const KINDS = [
  { title: 'Workout Picker', Picker: WorkoutPicker },
  { title: 'Rest Time Picker', Picker: RestTimePicker },
  { title: 'Interval Picker', Picker: IntervalPicker },
  { title: 'Body Weight Picker', Picker: BodyWeightPicker },
] as const

export default function MagicPickerScreen({ navigation }: ScreenProps<'MagicPicker'>) {
  // The type is spelled out because the first entry alone would narrow the state to the workout
  // picker.
  const [shown, show] = useState<(typeof KINDS)[number]>(KINDS[0])

  const choices = KINDS.map((kind) => ({
    title: kind.title,
    selected: kind === shown,
    // Stores the whole entry, not its Picker: React would call a bare function given to a state
    // setter as an updater.
    onPress: () => show(kind),
  }))
  useHeader({
    title: shown.title,
    headerLeft: () => (
      <Header.Icon
        {...icons.arrowDown}
        size={30}
        direction="left"
        aria-label="Close"
        onPress={navigation.goBack}
      />
    ),
    headerRight: () => <Header.Options actions={choices} />,
  })

  // Each entry is a different component, so switching unmounts the old picker along with its
  // state.
  return (
    <ScreenScrollView
      contentContainerStyle={[styles.content, shown.Picker === BodyWeightPicker && styles.atBottom]}
    >
      <shown.Picker />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  content: { gap: Spacing.Base, padding: Spacing.Horizontal },
  atBottom: { flexGrow: 1, justifyContent: 'flex-end' },
})
