import { storage } from '#/platform/storage'
import { parseRecord, useStoredText } from '#/services/storage/useStored'

interface Unsent {
  draftKey: string
  text: string
}

const drafts = storage.instance('chat-message-drafts')

/** Beside the drafts: the texts that have left their field and are still being sent. */
const UNSENT = 'unsent'

// Their requests have ended with the last run of the app.
for (const { draftKey } of readUnsent()) restoreUnsent(draftKey)

/** What the user has typed and not sent, under the id of the other user or of the post. */
export function useDraftMessage(draftKey = 'default') {
  const [draft = ''] = useStoredText(draftKey, drafts)
  return [draft, (text: string) => setDraft(draftKey, text)] as const
}

export function hasDraft(draftKey: string) {
  return drafts.getString(draftKey) !== undefined
}

/** For a text that is nowhere else while it is being sent: the end of the app must not lose it. */
export function keepUnsent(draftKey: string, text: string) {
  writeUnsent([...readUnsent(), { draftKey, text }])
}

/** For a text that has arrived, also where a window opened meanwhile has made it a draft again. */
export function forgetUnsent(draftKey: string, text: string) {
  const isKept = takeUnsent(draftKey, text).length > 0
  const draft = drafts.getString(draftKey)
  if (!isKept && draft?.startsWith(text)) setDraft(draftKey, draft.slice(text.length).trimStart())
}

/**
 * Puts a text that could not be sent, or all of them, before whatever has been typed since. After a
 * sign-out nothing returns.
 */
export function restoreUnsent(draftKey: string, text?: string) {
  const texts = [...takeUnsent(draftKey, text), drafts.getString(draftKey)]
  setDraft(draftKey, texts.filter(Boolean).join('\n'))
}

export function clearDraftMessageStorage() {
  drafts.clearAll()
}

function setDraft(draftKey: string, text: string) {
  if (text) drafts.set(draftKey, text)
  else drafts.delete(draftKey)
}

function takeUnsent(draftKey: string, text?: string) {
  const unsent = readUnsent()
  const wanted = unsent.filter(
    (kept) => kept.draftKey === draftKey && (text ?? kept.text) === kept.text,
  )
  // Who sends the same twice has one of them left when the other has arrived.
  const taken = text === undefined ? wanted : wanted.slice(0, 1)
  writeUnsent(unsent.filter((kept) => !taken.includes(kept)))
  return taken.map((kept) => kept.text)
}

function readUnsent() {
  return parseRecord<Unsent[]>(drafts.getString(UNSENT)) ?? []
}

function writeUnsent(unsent: Unsent[]) {
  if (unsent.length > 0) drafts.set(UNSENT, JSON.stringify(unsent))
  else drafts.delete(UNSENT)
}
