/*
 * Shows the backend's messages as browser notes marked `isPush`. By that mark it later picks out
 * the presses that belong to it and turns their notes back into messages.
 */
import { initialNotePress, onNotePress, showNote } from '#/platform/notifications/browser'
import type { Note } from '#/platform/notifications/types'
import { createLocalPush } from './local'
import type { Message, Push } from './types'

export const push: Push = {
  ...createLocalPush((note) => showNote({ note, isPush: true })),
  onOpened: (listener) =>
    onNotePress(({ note, isPush }) => {
      if (isPush) listener(messageOf(note))
    }),
  async getInitial() {
    const pressed = await initialNotePress()
    return pressed?.isPush ? messageOf(pressed.note) : null
  },
}

/**
 * A note may lack data, a message may not.
 */
function messageOf({ id, title, body, android, data = {} }: Note): Message {
  return { messageId: id, notification: { title, body, android }, data }
}
