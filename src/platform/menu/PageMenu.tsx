/*
 * Wraps content so that a click, long press or right click on it opens the caller's Popup.
 * onMenuRequest listens on the DOM element and reports an anchor; the Popup is mounted as long as
 * that anchor is set, and its onClose clears it.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { onMenuRequest } from './menuRequests'
import type { MenuAnchor, MenuProps } from './types'

/** Takes the place of the browser's own menu over its content. */
export function PageMenu(props: MenuProps) {
  const { title, actions, dropdownMenuMode: isDropdown = false, disabled = false } = props
  const { onPress, Popup, style, children } = props
  const content = useRef<ComponentRef<typeof View>>(null)
  const [anchor, setAnchor] = useState<MenuAnchor>()
  const isOpen = anchor !== undefined

  useEffect(() => {
    // The returned function removes the listeners, so a change of mode never leaves two sets on
    // the element.
    if (disabled) return
    return onMenuRequest(content.current as unknown as HTMLElement, isDropdown, setAnchor)
  }, [isDropdown, disabled])

  useEffect(() => {
    if (!isDropdown || disabled) return
    const element = content.current as unknown as HTMLElement
    // Takes the first match in document order, or the wrapper if nothing inside can be focused.
    const button = element.querySelector('[tabindex="0"], button, input') ?? element
    button.setAttribute('aria-haspopup', 'menu')
    button.setAttribute('aria-expanded', String(isOpen))
  }, [isDropdown, disabled, isOpen])

  return (
    <View ref={content} style={style}>
      {children}
      {anchor && (
        <Popup
          title={title}
          actions={actions}
          anchor={anchor}
          isDropdown={isDropdown}
          onPress={onPress}
          onClose={() => setAnchor(undefined)}
        />
      )}
    </View>
  )
}
