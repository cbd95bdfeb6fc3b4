import { isIOS, isWeb } from '#/platform/flags'

/** Of a routine's card in a carousel. It grows with the system's text size. */
export const ROUTINE_CARD = isWeb
  ? { width: 250, minHeight: 200 }
  : { width: 200, minHeight: isIOS ? 160 : 170 }
