import { createContext, type PropsWithChildren, use } from 'react'
import { type AccessibilityActionEvent, View, type ViewProps } from 'react-native'

export interface RowAction {
  label: string
  onPress: () => void
}

const Actions = createContext<readonly RowAction[] | undefined>(undefined)

interface Props extends PropsWithChildren {
  actions: readonly RowAction[]
  /** Besides those from around it: for what belongs to the same row. */
  adds?: boolean
}

/**
 * What a swipe or a long press on the content does. A phone's screen reader offers it at all that can be
 * pressed in there.
 */
export function RowActions({ actions, adds = false, children }: Props) {
  const around = use(Actions)
  return <Actions value={adds && around ? [...around, ...actions] : actions}>{children}</Actions>
}

/** Something in a row that a screen reader stops at, though it isn't pressed. */
export function RowElement(props: ViewProps) {
  return <View accessible {...useRowActions()} {...props} />
}

/** `Touchable` has them by itself. */
export function useRowActions() {
  const actions = use(Actions)
  if (!actions) return undefined
  // Also an empty list: without one, Android keeps the last.
  return {
    accessibilityActions: actions.map(({ label }) => ({ name: label, label })),
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      actions.find(({ label }) => label === nativeEvent.actionName)?.onPress(),
  }
}
