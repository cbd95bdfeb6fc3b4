import type { FocusEvent } from 'react-native'
import { isWeb } from '#/platform/flags'

/** In a browser the focus also comes with a mouse, and back from a sheet that the mouse has opened. */
export const isByKeyboard = ({ target }: FocusEvent) =>
  !isWeb || (target as unknown as Element).matches(':focus-visible')
