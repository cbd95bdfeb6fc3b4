/*
 * Tries out the wheel picker with workout types. The picked type is the only choice kept, and the
 * sentence and description under the wheel follow from it.
 */
import { useState } from 'react'
import { MagicPicker } from '#/features/pickers/wheel/MagicPicker'
import { MagicPickerNextButton } from '#/features/pickers/wheel/MagicPickerNextButton'
import { Alert, Divider, Text, useTimeout } from '../kit'

/**
 * The keys are the wheel's items, in this order, and also look up the description, so a new type
 * needs just one entry here.
 */
const DESCRIPTIONS: Record<string, string> = {
  Custom: "We'll help you pick exercises later",
  Push: 'Pushing weight away from the body',
  Pull: 'Pulling weight towards the body',
  'Full body': 'Exercises for all major muscles',
  'Upper Body': 'Exercises for muscles in upper body',
  Legs: 'Quads, hamstrings, claves and glutes',
  Glutes: 'Focus on the hump 🍑',
  Back: 'Upper and lower back',
  Chest: 'Pectorails major and minor',
  Shoulders: 'Deltoids, rotator and traps',
  Bicep: 'Front of upper arm',
  Tricep: 'Back of upper arm',
  Core: 'Abdominal and lower back',
  Cardio: 'Cardiovascular exercises',
}
const TYPES = Object.keys(DESCRIPTIONS)

export function WorkoutPicker() {
  // Has to be one of the keys above, or the description stays empty.
  const [type, setType] = useState('Glutes')
  // The next button starts this timer and takes isActive as its loading state; the alert stands in
  // for a real next step.
  const { startTimer, isActive } = useTimeout(() => Alert.alert('Next'), 2000)

  return (
    <>
      <MagicPicker
        label="Workout type"
        items={TYPES}
        height={385}
        value={type}
        onChangeValue={setType}
        AccessoryComponent={<MagicPickerNextButton isLoading={isActive} onPress={startTimer} />}
      />
      <Divider />
      {type === 'Custom' ? (
        <Text weight="600">Create a workout</Text>
      ) : (
        <Text color="inactive">
          Create a <Text weight="600">{type}</Text> workout
        </Text>
      )}
      <Text weight="300" color="inactive">
        {DESCRIPTIONS[type]}
      </Text>
    </>
  )
}
