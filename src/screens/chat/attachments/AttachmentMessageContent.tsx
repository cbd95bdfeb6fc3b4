/*
 * Draws the attachment of a message as a card inside its bubble. The caller passes in the loading
 * state and the record; from these follow a spinner, a notice that the content is unavailable, or
 * the card. The card's look depends on which fields the record has, and a press mounts the sheet
 * with the details.
 */
import { useFlashListContext } from '@shopify/flash-list'
import { useLayoutEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import type { MessageDto } from '#/api'
import { WorkoutPlanContent } from '#/features/plans/WorkoutPlanContent'
import { RoutineContent } from '#/features/routines/RoutineContent'
import { WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
import { useLocalize } from '#/localization/LocalizationContext'
import { attachmentLabels } from '#/state/chat/chatTexts'
import { ChatUtils } from '#/state/chat/chatUtils'
import type { ChatAttachment } from '#/state/chat/types'
import { Colors, Spinner, Text, useTheme } from '#/ui'
import { MessageTouchable } from '../MessageTouchable'
import { accentOf, inkOf } from '../messages/MessageBubble'
import { AttachmentSheet } from './AttachmentSheet'
import type { AttachmentState } from './useAttachment'

interface Props extends AttachmentState {
  message: MessageDto
  /** The message is the user's own. */
  isMe: boolean
}

/**
 * In the same units as the window's width, not in physical pixels.
 */
const WIDEST_CARD = 300

/** A workout, routine or plan in a bubble. A press opens all of it. */
export function AttachmentMessageContent({ message, isMe, attachment, loading }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const [isOpen, setOpen] = useState(false)
  // Takes 70 percent of the window up to the limit: a window 360 wide gives 252, one 800 wide
  // gives 300 instead of 560. Spinner and card share this width, so the bubble doesn't change its
  // width when the record arrives.
  const width = Math.min(0.7 * useWindowDimensions().width, WIDEST_CARD)
  const label = attachmentLabels[message.contentType]
  const color = inkOf(colors, isMe)
  // May be missing outside a FlashList, hence the optional call below.
  const list = useFlashListContext()

  // The card is higher than the spinner, and would lie over the next message until the list has
  // measured it by itself (FlashList 2.3).
  useLayoutEffect(() => {
    // Runs before the screen is painted, so the new height is taken in without a frame of overlap.
    // It also runs on mounting when the record is already there.
    if (!loading) list?.layout()
  }, [loading, list])

  if (loading) return <Spinner size="small" color={color} style={[styles.waiting, { width }]} />
  // Reached without a record after a failed fetch, or with a content type that has no label. Both
  // end in the same notice.
  if (!attachment || !label) {
    return <Text style={{ color }}>{t('messages.content_not_available')}</Text>
  }
  return (
    <>
      <MessageTouchable
        aria-label={ChatUtils.getReplyContent(message)}
        onPress={() => setOpen(true)}
        style={[styles.card, { width }]}
      >
        <Text variant="headline" style={{ color: isMe ? Colors.WHITE : accentOf(colors) }}>
          {t(label)}
        </Text>
        <Card record={attachment} textColor={color} />
      </MessageTouchable>
      {isOpen && (
        <AttachmentSheet message={message} record={attachment} onClose={() => setOpen(false)} />
      )}
    </>
  )
}

/**
 * The kind is read from the record's own fields: `blocks` makes it a plan, `exercises` a routine,
 * and what remains is a workout. A new kind of attachment needs its check before the last return,
 * or it would be drawn as a workout.
 */
function Card({ record, textColor }: { record: ChatAttachment; textColor: string }) {
  if ('blocks' in record) return <WorkoutPlanContent item={record} textColor={textColor} />
  if ('exercises' in record) {
    return <RoutineContent routine={record} textColor={textColor} isMessage />
  }
  return (
    <WorkoutLogRow
      item={record}
      textColor={textColor}
      hideSync
      isMessage
      containerStyle={styles.workout}
    />
  )
}

const styles = StyleSheet.create({
  waiting: { height: 100, maxWidth: '100%' },
  card: { maxWidth: '100%', paddingVertical: 2, gap: 4 },
  workout: { paddingHorizontal: 0, paddingVertical: 2 },
})
