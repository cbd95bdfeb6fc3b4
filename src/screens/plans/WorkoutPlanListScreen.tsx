/*
 * Shows the featured plans as one carousel per goal, narrowed by the text of the header's search
 * field. On a render, plansByGoal filters and groups the plans, and its groups become the rows of
 * the list. Plans without a goal form a group with no key, which gets an empty row key and the
 * title for other plans.
 */
import { FeaturedWorkoutPlansCarousel } from '#/features/plans/FeaturedWorkoutPlansCarousel'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { EmptyListPlaceholder, ScreenFlatList, SectionSpacer } from '#/ui'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { plansByGoal } from './catalogue'

/** The catalogue of featured plans. */
export default function WorkoutPlanListScreen() {
  const { t } = useLocalize()
  // Stays unfiltered for the empty state: with 12 plans and no match noQueryData is true, with no
  // plans at all it is false.
  const plans = useWorkoutPlanApiStore((state) => state.featuredWorkoutPlans)
  const { text: search, field } = useHeaderSearch({
    hideWhenScrolling: true,
  })
  return (
    <>
      {field}
      <ScreenFlatList
        data={plansByGoal(plans, search)}
        searchText={search}
        keyExtractor={({ key }) => key ?? ''}
        keyboardDismissMode={dismissOnDrag}
        refreshControl={<PullToRefresh onRefresh={useWorkoutPlanApiStore.getState().fetchAsync} />}
        ItemSeparatorComponent={SectionSpacer}
        ListEmptyComponent={<EmptyListPlaceholder noQueryData={plans.length > 0} />}
        renderItem={({ item: { key: goal, value }, index }) => (
          <FeaturedWorkoutPlansCarousel
            title={t(goal ? `enums.workout_goal.${goal}` : 'common.other')}
            data={value}
            hideDivider={index === 0}
          />
        )}
      />
    </>
  )
}
