import { isIOS } from '#/platform/flags'

export const rpeEmoji: Record<number, string> = {
  6: '😴',
  6.5: '🥱',
  7: '🙂',
  7.5: '😄',
  8: '😅',
  // Older Android phones draw the exhaling face as two pictures.
  8.5: isIOS ? '😮‍💨' : '😦',
  9: '😰',
  9.5: '🥵',
  10: '🤯',
}
