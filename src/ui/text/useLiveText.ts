import { useEffect, useRef } from 'react'
import { AccessibilityInfo } from 'react-native'
import { isWeb } from '#/platform/flags'

/**
 * Has a screen reader say a text whenever it changes. A browser does so for the element that gets these
 * properties. On phones they would do nothing: iOS has no live regions, and on Android React Native 0.88
 * mostly leaves their view out. What changes out of view stays unsaid.
 */
export function useLiveText(text: string | undefined, isInView = true) {
  const last = useRef(text)
  useEffect(() => {
    if (isWeb || text === last.current) return
    last.current = text
    if (text && isInView) AccessibilityInfo.announceForAccessibility(text)
  }, [text, isInView])
  return isWeb && ({ 'aria-live': 'polite' } as const)
}
