import { createContext, type PropsWithChildren, useContext, useMemo } from 'react'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'

interface DraggableAccordion {
  /** From the long press on a row until it is dropped. */
  isDragging: SharedValue<boolean>
  /** For the logic thread and for the thread of the animations. */
  setIsDragging: (isDragging: boolean) => void
  /** Milliseconds between the long press and the drag, in which the sections fold. */
  delayToDrag: number
}

const Context = createContext<DraggableAccordion | undefined>(undefined)

/** Folds the sections in a list while one of its rows is being dragged, so that all are short. */
export function DraggableAccordionProvider(props: PropsWithChildren<{ delayToDrag: number }>) {
  const { delayToDrag, children } = props
  const isDragging = useSharedValue(false)
  const accordion = useMemo(() => {
    function setIsDragging(value: boolean) {
      'worklet'
      isDragging.set(value)
    }
    return { isDragging, setIsDragging, delayToDrag }
  }, [isDragging, delayToDrag])
  return <Context value={accordion}>{children}</Context>
}

/** Nothing outside a `DraggableAccordionProvider`. */
export const useDraggableAccordion = () => useContext(Context)
