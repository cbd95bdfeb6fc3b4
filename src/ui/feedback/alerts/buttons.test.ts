/*
 * Checks which button answers Enter and which answers Escape, as `preferredButton` and
 * `cancelButton` pick them from a dialog's list. A row gives the list and the button expected for
 * either key, with undefined where the key must answer nothing.
 */
import { expect, it } from 'vitest'
import type { DialogButton } from '#/platform/dialogs/types'
import { cancelButton, preferredButton } from './buttons'

const keep: DialogButton = { text: 'Keep' }
const cancel: DialogButton = { text: 'Cancel', style: 'cancel' }
const remove: DialogButton = { text: 'Delete', style: 'destructive' }
const wanted: DialogButton = { ...remove, isPreferred: true }

it.each([
  { name: 'confirms', buttons: [cancel, keep], onEnter: keep, onEscape: cancel },
  {
    name: 'destroys nothing by a key',
    buttons: [cancel, remove],
    onEnter: undefined,
    onEscape: cancel,
  },
  {
    name: 'unless it is preferred',
    buttons: [keep, cancel, wanted],
    onEnter: wanted,
    onEscape: cancel,
  },
  { name: 'closes a notice either way', buttons: [keep], onEnter: keep, onEscape: keep },
  {
    name: 'has no way out of a choice',
    buttons: [keep, remove],
    onEnter: keep,
    onEscape: undefined,
  },
])('$name', ({ buttons, onEnter, onEscape }) => {
  // `toBe` compares identity, so the rows have to share the constants above; a copy with equal
  // fields would fail.
  expect(preferredButton(buttons)).toBe(onEnter)
  expect(cancelButton(buttons)).toBe(onEscape)
})
