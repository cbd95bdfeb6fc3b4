// @vitest-environment happy-dom
import type { PointerEvent } from 'react-native'
import { expect, it, onTestFinished, vi } from 'vitest'
import { dragByMouse } from './dragByMouse.web'

it('takes hold of cards that still glide, and brings them to rest when it lets go', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const carousel = document.body.appendChild(document.createElement('div'))
  const press = dragByMouse(100)
  const down = (clientX: number) => {
    const nativeEvent = { pointerType: 'mouse', button: 0, clientX }
    press({ nativeEvent, currentTarget: carousel } as unknown as PointerEvent)
  }
  const send = (type: string, clientX = 0) =>
    window.dispatchEvent(Object.assign(new Event(type), { clientX }))

  // The 60 px pull leaves the carousel at 60. The wait of 200 ms outlasts the 100 ms after which a
  // release counts as stopped, so no fling is added and the glide heads for 100, the nearest card.
  down(500)
  send('pointermove', 440)
  vi.advanceTimersByTime(200)
  send('pointerup')
  await vi.advanceTimersByTimeAsync(50)

  down(500)
  send('pointermove', 490)
  const pulledTo = carousel.scrollLeft
  await vi.advanceTimersByTimeAsync(500)
  // In 500 ms the first glide of 300 ms would have ended at 100, so an unchanged offset shows that
  // the press stopped it.
  expect(carousel.scrollLeft).toBe(pulledTo)
  send('pointerup')
  await vi.advanceTimersByTimeAsync(500)
  expect(carousel.scrollLeft).toBe(100)
})
