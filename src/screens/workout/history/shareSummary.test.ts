/*
 * Checks which steps `shareSummary` takes, and in what order, when one of them fails. Each
 * platform call is replaced by one that notes its name, and the notes are compared as one string.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { capture } from '#/platform/capture'
import { clipboard } from '#/platform/clipboard'
import { dialogs } from '#/platform/dialogs'
import { share } from '#/platform/share'
import { shareSummary } from './shareSummary'

afterEach(() => vi.restoreAllMocks())

it.each([
  { name: 'all goes well', fails: '', steps: 'capture copy tell share' },
  { name: 'there is no picture', fails: 'capture', steps: 'capture rejected' },
  { name: 'the clipboard refuses', fails: 'copy', steps: 'capture copy share' },
  { name: 'nothing can share', fails: 'share', steps: 'capture copy tell share rejected' },
])('tells only what has happened when $name', async ({ fails, steps }) => {
  const done: string[] = []
  function succeeds(step: string) {
    done.push(step)
    return step !== fails
  }
  vi.spyOn(capture, 'view').mockImplementation(() =>
    succeeds('capture') ? Promise.resolve('card.png') : Promise.reject(new Error()),
  )
  // Waits for the text first, as that promise hangs on the picture: without a picture it rejects
  // here, and no copy is noted.
  vi.spyOn(clipboard, 'setText').mockImplementation(async (text) => {
    await text
    return succeeds('copy')
  })
  // Presses the only button at once, since `shareSummary` waits for it and the test would
  // otherwise never end.
  vi.spyOn(dialogs, 'alert').mockImplementation((_title, _message, buttons) => {
    done.push('tell')
    buttons?.[0]?.onPress?.()
  })
  vi.spyOn(share, 'open').mockImplementation(async () =>
    succeeds('share') ? 'shared' : 'unavailable',
  )

  // The empty ref does no harm, because the replaced capture never looks at it.
  await shareSummary({ workoutId: 'w', card: { current: null }, text: 'Legs' }).catch(() =>
    done.push('rejected'),
  )
  expect(done.join(' ')).toBe(steps)
})
