// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, it, vi } from 'vitest'
import { LocalizationContextProvider } from '#/localization/LocalizationContext'
import { ThemeContextProvider } from '../theme/ThemeContext'
import { PullToRefresh } from './PullToRefresh.web'

// React expects this flag wherever `act` is used, and warns about it otherwise.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)

it('does not follow the mouse after it has dragged a text away, whose release nobody hears', async () => {
  const refresh = vi.fn(async () => {})
  const page = document.body.appendChild(document.createElement('div'))
  act(() =>
    createRoot(page).render(
      <LocalizationContextProvider>
        <ThemeContextProvider>
          <PullToRefresh onRefresh={refresh}>
            <p />
          </PullToRefresh>
        </ThemeContextProvider>
      </LocalizationContextProvider>,
    ),
  )
  const send = (type: string, clientY = 200) =>
    act(async () => {
      // Without further options the event has button 0 and `clientX` 0, so it counts as the main
      // button and never as a sideways move.
      const event = new MouseEvent(type, { bubbles: true, clientY })
      page.querySelector('p')?.dispatchEvent(event)
    })

  await send('mousedown', 0)
  await send('dragstart', 5)
  await send('mousemove')
  await send('mouseup')
  expect(refresh).not.toHaveBeenCalled()

  // The same pull without `dragstart` shows that the moves above were long enough: 200 down is
  // halved to 100, then capped at the full travel of 56, which refreshes on release.
  await send('mousedown', 0)
  await send('mousemove')
  await send('mouseup')
  expect(refresh).toHaveBeenCalledOnce()
})
