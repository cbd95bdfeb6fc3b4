import { AccessibilityInfo } from 'react-native'
import { i18n } from '#/localization/i18n'
import type { RowAction } from '../contexts/rowActions'
import type { DraggableRowInfo } from './DraggableRow'

export interface ListPlace extends Pick<DraggableRowInfo<unknown>, 'index' | 'step'> {
  /** Of the list's rows. */
  count: number
}

/** Lets a phone's screen reader move a row whose own controls keep it from being a `placeSlider`. */
export function moveActions(name: string, { index, step, count }: ListPlace): RowAction[] {
  const move = (by: -1 | 1): RowAction => ({
    label: `${i18n.t(by < 0 ? 'order.move_up' : 'order.move_down')}: ${name}`,
    onPress() {
      step(by)
      AccessibilityInfo.announceForAccessibility(String(index + by + 1))
    },
  })
  return [...(index > 0 ? [move(-1)] : []), ...(index < count - 1 ? [move(1)] : [])]
}
