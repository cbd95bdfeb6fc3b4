/*
 * Builds the menu entries for a message from its status and content. One that failed to send gets
 * retry and a purely local removal; any other gets copy and withdrawal, each only where it
 * applies. The list can therefore be empty, as for an attachment that can't be withdrawn.
 */
import { type MessageDto, MessageStatus } from '#/api'
import { i18n } from '#/localization/i18n'
import { clipboard } from '#/platform/clipboard'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Toast } from '#/services/feedback/toast'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import type { ContextMenuAction } from '#/ui/menus/chosenAction'

/**
 * Kept as a function and called on press, so that an action works with the store as it is then,
 * not as it was when the menu was built.
 */
const store = useChatStore.getState

/** A message's menu. That of a received attachment is `receiverActions`. */
export function messageActions(message: MessageDto): ContextMenuAction[] {
  const { chatId, id, content, status } = message
  if (status === MessageStatus.NetworkError) {
    const retry: ContextMenuAction = {
      title: i18n.t('messages.retry_send'),
      systemIcon: 'arrow.clockwise',
      onPress: () => store().retryMessageAsync(chatId, id),
    }
    // Same label as withdrawing, but this one calls `deleteLocalMessage` instead of marking the
    // message as deleted.
    return [retry, undoSend(() => store().deleteLocalMessage(chatId, id))]
  }
  const withdraw = () => store().markMessageAsDeletedAsync(chatId, id).catch(reportFailure)
  return [
    ...(ChatUtils.isAttachment(message) ? [] : [copy(content)]),
    ...(ChatUtils.canWithdraw(message) ? [undoSend(withdraw)] : []),
  ]
}

const undoSend = (onPress: () => void): ContextMenuAction => ({
  title: i18n.t('messages.undoSend'),
  systemIcon: 'trash',
  destructive: true,
  onPress,
})

const copy = (text: string): ContextMenuAction => ({
  title: i18n.t('common.button.copy'),
  systemIcon: 'doc.on.doc',
  async onPress() {
    // `setText` reports failure through its result, so a falsy one has to be turned into a toast
    // here.
    if (!(await clipboard.setText(text))) Toast.error()
  },
})
