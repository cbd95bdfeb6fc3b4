import { FeaturedRoutinesCarousel } from '#/features/routines/FeaturedRoutinesCarousel'
import { useLocalize } from '#/localization/LocalizationContext'
import { useNameSearch } from '#/navigation/useNameSearch'
import { isWeb } from '#/platform/flags'
import { ScreenFlatList, SectionSpacer } from '#/ui'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { featuredByGoal } from '#/workout/routines/routineLists'

export default function FeaturedRoutineListScreen() {
  const { t } = useLocalize()
  const query = useNameSearch()
  const entries = useFeaturedRoutineStore((state) => state.routines)
  return (
    <ScreenFlatList
      data={featuredByGoal(entries, query)}
      keyExtractor={({ key }) => key}
      keyboardDismissMode={isWeb ? undefined : 'on-drag'}
      ItemSeparatorComponent={SectionSpacer}
      renderItem={({ item: { key: goal, value } }) => (
        <FeaturedRoutinesCarousel title={t(`enums.workout_goal.${goal}`)} data={value} />
      )}
    />
  )
}
