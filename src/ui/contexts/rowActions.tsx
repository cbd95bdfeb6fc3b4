import { createContext, type PropsWithChildren, use, useLayoutEffect, useMemo, useRef } from 'react'
import { type AccessibilityActionEvent, View, type ViewProps } from 'react-native'
import { isWeb } from '#/platform/flags'

export interface RowAction {
  label: string
  onPress: () => void
}

/** What tells a phone's screen reader of the actions around. */
const Spoken = createContext<
  Required<Pick<ViewProps, 'accessibilityActions' | 'onAccessibilityAction'>> | undefined
>(undefined)

interface Props extends PropsWithChildren {
  actions: readonly RowAction[]
  /** The actions from around stay: for a part of the same row. */
  adds?: boolean
}

/**
 * What a swipe or a long press on the content does. A phone's screen reader offers it at all that can be
 * pressed in there; browsers have nothing of the kind.
 */
export function RowActions(props: Props) {
  return isWeb ? props.children : <SpokenActions {...props} />
}

function SpokenActions({ actions, adds = false, children }: Props) {
  const around = use(Spoken)
  const inherited = adds ? around : undefined
  const labels = JSON.stringify(actions.map(({ label }) => label))
  const latest = useRef(actions)
  useLayoutEffect(() => {
    latest.current = actions
  })
  // A new object would draw everything in here that can be pressed once more.
  const spoken = useMemo(() => {
    const own = (JSON.parse(labels) as string[]).map((label) => ({ name: label, label }))
    return {
      // Also an empty list: without one, Android keeps the last (React Native 0.88).
      accessibilityActions: [...(inherited?.accessibilityActions ?? []), ...own],
      onAccessibilityAction(event: AccessibilityActionEvent) {
        const chosen = latest.current.find(({ label }) => label === event.nativeEvent.actionName)
        if (chosen) chosen.onPress()
        else inherited?.onAccessibilityAction(event)
      },
    }
  }, [labels, inherited])
  return <Spoken value={spoken}>{children}</Spoken>
}

/** Something in a row that a screen reader stops at, though it isn't pressed. */
export function RowElement(props: ViewProps) {
  return <View accessible {...useRowActions()} {...props} />
}

/** `Touchable` has them by itself. */
export const useRowActions = () => use(Spoken)
