/*
 * On iOS the system's own menu serves the content.
 */
import { SystemMenu } from './SystemMenu'
import type { Menu } from './types'

export const menu: Menu = { Menu: SystemMenu }
