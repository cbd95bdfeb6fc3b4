import { useEffect, useRef, useState } from 'react'
import {
  KeyboardAvoidingView,
  type KeyboardTypeOptions,
  Modal,
  ScrollView,
  TextInput,
  View,
} from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useLocalize } from '#/localization/LocalizationContext'
import type { DialogButton, DialogRequest } from '#/platform/dialogs/types'
import { isAndroid } from '#/platform/flags'
import { Radius } from '../../layout/radius'
import { useCloseByBack } from '../../layout/useCloseByBack'
import { useCoveredHeight } from '../../layout/useCoveredHeight'
import { Text } from '../../text/Text'
import { typography } from '../../text/typography'
import { EDGE } from '../../theme/keepsColor'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { AlertButton, type Focusable } from './AlertButton'
import { buttonsOf, cancelButton, preferredButton } from './buttons'

/**
 * So soon after an answer a press is the second half of a double one, and not meant for the dialog that
 * has come up in the meantime. On Android nor is the second half of the press that has opened the dialog.
 */
const DOUBLE_PRESS = 250
let lastPress = -DOUBLE_PRESS

interface Props {
  request: DialogRequest
  /** The dialog has faded out. Once it is gone, `answer` is to run. */
  onClosed: (answer: () => void) => void
}

/** One question of the alert box. It stays until one of its buttons has answered it. */
export function AlertDialog({ request, onClosed }: Props) {
  const { title, message, field } = request
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const buttons = buttonsOf(request, t)
  const preferred = preferredButton(buttons)
  const [text, setText] = useState(field?.defaultValue ?? '')
  const isAnswered = useRef(false)
  const firstFocus = useRef<Focusable>(null)
  const presence = useSharedValue(0)
  const coveredHeight = useCoveredHeight()

  function answer(button: DialogButton | undefined) {
    if (!button || isAnswered.current) return
    isAnswered.current = true
    lastPress = performance.now()
    const finish = () => onClosed(() => button.onPress?.(field && text))
    const fadedOut = () => {
      'worklet'
      scheduleOnRN(finish)
    }
    presence.set(withTiming(0, { duration: 100 }, fadedOut))
  }

  function press(button: DialogButton) {
    if (performance.now() - lastPress > DOUBLE_PRESS) answer(button)
  }

  const focusFirst = (element: Focusable | null) => {
    firstFocus.current = element
  }

  const cancel = () => answer(cancelButton(buttons))

  useEffect(() => {
    if (isAndroid) lastPress = performance.now()
    presence.set(withTiming(1, { duration: 200 }))
  }, [presence])

  useCloseByBack(cancel)

  const dimmed = useAnimatedStyle(() => ({ opacity: presence.get() }))
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: 1.1 - presence.get() / 10 }] }))

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      // The back key of Android reaches only the topmost window, which is this one.
      onRequestClose={isAndroid ? cancel : undefined}
      onShow={() => firstFocus.current?.focus()}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.window}>
        <Animated.View style={[styles.overlay, { paddingBottom: coveredHeight }, dimmed]}>
          <Animated.View
            role="alertdialog"
            aria-modal
            aria-label={message ? `${title}. ${message}` : title}
            style={[styles.card, scaled]}
          >
            <ScrollView style={styles.texts} contentContainerStyle={styles.body}>
              <Text variant="callout" weight="600" style={styles.centered}>
                {title}
              </Text>
              {message ? (
                <Text variant="footnote" style={[styles.centered, styles.message]}>
                  {message}
                </Text>
              ) : null}
            </ScrollView>
            {field && (
              <TextInput
                ref={focusFirst}
                aria-label={title}
                autoCapitalize="none"
                selectTextOnFocus
                secureTextEntry={field.isSecret}
                keyboardType={field.keyboardType as KeyboardTypeOptions}
                value={text}
                onChangeText={setText}
                onSubmitEditing={() => answer(preferred)}
                // A text field keeps its keys to itself (react-native-web 0.21).
                onKeyPress={({ nativeEvent }) => isEscape(nativeEvent) && cancel()}
                style={styles.field}
              />
            )}
            <View style={styles.footer}>
              {buttons.map((button) => (
                <AlertButton
                  key={button.text}
                  ref={!field && button === (preferred ?? buttons[0]) ? focusFirst : undefined}
                  button={button}
                  isStacked={buttons.length > 2}
                  onPress={() => press(button)}
                />
              ))}
            </View>
          </Animated.View>
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  )
}

/** An Escape that closes the suggestions of an input method is none. */
function isEscape(event: { key: string; isComposing?: boolean }) {
  return event.key === 'Escape' && !event.isComposing
}

const themed = createStyleSheet((colors) => ({
  window: { flex: 1 },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  card: {
    ...EDGE,
    width: '67%',
    maxWidth: 350,
    maxHeight: '100%',
    borderRadius: Radius.Large,
    overflow: 'hidden',
    // The grey of menus. On those between the two, the accents are hard to read.
    backgroundColor: colors.Gray(colors.isDark ? 5 : 6),
  },
  texts: { flexGrow: 0 },
  body: { paddingVertical: 20, paddingHorizontal: 16 },
  centered: { textAlign: 'center' },
  message: { marginTop: 5 },
  field: {
    ...typography.callout,
    height: 40,
    marginHorizontal: 15,
    marginBottom: 15,
    paddingHorizontal: 10,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: Radius.Small,
    borderColor: colors.Gray(2),
    backgroundColor: colors.Gray(colors.isDark ? 6 : 5),
    color: colors.Font,
  },
  // Each button draws the line above and before it; those at the edge fall outside the card.
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginStart: -1,
  },
}))
