import { isWeb } from '#/platform/flags'
import { readerSteps } from '../components/gestures/readerSteps'
import type { DraggableRowInfo } from './DraggableRow'

/** Up and down are the keys that a browser presses for a screen reader. */
const UPRIGHT = { 'aria-orientation': 'vertical' }

/**
 * To a screen reader a row that can be moved is a slider whose value is its place, because that is
 * what can be turned up and down without sight, and is read out again afterwards.
 */
export function placeSlider(
  name: string,
  { index, step }: Pick<DraggableRowInfo<unknown>, 'index' | 'step'>,
) {
  const text = String(index + 1)
  return {
    role: 'slider' as const,
    'aria-label': name,
    'aria-valuenow': index + 1,
    'aria-valuetext': text,
    ...(isWeb ? UPRIGHT : { accessibilityValue: { text } }),
    ...readerSteps((by) => step(by === 1 ? -1 : 1)),
  }
}
