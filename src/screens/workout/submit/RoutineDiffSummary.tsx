/*
 * Turns the counts of a routine's differences into one translated sentence, or renders nothing
 * when there is no difference to tell. A count above 0 becomes a phrase and the others become
 * false, which the filter drops.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { toPhrase, toSentence } from '#/localization/sentence'
import { Text } from '#/ui'
import type { RoutineDiff } from '#/workout/routines/routineHelpers'

/** "Removed 2 sets, added 1 exercise." */
export function RoutineDiffSummary(props: RoutineDiff & { style?: StyleProp<TextStyle> }) {
  const { t } = useLocalize()
  const entry = (change: 'added' | 'removed', what: 'set' | 'exercise', count: number) =>
    count > 0 &&
    toPhrase(
      t(`submit_workout.routine_diff.${change}`),
      t(`submit_workout.routine_diff.${what}`, { count }),
    )
  // The order here is the order of the sentence. With removesSets 2 and addsExercises 1, first
  // holds the phrase for the sets and others the one for the exercise.
  const [first, ...others] = [
    props.reorderExercises && t('submit_workout.routine_diff.reordered_exercises'),
    entry('removed', 'set', props.removesSets),
    entry('added', 'set', props.addsSets),
    entry('removed', 'exercise', props.removesExercises),
    entry('added', 'exercise', props.addsExercises),
  ].filter((text) => text !== false)
  if (!first) return null
  return (
    <Text variant="subhead" weight="500" color="secondary" style={props.style}>
      {toSentence(first, ...others.map(lowerFirst))}
    </Text>
  )
}

// The rest stays: German nouns keep their capitals.
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1)
