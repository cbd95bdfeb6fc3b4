import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface MenuAction {
  title: string
  subtitle?: string
  /** The name of one of Apple's symbols. */
  systemIcon?: string
  destructive?: boolean
  /** Shown, but not to be chosen. */
  disabled?: boolean
  /** Has a check mark. */
  selected?: boolean
  /** The actions below stand in a section of this menu instead of behind this entry. */
  inlineChildren?: boolean
  actions?: readonly MenuAction[]
}

/** Where the chosen action stands: within its list and, in a submenu, from the top. */
export interface MenuChoice {
  index: number
  indexPath?: readonly number[]
}

/** In the window, from its left edge. */
export interface MenuAnchor {
  x: number
  y: number
  width: number
  height: number
}

/** An open menu. */
export interface PopupProps {
  title?: string
  actions: readonly MenuAction[]
  /** What the menu belongs to, or the place of a right click, which has no size. */
  anchor: MenuAnchor
  isDropdown: boolean
  onPress: (choice: MenuChoice) => void
  onClose: () => void
}

export interface MenuProps {
  title?: string
  actions: readonly MenuAction[]
  /** Opens on a tap instead of a long press or a right click. */
  dropdownMenuMode?: boolean
  disabled?: boolean
  /** Of the lifted picture that some systems show of the content. */
  previewBackgroundColor?: string
  onPress: (choice: MenuChoice) => void
  /** Draws the menu where the system has none of its own. */
  Popup: ComponentType<PopupProps>
  style?: StyleProp<ViewStyle>
  /**
   * One view. On iOS it is only as large as it asks to be, and stands in the upper corner (@expo/ui 58):
   * its margins and offsets belong into `style`.
   */
  children?: ReactNode
}

export interface Menu {
  /** The menu of the content within. */
  Menu: ComponentType<MenuProps>
}
