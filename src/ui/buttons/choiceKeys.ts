import type { KeyDownEvent } from 'react-native'
import { app } from '#/platform/app'
import type { TouchableProps } from './touchableProps'

/** Among tabs and radio buttons Tab stops at the chosen one alone. */
export const isPassedByTab = (props: TouchableProps) =>
  (props.role === 'tab' && !props['aria-selected']) ||
  (props.role === 'radio' && !props['aria-checked'])

/** The arrow keys choose the tab or the radio button beside this one. */
export function chooseByArrow(event: KeyDownEvent) {
  const { key, altKey, ctrlKey, metaKey } = event.nativeEvent
  const current = event.currentTarget as unknown as HTMLElement
  const group = current.closest('[role=tablist], [role=radiogroup]')
  const forwards = app.isRTL() ? -1 : 1
  const steps: Record<string, number> = {
    ArrowLeft: -forwards,
    ArrowRight: forwards,
    // Around tabs these scroll the page.
    ...(group?.matches('[role=radiogroup]') && { ArrowUp: -1, ArrowDown: 1 }),
  }
  const step = steps[key]
  if (!group || !step || altKey || ctrlKey || metaKey) return
  event.preventDefault()
  event.stopPropagation()
  const choices = [
    ...group.querySelectorAll<HTMLElement>(
      ':is([role=tab], [role=radio]):not([aria-disabled=true])',
    ),
  ]
  const next = choices.at((choices.indexOf(current) + step) % choices.length)
  next?.focus()
  next?.click()
}
