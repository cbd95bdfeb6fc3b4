/*
 * Builds the menu entries for reordering, cloning and deleting from the caller's handler, and asks
 * before something is deleted; texts are looked up on each call, so they follow the dictionary in
 * use then.
 */
import { i18n } from '#/localization/i18n'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import type { ContextMenuAction } from '#/ui'

/** What the menus of blocks, weeks and days have in common. */
export const menuEntry = {
  reorder: (onPress) => ({
    title: i18n.t('order.reorder'),
    systemIcon: 'arrow.up.arrow.down',
    onPress,
  }),
  clone: (onPress) => ({ title: i18n.t('common.button.clone'), systemIcon: 'doc.on.doc', onPress }),
  remove: (onPress) => ({
    title: i18n.t('common.button.delete'),
    systemIcon: 'trash',
    destructive: true,
    onPress,
  }),
} satisfies Record<string, (onPress: () => void) => ContextMenuAction>

export function askToDelete(question: { title: string; message: string; onConfirm(): void }) {
  // The button comes after the spread, so its text wins over one that the question might carry.
  confirmDestructive({ ...question, button: i18n.t('common.button.delete') })
}
