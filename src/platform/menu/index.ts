import { TouchMenu } from './TouchMenu'
import type { Menu } from './types'

export const menu: Menu = { Menu: TouchMenu }
