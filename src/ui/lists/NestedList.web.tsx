import { type Context, use, useMemo } from 'react'
import { Gesture } from 'react-native-gesture-handler'
import {
  NestedReorderableList,
  type NestedReorderableListProps,
} from 'react-native-reorderable-list'
// @ts-expect-error The package keeps it to itself, and its types elsewhere.
import { ScrollViewContainerContext } from 'react-native-reorderable-list/lib/module/contexts'

const Container: Context<object> = ScrollViewContainerContext

/**
 * Nested lists borrow the gesture of the page, and take it along when they go. A browser's page then throws
 * at its next draw, so each list gets a gesture of its own (react-native-reorderable-list 0.18).
 */
export function NestedList<Item>(props: NestedReorderableListProps<Item>) {
  const page = use(Container)
  const outerScrollGesture = useMemo(() => Gesture.Native(), [])
  const own = useMemo(() => ({ ...page, outerScrollGesture }), [page, outerScrollGesture])
  return (
    <Container value={own}>
      <NestedReorderableList {...props} />
    </Container>
  )
}
