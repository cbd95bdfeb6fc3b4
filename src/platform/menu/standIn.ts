/*
 * Renders the content alone, so no menu ever opens.
 */
import type { Menu } from './types'

export const menu: Menu = { Menu: ({ children }) => children }
