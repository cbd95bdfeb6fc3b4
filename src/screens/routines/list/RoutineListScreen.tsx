/*
 * Lists the user's routines folder by folder, with a search field, pull to refresh and a menu in
 * the header. The query goes to useGroupedRoutines, which reads the routine store, and each
 * resulting group becomes a carousel. Refreshing calls the store's fetchAll, and the new state
 * comes back through the same hook.
 */
import { RoutineActions } from '#/features/routines/routineActions'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder, Header, ScreenFlatList, SectionSpacer } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { listMenu } from './folderMenus'
import { RoutineGroupCarousel } from './RoutineGroupCarousel'
import { useGroupedRoutines } from './useGroupedRoutines'

export default function RoutineListScreen() {
  const { t } = useLocalize()
  // The query also tells two kinds of empty list apart: with text typed, noQueryData is true, and
  // with '' there are no groups to show at all.
  const { text: query, field } = useHeaderSearch({
    hideWhenScrolling: true,
  })
  // True keeps the routines outside any folder. Their group has no id and is keyed 'ungrouped',
  // which stays unique as long as there is one such group.
  const groups = useGroupedRoutines(query, true)
  useHeader({ headerRight: () => <Header.Options actions={listMenu()} /> })

  return (
    <>
      {field}
      <ScreenFlatList
        data={groups}
        searchText={query}
        keyExtractor={({ id }) => id ?? 'ungrouped'}
        renderItem={({ item, index }) => (
          <RoutineGroupCarousel title={item.name} data={item} hideDivider={index === 0} />
        )}
        keyboardDismissMode={dismissOnDrag}
        refreshControl={<PullToRefresh onRefresh={useRoutineStore.getState().fetchAll} />}
        ItemSeparatorComponent={SectionSpacer}
        ListEmptyComponent={
          <EmptyListPlaceholder
            noQueryData={query !== ''}
            title={t('routine.no_routines')}
            subtitle={t('routine.no_routines_description')}
            button={{
              title: t('routine.create_routine'),
              // Wrapped so that the press event isn't passed on as the optional params.
              onPress: () => RoutineActions.createNewRoutine(),
            }}
          />
        }
      />
    </>
  )
}
