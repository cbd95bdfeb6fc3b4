import { createContext, type PropsWithChildren, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isWeb } from '#/platform/flags'
import { tellPress } from '../gestures/onPressAnywhere'

/** "unrestricted": any touch beside the bubble closes it. "closePress": only its cross does. */
export type DismissMode = 'unrestricted' | 'closePress'

interface OpenTooltip {
  id: string
  dismissMode: DismissMode
}

/** The one tooltip that is open in the whole app. */
export const TooltipContext = createContext<{
  current?: OpenTooltip
  setCurrent(next: OpenTooltip | undefined): void
}>({ setCurrent() {} })

/** For a view that is to hear of a finger, or in a browser also the mouse, coming down in it. */
export const onTouchBegin = (listener: (event: { stopPropagation(): void }) => void) =>
  isWeb ? { onPointerDown: listener } : { onTouchStart: listener }

/** Hears every touch in the app, which closes the open tooltip. */
export function TooltipProvider({ children }: PropsWithChildren) {
  const [current, setCurrent] = useState<OpenTooltip>()
  const value = useMemo(() => ({ current, setCurrent }), [current])
  const dismissing = onTouchBegin(() => {
    tellPress()
    if (current?.dismissMode === 'unrestricted') setCurrent(undefined)
  })
  return (
    <TooltipContext value={value}>
      <View style={styles.app} {...dismissing}>
        {children}
      </View>
    </TooltipContext>
  )
}

const styles = StyleSheet.create({ app: { flex: 1 } })
