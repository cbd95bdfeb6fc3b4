/*
 * Asks for the date of birth and hands it on as epoch milliseconds. The picked date lives in local
 * state until the footer button gives it to `answer`, which adds it to the route data and opens
 * the next step.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Consts } from '#/services/constants'
import { DateTimePicker } from '#/ui/components/pickers/DateTimePicker'
import { proposedBirthday } from '#/utils/birthdays'
import { Appearing } from '../questions/Appearing'
import { useStep } from '../questions/useStep'
import { OnboardingView } from './OnboardingView'

export default function OnboardingBirthScreen() {
  const { answer } = useStep()
  // Holds a date from the start, so the button is never disabled: pressing it untouched answers
  // with the proposed date.
  const [date, setDate] = useState(proposedBirthday)
  return (
    <OnboardingView
      title="onboarding.what_is_your_date_of_birth"
      footerProps={{ onPress: () => answer({ dateBirth: date.getTime() }) }}
    >
      <Appearing style={styles.picker}>
        <DateTimePicker
          mode="date"
          value={date}
          onChange={setDate}
          minimumDate={Consts.user.MIN_BIRTH_DATE}
          maximumDate={Consts.user.MAX_BIRTH_DATE}
        />
      </Appearing>
    </OnboardingView>
  )
}

const styles = StyleSheet.create({ picker: { flexGrow: 1, justifyContent: 'center' } })
