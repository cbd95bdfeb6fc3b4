/*
 * Draws one pressable card for each choice, the chosen ones first, and keeps no state. A press
 * only reports a new list; cards move and are numbered anew once the caller passes that list back
 * as `value`.
 */
import Animated, { FadeInDown, LinearTransition } from 'react-native-reanimated'
import { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
import { distinct, toggled } from '#/utils/lists'

interface Props<Choice> {
  choices: readonly Choice[]
  /** In the order of choosing. */
  value: readonly Choice[]
  onChange(value: Choice[]): void
  titleOf(choice: Choice): string
  iconOf?(choice: Choice): string
  animationDelay?: number
}

/**
 * Each card enters 40 ms after the one before it: with a delay of 100, the card at index 2 waits
 * 180 ms.
 */
export const cardEntrance = (index: number, delay = 0) => FadeInDown.delay(delay + 40 * index)

const SLIDE = LinearTransition.duration(250)

/** Cards of which any number can be chosen. The chosen ones move to the top, and are numbered. */
export function RankedChoices<Choice extends string>(props: Props<Choice>) {
  const { choices, value, onChange, titleOf, iconOf, animationDelay } = props
  // With the value [c, a] and the choices [a, b, c] the cards run c, a, b. An index below
  // `value.length` therefore means chosen, provided `value` holds no duplicates.
  return distinct([...value, ...choices]).map((choice, index) => (
    <Animated.View key={choice} entering={cardEntrance(index, animationDelay)} layout={SLIDE}>
      <SelectCardButton
        icon={iconOf?.(choice)}
        title={titleOf(choice)}
        selected={index < value.length}
        value={index < value.length ? index + 1 : undefined}
        onPress={() => onChange(toggled(value, choice))}
      />
    </Animated.View>
  ))
}
