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
      // A disabled entry would open what is behind it all the same (@expo/ui 58).
      subactions: disabled ? undefined : action.actions && systemActions(action.actions, `${id}.`),
    }
  })
}

export function choiceOf(id: string): MenuChoice {
  const indexPath = id.split('.').map(Number)
  return { index: indexPath.at(-1)!, indexPath }
}
