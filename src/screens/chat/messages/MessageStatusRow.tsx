/*
 * Shows a message's status text in a line that folds open and shut. The container's style follows
 * `isVisible` at once, while `wasVisible` lags behind when hiding, so the text stays mounted until
 * the fold has had time to finish. `useReshaping` supplies the transition for the container, and
 * the text has a fade of its own.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { MessageStatus } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { STATUS_TEXTS } from '../statusTexts'
import { useReshaping } from './useReshaping'

interface Props {
  status: MessageStatus
  isSender: boolean
  isVisible: boolean
}

const STATUS_ANIMATION_DURATION = 400

/** How far a message has got. The line unfolds under it, and each new status fades in. */
export function MessageStatusRow({ status, isSender, isVisible }: Props) {
  const { t } = useLocalize()
  const [wasVisible, setWasVisible] = useState(isVisible)
  const folding = useReshaping(STATUS_ANIMATION_DURATION)
  const text = STATUS_TEXTS[status]

  // Showing catches up at once, hiding only after 400 ms. If the line is shown again within that
  // time, the cleanup cancels the timer and the text is never unmounted.
  useEffect(() => {
    if (isVisible === wasVisible) return
    if (isVisible) return setWasVisible(true)
    const fading = setTimeout(() => setWasVisible(false), STATUS_ANIMATION_DURATION)
    return () => clearTimeout(fading)
  }, [isVisible, wasVisible])

  return (
    <Animated.View style={[styles.line, folding, isVisible ? SHOWN : HIDDEN]}>
      {(isVisible || wasVisible) && text && (
        <Animated.View key={status} style={[isSender && styles.own, FADING_IN]}>
          <Text
            size={12}
            color={status === MessageStatus.NetworkError ? 'error' : 'inactive'}
            numberOfLines={1}
          >
            {t(text)}
          </Text>
        </Animated.View>
      )}
    </Animated.View>
  )
}

const SHOWN = { height: 20, opacity: 1 }
const HIDDEN = { height: 0, opacity: 0 }
/**
 * Runs when the view mounts. The text is keyed by `status`, so a new status mounts a new view and
 * starts the fade again.
 */
const FADING_IN = { animationName: { from: { opacity: 0 } }, animationDuration: 500 }

const styles = StyleSheet.create({
  line: { paddingHorizontal: 6, overflow: 'hidden' },
  own: { alignSelf: 'flex-end' },
})
