import type { MenuAction } from '#/platform/menu/types'

export interface MenuEntry {
  action: MenuAction
  /** Its place in each of the lists from the top down. */
  path: readonly number[]
}

interface MenuSection {
  title?: string
  entries: MenuEntry[]
}

/** The open level of a menu. Submenus that are shown inline have a section each. */
export function menuSections(
  actions: readonly MenuAction[],
  path: readonly number[],
): MenuSection[] {
  const sections: MenuSection[] = []
  let plain: MenuSection | undefined
  for (const [index, action] of actions.entries()) {
    const entry = { action, path: [...path, index] }
    if (action.inlineChildren && action.actions) {
      const [first, ...others] = menuSections(action.actions, entry.path)
      sections.push({ title: action.title, entries: first?.entries ?? [] }, ...others)
      plain = undefined
    } else if (plain) {
      plain.entries.push(entry)
    } else {
      plain = { entries: [entry] }
      sections.push(plain)
    }
  }
  return sections
}

/** The actions behind an entry. */
export function submenu(actions: readonly MenuAction[], path: readonly number[]) {
  let level = actions
  for (const index of path) level = level[index]?.actions ?? []
  return level
}
