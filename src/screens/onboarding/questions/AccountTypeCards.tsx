/*
 * Offers the account types as cards, and a tap answers at once. This answer chooses the path: in
 * the classic flow `TRAINER` leads to the operating mode next, and another type to the gender.
 */
import Animated from 'react-native-reanimated'
import { cardEntrance } from '#/features/people/RankedChoices'
import { useLocalize } from '#/localization/LocalizationContext'
import { accountTypeEmojis, accountTypes } from '#/services/profileLists'
import { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
import { useStep } from './useStep'

export function AccountTypeCards({ delay }: { delay: number }) {
  const { t } = useLocalize()
  const { answers, answer } = useStep()
  // Entrances count from 1 here, so even the first card gets a position after 0.
  return accountTypes.map((accountType, index) => (
    <Animated.View key={accountType} entering={cardEntrance(index + 1, delay)}>
      <SelectCardButton
        icon={accountTypeEmojis[accountType]}
        title={t(`enums.account_type.${accountType}.title`)}
        subtitle={t(`enums.account_type.${accountType}.description`)}
        selected={accountType === answers.accountType}
        onPress={() => answer({ accountType })}
      />
    </Animated.View>
  ))
}
