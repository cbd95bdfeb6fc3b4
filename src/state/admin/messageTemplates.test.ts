/*
 * Checks the JSON that edits of message templates leave in the settings, and how a name is filled
 * into a template.
 */
import { expect, test } from 'vitest'
import { globalMMKV } from '#/services/storage/settings'
import { fillTemplate, MessageTemplates } from './messageTemplates'

const stored = () => globalMMKV.getString('dev.message_templates')

test('collections keep their order, and their templates when they are added again', () => {
  MessageTemplates.addCollection('Welcome')
  // Looked up on a plain object, this name would find an inherited function instead of nothing.
  MessageTemplates.addCollection('constructor')
  MessageTemplates.save('Welcome', 'PL', 'Hej')
  MessageTemplates.save('Welcome', 'EN', 'Hi')
  // Undefined falls to the default text of `save`, so PL stays as a key with an empty text, still
  // ahead of EN.
  MessageTemplates.save('Welcome', 'PL', undefined)
  MessageTemplates.addCollection('Welcome')
  expect(stored()).toBe('{"Welcome":{"PL":"","EN":"Hi"},"constructor":{}}')

  MessageTemplates.deleteCollection('Welcome')
  expect(stored()).toBe('{"constructor":{}}')
})

test.each([
  ['Hi {username}, {username}', 'Maja', 'Hi Maja, {username}'],
  ['Hi {username}!', "Ca$$h $& $'", "Hi Ca$$h $& $'!"],
])('%s for %s', (template, name, text) => expect(fillTemplate(template, name)).toBe(text))
