import { Navigation } from '#/navigation/navigationService'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { ProfileList } from '../ProfileList'

export default function TrainerListScreen() {
  const coops = useTrainerStore((store) => store.coops)
  return (
    <ProfileList
      hideRole
      data={coops.flatMap(({ trainer }) => trainer ?? [])}
      onPress={({ userName }) => Navigation.navigate('PublicProfile', { userName })}
      refreshControl={<PullToRefresh onRefresh={useTrainerStore.getState().fetchTrainersAsync} />}
    />
  )
}
