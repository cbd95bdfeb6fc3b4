/*
 * In browsers the menu is drawn by the page itself.
 */
import { PageMenu } from './PageMenu'
import type { Menu } from './types'

export const menu: Menu = { Menu: PageMenu }
