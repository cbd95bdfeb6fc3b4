// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot, type Root } from 'react-dom/client'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { app } from '#/platform/app'
import type { ColorScheme } from '#/platform/app/types'
import { remoteConfig } from '#/platform/remoteConfig'
import { globalMMKV } from '#/services/storage/settings'
import { Themes } from './palettes'
import { createStyleSheet, useStyles } from './styleSheets'
import { ThemeContextProvider, type ThemeContextValue, useTheme } from './ThemeContext'

const themed = createStyleSheet((colors) => ({ card: { backgroundColor: colors.Background } }))

/**
 * Refilled by Reader at each render, so a test reads the latest values after an act.
 */
let root: Root
let theme: ThemeContextValue
let styles: ReturnType<typeof themed>

function Reader() {
  theme = useTheme()
  styles = useStyles(themed)
  return null
}

const draw = () =>
  act(() =>
    root.render(
      <ThemeContextProvider>
        <Reader />
      </ThemeContextProvider>,
    ),
  )

/**
 * Set once the provider subscribes, so it can be called only after draw.
 */
let switchTo: (scheme: ColorScheme) => void

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  let scheme: ColorScheme = 'light'
  // Reads the variable at each call, so the snapshot follows later switches.
  vi.spyOn(app, 'colorScheme').mockImplementation(() => scheme)
  vi.spyOn(app, 'onColorScheme').mockImplementation((listener) => {
    switchTo = (next) => {
      // The scheme changes before the listener runs, because useSyncExternalStore reads the
      // snapshot again when notified and would otherwise see no change.
      scheme = next
      act(() => listener(next))
    }
    return () => {}
  })
  // Stored choices would carry over into the next test, so they go before anything is drawn.
  globalMMKV.clearAll()
  root = createRoot(document.createElement('div'))
})

afterEach(() => act(() => root.unmount()))

it('follows the appearance, each with its own palette', () => {
  globalMMKV.set('theme.dark', 'night')
  draw()
  expect(theme.colors).toBe(Themes.light)
  switchTo('dark')
  expect(theme.colors).toBe(Themes.night)

  // The appearance is dark here, so the choice lands under the dark key and the light one stays
  // unset.
  act(() => theme.setTheme('black'))
  expect(theme.colors).toBe(Themes.black)
  expect(globalMMKV.getString('theme.light')).toBeUndefined()
  switchTo('light')
  expect(theme.colors).toBe(Themes.light)
})

it('takes a palette that this version does not know for none', () => {
  // Every object inherits a "toString", so a lookup that accepted inherited names would take it
  // for a palette.
  globalMMKV.set('theme.light', 'toString')
  draw()
  expect(theme.lightTheme).toBe('light')
  expect(theme.colors).toBe(Themes.light)
})

it('prefers the stored app style to the remote one', () => {
  vi.spyOn(remoteConfig, 'getString').mockReturnValue('v1')
  draw()
  expect(theme.appStyle).toBe('v1')
  act(() => theme.setAppStyle('v2'))
  expect(theme.appStyle).toBe('v2')
  // Without an argument the stored style is deleted and the mocked remote value shows again.
  act(() => theme.setAppStyle())
  expect(theme.appStyle).toBe('v1')
})

it('hands out the same objects until the palette changes', () => {
  draw()
  const before = { theme, styles }
  // Renders Reader anew with nothing changed, so equal references prove the memoization.
  draw()
  expect(theme).toBe(before.theme)
  expect(styles).toBe(before.styles)
  act(() => theme.setTheme('lightcyber'))
  expect(styles).not.toBe(before.styles)
})
