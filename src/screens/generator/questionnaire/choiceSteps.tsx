/*
 * Asks the questions that are answered with one tap on a button. Each screen gives its texts,
 * field and next step to ChoiceStep, which draws the buttons inside the common question layout.
 * The answer is written to the parameters of this step and also passed to the next one, so the
 * answers accumulate along the way.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { QuestionnaireParams, TRAnswers } from '#/navigation/params/generator'
import { Button } from '#/ui'
import { TRView } from './TRView'
import { useAnswers } from './useAnswers'

type Field = 'overallGoal' | 'specificGoal' | 'focus' | 'trainingPlace'

/**
 * Asked ties the choices to the field: leaving out one of its answers, or adding one that it
 * doesn't know, is a compile error.
 */
interface Props<Asked extends Field> extends ComponentProps<typeof TRView> {
  field: Asked
  /** The text of each answer's button. */
  choices: Record<NonNullable<TRAnswers[Asked]>, string>
  next: keyof QuestionnaireParams
  wraps?: boolean
}

function ChoiceStep<Asked extends Field>({
  field,
  choices,
  next,
  wraps,
  ...question
}: Props<Asked>) {
  const { note, goOn } = useAnswers()

  function choose(value: string) {
    note({ [field]: value })
    // Passed along as well, since goOn merges with the answers of the last render, which lack the
    // one just noted. With an overallGoal of gain so far, choosing leaner opens the next step with
    // overallGoal gain and specificGoal leaner.
    goOn(next, { [field]: value })
  }

  // The buttons appear in the order in which the choices are written, as object keys that aren't
  // integers keep theirs.
  return (
    <TRView {...question}>
      <View style={[styles.choices, wraps && styles.wrapped]}>
        {Object.entries<string>(choices).map(([value, title]) => (
          <Button
            key={value}
            title={title}
            color="secondary"
            variant="outline"
            onPress={() => choose(value)}
          />
        ))}
      </View>
    </TRView>
  )
}

export const TROverallGoalScreen = () => (
  <ChoiceStep
    isFirst
    title="What's your overall goal for working out?"
    field="overallGoal"
    choices={{ gain: 'Build Muscle', lose: 'Slim down' }}
    next="TRSpecificGoal"
  />
)

export const TRSpecificGoalScreen = () => (
  <ChoiceStep
    title="What's your main motivation for working out?"
    field="specificGoal"
    choices={{
      visible: 'Getting more visible muscles',
      stronger: 'Getting stronger',
      bigger: 'Getting bigger',
      leaner: 'Getting leaner',
    }}
    next="TRFocus"
  />
)

export const TRFocusScreen = () => (
  <ChoiceStep
    wraps
    title="Would you like to add extra focus on something?"
    subtitle="We'll add an extra day in your routine with a special focus on this"
    field="focus"
    choices={{
      arms: 'Arms',
      chest: 'Chest',
      back: 'Back',
      legs: 'Legs',
      burn: 'Burn',
      core: 'Core',
      none: "I don't want an extra day",
    }}
    next="TRHeight"
  />
)

/**
 * Follows the wheels for height, weight and age, not the question about the focus.
 */
export const TRTrainingPlaceScreen = () => (
  <ChoiceStep
    title="Where will you mainly work out"
    field="trainingPlace"
    choices={{ gym: 'At the gym', home: 'At home' }}
    next="TRDaysPerWeek"
  />
)

const styles = StyleSheet.create({
  choices: { alignSelf: 'flex-end', alignItems: 'flex-end', gap: 10 },
  wrapped: { maxWidth: '70%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
})
