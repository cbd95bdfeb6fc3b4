/*
 * Asks for height, weight, age and days per week, each with a wheel. A turn of the wheel goes into
 * the route parameters through note, and the changed parameters render the step again. Height,
 * weight and age share a layout with a button to continue; the days have a delayed button of their
 * own, which leads to the summary.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { MagicBodyWeightInput } from '#/features/pickers/MagicBodyWeightInput'
import { MagicTenthsPicker, wholeNumbers } from '#/features/pickers/MagicTenthsPicker'
import { MagicPicker, magicPickerStyle } from '#/features/pickers/wheel/MagicPicker'
import { MagicPickerNextButton } from '#/features/pickers/wheel/MagicPickerNextButton'
import { Button, Divider, icons, Text, useTheme, useTimeout } from '#/ui'
import { useLeave } from '#/ui/components/screens/useLeave'
import { TRView } from './TRView'
import { useAnswers } from './useAnswers'

const HEIGHTS = wholeNumbers(60, 230)
const AGES = wholeNumbers(15, 99)
const DAYS = wholeNumbers(1, 6)

/**
 * Looked up by the number of days minus one, so the order matters and a longer range in DAYS needs
 * more texts: 3 days show the entry at index 2.
 */
const aboutDays = [
  'One day a week focuses on efficient, full-body workouts. Great for maintaining fitness or starting your journey.',
  'Two days balance intensity and recovery with upper-lower or push-pull splits. Perfect for steady progress. 🏋️',
  'Three days allow strength and endurance building with full-body or push-pull-legs splits. Ideal for recovery and gains.',
  'Four days focus on upper-lower splits, offering balance between strength and muscle growth.',
  'Five days target each muscle group thoroughly with advanced splits. Great for serious progress. 💪',
  'Six days are for the dedicated, using high-volume push-pull-legs routines. Recovery is key!',
]

interface Props extends PropsWithChildren {
  title: string
  label: string
  onContinue(): void
}

/**
 * The button knows no destination: the step decides in onContinue where to go and which answer to
 * take along.
 */
function WheelStep({ title, label, onContinue, children }: Props) {
  return (
    <TRView title={title}>
      <Text weight="600">{label}</Text>
      {children}
      <Button
        title="Continue"
        color="secondary"
        leftIcon={icons.arrowRight}
        onPress={onContinue}
        style={styles.button}
      />
    </TRView>
  )
}

export function TRHeightScreen() {
  const { answers, note, goOn } = useAnswers()
  // The 180 is where the wheel starts and isn't in the parameters yet. Continuing passes the
  // height explicitly, so it is recorded even if the wheel was never turned. On coming back, a
  // noted height wins over the default.
  const { height = 180 } = answers
  return (
    <WheelStep
      title="How tall are you"
      label="Centimeters"
      onContinue={() => goOn('TRWeight', { height })}
    >
      <MagicTenthsPicker
        label="Height"
        wholes={HEIGHTS}
        value={height}
        onValueChange={(chosen) => note({ height: chosen })}
      />
    </WheelStep>
  )
}

export function TRWeightScreen() {
  const { answers, note, goOn } = useAnswers()
  // As with the height, the 80 reaches the next step even if it was left untouched. The input is
  // fixed to KG, and the label has to agree with that.
  const { weight = 80 } = answers
  return (
    <WheelStep
      title="What's your current weight?"
      label="Kilos"
      onContinue={() => goOn('TRAge', { weight })}
    >
      <MagicBodyWeightInput
        weightUnit="KG"
        value={weight}
        onValueChange={(chosen) => note({ weight: chosen })}
      />
    </WheelStep>
  )
}

export function TRAgeScreen() {
  const { note, goOn } = useAnswers()
  const { Mixins } = useTheme()
  return (
    <WheelStep title="What's your age?" label="Age" onContinue={() => goOn('TRTrainingPlace')}>
      <MagicPicker
        {...magicPickerStyle.huge}
        label="Age"
        items={AGES}
        value={20}
        onChangeValue={(age) => note({ age })}
        style={Mixins.border.vertical}
      />
    </WheelStep>
  )
}

export function TRDaysPerWeekScreen() {
  const { answers, note, goOn } = useAnswers()
  const { daysPerWeek = 1 } = answers
  const { isShown } = useLeave()
  // The button starts the timer, shows itself as loading meanwhile, and the step changes a second
  // later. The user may have gone back by then, so isShown is asked when the timer fires and not
  // when the button is pressed.
  const wait = useTimeout(() => isShown() && goOn('TRSummary'), 1000)
  return (
    <TRView title="How many days per week do you want to work out?">
      <MagicPicker
        {...magicPickerStyle.large}
        label="Days per week"
        items={DAYS}
        value={daysPerWeek}
        onChangeValue={(chosen) => note({ daysPerWeek: chosen })}
        AccessoryComponent={
          <MagicPickerNextButton size={45} isLoading={wait.isActive} onPress={wait.startTimer} />
        }
      />
      <Divider />
      <Text weight="300" color="inactive" style={styles.description}>
        {aboutDays[daysPerWeek - 1]}
      </Text>
    </TRView>
  )
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  // As high as the longest, so that the wheel stays under the finger.
  description: { minHeight: 88 },
})
