import { expect, it } from 'vitest'
import { storage } from '#/platform/storage'
import {
  clearDraftMessageStorage,
  forgetUnsent,
  hasDraft,
  keepUnsent,
  restoreUnsent,
} from './drafts'

it('gives back what was not sent, but never to the next user', () => {
  for (const text of ['Yes', 'Yes', 'No']) keepUnsent('post', text)
  forgetUnsent('post', 'Yes')
  restoreUnsent('another post')
  expect(hasDraft('another post')).toBe(false)
  restoreUnsent('post')
  expect(storage.instance('chat-message-drafts').getString('post')).toBe('Yes\nNo')

  keepUnsent('post', 'Mine')
  clearDraftMessageStorage()
  restoreUnsent('post', 'Mine')
  expect(hasDraft('post')).toBe(false)
})
