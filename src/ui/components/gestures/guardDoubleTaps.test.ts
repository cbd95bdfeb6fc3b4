// @vitest-environment happy-dom
import { beforeAll, expect, it } from 'vitest'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { guardDoubleTaps } from './guardDoubleTaps.web'

/**
 * The guard reads this through the callback it gets once in `beforeAll`, so a case can change
 * screens by assigning a new object.
 */
let front = { key: 'form', since: 0 }
let heard: string[] = []
let now = 0

beforeAll(() => {
  i18n.dictionary = en
  guardDoubleTaps(() => front)
})

/** A finger that falls on the same place, where by then there is another button. */
function tap(label: string, time: number, pointerType = 'touch') {
  // Each tap gets a new element, so two taps on `Add` never meet the same node and only the label
  // connects them.
  const button = document.createElement('button')
  button.textContent = label
  button.onclick = () => heard.push(label)
  document.body.replaceChildren(button)
  document.elementFromPoint = () => button
  for (const type of ['pointerdown', 'mousedown', 'click']) {
    const event = new MouseEvent(type, { bubbles: true, detail: 1, clientX: 300, clientY: 30 })
    // `timeStamp` is read-only and a `MouseEvent` has no `pointerType`, so both are defined on the
    // event itself.
    Object.defineProperties(event, {
      timeStamp: { value: time },
      pointerType: { value: pointerType },
    })
    button.dispatchEvent(event)
  }
}

// `gap` is the time between the taps, and `next` is when the second screen comes to the front,
// both counted from the first tap. With a gap of 900, a screen that came at 700 has been there for
// 200 ms and the tap is dropped; one that came at 100 has been there for 800 ms and the tap is
// heard.
it.each([
  { name: 'the same button, drawn anew', taps: ['Add', 'Add'], heard: ['Add', 'Add'] },
  { name: 'what has just appeared', taps: ['Finish', 'Discard'], heard: ['Finish'] },
  { name: 'the next screen’s own', taps: ['Save', 'Save'], next: 100, heard: ['Save'] },
  { name: 'the way back', taps: ['Back', 'Back'], next: 100, heard: ['Back', 'Back'] },
  { name: 'a screen that came late', taps: ['Save', 'Add'], gap: 900, next: 700, heard: ['Save'] },
  {
    name: 'a screen that was seen',
    taps: ['Save', 'Add'],
    gap: 900,
    next: 100,
    heard: ['Save', 'Add'],
  },
  {
    name: 'another button by a mouse that clicks singly',
    taps: ['Next', 'Weight'],
    next: 100,
    pointer: 'mouse',
    heard: ['Next', 'Weight'],
  },
])('a second tap on $name', ({ taps, gap = 200, next, pointer, heard: expected }) => {
  // The guard lives on from case to case, so the clock jumps ahead to keep a tap from pairing with
  // one of the case before.
  now += 10_000
  heard = []
  front = { key: 'form', since: 0 }
  tap(taps[0]!, now, pointer)
  if (next) front = { key: 'list', since: now + next }
  tap(taps[1]!, now + gap, pointer)
  expect(heard).toEqual(expected)
})
