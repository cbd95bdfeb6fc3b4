/*
 * Shows a card for each advancement level. Tapping one answers and moves on at once, so there is
 * no footer, and the cards wait for `CHOICES_DELAY` so that the question is read first.
 */
import Animated from 'react-native-reanimated'
import { cardEntrance } from '#/features/people/RankedChoices'
import { useLocalize } from '#/localization/LocalizationContext'
import { advancementLevels } from '#/services/profileLists'
import { SelectCardButton } from '#/ui/components/pickers/SelectCardButton'
import { CHOICES_DELAY } from '../questions/Appearing'
import { useStep } from '../questions/useStep'
import { OnboardingView } from './OnboardingView'

export default function OnboardingWorkoutLevelScreen() {
  const { t } = useLocalize()
  // `answers` includes what was last answered on this screen, so after coming back to it the
  // tapped card is still marked.
  const { answers, answer } = useStep()
  return (
    <OnboardingView title="onboarding.whats_your_advancement_level">
      {advancementLevels.map((workoutLevel, index) => (
        <Animated.View key={workoutLevel} entering={cardEntrance(index, CHOICES_DELAY)}>
          <SelectCardButton
            title={t(`enums.advancement_level.${workoutLevel}`)}
            subtitle={t(`enums.advancement_level_description.${workoutLevel}`)}
            selected={workoutLevel === answers.workoutLevel}
            onPress={() => answer({ workoutLevel })}
          />
        </Animated.View>
      ))}
    </OnboardingView>
  )
}
