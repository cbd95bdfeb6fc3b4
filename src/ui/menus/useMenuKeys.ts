import type { ComponentProps } from 'react'
import type { View } from 'react-native'

/** For the view around the entries. */
type MenuKeys = Pick<ComponentProps<typeof View>, 'ref' | 'onKeyDownCapture' | 'tabIndex'>

/** Phones have no keys to move through a menu with. `onBack` leaves a submenu. */
export const useMenuKeys = (_onBack?: () => void): MenuKeys => ({})
