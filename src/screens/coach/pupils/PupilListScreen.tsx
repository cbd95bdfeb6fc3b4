/*
 * Shows the coach's active relations as one list, narrowed by a status group and, once the list is
 * long enough, by a search in the header. The relations from the store are sorted first, and that
 * sorted list feeds the group hook, the length test and the filter. Pressing a row leads to a
 * public profile or to the pupil's details, depending on the invitation status.
 */
import { useLayoutEffect, useMemo } from 'react'
import { type CooperationDto, TrainerInvitationStatus } from '#/api'
import { PupilActions } from '#/features/coach/pupilActions'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { filterPupils, sortPupils } from '#/state/coach/pupilList'
import {
  activePupilsSelector,
  filterRealActivePupilSelector,
  usePupilStore,
} from '#/state/coach/pupilStore'
import { EmptyListPlaceholder } from '#/ui'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { PupilListActions, PupilListOptions } from './headerButtons'
import { PupilListHeader } from './PupilListHeader'
import { PupilRows } from './PupilRows'
import { useActiveGroup } from './useActiveGroup'
import { usePupilsSorting } from './usePupilsSorting'

/**
 * With 5 relations the search is absent, with 6 it is there.
 */
const MOST_WITHOUT_SEARCH = 5

export default function PupilListScreen({ navigation }: ScreenProps<'PupilList'>) {
  const { t } = useLocalize()
  const active = usePupilStore(activePupilsSelector)
  const hasRealPupils = usePupilStore(filterRealActivePupilSelector).length > 0
  const { sortKey, sortOrder } = usePupilsSorting()
  // Keeps the same array until the relations or the sorting change, which the memo of the filtered
  // list relies on.
  const coops = useMemo(
    () => sortPupils(active, { sortKey, sortOrder }),
    [active, sortKey, sortOrder],
  )
  const grouping = useActiveGroup(coops)
  const isShort = coops.length <= MOST_WITHOUT_SEARCH
  const search = useHeaderSearch({ isAbsent: isShort })
  // With the search absent the coach could neither see nor clear a text, so whatever the hook
  // still holds must not narrow the list.
  const query = isShort ? '' : search.text
  const { activeGroup } = grouping
  const shown = useMemo(() => filterPupils(coops, query, activeGroup), [coops, query, activeGroup])

  // A layout effect runs before the paint, so the buttons do not turn up a frame late. It runs
  // again when the list crosses the search limit, because the shadow depends on it.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerShadowVisible: isShort,
      headerLeft: () => <PupilListOptions />,
      headerRight: () => <PupilListActions />,
    })
  }, [navigation, isShort])

  return (
    <>
      {search.field}
      <PupilRows
        data={shown}
        searchText={query}
        onPress={open}
        ListHeaderComponent={<PupilListHeader {...grouping} />}
        ListEmptyComponent={
          <EmptyListPlaceholder
            title={t('coach.pupils.no_pupils')}
            subtitle={hasRealPupils ? undefined : t('coach.pupils.add_first_pupil_description')}
          />
        }
        scrollEnabled={coops.length > 0}
        keyboardDismissMode={dismissOnDrag}
      />
    </>
  )
}

/**
 * At module level the function keeps its identity, so the memoized rows are not drawn again on its
 * account.
 */
function open(coop: CooperationDto) {
  if (coop.invitationStatus === TrainerInvitationStatus.PupilRequestReceived) {
    Navigation.navigate('PublicProfile', { userName: coop.pupil.userName })
  } else PupilActions.openDetails(coop)
}
