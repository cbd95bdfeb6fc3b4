/*
 * Composes a push notification and sends it to one chosen user. Title, body and link live in one
 * form object, while the recipient comes back from the search screen through a callback. Sending
 * checks the input, calls the API and reports the outcome as a toast.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Api, type PublicProfileBaseDto } from '#/api'
import type { ScreenProps } from '#/navigation/params/all'
import { errorReporter } from '#/services/logging/errorReporter'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { Button, ScreenScrollView, Spacing, Toast } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

/**
 * Has the same three fields as the form, because the template button replaces the form with it
 * outright. The recipient is separate state and stays selected.
 */
const BETA_INVITATION = {
  title: 'Beta Invitation 🧪',
  body: 'You have been invited to join the Betas program! 🎉 Tap the notification to join. 👉',
  link: 'trenvo://betas',
}

export default function NotificationPlayground(props: ScreenProps<'NotificationPlayground'>) {
  const [form, setForm] = useState({ title: '', body: '', link: 'trenvo://' })
  const [recipient, setRecipient] = useState<PublicProfileBaseDto>()
  const [isSending, setSending] = useState(false)
  // Gives an input its value and change handler by field name. The other fields must be spread
  // along, since setForm replaces the object instead of merging into it.
  const field = (name: keyof typeof form) => ({
    value: form[name],
    onChangeText: (text: string) => setForm({ ...form, [name]: text }),
  })

  async function send() {
    const { title, body, link } = form
    // Either one being empty stops the send; the link is not checked.
    if (!title || !body) return Toast.error({ text: 'Title or body are required' })
    if (!recipient) return Toast.error({ text: 'User is required' })
    setSending(true)
    // The body goes before the title here. Both are strings, so the type checker would not notice
    // a swap.
    const sending = Api.Notification.notificationPost(body, title, link, undefined, recipient.id)
    // Catching here turns a rejection into an ordinary result, so the lines below still run and
    // the button stops loading.
    const answer = await sending.catch(errorReporter.capture)
    setSending(false)
    // Success is the text 'true', not a boolean. Whatever else comes back, including the result of
    // a caught failure, counts as failed.
    if (answer === 'true') Toast.success({ text: 'Push sent successfully' })
    else Toast.error({ text: 'Failed to send push' })
  }

  return (
    <ScreenScrollView>
      <Row.Group title="Send Push">
        <Row.Button
          title="Betas Invitation Template"
          titleStyles={styles.bold}
          hideArrow
          onPress={() => setForm(BETA_INVITATION)}
        />
      </Row.Group>
      <Row.Group title="FORM">
        <Row.Input placeholder="Title" {...field('title')} />
        <Row.Input placeholder="Body" multiline {...field('body')} />
        <Row.Input
          placeholder="Link"
          autoCapitalize="none"
          autoCorrect={false}
          {...field('link')}
        />
        <Row.Button
          title="Search User"
          value={recipient && ProfileUtils.getUserDisplayName(recipient)}
          onPress={() => props.navigation.navigate('SearchUser', { onSelect: setRecipient })}
        />
      </Row.Group>
      <Button
        title="Send Push"
        variant="outline"
        leftIcon={{ type: 'MaterialCommunityIcons', name: 'send-outline' }}
        loading={isSending}
        style={styles.button}
        onPress={send}
      />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  button: { margin: Spacing.Horizontal },
})
