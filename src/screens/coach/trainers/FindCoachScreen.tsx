import { Api } from '#/api'
import { usePausedSearch } from '#/features/people/useProfileSearch'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { analytics } from '#/platform/analytics'
import { ProfileList } from '../ProfileList'

export default function FindCoachScreen() {
  const { t } = useLocalize()
  const search = useHeaderSearch({ placeholder: t('common.button.search') })
  const { results, ...state } = usePausedSearch(search.text, findCoaches)
  return (
    <>
      {search.field}
      <ProfileList
        hideRole
        data={results}
        {...state}
        onPress={({ userName }) => Navigation.push('PublicProfile', { userName })}
      />
    </>
  )
}

function findCoaches(query: string) {
  analytics.logSearch({ search_term: query })
  return Api.Profiles.profileTrainersGet(query)
}
