import type { MenuAction as SystemAction } from '@expo/ui/community/menu'
import type { MenuAction, MenuChoice } from './types'

/** An entry's id is its place from the top, such as "2.0". */
export function systemActions(actions: readonly MenuAction[], above = ''): SystemAction[] {
  return actions.map((action, index) => {
    const { title, subtitle, destructive, disabled, selected } = action
    const id = `${above}${index}`
    return {
      id,
      title: subtitle ? `${title}\n${subtitle}` : title,
      image: action.systemIcon as SystemAction['image'],
      attributes: { destructive, disabled },
      state: selected ? 'on' : undefined,
      displayInline: action.inlineChildren,
      // The system would open a disabled entry that has others behind it.
      subactions: disabled ? undefined : action.actions && systemActions(action.actions, `${id}.`),
    }
  })
}

export function choiceOf(id: string): MenuChoice {
  const indexPath = id.split('.').map(Number)
  return { index: indexPath.at(-1)!, indexPath }
}
