/*
 * Shows the workout history as one flat list in which month headings and workouts alternate.
 * flatListOf turns the history into entries and the positions of the headings; keys, item types
 * and rendering then tell the two kinds apart through the same isMonth check. A tap on a workout
 * opens its details, and a long press its menu.
 */
import { useMemo } from 'react'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Divider, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { dismissOnDrag } from '#/ui/lists/dismissOnDrag'
import { PullToRefresh } from '#/ui/lists/PullToRefresh'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { showWorkoutDetails } from '../showWorkoutDetails'
import { WorkoutLogContextMenu } from '../WorkoutLogContextMenu'
import { flatListOf, isMonth, keyOf, type LogEntry, typeOf } from './months'
import { WorkoutLogRow } from './WorkoutLogRow'
import { WorkoutLogRowSection } from './WorkoutLogRowSection'

interface Props {
  history: readonly WorkoutDto[]
  /** It is empty because a search has found nothing. */
  noQueryData?: boolean
  searchText?: string
}

/**
 * Stands outside the component as it needs nothing from it, so the list gets the same function on
 * every render.
 */
function renderEntry({ item }: { item: LogEntry }) {
  if (isMonth(item)) return <WorkoutLogRowSection {...item} />
  return (
    <>
      <WorkoutLogContextMenu workout={item}>
        <WorkoutLogRow item={item} onPress={showWorkoutDetails} />
      </WorkoutLogContextMenu>
      <Divider />
    </>
  )
}

/** Workouts of the user's own history, month by month. */
export function WorkoutLogSectionList({ history, noQueryData, searchText }: Props) {
  const { t } = useLocalize()
  // Both results must come from one call, as the indices point into the entries: two workouts in
  // March and one in February give five entries with headings at 0 and 3. Regrouping waits for a
  // new history array, so one changed in place would go unnoticed.
  const { entries, stickyIndices } = useMemo(() => flatListOf(history), [history])
  // Taking fetchAll through getState reads the store without subscribing to it.
  return (
    <ScreenFlatList
      testID="workout-log-list"
      data={entries}
      searchText={searchText}
      renderItem={renderEntry}
      keyExtractor={keyOf}
      getItemType={typeOf}
      stickyHeaderIndices={stickyIndices}
      scrollEnabled={entries.length > 0}
      keyboardDismissMode={dismissOnDrag}
      refreshControl={<PullToRefresh onRefresh={useWorkoutLogStore.getState().fetchAll} />}
      ListEmptyComponent={
        <EmptyListPlaceholder
          title={t('logs.no_workouts_title')}
          subtitle={t('logs.no_workouts_description')}
          noQueryData={noQueryData}
        />
      }
    />
  )
}
