/*
 * Shows the coach's plans as a screen of its own, where a tapped plan opens its details by id; the
 * view menu joins the header only once there is a plan, the add menu is there from the start.
 */
import type { ScreenProps } from '#/navigation/params/all'
import { useHeader } from '#/ui/components/screens/useHeader'
import { AddMenu, useHasPlans, ViewMenu } from './headerMenus'
import { WorkoutPlansFolderList } from './WorkoutPlansFolderList'

export default function CoachPlansScreen({ navigation }: ScreenProps<'CoachPlans'>) {
  const hasPlans = useHasPlans()
  useHeader({
    // The title makes room even for a menu that draws nothing (@react-navigation/elements 2.9).
    headerLeft: hasPlans ? () => <ViewMenu direction="left" /> : undefined,
    headerRight: () => <AddMenu />,
  })
  return (
    <WorkoutPlansFolderList
      onSelectPlan={({ id }) => navigation.navigate('WorkoutPlanDetails', { id })}
    />
  )
}
