import { useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { createListeners } from '#/utils/listeners'
import type { App } from './types'

const turns = createListeners()

const isRTL = () => document.documentElement.dir === 'rtl'

/**
 * The page's `dir` turns texts and rows. Margins and positions with a start and an end are turned by
 * the view library, which takes the direction from the root view and not from the page
 * (react-native-web 0.21).
 */
export const direction: Pick<App, 'isRTL' | 'setRTL' | 'wrapRoot'> = {
  isRTL,
  setRTL(isOn) {
    document.documentElement.dir = isOn ? 'rtl' : 'ltr'
    turns.tell()
  },
  wrapRoot(Root) {
    return function Directed(props) {
      const dir = useSyncExternalStore(turns.add, isRTL) ? 'rtl' : 'ltr'
      return (
        <View {...{ dir }} style={{ flex: 1 }}>
          <Root {...props} />
        </View>
      )
    }
  },
}
