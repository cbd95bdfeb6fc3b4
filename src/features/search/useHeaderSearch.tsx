import { use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { type TextInputChangeEvent, View } from 'react-native'
import type { SearchBarCommands } from 'react-native-screens'
import { useLocalize } from '#/localization/LocalizationContext'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { isIOS } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import {
  createStyleSheet,
  icons,
  Radius,
  readableWidth,
  Spacing,
  ThemedIcon,
  ThemedTouchable,
  useStyles,
} from '#/ui'
import { type TextField, ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'
import { TransparentHeaderContext } from '#/ui/lists/listTop'

interface Options {
  /** "Search", unless the screen says of what. */
  placeholder?: string
  autoCapitalize?: 'none' | 'words' | 'sentences'
  autoFocus?: boolean
  /** While there is nothing to search. */
  isAbsent?: boolean
  /** iOS. */
  hideNavigationBar?: boolean
  /** iOS, where the list lies beneath the header. */
  hideWhenScrolling?: boolean
}

/**
 * A search that is always in sight. iOS has it in the header. Elsewhere the header would hide it
 * behind a button, so the screen draws `field` at its top.
 */
export function useHeaderSearch(options: Options = {}) {
  const { t } = useLocalize()
  const { placeholder = t('common.button.search'), autoCapitalize, autoFocus } = options
  const { hideNavigationBar = false, isAbsent } = options
  // Since iOS 26 a list jumps when an opaque header above it changes its height.
  const hideWhenScrolling = use(TransparentHeaderContext) && options.hideWhenScrolling === true
  const navigation = useStackNavigation()
  const [text, setText] = useState('')
  const headerField = useHeaderField(text, autoFocus)

  useLayoutEffect(() => {
    if (!isIOS) {
      // The field continues the header, which must not end in a line above it.
      if (!isAbsent) navigation.setOptions({ headerShadowVisible: false })
      return
    }
    navigation.setOptions({
      headerSearchBarOptions: isAbsent
        ? undefined
        : {
            placeholder,
            autoCapitalize,
            hideNavigationBar,
            hideWhenScrolling,
            ref: headerField,
            cancelButtonText: t('common.button.cancel'),
            obscureBackground: false,
            // Since iOS 26 it would else go to the foot of an iPhone's screen, where the tab bar covers it.
            placement: 'stacked',
            onChangeText: ({ nativeEvent }: TextInputChangeEvent) => setText(nativeEvent.text),
          },
    })
  }, [
    t,
    navigation,
    placeholder,
    autoCapitalize,
    hideNavigationBar,
    hideWhenScrolling,
    isAbsent,
    headerField,
  ])

  return {
    text,
    field: !isIOS && !isAbsent && (
      <SearchField {...{ placeholder, autoCapitalize, autoFocus, text }} onChange={setText} />
    ),
  }
}

/**
 * iOS's own field neither takes the focus by itself nor hears that the keyboard is to close. A modal
 * screen over its own ends the search and empties the field, without a word to the list (tests: "the search in
 * an iPhone's header", "the first finds of a search").
 */
function useHeaderField(text: string, autoFocus?: boolean) {
  const navigation = useStackNavigation()
  const field = useRef<SearchBarCommands>(null)

  useEffect(() => systemKeyboard.onDismiss(() => field.current?.blur()), [])

  const showText = useEffectEvent(() => {
    if (text) field.current?.setText(text)
  })
  useEffect(() => navigation.addListener('focus', () => showText()), [navigation])

  useEffect(() => {
    if (!autoFocus) return
    // Only once the screen has come in can it be focused.
    const stop = navigation.addListener('transitionEnd', () => {
      stop()
      field.current?.focus()
    })
    return stop
  }, [autoFocus, navigation])

  return field
}

function SearchField(props: Options & { text: string; onChange: (text: string) => void }) {
  const { placeholder, autoCapitalize, autoFocus, text, onChange } = props
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const field = useRef<TextField>(null)

  function clear() {
    onChange('')
    // The button goes, and the next word is to be typed here.
    field.current?.focus()
  }

  return (
    <View style={styles.band}>
      <View style={[readableWidth, styles.column]}>
        <ThemedTextInput
          {...{ placeholder, autoCapitalize, autoFocus }}
          ref={field}
          role="searchbox"
          enterKeyHint="search"
          autoCorrect={false}
          autoComplete="off"
          value={text}
          onChangeText={onChange}
          style={[styles.field, !text && styles.emptyField]}
        />
        <ThemedIcon inactive name="search" size={18} style={styles.lens} />
        {text ? (
          <ThemedTouchable
            aria-label={t('common.button.clear')}
            onPress={clear}
            style={styles.clear}
          >
            <ThemedIcon inactive {...icons.close} size={18} />
          </ThemedTouchable>
        ) : null}
      </View>
    </View>
  )
}

const HEIGHT = 44

const themed = createStyleSheet((colors) => ({
  band: { paddingBottom: Spacing.Base, backgroundColor: colors.BackgroundSecondary },
  column: { justifyContent: 'center', paddingHorizontal: Spacing.Horizontal },
  field: {
    height: HEIGHT,
    paddingHorizontal: HEIGHT - 4,
    borderRadius: Radius.Medium,
    fontSize: 16,
    backgroundColor: colors.Gray(5),
  },
  emptyField: { paddingEnd: Spacing.Base },
  lens: { position: 'absolute', start: Spacing.Horizontal + 12, pointerEvents: 'none' },
  clear: {
    position: 'absolute',
    end: Spacing.Horizontal,
    width: HEIGHT,
    height: HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Medium,
  },
}))
