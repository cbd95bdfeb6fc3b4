/*
 * Lists the coach's plans by folder, with a search in the header. Plans and folders come from two
 * stores, groupPlans joins and filters them, and the stored view setting picks the component that
 * draws each group. What a tap on a plan does is left to the parent.
 */
import type { WorkoutProgramDto } from '#/api'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { EmptyListPlaceholder, ScreenFlatList, SectionSpacer } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { useIsListView } from './headerMenus'
import { ProgramGroupCarousel, ProgramGroupSection } from './PlanGroupViews'
import { groupPlans } from './planGroups'

/**
 * With four plans there is no search yet; the fifth brings it.
 */
const MOST_WITHOUT_SEARCH = 4

export function WorkoutPlansFolderList(props: { onSelectPlan(plan: WorkoutProgramDto): void }) {
  const { t } = useLocalize()
  const plans = useWorkoutPlanApiStore((store) => store.myWorkoutPlans)
  const folders = useCoachProgramFolders((store) => store.folders)
  const [isList] = useIsListView()
  const isShort = plans.length <= MOST_WITHOUT_SEARCH
  const search = useHeaderSearch({
    isAbsent: isShort,
    hideWhenScrolling: true,
  })
  useHeader({ headerShadowVisible: isShort })
  // A text typed before the plans fell to four would go on filtering with no field left to clear
  // it, so a short list ignores it. The empty query also keeps empty folders in view.
  const groups = groupPlans({ plans, folders }, isShort ? '' : search.text)
  const Group = isList ? ProgramGroupSection : ProgramGroupCarousel

  return (
    <>
      {search.field}
      <ScreenFlatList
        data={groups}
        searchText={search.text}
        keyExtractor={({ id }) => id ?? 'ungrouped'}
        renderItem={({ item, index }) => <Group data={item} hideDivider={index === 0} {...props} />}
        ItemSeparatorComponent={isList ? undefined : SectionSpacer}
        scrollEnabled={groups.length > 0}
        keyboardDismissMode={dismissOnDrag}
        ListEmptyComponent={
          <EmptyListPlaceholder
            noQueryData={plans.length > 0}
            title={t('workout_plans.no_plans_title')}
            subtitle={t('workout_plans.no_plans_description')}
          />
        }
      />
    </>
  )
}
