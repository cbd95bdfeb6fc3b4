import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { create } from 'zustand'
import { isWeb } from '#/platform/flags'

/** "unrestricted": any touch beside the bubble closes it. "closePress": only its cross does. */
export type DismissMode = 'unrestricted' | 'closePress'

/** The one tooltip that is open in the whole app. */
export const useOpenTooltip = create<{ id?: string; dismissMode?: DismissMode }>(() => ({}))

export const closeTooltip = () => useOpenTooltip.setState({}, true)

/** For a view that is to hear of a finger, or in a browser also the mouse, coming down in it. */
export const onTouchBegin = (listener: (event: { stopPropagation(): void }) => void) =>
  isWeb ? { onPointerDown: listener } : { onTouchStart: listener }

const dismissing = onTouchBegin(() => {
  if (useOpenTooltip.getState().dismissMode === 'unrestricted') closeTooltip()
})

/** Closes the open tooltip at a touch anywhere in the app. */
export function TooltipProvider({ children }: PropsWithChildren) {
  return (
    <View style={styles.app} {...dismissing}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ app: { flex: 1 } })
