/*
 * Pins down how messages are grouped, dated and given a status line, and which kind a picture
 * message is shown as. `picture` turns a whole conversation into one short string per message, so
 * that each layout case reads like the screen from top to bottom. The second table checks `kindOf`
 * against addresses inside and outside the backend.
 */
import { expect, it } from 'vitest'
import type { MessageDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { EnvConfig } from '#/services/config'
import { calculateMessageStyleProps, kindOf } from './messageStyle'

/**
 * Months count from zero, so 2 is March. The time is local.
 */
const at = (hour: number, minute: number) => new Date(2026, 2, 3, hour, minute).getTime()

/**
 * By default a read text message of the current user; a case names only what differs.
 */
const message = (changes: Partial<MessageDto>): MessageDto => ({
  id: 'm',
  chatId: 'c',
  senderId: getCurrentUserId(),
  timestamp: at(10, 30),
  contentType: 'Text',
  content: 'Hello',
  status: 'Read',
  ...changes,
})
const theirs = { senderId: 'bob' }

/** From the top of the screen down: the date row, joined upwards and downwards, the status line. */
function picture(oldestFirst: Partial<MessageDto>[]) {
  // Cases are written oldest first, but the function under test expects the newest first. The list
  // is turned round for it and the result turned back.
  const messages = oldestFirst.map(message).reverse()
  return messages
    .map(calculateMessageStyleProps)
    .map(({ showDate, isGroupedWithPrev, isGroupedWithNext, isStatusVisible }) =>
      [
        showDate && 'date',
        isGroupedWithPrev && '↑',
        isGroupedWithNext && '↓',
        isStatusVisible && 'status',
      ]
        .filter(Boolean)
        .join(' '),
    )
    .reverse()
}

// Some rows are subtle. 10:59 and 11:00 are a minute apart, yet each gets a date because the hour
// changes. A single pending message shows no status, but of two the newer does, as the one before
// it is pending. The emoji joins both neighbours while neither joins it, since only the other
// message is tested for being an emoji.
it.each<[string, Partial<MessageDto>[], string[]]>([
  ['a run of own messages', [{}, {}, {}], ['date ↓', '↑ ↓', '↑ status']],
  ['another sender', [{}, theirs, theirs], ['date', '↓', '↑']],
  ['a new hour', [{ timestamp: at(10, 59) }, { timestamp: at(11, 0) }], ['date', 'date status']],
  ['a reply', [{}, { replyToMessageId: 'x' }, {}], ['date', '↓', '↑ status']],
  ['one on its way', [{}, { status: 'Pending' }], ['date ↓', '↑']],
  ['two on their way', [{ status: 'Pending' }, { status: 'Pending' }], ['date ↓', '↑ status']],
  ['a failed one', [{}, { status: 'NetworkError' }, {}], ['date', 'status', 'status']],
  ['a withdrawn one', [{}, { status: 'Deleted' }], ['date', '']],
  ['a single emoji', [{}, { content: '💪' }, {}], ['date', '↑ ↓', 'status']],
])('lays out %s', (_, messages, expected) => expect(picture(messages)).toEqual(expected))

const uploaded = `/images/${'a-_9'.repeat(8)}`

// An address on another host can still count as an image, if its path is that of an upload. The
// one that merely starts with the API address fails for want of a slash after it. `.MP4` gives an
// image because the ending is compared case-sensitively.
it.each([
  [uploaded, 'image'],
  [`http://192.168.1.20:4000${uploaded}`, 'image'],
  [`${EnvConfig.API_URL}/a.mp4`, 'video'],
  [`${EnvConfig.API_URL}/a.MP4`, 'image'],
  [`${EnvConfig.API_URL}.example.com/a.png`, 'text'],
  ['https://example.com/images/cat.png', 'text'],
  ['javascript:alert(1)//https://', 'text'],
  ['file:///private/a.mp4', 'text'],
  ['//example.com/a.png', 'text'],
])('shows a picture at %s as %s', (content, kind) =>
  expect(kindOf(message({ contentType: 'Image', content }))).toBe(kind),
)
