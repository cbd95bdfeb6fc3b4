import type { KeyDownEvent } from 'react-native'

/**
 * Makes a click of Enter and the space bar. Browsers do so for buttons and links alone, and
 * react-native-web 0.21 knows only Enter for the rest, without a click.
 */
export function pressByKey(event: KeyDownEvent) {
  const { key, repeat } = event.nativeEvent
  const surface = event.currentTarget as unknown as HTMLElement
  if (key !== 'Enter' && key !== ' ') return
  if (event.target !== event.currentTarget || surface.matches('button, a')) return
  event.preventDefault()
  event.stopPropagation()
  if (!repeat) surface.click()
}
