// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'

it('leaves out of what a keyboard covers how far the browser has moved the page up', async () => {
  const viewport = Object.assign(new EventTarget(), { height: 700, scale: 1, offsetTop: 0 })
  vi.stubGlobal('visualViewport', viewport)
  vi.stubGlobal('innerHeight', 700)
  // happy-dom does not know the selector of fields.
  vi.spyOn(Element.prototype, 'matches').mockReturnValue(true)
  // Imported only now, because the module looks for visualViewport while it loads.
  const { systemKeyboard } = await import('./index.web')
  const shown = vi.fn()
  systemKeyboard.onDidShow(shown)
  document.body.append(document.createElement('input'))
  // Without a focused field the module ignores the resize and the scroll below.
  document.querySelector('input')!.focus()

  // 700 - 400 * 1 leaves 300 for the keyboard, and nothing is moved up yet.
  viewport.height = 400
  viewport.dispatchEvent(new Event('resize'))
  expect(shown).toHaveBeenLastCalledWith({ height: 300, covered: 300 })
  // The height stays 300, of which 300 - 250 = 50 still lies over the page.
  viewport.offsetTop = 250
  viewport.dispatchEvent(new Event('scroll'))
  expect(shown).toHaveBeenLastCalledWith({ height: 300, covered: 50 })
})
