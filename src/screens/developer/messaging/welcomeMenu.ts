/*
 * Builds the actions for welcoming one coach and carries the message from template to chat. If a
 * collection has a text for the coach's country, the composer opens with it; otherwise a sheet
 * offers the collection's other texts or a new template. Submitting sends the message, and the
 * caller's callback runs after success.
 */
import { MessageContentType, MessageStatus, type PublicProfileBaseDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { type Collection, fillTemplate } from '#/state/admin/messageTemplates'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { type ContextMenuAction, Toast } from '#/ui'
import { editTemplate } from './templateMenu'

/**
 * An empty country falls back to EN as well, not just an absent one.
 */
export const countryOf = (coach: PublicProfileBaseDto) => coach.country || 'EN'

/** One way to welcome the coach for each collection. */
export function welcomeMenu(
  coach: PublicProfileBaseDto,
  collections: [string, Collection][],
  onSent: () => void,
): ContextMenuAction[] {
  const country = countryOf(coach)
  const coachName = ProfileUtils.getUserDisplayName(coach) ?? ''

  function compose(template: string) {
    Navigation.navigate('Notes', {
      title: 'Welcome Message',
      submitText: 'Send',
      notes: fillTemplate(template, coachName),
      disableEqualCheck: true,
      async onSubmit(text?: string) {
        if (!text) {
          return Toast.error({ text: 'Message Empty', description: 'Message cannot be empty' })
        }
        // The editor tells of a failure, and stays open with the text.
        if (!(await send(coach.id, text))) throw new Error('The welcome message was not sent.')
        // Reached only when the send gave a truthy result. The callback removes the coach from the
        // list, so it must not run earlier.
        Toast.success({ text: 'Message Sent', description: coachName })
        onSent()
      },
    })
  }

  // Creating a template just opens the editor for it. Sending then takes another pass through the
  // coach's menu.
  function chooseTemplate(name: string, templates: Collection) {
    ThemedActionSheet({
      title: 'No Localized Template',
      message: `Select current template or create a new one for ${country}`,
      options: [
        { title: 'Create New Template', onPress: () => editTemplate(name, country) },
        ...Object.entries(templates).map(([title, text]) => ({
          title,
          // Goes through the same composer as a localized text, so the coach's name is filled in
          // and the text can still be changed.
          onPress: () => compose(text),
        })),
      ],
    })
  }

  return collections.map(([name, templates]) => {
    // The lookup is exact: a coach from PL needs an entry with the key PL.
    const template = templates[country]
    return {
      title: `Send ${name} Message`,
      subtitle: template === undefined ? 'No Localized Template' : 'Has Localized Template',
      // Compares with undefined rather than testing for truth, so an empty template still counts
      // as present and opens the composer.
      onPress: () => (template === undefined ? chooseTemplate(name, templates) : compose(template)),
    }
  })
}

/**
 * Resolves to what the chat store's action returns, which the composer reads as success when
 * truthy.
 */
async function send(userId: string, text: string) {
  const { id, messages } = await ChatUtils.getOrFetchChatForParticipant(userId)
  const { retryMessageAsync, sendMessageAsync } = useChatStore.getState()
  // The first attempt may have arrived and only its answer got lost.
  const failed = messages.find(
    ({ status, content }) => status === MessageStatus.NetworkError && content === text,
  )
  // Retries under the failed message's id, so the same text is not added as a second message. If
  // the text was edited after the failure, no match is found and it goes out as a new one.
  return failed
    ? retryMessageAsync(id, failed.id)
    : sendMessageAsync(id, MessageContentType.Text, text)
}
