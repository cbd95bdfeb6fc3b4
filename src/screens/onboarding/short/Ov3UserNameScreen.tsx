/*
 * Asks for the full name as the last short step. A valid name goes through `finish`, which either
 * sends all answers or carries them to the sign-up screen, depending on whether there is a
 * session.
 */
import { StyleSheet, View } from 'react-native'
import { useAuthStore } from '#/auth/authStore'
import { UserNameInput } from '#/features/people/UserNameInput'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Button } from '#/ui'
import { Appearing } from '../questions/Appearing'
import { useNameField } from '../questions/useNameField'
import { useSendAnswers } from '../questions/useSendAnswers'
import { Ov3Form } from './Ov3Form'

export default function Ov3UserNameScreen({ route, navigation }: ScreenProps<'Ov3UserName'>) {
  const { t } = useLocalize()
  const { send, isSending } = useSendAnswers()
  const { field, isReady, submit } = useNameField(finish)

  async function finish(fullName: string) {
    const data = { ...route.params.data, fullName }
    // The token is read on submit, not on render. Without one there is no account to send the
    // answers for, so they travel on as params; `reset` leaves sign-up as the only route, with no
    // step to go back to.
    if (useAuthStore.getState().token) await send(data)
    else navigation.reset({ routes: [{ name: 'Ov3SignUp', params: { data } }] })
  }

  // The button exists only while the name is valid. Submitting from the keyboard earlier is
  // remembered by `useNameField` until the check has answered.
  return (
    <Ov3Form title="onboarding.enter_your_full_name">
      <View style={styles.room}>
        <UserNameInput autoFocus {...field} />
        {isReady && (
          <Appearing delay={200} style={styles.button}>
            <Button
              variant="outline"
              title={t('common.button.next')}
              loading={isSending}
              onPress={submit}
            />
          </Appearing>
        )}
      </View>
    </Ov3Form>
  )
}

const styles = StyleSheet.create({
  // High enough for the button or an error, so that the field stays put while the user types.
  room: { minHeight: 116 },
  button: { marginTop: 8 },
})
