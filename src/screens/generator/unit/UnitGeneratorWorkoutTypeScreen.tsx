/*
 * Lets the user pick the type of workout before the unit editor opens. A choice prepares the
 * shared cycle unit store for that type and then navigates to the editor, passing along the
 * parameters this screen was given. If the store already holds typed work for another type, a
 * confirmation comes first.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { useCycleUnitStore } from '#/state/generator/cycleUnitStore'
import { type GeneratorWorkoutType, generatorWorkoutTypes } from '#/state/generator/workoutTypes'
import { Header, ScreenScrollView, Spacing, Text } from '#/ui'
import { PressableCard } from '#/ui/components/cards/PressableCard'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'

type Props = ScreenProps<'UnitGeneratorWorkoutType'>

export default function UnitGeneratorWorkoutTypeScreen({ route, navigation }: Props) {
  const { t } = useLocalize()
  const { leave } = useLeave()
  useHeader({ headerLeft: () => <Header.Close onPress={leave} /> })

  function choose(workoutType: GeneratorWorkoutType) {
    // Read at the press and not subscribed to, since nothing on this screen displays the unit.
    const { unit, workoutType: current, isTyped, initConfig } = useCycleUnitStore.getState()
    function begin() {
      // The store is set up before the navigation, so the editor finds the chosen configuration on
      // its first render. In the parameters workoutType stands after the spread, so it wins over
      // one already in route.params.
      initConfig(workoutType)
      navigation.navigate('UnitGenerator', { ...route.params, workoutType })
    }
    // Choosing the current type again, or having typed nothing, begins at once. Only a different
    // type with typed work asks, and then begin runs on confirmation alone.
    if (workoutType === current || !isTyped()) return begin()
    confirmDestructive({
      title: unit.name,
      button: t('common.button.discard_changes'),
      onConfirm: begin,
    })
  }

  return (
    <ScreenScrollView showsVerticalScrollIndicator={false}>
      <LargeHeaderRow hideSeparator title={t('workout_generator.select_workout_type')} />
      <View style={styles.cards}>
        {generatorWorkoutTypes.map((type) => (
          <PressableCard key={type} style={styles.card} onPress={() => choose(type)}>
            <Text variant="headline" weight="600">
              {t(`workout_generator.workout_types.${type}.title`)}
            </Text>
            <Text variant="subhead" color="inactive">
              {t(`workout_generator.workout_types.${type}.description`)}
            </Text>
          </PressableCard>
        ))}
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingHorizontal: Spacing.Horizontal },
  card: { gap: 4 },
})
