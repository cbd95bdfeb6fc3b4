/*
 * Asks for one of the two weights, with a scroll picker on iOS and a text input elsewhere. Both
 * controls share the entry of `useWeightEntry`, and `next` answers with its kilograms under the
 * given field.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { isIOS } from '#/platform/flags'
import { Appearing } from '../questions/Appearing'
import { useStep } from '../questions/useStep'
import { AndroidWeightInput } from '../weight/AndroidWeightInput'
import { IosWeightScrollPicker } from '../weight/IosWeightScrollPicker'
import { useWeightEntry } from '../weight/useWeightEntry'
import { OnboardingView } from './OnboardingView'

const USUAL_WEIGHT = 75

/** Asks for a weight, starting at the body weight once that is known. */
export function WeightStep({ title, field }: { title: TextKey; field: 'weight' | 'goalWeight' }) {
  const { t } = useLocalize()
  const { answers, answer } = useStep()
  // On the goal step the route already carries the body weight, so an answer of 82 starts the
  // target at 82. A missing weight or 0 falls back to 75.
  const { entry, enter } = useWeightEntry(answers.weight || USUAL_WEIGHT, isIOS ? 1 : 2)
  const isEmpty = entry.kilograms === undefined

  // Checks again because the text input submits without passing through the disabled button.
  function next() {
    if (!isEmpty) answer({ [field]: entry.kilograms })
  }

  return (
    <OnboardingView title={title} footerProps={{ disabled: isEmpty, onPress: next }}>
      <Appearing style={isIOS && styles.wheels}>
        {isIOS ? (
          <IosWeightScrollPicker entry={entry} onChange={enter} />
        ) : (
          <AndroidWeightInput label={t(title)} entry={entry} onChange={enter} onSubmit={next} />
        )}
      </Appearing>
    </OnboardingView>
  )
}

const styles = StyleSheet.create({ wheels: { flexGrow: 1, justifyContent: 'center' } })
