import {
  type ComponentProps,
  type ComponentRef,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { type BlurEvent, TextInput as NativeTextInput, type TextStyle } from 'react-native'
import { TextInput as GestureTextInput } from 'react-native-gesture-handler'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import { toLatinDigits } from '#/utils/texts'
import { type TextVariant, typography } from '../../text/typography'
import { useTheme } from '../../theme/ThemeContext'
import { useGrowingField } from './useGrowingField'

// On phones a field must take part in the gestures around it. Browsers see to that by themselves.
const TextInput = (isWeb ? NativeTextInput : GestureTextInput) as typeof NativeTextInput

export type TextField = ComponentRef<typeof NativeTextInput>

export interface ThemedTextInputProps extends Omit<ComponentProps<typeof NativeTextInput>, 'ref'> {
  ref?: Ref<TextField>
  /** Why the value can't be saved. Each new one brings the focus here. */
  problem?: { text: string }
  variant?: TextVariant
  weight?: TextStyle['fontWeight']
}

/**
 * A text field in the active palette. With `multiline` it grows with its text. One for numbers gives
 * them in the digits that the app reads, whatever keyboard they come from. A press marks its number, also
 * while it is being typed: digits take its place, and what else is typed goes on from it.
 */
export function ThemedTextInput(props: ThemedTextInputProps) {
  const { ref, problem, variant, weight, style, ...rest } = props
  const { onChangeText, onBlur, value, inputMode = '', keyboardType = '' } = rest
  const isForNumbers = /^(numeric|decimal|number-pad|decimal-pad)$/.test(inputMode || keyboardType)
  // Changing the text under a keyboard that composes, as in Japanese, would double it.
  const [typed, setTyped] = useState<string>()
  const isTyped = typed !== undefined && toLatinDigits(typed) === value
  const { colors } = useTheme()
  const field = useRef<TextField>(null)
  useImperativeHandle(ref, () => field.current!)
  useEffect(() => {
    if (problem) field.current?.focus()
  }, [problem])
  useGrowingField(field, rest.multiline === true && !rest.numberOfLines)

  const isMarked = useRef(false)
  function mark() {
    isMarked.current = true
    if (isWeb) (field.current as unknown as HTMLInputElement).select()
    else field.current?.setSelection(0, value?.length ?? 0)
  }

  return (
    <TextInput
      ref={field}
      aria-label={rest.accessibilityLabel ?? rest.placeholder}
      selectionColor={colors.Primary}
      // On a phone on its side, Android's keyboard would else cover the app with a field of its own.
      disableFullscreenUI
      placeholderTextColor={colors.Inactive}
      {...rest}
      {...(problem && {
        'aria-invalid': true,
        'aria-label': `${rest['aria-label'] ?? rest.placeholder}. ${problem.text}`,
      })}
      {...(isForNumbers && {
        selectTextOnFocus: true,
        ...(isWeb ? { onClick: mark, onMouseDown: keepMarked } : { onPress: mark }),
        value: isTyped ? typed : value,
        onChangeText(changed: string) {
          const text = isMarked.current ? goOnFrom(value ?? '', changed) : changed
          isMarked.current = false
          setTyped(text)
          onChangeText?.(toLatinDigits(text))
        },
        onBlur(event: BlurEvent) {
          isMarked.current = false
          setTyped(undefined)
          onBlur?.(event)
        },
      })}
      style={[
        // For a field on iOS "start" is the left in every language (React Native 0.88).
        { textAlign: app.isRTL() ? 'right' : 'left' },
        variant && typography[variant],
        weight !== undefined && { fontWeight: weight },
        { color: colors.Font },
        style,
      ]}
    />
  )
}

/** What becomes of a marked number: ⌫ takes its last digit only, and a point is added to it, once. */
function goOnFrom(number: string, changed: string) {
  if (changed === '') return number.slice(0, -1)
  if (!/^[.,]$/.test(changed)) return changed
  return /[.,]/.test(number) ? number : number + changed
}

/** In marked text a browser would place the cursor after the click, and so after `mark` (Chromium 156). */
function keepMarked(press: MouseEvent) {
  const input = press.currentTarget as HTMLInputElement
  const isAll = input.selectionStart === 0 && input.selectionEnd === input.value.length
  if (isAll && input === document.activeElement) press.preventDefault()
}
