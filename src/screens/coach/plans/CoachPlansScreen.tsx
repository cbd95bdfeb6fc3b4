import type { ScreenProps } from '#/navigation/params/all'
import { useHeader } from '#/ui/components/screens/useHeader'
import { AddMenu, ViewMenu } from './headerMenus'
import { WorkoutPlansFolderList } from './WorkoutPlansFolderList'

export default function CoachPlansScreen({ navigation }: ScreenProps<'CoachPlans'>) {
  useHeader({ headerLeft: () => <ViewMenu direction="left" />, headerRight: () => <AddMenu /> })
  return (
    <WorkoutPlansFolderList
      onSelectPlan={({ id }) => navigation.navigate('WorkoutPlanDetails', { id })}
    />
  )
}
