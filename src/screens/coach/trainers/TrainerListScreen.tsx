/*
 * Lists the coaches from the user's relations in the trainer store, opens a public profile on
 * press and fetches the relations again on a pull.
 */
import { PeopleList } from '#/features/people/PeopleList'
import { SocialProfileRow } from '#/features/people/SocialProfileRow'
import { Navigation } from '#/navigation/navigationService'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'

export default function TrainerListScreen() {
  const coops = useTrainerStore((store) => store.coops)
  // A relation without a trainer drops out: flatMap adds a trainer as one item but an empty array
  // as none, so A, nothing, B becomes A, B.
  return (
    <PeopleList
      data={coops.flatMap(({ trainer }) => trainer ?? [])}
      renderItem={({ item: coach }) => (
        <SocialProfileRow
          hideRole
          user={coach}
          onPress={() => Navigation.navigate('PublicProfile', { userName: coach.userName })}
        />
      )}
      refreshControl={<PullToRefresh onRefresh={useTrainerStore.getState().fetchTrainersAsync} />}
    />
  )
}
