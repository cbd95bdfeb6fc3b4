/*
 * Draws the crash screen as a terminal whose texts type themselves out the first time and stand
 * complete afterwards. `useTyped` plays the frames of `typing` on a timer for as long as the
 * stored flag allows, and each frame draws the screen anew. A command appears with its first typed
 * character. Using one of the two support commands, or leaving the screen, clears the flag.
 */
import { useEffect, useMemo, useState } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useRole } from '#/auth/authStore'
import { SupportMails } from '#/features/support/supportMails'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { app } from '#/platform/app'
import { Consts } from '#/services/constants'
import { useStoredFlag } from '#/services/storage/useStored'
import { Colors, readableWidth, Spacing, Text } from '#/ui'
import { typewriter } from '#/ui/text/typewriter'
import { browserHistory } from '../navigation/browserHistory'
import { typing } from './typing'

const RULE = '='.repeat(32)
const BANNER = `\n${RULE}\nMath Exception: 20 + 20 =/= 60kg\n${RULE}\n\n\n`

/** Needs nothing but texts and storage: everything else may be what has failed. */
export default function CrashScreen() {
  const { t } = useLocalize()
  const { isAdmin } = useRole()
  const { top, bottom } = useSafeAreaInsets()
  // Nothing stored yet counts as the first time.
  const [isFirstTime = true, setFirstTime] = useStoredFlag('error_boundary_first_time_shown')
  // The array has to stay the same between drawings: `useTyped` depends on it, and a new one with
  // each frame would start the typing over.
  const texts = useMemo(
    () => [
      BANNER + t('error_boundary.content'),
      Consts.contact && `[${t('error_boundary.text_me')}]`,
      `[${t('error_boundary.reload_app')}]`,
    ],
    [t],
  )
  const [apology, contact, reload] = useTyped(texts, isFirstTime)

  useEffect(() => {
    // The first screen may be the one that has failed.
    app.hideLaunchScreen({ fade: false })
    app.setStatusBar(false)
    return () => {
      app.setStatusBar(true)
      setFirstTime(false)
    }
  }, [setFirstTime])

  function write() {
    setFirstTime(false)
    void SupportMails.composeBugReportEmail()
  }

  function restart() {
    // The flag and the status bar are set before the restart, which need not wait for the cleanup
    // above.
    setFirstTime(false)
    app.setStatusBar(true)
    // The next start would otherwise restore this state, and with it perhaps the screen that
    // failed.
    browserHistory.forget()
    app.restart()
  }

  const back = t('common.button.back')
  return (
    <ScrollView
      testID="crash-screen"
      style={styles.page}
      contentContainerStyle={[
        readableWidth,
        { paddingTop: top, paddingBottom: bottom + Spacing.Large },
        styles.content,
      ]}
    >
      {isAdmin && <Command label={back} shown={`[${back}]`} onPress={Navigation.goBack} />}
      <Text style={[styles.text, styles.apology]}>{apology}</Text>
      <Command label={t('error_boundary.text_me')} shown={contact} onPress={write} />
      <Command label={t('error_boundary.reload_app')} shown={reload} onPress={restart} />
    </ScrollView>
  )
}

function Command({ label, shown, onPress }: { label: string; shown?: string; onPress(): void }) {
  // Covers a text that is still untyped as well as a contact that is not configured.
  if (!shown) return null
  return (
    <Pressable role="button" aria-label={label} style={styles.command} onPress={onPress}>
      <Text style={[styles.text, styles.italic]}>{shown}</Text>
    </Pressable>
  )
}

function useTyped(texts: string[], isTyping: boolean) {
  const [shown, setShown] = useState<string[]>([])

  useEffect(() => {
    if (!isTyping) return
    const frames = typing(texts)
    let timer: ReturnType<typeof setTimeout>
    function showNext() {
      // Only one timer is pending at a time, so clearing the latest stops the whole chain.
      const { done, value } = frames.next()
      if (done) return
      setShown(value.shown)
      timer = setTimeout(showNext, value.milliseconds)
    }
    showNext()
    return () => clearTimeout(timer)
  }, [texts, isTyping])

  // Clearing the flag in the middle of the typing shows the full texts at once.
  return isTyping ? shown : texts
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.BLACK },
  content: { paddingHorizontal: Spacing.Horizontal },
  text: { ...typewriter, color: Colors.TERMINAL_GREEN, fontSize: 16 },
  italic: { fontStyle: 'italic' },
  apology: { marginBottom: Spacing.Base * 2 },
  command: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
})
