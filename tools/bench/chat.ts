/*
 * Times the opening of a chat and the sending of a message, once in a chat of 50 messages and once
 * in one of 5,000. Each phone belongs to a new account whose messages are written straight into
 * the database before the app starts on it.
 */
import type { Page } from '@playwright/test'
import { range } from '#/utils/lists'
import { type Account, signUp } from '../../e2e/accounts'
import { keysToPaint, NO_WAIT, pressToPaint } from './painting'
import { type App, byTurns, rest, restart, startApp } from './phones'
import type { Result } from './results'

export async function benchChat(): Promise<Result[]> {
  await using app = await startApp()
  const phones = { short: await phoneWithChat(app, 50), long: await phoneWithChat(app, 5000) }
  const compare = await byTurns(phones, visitChat)
  // Of the two rows only the time in the long chat is kept, with a goal in milliseconds; the ratio
  // to the short chat is dropped.
  const [sending] = compare('sending', 'Sending one more')
  return [...compare('opening', 'Opening a chat of 5,000 messages'), { ...sending, goal: NO_WAIT }]
}

async function phoneWithChat(app: App, messages: number) {
  const ann = await signUp()
  await addChat(app, ann, messages)
  return app.phoneOf(ann)
}

export async function addChat(app: App, ann: Account, messages: number) {
  const bob = await signUp()
  const chat = await ann.api.chats.chatCreatePost({ participantIds: [ann.id, bob.id] })
  app.fill(({ database }) => {
    for (const index of range(messages)) {
      // Ten minutes apart, the last one ten minutes ago: of 5,000 messages the first is about 35
      // days old.
      const time = Date.now() - (messages - index) * 600_000
      // Every third message, from index 0 on, comes from the other person.
      database.run`INSERT INTO messages (id, chatId, senderId, timestamp, contentType, content,
          status, statusTimestamp)
        VALUES (${`${chat.id} ${index}`}, ${chat.id}, ${index % 3 ? ann.id : bob.id}, ${time},
          'Text', ${`Message ${index}`}, 'Read', ${time})`
    }
  })
}

async function visitChat(page: Page) {
  await restart(page, '/classic/messages')
  const opening = await pressToPaint(page.getByTestId('chat-row'), '[data-testid="message"]')
  // Lets the loading after the opening end, so that it does not count towards the sending.
  await rest(page)
  await page.getByRole('textbox', { name: 'Send message' }).fill('One more')
  const [sending] = await keysToPaint(page, ['Enter'])
  return { opening, sending: sending! }
}
