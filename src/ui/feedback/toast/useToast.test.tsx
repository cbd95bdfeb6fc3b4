// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot, type Root } from 'react-dom/client'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { ToastOptions } from '#/services/feedback/toast'
import { useToast } from './useToast'

let root: Root
/**
 * Replaced on each render of `Reader`, so after an `act` it holds the hook's latest result. Read
 * it afresh instead of keeping a copy across steps.
 */
let toast: ReturnType<typeof useToast>

function Reader() {
  toast = useToast()
  return null
}

/**
 * One `act` takes the whole list, so all of these requests are queued before the hook's effects
 * show the first.
 */
const push = (...toasts: ToastOptions[]) => act(() => toasts.forEach(toast.pushToast))
const hide = () => act(() => toast.hideToast())

/** In steps, because the next timer only starts when the last one's change has been drawn. */
function wait(time: number) {
  for (let left = time; left > 0; left -= 50) {
    act(() => void vi.advanceTimersByTime(Math.min(left, 50)))
  }
}

const onScreen = () => (toast.isVisible ? toast.options?.text : undefined)

beforeEach(() => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  // The clock has to be faked before the render, and the unmount below has to come before the real
  // one returns, so that the hook sets and clears its timers on the same clock.
  vi.useFakeTimers()
  root = createRoot(document.createElement('div'))
  act(() => root.render(<Reader />))
})

afterEach(() => {
  act(() => root.unmount())
  vi.useRealTimers()
})

it('shows one after the other, each for its own time and with a pause between', () => {
  push({ text: 'one' }, { text: 'two', visibilityTime: 500 }, { text: 'three', autoHide: false })
  wait(2999)
  expect(onScreen()).toBe('one')
  wait(1)
  expect(onScreen()).toBeUndefined()
  expect(toast.options?.text, 'while it slides out').toBe('one')

  // A request in the middle of the pause must not shorten it: 100 + 149 is still one short of the
  // 250, and the next millisecond brings 'two'.
  wait(100)
  push({ text: 'four' })
  wait(149)
  expect(onScreen()).toBeUndefined()
  wait(1)
  expect(onScreen()).toBe('two')

  // The 500 that 'two' asked for, and the pause of 250.
  wait(750)
  expect(onScreen()).toBe('three')
  wait(60_000)
  expect(onScreen()).toBe('three')
})

it('says the same thing once until it has left', () => {
  const failure: ToastOptions = { type: 'error', text: 'No connection' }
  push(failure, { text: 'Saved' }, failure)
  // Only the last of these is new, because its description differs. The others match toasts still
  // in the queue, the one on screen among them.
  push(failure, { text: 'Saved' }, { type: 'error', text: 'No connection', description: 'Again' })
  const shown = []
  for (let count = 0; count < 4; count++) {
    shown.push(toast.isVisible && (toast.options?.description ?? toast.options?.text))
    wait(3250)
  }
  expect(shown).toEqual(['No connection', 'Saved', 'Again', false])

  push(failure)
  expect(onScreen()).toBe('No connection')
})

it("puts a subject's newest toast in the place of an older one, on screen or waiting", () => {
  push({ text: 'Bench 214', subject: 'bench' }, { text: 'Saved' })
  push(
    { text: 'Squat 180', subject: 'squat' },
    { text: 'Bye' },
    { text: 'Squat 190', subject: 'squat' },
  )
  // The replacement starts its time over. Had the first timer gone on, the toast would leave after
  // another 1000 and 'Saved' would be up at the first look below. Each round then lasts 2900 + 350
  // = 3250, one toast with its pause.
  wait(2000)
  push({ text: 'Bench 225', subject: 'bench' })
  const shown = []
  for (let count = 0; count < 5; count++) {
    wait(2900)
    shown.push(onScreen())
    wait(350)
  }
  expect(shown).toEqual(['Bench 225', 'Saved', 'Squat 190', 'Bye', undefined])
})

it('hides the toast on screen once and never one that has not been seen', () => {
  const onHide = vi.fn()
  // Both requests arrive before the effect has shown anything, so the phase is still idle and the
  // hiding is ignored.
  act(() => {
    toast.pushToast({ text: 'one', onHide })
    toast.hideToast()
  })
  push({ text: 'two' })
  expect(onScreen()).toBe('one')

  act(() => {
    toast.hideToast()
    toast.hideToast()
  })
  hide()
  expect(onHide).toHaveBeenCalledTimes(1)
  wait(250)
  expect(onScreen()).toBe('two')
  // A leftover timer of the first toast would fire at 3000, which is 2750 into the second one's
  // time.
  wait(2999)
  expect(onScreen(), 'not cut short by the timer of the first').toBe('two')
})
