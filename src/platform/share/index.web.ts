import { clipboard } from '#/platform/clipboard'
import { crash } from '#/platform/crash'
import { fileAt } from '#/platform/files/webFile'
import type { Share, ShareOutcome } from './types'

export const share: Share = {
  async open({ title, message, url, file }) {
    try {
      const attached = file ? await fileAt(file) : undefined
      const outcome = await openSheet({ title, text: message, url, files: attached && [attached] })
      if (outcome) return outcome
      if (attached) return download(attached)
      const text = [message, url].filter(Boolean).join('\n')
      return (await clipboard.setText(text)) ? 'copied' : 'unavailable'
    } catch (failure) {
      crash.capture(failure)
      return 'unavailable'
    }
  },
}

/** Undefined: this browser has no sheet, or not for this content. */
async function openSheet(content: ShareData): Promise<ShareOutcome | undefined> {
  if (!navigator.canShare?.(content)) return undefined
  try {
    await navigator.share(content)
    return 'shared'
  } catch (failure) {
    return failure instanceof DOMException && failure.name === 'AbortError'
      ? 'dismissed'
      : undefined
  }
}

function download(file: File): ShareOutcome {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = file.name
  link.click()
  // An iPhone asks first, and reads the file only when the user agrees (Safari 17).
  setTimeout(URL.revokeObjectURL, 60_000, link.href)
  return 'saved'
}
