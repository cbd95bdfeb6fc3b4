/*
 * Takes a user name and tells the caller both the name and whether it can be used. Each change
 * goes through `readUserName`; a name that keeps the rules and is not the user's own gets the
 * verdict `checking`, which starts the effect that asks the backend after a pause. The answer or a
 * failure replaces that verdict, and after a failure a restored connection brings `checking` back.
 * The verdict thus drives the requests as well as the spinner, the checkmark and the error.
 */
import { type ComponentRef, type Ref, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { Api } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { network } from '#/platform/network'
import { Consts } from '#/services/constants'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Divider, Icon, ShakeBox, Spacer, Spacing, Spinner, Text, useTheme } from '#/ui'
import { type TextField, ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'
import { leaving } from '#/ui/layout/leaving'
import { useLiveText } from '#/ui/text/useLiveText'
import { readUserName, USER_NAME_MIN_LENGTH, type UserNameError } from './userNameRules'

interface Props {
  ref?: Ref<TextField>
  /** The user's present name: theirs in any letter case, so the backend is not asked about it. */
  defaultValue?: string
  /**
   * Called for every name the field takes, even one that is still too short.
   */
  onUserNameChange(name: string): void
  /** Whether the user can have the name in the field, as far as is known yet. */
  onUserNameValid?(isValid: boolean): void
  onSubmitEditing?(): void
  readOnly?: boolean
  showDivider?: boolean
  autoFocus?: boolean
  style?: StyleProp<ViewStyle>
  /** Of the box around the field. */
  inputStyles?: StyleProp<ViewStyle>
}

type Answer = 'free' | 'username_taken' | 'unanswered'
type Verdict = UserNameError | 'checking' | Answer

const TYPING_PAUSE = 750

/** Keeps a user name to the rules, and finds out whether it is free. */
export function UserNameInput(props: Props) {
  const { defaultValue = '', onUserNameChange, onUserNameValid, ...others } = props
  const { showDivider = true, style, inputStyles, ...field } = others
  const { t } = useLocalize()
  const { colors } = useTheme()
  const box = useRef<ComponentRef<typeof ShakeBox>>(null)
  const [value, setValue] = useState(defaultValue)
  // Undefined until a first name is taken, so an untouched field shows neither a checkmark nor an
  // error.
  const [verdict, setVerdict] = useState<Verdict>()
  const [isRefused, setRefused] = useState(false)
  const isChecking = verdict === 'checking'
  const isUnanswered = verdict === 'unanswered'
  const nameError = isChecking || isUnanswered || verdict === 'free' ? undefined : verdict
  // A refused text covers the verdict without replacing it: a check under way goes on for the name
  // still in the field.
  const error = isRefused ? 'allowed_characters' : nameError

  function change(typed: string) {
    const { name, error } = readUserName(typed)
    setRefused(name === undefined)
    // The field keeps the last allowed name, and what is known about that.
    if (name === undefined) return box.current?.animate()
    const isOwn = name.toLowerCase() === defaultValue.toLowerCase()
    setValue(name)
    // A broken rule outranks ownership: with no `defaultValue` an emptied field equals it, yet the
    // verdict is `min_length`.
    setVerdict(error ?? (isOwn ? 'free' : 'checking'))
    onUserNameChange(name)
    // Any other name counts as not valid until `settle` says otherwise, so the answer for an
    // earlier name does not carry over.
    onUserNameValid?.(isOwn && !error)
  }

  // As an effect event it calls the latest `onUserNameValid` without being a dependency. A new
  // callback on a render would otherwise restart the pause.
  const settle = useEffectEvent((answer: Answer) => {
    setVerdict(answer)
    onUserNameValid?.(answer === 'free')
  })

  useEffect(() => {
    if (!isChecking) return
    // Clearing the timer cannot stop a request that is already out. This flag makes its late
    // answer count for nothing once the name has changed or the field is gone.
    let isCurrent = true
    const pause = setTimeout(async () => {
      try {
        const answer = await askAbout(value)
        if (isCurrent) settle(answer)
      } catch (failure) {
        if (!isCurrent) return
        settle('unanswered')
        reportFailure(failure)
      }
    }, TYPING_PAUSE)
    return () => {
      isCurrent = false
      clearTimeout(pause)
    }
  }, [value, isChecking])

  // Going back to `checking` makes the effect above ask again about the same name. The
  // subscription lasts only while the verdict is `unanswered`.
  useEffect(() => {
    if (!isUnanswered) return
    return network.onChange(({ reachable }) => reachable && setVerdict('checking'))
  }, [isUnanswered])

  const problem = error && t(`validation.error.${error}`, { length: USER_NAME_MIN_LENGTH })
  useLiveText(problem)

  return (
    <View style={style}>
      <ShakeBox ref={box} style={[styles.box, inputStyles]}>
        <ThemedTextInput
          {...field}
          aria-label={t('settings.username')}
          aria-invalid={error !== undefined}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={Consts.regex.USER_NAME_MAX_LENGTH}
          clearButtonMode={error ? 'always' : 'never'}
          value={value}
          onChangeText={change}
          style={styles.field}
        />
        {isChecking && <Spinner size="small" />}
        {verdict === 'free' && !error && (
          <Icon name="checkmark-circle-outline" size={22} color={colors.Success} />
        )}
      </ShakeBox>
      {showDivider && <Divider />}
      <Spacer />
      {problem && (
        <Animated.View role="alert" entering={FadeIn} exiting={leaving(FadeOut)}>
          <Text variant="footnote" color="error">
            {problem}
          </Text>
        </Animated.View>
      )}
    </View>
  )
}

async function askAbout(name: string): Promise<Answer> {
  // The answer is compared as text: anything other than 'true' counts as taken.
  return (await Api.User.userUsernameAvailableGet(name)) === 'true' ? 'free' : 'username_taken'
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  // The caret shows where the focus is.
  field: { flex: 1, minWidth: 0, height: 44, fontSize: 17, outlineWidth: 0, outlineStyle: 'solid' },
})
