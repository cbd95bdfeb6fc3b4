import {
  Children,
  type ElementType,
  isValidElement,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
} from 'react'

export type PageProps = PropsWithChildren<{ disableFooter?: boolean }>

/** The first of the children that is of this type. */
export function getComponent(children: ReactNode, type: ElementType) {
  return Children.toArray(children).find(
    (child): child is ReactElement<PageProps> => isValidElement(child) && child.type === type,
  )
}

/** The footer of a page, or else of the nearest page before it, with the number of its page. */
export function findLatestFooter(
  pages: ReactNode[],
  index: number,
  types: { Page: ElementType; Footer: ElementType },
) {
  for (let owner = Math.min(index, pages.length - 1); owner >= 0; owner--) {
    const page = getComponent(pages[owner], types.Page)
    if (page?.props.disableFooter) return undefined
    const footer = getComponent(page?.props.children, types.Footer)
    if (footer) return { footer, owner }
  }
  return undefined
}
