/*
 * Follows texts from sending to their return as drafts or their arrival, through the real storage
 * and under one draft key.
 */
import { expect, it } from 'vitest'
import { storage } from '#/platform/storage'
import {
  draftMessages,
  forgetArrived,
  forgetUnsent,
  hasDraft,
  keepUnsent,
  restoreUnsent,
} from './drafts'

const draft = () => storage.instance('chat-message-drafts').getString('post')

it('gives back what was not sent, but never to the next user', () => {
  for (const text of ['Yes', 'Yes', 'No']) keepUnsent('post', text)
  // Only one of the two equal texts is forgotten, so the other still returns below.
  forgetUnsent('post', 'Yes')
  restoreUnsent('another post')
  expect(hasDraft('another post')).toBe(false)
  restoreUnsent('post')
  expect(draft()).toBe('Yes\nNo')

  keepUnsent('post', 'Mine')
  draftMessages.reset({ userId: 'ann' })
  restoreUnsent('post', 'Mine')
  expect(hasDraft('post')).toBe(false)
})

it('takes away what has arrived after all, though another window has made it a draft again', () => {
  for (const text of ['Yes', 'No']) keepUnsent('post', text)
  restoreUnsent('post')
  forgetUnsent('post', 'Yes')
  // The draft was "Yes" and "No" on two lines. The arrived text is cut from its start, together
  // with the line break.
  expect(draft()).toBe('No')
  forgetUnsent('post', 'No')
  expect(hasDraft('post')).toBe(false)
})

it('takes away what turns out to have arrived, but nothing that was typed', () => {
  for (const text of ['Yes', 'No']) keepUnsent('post', text)
  restoreUnsent('post')
  forgetArrived('post', ['Maybe', 'Yes'])
  expect(draft()).toBe('No')
  keepUnsent('post', 'No')
  forgetUnsent('post', 'No')
  storage.instance('chat-message-drafts').set('post', 'No!')
  forgetArrived('post', ['No'])
  // "No!" begins with the arrived "No", but that text is no longer kept as unsent, so the draft
  // counts as typed and stays.
  expect(draft()).toBe('No!')
})
