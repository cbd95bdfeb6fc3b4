/*
 * Lists a card for each workout type, marks the one that equals the selected type and hands a
 * pressed one to the caller, who keeps the choice.
 */
import Animated, { FadeInDown } from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { workoutTypes } from '#/services/profileLists'
import { SelectCardButton } from './SelectCardButton'

type WorkoutType = (typeof workoutTypes)[number]

interface Props {
  selected?: WorkoutType | null
  onSelect: (type: WorkoutType) => void
  /** The cards come in one after the other. */
  animated?: boolean
}

export function WorkoutTypePicker({ selected, onSelect, animated }: Props) {
  const { t } = useLocalize()
  // When animated, the first card starts after 700 ms and the third after 780.
  return workoutTypes.map((type, index) => (
    <Animated.View key={type} entering={animated ? FadeInDown.delay(700 + 40 * index) : undefined}>
      <SelectCardButton
        title={t(`enums.workout_type.${type}`)}
        selected={type === selected}
        onPress={() => onSelect(type)}
      />
    </Animated.View>
  ))
}
