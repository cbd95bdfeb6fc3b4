import { TouchMenu } from './TouchMenu'
import type { Menu } from './types'

// Android's own menu never hears a press that its content takes, and has none of our symbols
// (@expo/ui 58).
export const menu: Menu = { Menu: TouchMenu }
