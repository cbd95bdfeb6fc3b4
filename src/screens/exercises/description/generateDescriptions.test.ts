/*
 * Runs generateDescriptions against a stubbed AI call and a dialog host that records the latest
 * request, so each outcome shows in the return value or in the dialog. The last test covers
 * fillPrompt alone.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { ai } from '#/platform/ai'
import { CodedError } from '#/platform/codedError'
import { dialogs } from '#/platform/dialogs'
import type { DialogRequest } from '#/platform/dialogs/types'
import { secure } from '#/platform/secure'
import { spinnerVisibility } from '#/services/feedback/globalSpinner'
import { generateDescriptions } from './generateDescriptions'
import { fillPrompt } from './prompt'

const complete = vi.spyOn(ai, 'complete')
let shown: DialogRequest | undefined
dialogs.setHost((request) => {
  shown = request
})

beforeEach(() => {
  shown = undefined
  complete.mockReset()
  // The blanks around the key prove that it is trimmed before it is sent.
  secure.setItem('open_api_key', ' secret ')
})

it.each(['{"en":"Squat"}', '```json\n{"en":"Squat"}\n```'])('reads %j', async (reply) => {
  complete.mockResolvedValue(reply)
  expect(await generateDescriptions('prompt')).toEqual({ en: 'Squat' })
  expect(complete).toHaveBeenCalledWith(expect.anything(), 'secret')
})

// The first reply is not JSON at all. The others parse, but to something other than an object of
// strings.
it.each(['Sorry.', '"Squat"', 'null', '["Squat"]', '{"en":{"text":"Squat"}}'])(
  'shows %j instead of taking it',
  async (reply) => {
    complete.mockResolvedValue(reply)
    expect(await generateDescriptions('prompt')).toBeUndefined()
    expect(shown?.message).toBe(`Failed to parse generated descriptions\n\n${reply}`)
  },
)

it.each([
  { code: 'key_refused', asksAgain: true },
  { code: 'failed', asksAgain: false },
])('after $code the next press asks for a key: $asksAgain', async ({ code, asksAgain }) => {
  complete.mockRejectedValue(new CodedError(code, ''))
  await generateDescriptions('prompt')
  expect(spinnerVisibility.getState().visible).toBe(false)
  // The first call deleted a refused key, so this one prompts, and a prompt has a field. After
  // another failure the key is still there, and the request fails again with a plain alert.
  await generateDescriptions('prompt')
  expect(Boolean(shown?.field)).toBe(asksAgain)
})

it('takes a blank key for none, and asks in a masked field', async () => {
  secure.setItem('open_api_key', '  ')
  await generateDescriptions('prompt')
  expect(complete).not.toHaveBeenCalled()
  expect(shown?.field?.isSecret).toBe(true)
  // The button at index 1 is OK. A blank entry is refused with a message and not stored.
  shown?.buttons?.[1]?.onPress?.(' ')
  expect(shown?.message).toBe('API Key cannot be empty')
})

it('puts the English and Polish names into the prompt as they are written', () => {
  // The German name is not used. In a replacement string "$&" would stand for the matched text, so
  // it shows whether names are inserted literally.
  const names = { de: 'Kniebeuge', pl: 'Przysiad', en: 'Squat $&' }
  expect(fillPrompt('Name {{exerciseName}}', names)).toBe(
    'Name  in English: "Squat $&" in Polish: "Przysiad"',
  )
})
