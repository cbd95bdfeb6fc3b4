import type { AccessibilityActionEvent } from 'react-native'

const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }]

/** Lets a screen reader turn a value up and down. */
export const readerSteps = (step: (by: 1 | -1) => void) => ({
  accessibilityActions: ACTIONS,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
})
