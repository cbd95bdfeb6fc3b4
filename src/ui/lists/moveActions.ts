import { i18n } from '#/localization/i18n'
import type { RowAction } from '../contexts/rowActions'
import { announce } from '../text/announce'
import type { DraggableRowInfo } from './DraggableRow'

export type ListPlace = Pick<DraggableRowInfo<unknown>, 'index' | 'count' | 'step'>

/** A step without a drag. Afterwards a screen reader says the new place. */
export const moveBy = (by: -1 | 1, name: string, { index, count, step }: ListPlace) => ({
  label: `${i18n.t(by < 0 ? 'order.move_up' : 'order.move_down')}: ${name}`,
  isPossible: index + by >= 0 && index + by < count,
  onPress() {
    step(by)
    announce(String(index + by + 1))
  },
})

/** Lets a phone's screen reader move a row whose own controls keep it from being a `placeSlider`. */
export const moveActions = (name: string, place: ListPlace): RowAction[] =>
  [moveBy(-1, name, place), moveBy(1, name, place)].filter(({ isPossible }) => isPossible)
