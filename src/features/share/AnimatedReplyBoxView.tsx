/*
 * Shows the message being answered in a frame whose height animates between 0 and 60. Two states
 * drive it: the message held and whether the box is open. They part only while the box is being
 * collapsed by its own button, when the message outlasts the open state by one slide. The parent
 * works it through the ref: it opens the box, reads the message when sending, and closes it after
 * that.
 */
import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MessageDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { ChatUtils } from '#/state/chat/chatUtils'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { Icon, icons, Radius, Spacing, Text, ThemedTouchable, useTimeout } from '#/ui'

export interface ReplyBoxHandle {
  open(message: MessageDto): void
  close(): void
  /**
   * Undefined as soon as the box begins to collapse, even though the message is still drawn then.
   */
  getMessage(): MessageDto | undefined
}

const HEIGHT = 60
const DURATION = 200

/** Slides open above the composer's field, and tells which message is being answered. */
export function AnimatedReplyBoxView({ ref }: { ref: Ref<ReplyBoxHandle> }) {
  // The message stays in sight while the box slides shut.
  const [message, setMessage] = useState<MessageDto>()
  const [isOpen, setOpen] = useState(false)
  // Waits as long as the slide takes, so the text goes only once the frame has no height left.
  const removal = useTimeout(() => setMessage(undefined), DURATION)
  // Undefined without a message, and also when the store holds no profile of the sender.
  const senderId = useProfilesStore(({ profiles }) => message && profiles[message.senderId]?.id)

  function collapse() {
    setOpen(false)
    removal.startTimer()
  }

  // Without a dependency list the handle is rebuilt on each render, so getMessage sees the current
  // state.
  useImperativeHandle(ref, () => ({
    open(answered) {
      // A message opened within 200 ms of a collapse would otherwise be wiped by the timer still
      // running.
      removal.clearTimer()
      setMessage(answered)
      setOpen(true)
    },
    close() {
      // Unlike collapse, this drops the message at once, so the frame slides shut empty.
      setOpen(false)
      setMessage(undefined)
    },
    getMessage: () => (isOpen ? message : undefined),
  }))

  return (
    <Animated.View style={[styles.frame, SLIDING, { height: isOpen ? HEIGHT : 0 }]}>
      {message && (
        <MessageReplyBox
          title={ChatUtils.getReplyBoxTitle(senderId)}
          subtitle={ChatUtils.getReplyContent(message)}
          onClosePress={collapse}
        />
      )}
    </Animated.View>
  )
}

function MessageReplyBox(props: { title: string; subtitle: string; onClosePress(): void }) {
  const { t } = useLocalize()
  return (
    <View testID="reply-box" style={styles.box}>
      <View style={styles.texts}>
        <Text variant="subhead" weight="600" numberOfLines={1}>
          {props.title}
        </Text>
        <Text variant="subhead" color="inactive" numberOfLines={1}>
          {props.subtitle}
        </Text>
      </View>
      <ThemedTouchable
        iosVariant="opacity"
        aria-label={t('common.button.cancel')}
        onPress={props.onClosePress}
        style={styles.close}
      >
        <Icon {...icons.close} size={24} />
      </ThemedTouchable>
    </View>
  )
}

const SLIDING = { transitionProperty: 'height', transitionDuration: DURATION } as const

/**
 * The box keeps its full height while the frame shrinks and clips it, so the text is cut off
 * rather than squeezed.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 100, overflow: 'hidden' },
  box: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: Spacing.Base,
    paddingStart: Spacing.Large,
    paddingEnd: 4,
  },
  texts: { flex: 1 },
  close: { padding: 10, borderRadius: Radius.Full },
})
