import { useDerivedValue } from 'react-native-reanimated'
import { useDraggableAccordion } from '../../lists/DraggableAccordionProvider'

/** While a row of the list around is dragged, every section is folded, whatever its own state. */
export function useFolding(isOpen: boolean, ownDuration: number) {
  const { isDragging, delayToDrag } = useDraggableAccordion() ?? {}
  const isExpanded = useDerivedValue(() => isOpen && !isDragging?.get())
  return { isExpanded, duration: delayToDrag ?? ownDuration }
}
