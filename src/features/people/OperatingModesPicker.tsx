/*
 * Offers the operating modes as cards of which one can be selected. The parent holds the choice: a
 * press only reports the mode, and the mark moves when `value` comes back changed.
 */
import Animated from 'react-native-reanimated'
import type { OperatingMode } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { operatingModeEmojis, operatingModes } from '#/services/profileLists'
import { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
import { cardEntrance } from './RankedChoices'

interface Props {
  /**
   * With null or undefined no card is marked.
   */
  value: OperatingMode | null | undefined
  onChange(mode: OperatingMode): void
  animationDelay?: number
}

export function OperatingModesPicker({ value, onChange, animationDelay }: Props) {
  const { t } = useLocalize()
  // Returns a bare array, so the cards become direct children of the parent's layout. The index
  // goes into each card's entrance animation.
  return operatingModes.map((mode, index) => (
    <Animated.View key={mode} entering={cardEntrance(index, animationDelay)}>
      <SelectCardButton
        icon={operatingModeEmojis[mode]}
        title={t(`enums.operating_mode.${mode}.title`)}
        subtitle={t(`enums.operating_mode.${mode}.description`)}
        selected={mode === value}
        onPress={() => onChange(mode)}
      />
    </Animated.View>
  ))
}
