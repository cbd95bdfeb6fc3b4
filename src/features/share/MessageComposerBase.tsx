import { type Ref, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import type { MessageDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS, isWeb } from '#/platform/flags'
import { useDraftMessage } from '#/state/chat/drafts'
import {
  BlurViewIos,
  Colors,
  createStyleSheet,
  Radius,
  readableWidth,
  Spacing,
  useIsSplitView,
  useStyles,
  useTheme,
} from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { type TextField, ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'
import { AnimatedReplyBoxView, type ReplyBoxHandle } from './AnimatedReplyBoxView'
import { EmojiSuggestionSelector } from './EmojiSuggestionSelector'
import { MessageSendButton } from './MessageSendButton'
import { useCoverBelow } from './useCoverBelow'
import { useEnterToSend } from './useEnterToSend'

export interface ComposerHandle {
  replyToMessage(message: MessageDto): void
}

interface Props {
  ref?: Ref<ComposerHandle>
  type: keyof typeof KINDS
  /** Gets the trimmed text, never an empty one. The field is empty by then. */
  onSendPress(text: string, repliedTo?: MessageDto): void
  placeholder?: string
  draftKey?: string
}

/** The lengths are the most that the backend takes. */
const KINDS = {
  comment: { label: 'social.comments.write_comment', maxLength: 5_000 },
  message: { label: 'messages.chat.sendMessage', maxLength: 10_000 },
} as const

/** The bar in which messages and comments are written. What it holds outlives the screen. */
export function MessageComposerBase({ ref, type, onSendPress, placeholder, draftKey }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const isBesideList = useIsSplitView()
  const paddingBottom = useCoverBelow()
  const [draft, setDraft] = useDraftMessage(draftKey)
  const field = useRef<TextField>(null)
  const replyBox = useRef<ReplyBoxHandle>(null)
  const selection = useRef({ start: draft.length, end: draft.length })
  const { label, maxLength } = KINDS[type]
  // Whatever else is tapped would take the focus, and a browser close the keyboard (Chromium 156).
  const keepsKeyboard = isWeb && {
    onMouseDown(event: { target: unknown; preventDefault(): void }) {
      if (event.target !== field.current) event.preventDefault()
    },
  }
  const blur = { blurType: colors.Mode, disabled: !colors.TransparentHeader }

  useImperativeHandle(ref, () => ({
    replyToMessage(message) {
      replyBox.current?.open(message)
      field.current?.focus()
    },
  }))

  function send() {
    if (!draft) return
    const text = draft.trim()
    setDraft('')
    if (!text) return
    onSendPress(text, replyBox.current?.getMessage())
    replyBox.current?.close()
  }

  function sendAndWriteOn() {
    send()
    // The button is disabled by now, and whoever has pressed it by keyboard would lose the focus.
    field.current?.focus()
  }

  function insert(emoji: string) {
    const { start, end } = selection.current
    const text = draft.slice(0, start) + emoji + draft.slice(end)
    if (text.length > maxLength) return
    setDraft(text)
    // Left where it was, the selection would let the next emoji cut this one in half.
    const caret = start + emoji.length
    selection.current = { start: caret, end: caret }
    // A browser takes the caret to the end of a text that has changed (Chromium 156).
    const input = field.current as unknown as HTMLTextAreaElement
    if (isWeb) queueMicrotask(() => input.setSelectionRange(caret, caret))
  }

  return (
    <BlurViewIos {...blur} style={[styles.bar, { paddingBottom }]}>
      <View {...keepsKeyboard} style={[readableWidth, LOW]}>
        <AnimatedReplyBoxView ref={replyBox} />
        {type === 'comment' && <EmojiSuggestionSelector onSelect={insert} />}
        <View style={styles.row}>
          {type === 'comment' && <OwnPhoto />}
          <BlurViewIos {...blur} style={styles.fieldFrame}>
            <ThemedTextInput
              {...useEnterToSend(send)}
              ref={field}
              // At a desk a chat is opened to write in it. By touch the keyboard would cover it.
              autoFocus={
                isWeb && isBesideList && type === 'message' && matchMedia('(pointer: fine)').matches
              }
              multiline
              aria-label={t(label)}
              placeholder={placeholder ?? t(label)}
              maxLength={maxLength}
              hitSlop={10}
              value={draft}
              onChangeText={setDraft}
              onSelectionChange={({ nativeEvent }) => {
                selection.current = nativeEvent.selection
              }}
              style={styles.field}
            />
          </BlurViewIos>
          <MessageSendButton disabled={!draft} onPress={sendAndWriteOn} />
        </View>
      </View>
    </BlurViewIos>
  )
}

function OwnPhoto() {
  const styles = useStyles(themed)
  const profilePhoto = useUserStore(({ user }) => user.profilePhoto)
  const { role } = useRole()
  return <ProfilePhotoBase size="xs" image={profilePhoto} role={role} rootStyle={styles.photo} />
}

/** Above the keyboard of a phone on its side there may be less room than the bar would like. */
const LOW = { flexShrink: 1 } as const

const themed = createStyleSheet((colors) => ({
  bar: {
    ...LOW,
    backgroundColor: isIOS
      ? Colors.setOpacity(colors.Background, colors.TransparentHeader ? 0.7 : 1)
      : colors.BackgroundSecondary,
  },
  row: {
    ...LOW,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: Spacing.Base,
    paddingStart: 12,
    paddingEnd: 4,
    gap: 4,
  },
  photo: { marginEnd: 4, marginBottom: 3 },
  fieldFrame: { flex: 1, alignSelf: 'stretch', borderRadius: Radius.XLarge, overflow: 'hidden' },
  field: {
    ...LOW,
    maxHeight: 116,
    paddingVertical: 11,
    paddingHorizontal: 14,
    fontSize: 17,
    lineHeight: 22,
    borderRadius: Radius.XLarge,
    outlineOffset: -2,
    backgroundColor: Colors.setOpacity(colors.Gray(4), 0.6),
  },
}))
