/*
 * Wraps the app's flat list with the defaults that lists of people share: keys, dividers, an empty
 * state and the keyboard's behaviour.
 */
import type { ComponentProps } from 'react'
import { DividerSeparator, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { type Retry, Unreachable } from '#/ui/components/screens/Unreachable'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'

interface Props<User> extends ComponentProps<typeof ScreenFlatList<User>> {
  loading?: boolean
  /** When the search for them has failed. */
  retry?: Retry
}

/**
 * The caller's props are spread last and replace any default here. A given `retry` takes
 * precedence over `loading`, but shows only while the list is empty.
 */
export function PeopleList<User extends { id: string }>({ loading, retry, ...list }: Props<User>) {
  return (
    <ScreenFlatList
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={DividerSeparator}
      ListEmptyComponent={
        retry ? <Unreachable {...retry} /> : <EmptyListPlaceholder loading={loading} />
      }
      keyboardDismissMode={dismissOnDrag}
      {...list}
    />
  )
}
