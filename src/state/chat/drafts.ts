import { storage } from '#/platform/storage'
import { useStoredText } from '#/services/storage/useStored'

const drafts = storage.instance('chat-message-drafts')

/** What the user has typed and not sent, under the id of the other user or of the post. */
export function useDraftMessage(draftKey = 'default') {
  const [draft = ''] = useStoredText(draftKey, drafts)
  return [draft, (text: string) => setDraft(draftKey, text)] as const
}

export function hasDraft(draftKey: string) {
  return drafts.getString(draftKey) !== undefined
}

/** Puts back a text that could not be sent, before whatever has been typed since. */
export function restoreDraft(draftKey: string, text: string) {
  setDraft(draftKey, [text, drafts.getString(draftKey)].filter(Boolean).join('\n'))
}

export function clearDraftMessageStorage() {
  drafts.clearAll()
}

function setDraft(draftKey: string, text: string) {
  if (text) drafts.set(draftKey, text)
  else drafts.delete(draftKey)
}
