import { useLocalize } from '#/localization/LocalizationContext'
import { icons, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { cellStyles } from './cellStyles'

/** At the end of an exercise's title line: opens what a swipe over the exercise opens. */
export function ExerciseOptionsButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocalize()
  return (
    <OpacityTouchable
      testID="workout-exercise-options"
      aria-label={t('common.more_options')}
      yieldsToGestures
      onPress={onPress}
      style={cellStyles.iconContainer}
    >
      <ThemedIcon {...icons.ellipsis} size={22} />
    </OpacityTouchable>
  )
}
