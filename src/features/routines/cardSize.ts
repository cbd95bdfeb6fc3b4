import { isIOS, isWeb } from '#/platform/flags'

/** Of a routine's card in a carousel. */
export const ROUTINE_CARD = isWeb
  ? { width: 250, height: 200 }
  : { width: 200, height: isIOS ? 160 : 170 }
