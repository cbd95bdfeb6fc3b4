import type { ScreenProps } from '#/navigation/params/all'
import { Header } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useHeader } from '#/ui/components/screens/useHeader'
import { AddMenu, ViewMenu } from './headerMenus'
import { WorkoutPlansFolderList } from './WorkoutPlansFolderList'

/** The coach picks a plan. Whoever asked decides where to go from here. */
export default function WorkoutPlansModal({ route }: ScreenProps<'WorkoutPlansModal'>) {
  useHeader({
    headerLeft: () => <Header.Close />,
    headerRight: () => (
      <Row>
        <ViewMenu />
        <AddMenu />
      </Row>
    ),
  })
  return <WorkoutPlansFolderList onSelectPlan={route.params.onSelect} />
}
