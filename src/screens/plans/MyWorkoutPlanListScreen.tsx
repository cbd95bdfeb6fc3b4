/*
 * Lists the store's myWorkoutPlans, each row wrapped in a context menu and opening the plan's
 * details on a tap. The rows follow the store, so a pull to refresh only has to call fetchAsync
 * and passes no result back to the list. The route for a new plan can be reached from the header
 * and, while the list is empty, from the placeholder too.
 */
import { WorkoutProgramContextMenu } from '#/features/plans/WorkoutProgramContextMenu'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { EmptyListPlaceholder, Header, ScreenFlatList } from '#/ui'
import { RowItemWithImage } from '#/ui/components/cards/RowItemWithImage'
import { useHeader } from '#/ui/components/screens/useHeader'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { getProgramDetails } from '#/workout/plans/planTexts'

export default function MyWorkoutPlanListScreen({ navigation }: ScreenProps<'MyWorkoutPlanList'>) {
  const { t } = useLocalize()
  // Selects this one field, so a change elsewhere in the store doesn't render the screen again.
  const plans = useWorkoutPlanApiStore((state) => state.myWorkoutPlans)

  useHeader({
    headerRight: () => <Header.AddIcon onPress={() => navigation.navigate('NewWorkoutPlan')} />,
  })

  return (
    <ScreenFlatList
      data={plans}
      keyExtractor={({ id }) => id}
      refreshControl={<PullToRefresh onRefresh={useWorkoutPlanApiStore.getState().fetchAsync} />}
      ListEmptyComponent={
        <EmptyListPlaceholder
          title={t('workout_plans.start_planning')}
          subtitle={t('workout_plans.start_planning_description')}
          button={{
            title: t('workout_plans.new_plan'),
            onPress: () => navigation.navigate('NewWorkoutPlan'),
          }}
        />
      }
      renderItem={({ item }) => (
        <WorkoutProgramContextMenu item={item}>
          <RowItemWithImage
            {...getProgramDetails(item)}
            image={item.image}
            onPress={() => navigation.navigate('WorkoutPlanDetails', { id: item.id })}
          />
        </WorkoutProgramContextMenu>
      )}
    />
  )
}
