/*
 * Lists the featured routines as one carousel per workout goal, narrowed by the search in the
 * header. The store's entries and the query go through featuredByGoal, whose groups carry the goal
 * as their key; that key also picks the translated title.
 */
import { FeaturedRoutinesCarousel } from '#/features/routines/FeaturedRoutinesCarousel'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder, ScreenFlatList, SectionSpacer } from '#/ui'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { featuredByGoal } from '#/workout/routines/routineLists'

export default function FeaturedRoutineListScreen() {
  const { t } = useLocalize()
  const { text: query, field } = useHeaderSearch({
    hideWhenScrolling: true,
  })
  // Kept whole beside the filtered groups: when the list is empty, a length above 0 tells the
  // placeholder that the query left nothing over, rather than that there are no entries.
  const entries = useFeaturedRoutineStore((state) => state.routines)
  return (
    <>
      {field}
      <ScreenFlatList
        data={featuredByGoal(entries, query)}
        searchText={query}
        keyExtractor={({ key }) => key}
        keyboardDismissMode={dismissOnDrag}
        ItemSeparatorComponent={SectionSpacer}
        ListEmptyComponent={<EmptyListPlaceholder noQueryData={entries.length > 0} />}
        renderItem={({ item: { key: goal, value }, index }) => (
          <FeaturedRoutinesCarousel
            title={t(`enums.workout_goal.${goal}`)}
            data={value}
            hideDivider={index === 0}
          />
        )}
      />
    </>
  )
}
