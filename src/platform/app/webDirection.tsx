import { useSyncExternalStore } from 'react'
import { View } from 'react-native'
import type { App } from './types'

const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

const isRTL = () => document.documentElement.dir === 'rtl'

/**
 * The page's `dir` turns texts and rows. Margins and positions with a start and an end are turned by
 * the view library, which takes the direction from the root view and not from the page.
 */
export const direction: Pick<App, 'isRTL' | 'setRTL' | 'wrapRoot'> = {
  isRTL,
  setRTL(isOn) {
    document.documentElement.dir = isOn ? 'rtl' : 'ltr'
    for (const listener of listeners) listener()
  },
  wrapRoot(Root) {
    return function Directed(props) {
      const dir = useSyncExternalStore(subscribe, isRTL) ? 'rtl' : 'ltr'
      return (
        <View {...{ dir }} style={{ flex: 1 }}>
          <Root {...props} />
        </View>
      )
    }
  },
}
