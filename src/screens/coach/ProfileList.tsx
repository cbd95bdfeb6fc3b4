/*
 * A list of profiles with dividers, where a press hands the whole profile to the caller. When the
 * list is empty, `retry` decides what is shown: if given, the failure view with a retry button,
 * even while loading, and otherwise the placeholder.
 */
import type { ComponentProps } from 'react'
import { SocialProfileRow } from '#/features/people/SocialProfileRow'
import { DividerSeparator, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { Unreachable } from '#/ui/components/screens/Unreachable'

type Row = ComponentProps<typeof SocialProfileRow>
/**
 * Whatever the row needs to draw a user, plus the `id` that serves as the list key.
 */
type Profile = Row['user'] & { id: string }

interface Props extends Omit<ComponentProps<typeof ScreenFlatList<Profile>>, 'renderItem'> {
  onPress(profile: Profile): void
  hideRole?: boolean
  loading?: boolean
  /** When the search for them has failed. */
  retry?: () => void
}

/** Coaches or possible pupils to choose from. */
export function ProfileList({ onPress, hideRole, loading, retry, ...list }: Props) {
  // `list` is spread last, so a caller can replace any of the defaults above it, such as the
  // separator or the empty view.
  return (
    <ScreenFlatList
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <SocialProfileRow user={item} hideRole={hideRole} onPress={() => onPress(item)} />
      )}
      ItemSeparatorComponent={DividerSeparator}
      ListEmptyComponent={
        retry ? <Unreachable onRetry={retry} /> : <EmptyListPlaceholder loading={loading} />
      }
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      {...list}
    />
  )
}
