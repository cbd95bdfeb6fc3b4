import type { UserData } from '#/auth/userData'
import { storage } from '#/platform/storage'
import { parseRecord, useStoredText } from '#/services/storage/useStored'

interface Unsent {
  draftKey: string
  text: string
  /** The text stands in its field again: no answer has told whether it arrived. */
  isBack?: boolean
}

const drafts = storage.instance('chat-message-drafts', { isLive: true })

/** Beside the drafts: the texts that have been sent, until it is known whether they have arrived. */
const UNSENT = 'unsent'

// Nobody waits any more for the answers to what the last run of the app was sending.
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
  // The field was sent as a whole, with the texts that had come back to it.
  const others = readUnsent().filter((kept) => !(kept.isBack && kept.draftKey === draftKey))
  writeUnsent([...others, { draftKey, text }])
}

/** For a text that has arrived, also where it stands in its field again. */
export function forgetUnsent(draftKey: string, text: string) {
  const unsent = readUnsent()
  const arrived = unsent.find((kept) => kept.draftKey === draftKey && kept.text === text)
  writeUnsent(unsent.filter((kept) => kept !== arrived))
  const draft = drafts.getString(draftKey)
  if (arrived?.isBack && draft?.startsWith(text)) {
    setDraft(draftKey, draft.slice(text.length).trimStart())
  }
}

/** For texts that the backend lists, though no answer has told that they arrived. */
export function forgetArrived(draftKey: string, written: string[]) {
  const uncertain = readUnsent().filter((kept) => kept.isBack && kept.draftKey === draftKey)
  for (const { text } of uncertain) if (written.includes(text)) forgetUnsent(draftKey, text)
}

/**
 * Puts a text that could not be sent, or all of them, before whatever has been typed since. After a
 * sign-out nothing returns.
 */
export function restoreUnsent(draftKey: string, text?: string) {
  const unsent = readUnsent()
  const returning = unsent.filter(
    (kept) => !kept.isBack && kept.draftKey === draftKey && (text ?? kept.text) === kept.text,
  )
  // The same text may have been sent twice, and only one of the two has failed.
  if (text !== undefined) returning.splice(1)
  writeUnsent(unsent.map((kept) => (returning.includes(kept) ? { ...kept, isBack: true } : kept)))
  const texts = [...returning.map((kept) => kept.text), drafts.getString(draftKey)]
  setDraft(draftKey, texts.filter(Boolean).join('\n'))
}

const waiting = (userId: string) => `message-drafts.${userId}`

export const draftMessages: UserData = {
  hasUnsent: () => drafts.keys().length > 0,
  reset({ userId, isDeleted }) {
    const { stateStorage } = storage
    const texts = drafts.keys().map((key) => [key, drafts.getString(key)])
    if (isDeleted) stateStorage.removeItem(waiting(userId))
    else if (userId && texts.length > 0) {
      stateStorage.setItem(waiting(userId), JSON.stringify(texts))
    }
    drafts.clearAll()
  },
  restore(userId) {
    const texts = storage.stateStorage.getItem(waiting(userId))
    if (texts === null) return
    for (const [key, text] of JSON.parse(texts)) drafts.set(key, text)
    storage.stateStorage.removeItem(waiting(userId))
  },
}

function setDraft(draftKey: string, text: string) {
  if (text) drafts.set(draftKey, text)
  else drafts.delete(draftKey)
}

function readUnsent() {
  return parseRecord<Unsent[]>(drafts.getString(UNSENT)) ?? []
}

function writeUnsent(unsent: Unsent[]) {
  if (unsent.length > 0) drafts.set(UNSENT, JSON.stringify(unsent))
  else drafts.delete(UNSENT)
}
