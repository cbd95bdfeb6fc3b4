/*
 * Translates the symbol names that menu actions carry into icons that can be drawn from a font.
 * The table is the one source: the type of known names is derived from it, and the lookup reads it
 * at run time for names that may be any string. Several symbols may share a glyph, so there is no
 * way back from a glyph to its symbol.
 */
import type { GlyphName } from '../icons/families'
import type { IconSpec } from '../icons/Icon'

/** Apple's symbols by name, with the glyphs that stand for them where the system has none. */
const glyphs = {
  archivebox: 'archive-outline',
  'arrow.clockwise': 'refresh',
  'arrow.left.and.right': 'arrow-left-right',
  'arrow.up.arrow.down': 'swap-vertical',
  'arrow.up.arrow.down.circle': 'swap-vertical-circle-outline',
  'arrowshape.turn.up.right': 'share-outline',
  'arrowtriangle.down': 'triangle-down-outline',
  'bell.badge': 'bell-badge-outline',
  bolt: 'lightning-bolt-outline',
  'bolt.square': 'flash-outline',
  'chart.xyaxis.line': 'chart-line',
  checkmark: 'check',
  'chevron.right': 'chevron-right',
  'checkmark.circle': 'check-circle-outline',
  'circle.dashed': 'dots-circle',
  doc: 'file-outline',
  'doc.badge.plus': 'file-plus-outline',
  'doc.on.doc': 'content-copy',
  'envelope.badge': 'email-alert-outline',
  eye: 'eye-outline',
  'eye.slash': 'eye-off-outline',
  flame: 'fire',
  folder: 'folder-outline',
  'folder.badge.minus': 'folder-remove-outline',
  'folder.badge.plus': 'folder-plus-outline',
  link: 'link-variant',
  'list.bullet': 'format-list-bulleted',
  'list.dash': 'format-list-text',
  message: 'message-outline',
  paperplane: 'send-outline',
  pencil: 'pencil-outline',
  person: 'account-outline',
  'person.badge.plus': 'account-plus-outline',
  phone: 'phone-outline',
  photo: 'image-outline',
  'pin.slash': 'pin-off-outline',
  'play.circle': 'play-circle-outline',
  plus: 'plus',
  'plus.app': 'plus-box-outline',
  'plus.magnifyingglass': 'magnify-plus-outline',
  'plus.rectangle': 'plus-box-outline',
  'rectangle.grid.1x2': 'view-agenda-outline',
  repeat: 'repeat',
  'slider.horizontal.3': 'tune-variant',
  sparkles: 'creation',
  'square.and.arrow.down': 'tray-arrow-down',
  'square.and.arrow.up': 'export-variant',
  'square.grid.3x1.below.line.grid.1x2': 'view-grid-outline',
  'text.cursor': 'form-textbox',
  trash: 'trash-can-outline',
  xmark: 'close',
  'xmark.circle': 'close-circle-outline',
} satisfies Record<string, GlyphName<'MaterialCommunityIcons'>>

/**
 * Follows the table by itself: a new row adds its name here. `satisfies` checks the glyphs without
 * widening the keys to `string`, which a type annotation on the table would do.
 */
export type SystemIcon = keyof typeof glyphs

/** None for a symbol that is not in the table. */
export function systemIcon(name: string | undefined): IconSpec | undefined {
  // A plain lookup would also find what objects inherit, so that a name like "constructor" would
  // yield a function instead of a glyph. `hasOwn` lets only the rows of the table through.
  if (!name || !Object.hasOwn(glyphs, name)) return undefined
  // The cast holds because of the check above. "trash", for example, becomes "trash-can-outline".
  return { type: 'MaterialCommunityIcons', name: glyphs[name as SystemIcon] }
}
