import { AccessibilityInfo } from 'react-native'

/** Has a screen reader say a text, wherever it is. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text)
