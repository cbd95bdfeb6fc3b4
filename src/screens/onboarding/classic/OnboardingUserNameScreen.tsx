/*
 * Asks for the full name as the last classic step and sends everything. `useNameField` holds the
 * name and calls back once it is valid; the callback adds it to the answers carried by the route
 * and passes them to `send`.
 */
import { useEffect, useRef } from 'react'
import { UserNameInput } from '#/features/people/UserNameInput'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import type { TextField } from '#/ui/components/rows/ThemedTextInput'
import { Appearing } from '../questions/Appearing'
import { useNameField } from '../questions/useNameField'
import { useSendAnswers } from '../questions/useSendAnswers'
import { OnboardingView } from './OnboardingView'

export default function OnboardingUserNameScreen({ route }: ScreenProps<'OnboardingUserName'>) {
  const { t } = useLocalize()
  const { send, isSending } = useSendAnswers()
  const { field, isReady, submit } = useNameField((fullName) =>
    send({ ...route.params.data, fullName }),
  )
  const input = useRef<TextField>(null)

  // After 1000 ms `Appearing` has waited its 700 ms and is part-way through its fade. Clearing the
  // timer keeps a screen that was left earlier from taking the focus.
  useEffect(() => {
    const appeared = setTimeout(() => input.current?.focus(), 1000)
    return () => clearTimeout(appeared)
  }, [])

  return (
    <OnboardingView
      title="onboarding.enter_your_full_name"
      footerProps={{
        title: t('common.button.finish'),
        disabled: !isReady,
        loading: isSending,
        onPress: submit,
      }}
    >
      <Appearing>
        <UserNameInput ref={input} {...field} />
      </Appearing>
    </OnboardingView>
  )
}
