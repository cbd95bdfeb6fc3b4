import { HeaderHeightContext } from '@react-navigation/elements'
import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list'
import { use, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import type { MessageDto } from '#/api'
import { isIOS, isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { errorReporter } from '#/services/logging/errorReporter'
import { indexById } from '#/services/records'
import { ChatEventEmitter } from '#/state/chat/chatEvents'
import { ChatUtils } from '#/state/chat/chatUtils'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { readableWidth, Spacing } from '#/ui'
import { InvertedListCell } from '#/ui/lists/ListCell'
import { listScroller } from '#/ui/lists/listScroller'
import { DRAW_DISTANCE, IN_FEW_PASSES, useDrawDistance, useGrowth } from '#/ui/lists/useGrowth'
import { useLiveText } from '#/ui/text/useLiveText'
import { all } from '#/utils/subscriptions'
import { MessageRow } from '../messages/MessageRow'
import { calculateMessageStyleProps, kindOf } from '../messages/messageStyle'
import { IsAtNewestContext } from '../messages/useReshaping'
import { useFollowing } from './useFollowing'
import { useUprightScrolling } from './useUprightScrolling'

interface Props {
  /** Newest first. */
  messages: MessageDto[]
  /** What is on the screen counts as read only while the user can see the screen. */
  isInView: boolean
  onReply(message: MessageDto): void
}

/**
 * Drawn upside down: it opens at the newest message without having measured the others, and rows
 * that turn out higher than guessed grow out of sight.
 */
export function MessageList({ messages, isInView, onReply }: Props) {
  const list = useRef<FlashListRef<MessageDto>>(null)
  const headerHeight = use(HeaderHeightContext) ?? 0
  const byId = useMemo(() => indexById(messages), [messages])
  const { isFollowing, listProps } = useFollowing(list, messages[0])
  const uprightList = useUprightScrolling(list)
  useLiveText(useLastReceived(messages), isInView)

  // The header and the composer come a frame earlier: all at once would keep the next press waiting.
  const isFramed = useGrowth(1) === 1
  const drawDistance = useDrawDistance(isFramed)
  // A screen reader would read out all that is drawn until then.
  const isComplete = useGrowth(drawDistance < DRAW_DISTANCE ? 0 : 1) === 1

  const reading = useReadMarking(isInView)
  // The list tells which places are in view. A new message in the place of another would stay unread
  // (FlashList 2.3).
  useEffect(() => {
    if (isInView && messages.length > 0) list.current?.recomputeViewableItems()
  }, [isInView, messages])

  useQuotePresses(({ id }) => {
    const index = messages.findIndex((message) => message.id === id)
    if (index < 0) return
    const target = { index, animated: true, viewPosition: 0.5 }
    list.current?.scrollToIndex(target).catch(errorReporter.capture)
  })

  // One function for as long as the messages stay: the list draws all its rows again for a new one.
  const renderMessage: ListRenderItem<MessageDto> = useCallback(
    ({ item, index }) => (
      <MessageRow
        // A row that is used again must not turn from one message into another before the eyes.
        key={item.id}
        message={item}
        replyMessage={byId.get(item.replyToMessageId ?? '')}
        onReply={onReply}
        {...calculateMessageStyleProps(item, index, messages)}
      />
    ),
    [messages, byId, onReply],
  )

  return (
    <Animated.View
      {...(isWeb && { role: 'log', 'aria-live': isComplete && isFollowing ? 'polite' : 'off' })}
      style={[styles.frame, FADING_IN]}
    >
      <IsAtNewestContext value={isFollowing}>
        {isFramed && (
          <FlashList
            CellRendererComponent={InvertedListCell}
            renderScrollComponent={listScroller}
            ref={uprightList}
            testID="messages"
            inverted
            data={messages}
            keyExtractor={({ id }) => id}
            getItemType={kindOf}
            renderItem={renderMessage}
            drawDistance={drawDistance}
            overrideProps={IN_FEW_PASSES}
            {...listProps}
            viewabilityConfigCallbackPairs={reading}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={isWeb ? 'none' : 'interactive'}
            contentContainerStyle={{
              ...readableWidth,
              paddingBottom: isIOS ? headerHeight : Spacing.Base,
            }}
          />
        )}
      </IsAtNewestContext>
    </Animated.View>
  )
}

/** For a phone's screen reader; a browser's reads out what enters the list, as that is a `log`. */
function useLastReceived(messages: MessageDto[]) {
  const message = messages.find(ChatUtils.isReceiverMessage)
  const author = useProfilesStore(() => message && ChatUtils.getDisplayNameShort(message.senderId))
  return author && `${author}: ${ChatUtils.getReplyContent(message)}`
}

/** A message is read once half of it shows, or once it fills half of the list. */
function useReadMarking(isInView: boolean) {
  const canRead = useRef(isInView)
  useEffect(() => {
    canRead.current = isInView
  })
  const [pairs] = useState(() =>
    [{ itemVisiblePercentThreshold: 50 }, { viewAreaCoveragePercentThreshold: 50 }].map(
      (viewabilityConfig) => ({
        viewabilityConfig,
        onViewableItemsChanged(report: Parameters<typeof ChatUtils.onViewableItemsChanged>[0]) {
          if (canRead.current) ChatUtils.onViewableItemsChanged(report)
        },
      }),
    ),
  )
  return pairs
}

/** The keyboard goes first, because the list has another height without it. */
function useQuotePresses(show: (quoted: MessageDto) => void) {
  const onPress = useEffectEvent(show)
  useEffect(() => {
    let stopWaiting = () => {}
    const stopListening = ChatEventEmitter.on('onReplyMessagePress', (quoted) => {
      stopWaiting()
      if (!systemKeyboard.isVisible()) return onPress(quoted)
      stopWaiting = systemKeyboard.onHide(() => {
        stopWaiting()
        onPress(quoted)
      })
      systemKeyboard.dismiss()
    })
    return all(stopListening, () => stopWaiting())
  }, [])
}

const FADING_IN = { animationName: { from: { opacity: 0 } }, animationDuration: 500 }

const styles = StyleSheet.create({ frame: { flex: 1 } })
