import { type ComponentRef, useEffect, useRef } from 'react'
import type { KeyDownEvent, View } from 'react-native'
import { app } from '#/platform/app'
import type { useMenuKeys as UseMenuKeys } from './useMenuKeys'

/** Brings the focus into the menu and moves it as in the menus of every desktop. */
export const useMenuKeys: typeof UseMenuKeys = (onBack) => {
  const ref = useRef<ComponentRef<typeof View>>(null)

  const isSubmenu = onBack !== undefined
  useEffect(() => {
    const menu = ref.current as unknown as HTMLElement
    function enter() {
      menu.focus()
      // So the browser tells that a key has opened the menu.
      if (menu.matches(':focus-visible')) entriesOf(menu)[0]?.focus()
    }
    // At once, or Escape would be taken for the way out of the whole menu.
    if (isSubmenu) return enter()
    // By then the window has noted where the focus is to return to.
    const timer = setTimeout(enter)
    return () => clearTimeout(timer)
  }, [isSubmenu])

  function onKeyDownCapture(event: KeyDownEvent) {
    const all = entriesOf(ref.current as unknown as HTMLElement)
    const current = all.indexOf(document.activeElement as HTMLElement)
    const [inwards, outwards] = app.isRTL()
      ? ['ArrowLeft', 'ArrowRight']
      : ['ArrowRight', 'ArrowLeft']
    const keys: Record<string, () => void> = {
      ArrowDown: () => all[(current + 1) % all.length]?.focus(),
      ArrowUp: () => all.at(Math.max(current, 0) - 1)?.focus(),
      Home: () => all.at(0)?.focus(),
      End: () => all.at(-1)?.focus(),
      [inwards]: () => all[current]?.matches('[aria-haspopup]') && all[current].click(),
      [outwards]: () => onBack?.(),
      // The menu hears Escape by itself. The screens behind must not take it for their way back.
      Escape: () => {},
    }
    const { key, shiftKey } = event.nativeEvent
    // Left to the browser, Tab would stop at the unseen frame around the entries (react-native-web 0.21).
    const press = keys[key === 'Tab' ? (shiftKey ? 'ArrowUp' : 'ArrowDown') : key]
    if (!press) return
    event.preventDefault()
    event.stopPropagation()
    press()
  }

  return { ref, onKeyDownCapture, tabIndex: -1 }
}

function entriesOf(menu: HTMLElement) {
  const entries = '[role^=menuitem]:not([aria-disabled=true])'
  return [...menu.querySelectorAll<HTMLElement>(entries)]
}
