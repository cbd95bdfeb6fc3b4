/*
 * Searches for coaches by the text in the header and lists them as profile rows. The text goes to
 * the paused search, which calls findCoaches and returns the results together with the state that
 * the list takes over as props.
 */
import { Api } from '#/api'
import { PeopleList } from '#/features/people/PeopleList'
import { SocialProfileRow } from '#/features/people/SocialProfileRow'
import { usePausedSearch } from '#/features/people/usePeopleSearch'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { Navigation } from '#/navigation/navigationService'
import { analytics } from '#/platform/analytics'

export default function FindCoachScreen() {
  const search = useHeaderSearch()
  const { results, ...state } = usePausedSearch(search.text, findCoaches)
  return (
    <>
      {search.field}
      <PeopleList
        data={results}
        searchText={search.text}
        {...state}
        renderItem={({ item: coach }) => (
          <SocialProfileRow
            hideRole
            user={coach}
            onPress={() => Navigation.push('PublicProfile', { userName: coach.userName })}
          />
        )}
      />
    </>
  )
}

/**
 * Logging sits beside the request, so a text is logged when the hook really searches for it. At
 * module level the function stays the same between renders.
 */
function findCoaches(query: string) {
  analytics.logSearch({ search_term: query })
  return Api.Profiles.profileTrainersGet(query)
}
