/*
 * Combines the system's appearance with the stored choices into the theme that components read.
 * Each appearance has its own stored palette, and the current one picks which name applies. The
 * setters only write to storage; the new value comes back through the stored-text hooks and causes
 * the next render.
 */
import { useMemo, useSyncExternalStore } from 'react'
import { app } from '#/platform/app'
import { makeContext } from '#/services/makeContext'
import { RemoteConfig } from '#/services/remoteConfig'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useStoredText } from '#/services/storage/useStored'
import { border } from '../layout/border'
import { ThemedBorderContainer } from '../layout/measures'
import { NavigationThemes } from './navigationThemes'
import { type ThemeName, Themes } from './palettes'

export type AppStyle = 'v1' | 'v2'

const { DARK, LIGHT, APP_STYLE } = MMKVKeys.THEME

function isAppStyle(value: unknown): value is AppStyle {
  return value === 'v1' || value === 'v2'
}

function setAppStyle(style?: AppStyle) {
  // Any other value is ignored, leaving the stored style as it was.
  if (style === undefined) globalMMKV.delete(APP_STYLE)
  else if (isAppStyle(style)) globalMMKV.set(APP_STYLE, style)
}

/** The palette chosen for an appearance. A name of another version of the app counts as none. */
function useStoredPalette(key: string, fallback: ThemeName) {
  const [name = ''] = useStoredText(key)
  // Checks own keys only, since an inherited name such as "toString" would pass an "in" test.
  return Object.hasOwn(Themes, name) ? (name as ThemeName) : fallback
}

export const [useTheme, ThemeContextProvider] = makeContext(() => {
  // Both functions are passed uncalled: one subscribes, the other returns the current value.
  const appearance = useSyncExternalStore(app.onColorScheme, app.colorScheme)
  const darkTheme = useStoredPalette(DARK, 'dark')
  const lightTheme = useStoredPalette(LIGHT, 'light')
  const name = appearance === 'dark' ? darkTheme : lightTheme
  const [storedStyle] = useStoredText(APP_STYLE)
  const appStyle = isAppStyle(storedStyle) ? storedStyle : RemoteConfig.design

  // Memoized because it is a dependency of the value below, which would otherwise be new at each
  // render.
  const Mixins = useMemo(
    () => ({ themedBorderContainer: ThemedBorderContainer, border: border(name) }),
    [name],
  )

  // Consumers render again when this object changes, so whatever it reads from the render belongs
  // in the dependencies.
  return useMemo(
    () => ({
      colors: Themes[name],
      /** Chooses the palette of the current appearance. */
      setTheme: (theme: ThemeName) => globalMMKV.set(appearance === 'dark' ? DARK : LIGHT, theme),
      darkTheme,
      lightTheme,
      appearance,
      NavigationTheme: NavigationThemes[name],
      Mixins,
      /** Without a style the remote configuration decides again. */
      setAppStyle,
      appStyle,
    }),
    [name, darkTheme, lightTheme, appearance, Mixins, appStyle],
  )
})

export type ThemeContextValue = ReturnType<typeof useTheme>
