import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react'
import type { RowGroupProps } from './rowPlace'

export interface GroupOptions
  extends Pick<
    RowGroupProps,
    'largeTitle' | 'footerTitle' | 'variant' | 'disabled' | 'background'
  > {
  /** A small header above the first row. */
  title?: string
}

type Child = ReactElement<RowGroupProps & { title?: string; children?: ReactNode }>

/** A kind of row whose `title` stands above the card, like a header. */
interface Kind {
  hasTitleAbove?: boolean
}

function rowsIn(children: ReactNode, prefix = ''): { key: string; element: Child }[] {
  return Children.toArray(children).flatMap((child) => {
    if (!isValidElement<Child['props']>(child)) return []
    const key = prefix + child.key
    return child.type === Fragment ? rowsIn(child.props.children, key) : { key, element: child }
  })
}

function opensBlock({ type, props }: Child) {
  const title = (type as Kind).hasTitleAbove ? props.title : undefined
  return (props.largeTitle ?? props.headerTitle ?? title) !== undefined
}

/** The rows among the children of a group, each with what the group decides for it. */
export function layOutGroup(children: ReactNode, group: GroupOptions) {
  const { title, largeTitle, footerTitle, variant, disabled, background } = group
  return rowsIn(children).map((row, index, rows) => {
    const before = rows[index - 1]?.element
    const after = rows[index + 1]?.element
    // What is left out here stays as the row declares it.
    const decided: RowGroupProps = {
      isFirst: !before || before.props.footerTitle !== undefined,
      isLast: !after || opensBlock(after),
      background,
      ...(!before && title && { headerTitle: title }),
      ...(!before && largeTitle && { largeTitle }),
      ...(!after && footerTitle && { footerTitle }),
      ...(variant && { variant }),
      ...(disabled !== undefined && { disabled, editable: !disabled }),
    }
    return { ...row, decided }
  })
}
