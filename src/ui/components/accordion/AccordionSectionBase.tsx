import type { PropsWithChildren } from 'react'
import { AccordionItem } from './AccordionItem'
import { useFolding } from './useFolding'

/** A section without a header, which folds only during a drag. */
export function AccordionSectionBase(props: PropsWithChildren<{ expandKey?: string }>) {
  return (
    <AccordionItem key={props.expandKey} {...useFolding(true, 400)}>
      {props.children}
    </AccordionItem>
  )
}
