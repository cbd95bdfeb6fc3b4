// @vitest-environment happy-dom
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, it, vi } from 'vitest'
import { useUserStore } from '#/auth/userStore'
import { useWeightText } from './useWeightText'

/**
 * Each render of `Form` puts the hook's latest text and setter here, so read it again after every
 * `act`.
 */
let field: readonly [string, (text: string) => void]

function Form() {
  field = useWeightText('')
  return null
}

it('keeps what a typed weight stands for when another device changes the unit', () => {
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
  const root = createRoot(document.createElement('div'))
  const choose = (weightUnit: 'KG' | 'LB') =>
    act(() => useUserStore.getState().setUser({ weightUnit }))
  act(() => root.render(<Form />))
  // 80.5 kg is about 177.47 lb, hence 177.5 below. Back in kilograms the typed text returns with
  // its comma, because the hook keeps it as typed.
  act(() => field[1]('80,5'))
  choose('LB')
  expect(field[0]).toBe('177.5')
  choose('KG')
  expect(field[0]).toBe('80,5')
  choose('LB')
  // Now pounds are the typed unit: 180 lb is about 81.65 kg, shown as 81.6.
  act(() => field[1]('180'))
  choose('KG')
  expect(field[0]).toBe('81.6')
  act(() => root.unmount())
})
