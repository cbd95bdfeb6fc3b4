import {
  measureFirstChildLayout as measureFirstChild,
  measureItemLayout as measureItem,
  measureParentSize as measureParent,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout'

export {
  areDimensionsEqual,
  areDimensionsNotEqual,
  roundOffPixel,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout'

// The build puts this file in the place of the one in @shopify/flash-list 2.3. In a hidden screen a browser
// finds everything 0 high. The list believed that, and had lost its place when the user came back.

type Node = Parameters<typeof measureParent>[0]

const isHidden = (node: Node) => !(node as unknown as Element).getClientRects().length

/** What is hidden keeps the size that it had last. */
function keepSize<Rest extends unknown[], Size>(measure: (node: Node, ...rest: Rest) => Size) {
  const sizes = new WeakMap<Node, Size>()
  return (node: Node, ...rest: Rest) => {
    const size = (isHidden(node) && sizes.get(node)) || measure(node, ...rest)
    sizes.set(node, size)
    return size
  }
}

export const measureParentSize = keepSize(measureParent)
export const measureFirstChildLayout = keepSize(measureFirstChild)

/** A row is used for one item after the other, and the list knows the size of each. */
export const measureItemLayout: typeof measureItem = (row, known) =>
  known && isHidden(row) ? known : measureItem(row, known)
