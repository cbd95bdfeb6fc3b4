import { useRef } from 'react'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { errorReporter } from '#/services/logging/errorReporter'
import { useChatStore } from '#/state/chat/chatStore'
import { ChatUtils } from '#/state/chat/chatUtils'
import type { ContextMenuAction } from '#/ui'
import type { SheetHandle } from '#/ui/components/sheets/useSheetHandle'
import { PublicShareSheet } from './PublicShareSheet'

const SENT = {
  Workout: 'messages.toast.workout_sent',
  Routine: 'messages.toast.routine_sent',
  WorkoutProgram: 'messages.toast.workout_program_sent',
} as const

interface Shared {
  type: keyof typeof SENT
  id: string
}

/**
 * A menu's entry that sends a record to a chat, and the sheet to draw beside that menu. Only its id
 * is sent: the receiver fetches the record, so the backend must have it.
 */
export function useShareToChat(shared: Shared) {
  const { t } = useLocalize()
  const handle = useRef<SheetHandle>(null)

  async function pick(userId: string) {
    const isSent = await withSpinner(send(shared, userId)).catch(errorReporter.capture)
    handle.current?.close()
    if (isSent) Toast.success({ text: i18n.t(SENT[shared.type]) })
    else Toast.error({ text: i18n.t('messages.messageStatus.error') })
  }

  const action: ContextMenuAction = {
    title: t('messages.send_ellipsis'),
    systemIcon: 'paperplane',
    onPress: () => handle.current?.open(),
  }
  return { action, sheet: <PublicShareSheet ref={handle} onUserPress={pick} /> }
}

async function send({ type, id }: Shared, userId: string) {
  const chat = await ChatUtils.getOrFetchChatForParticipant(userId)
  return useChatStore.getState().sendMessageAsync(chat.id, type, id)
}
