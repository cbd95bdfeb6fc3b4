/*
 * Turns the pupil's fetched workouts into one flat list in which month headings and workouts are
 * both entries. `keyOf`, `typeOf` and `isMonth` tell the two kinds apart for the list, and
 * `listEnds` loads further pages and draws the ends. Pressing a workout opens its details.
 */
import { useMemo } from 'react'
import type { PupilDto, WorkoutDto } from '#/api'
import { flatListOf, isMonth, keyOf, typeOf } from '#/features/workoutLog/list/months'
import { WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
import { WorkoutLogRowSection } from '#/features/workoutLog/list/WorkoutLogRowSection'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { fetchPupilWorkouts } from '#/state/coach/pupilRecords'
import { pupilWorkoutLogSelector, usePupilWorkoutLog } from '#/state/coach/pupilWorkoutLog'
import { Divider, ScreenFlatList } from '#/ui'
import { PupilWorkoutLogContextMenu } from '../PupilWorkoutLogContextMenu'
import { listEnds } from './listEnds'

/** The pupil's workouts, month by month. */
export function PupilWorkoutLogScreen({ pupil, isShown }: { pupil: PupilDto; isShown: boolean }) {
  const navigation = useStackNavigation()
  const page = usePupilWorkoutLog(pupilWorkoutLogSelector(pupil.id))
  // `stickyIndices` are positions within `entries`, so both must come from the same call. They are
  // worked out again only when the items change, not when the tab is shown or hidden.
  const { entries, stickyIndices } = useMemo(() => flatListOf(page.items), [page.items])

  // Only the identifiers travel with the navigation, not the workout.
  const open = ({ id }: WorkoutDto) =>
    navigation.navigate('PupilWorkoutDetails', { pupilId: pupil.id, workoutId: id })

  return (
    <ScreenFlatList
      testID="pupil-workout-list"
      data={entries}
      keyExtractor={keyOf}
      getItemType={typeOf}
      // On phones, rows that arrive while the list is hidden have no height, and the last month would stick
      // (FlashList 2.3).
      stickyHeaderIndices={isShown ? stickyIndices : undefined}
      renderItem={({ item }) =>
        isMonth(item) ? (
          <WorkoutLogRowSection {...item} />
        ) : (
          <>
            <PupilWorkoutLogContextMenu pupil={pupil} item={item}>
              <WorkoutLogRow hideSync item={item} onPress={open} />
            </PupilWorkoutLogContextMenu>
            <Divider />
          </>
        )
      }
      {...listEnds(page, () => void fetchPupilWorkouts(pupil.id))}
    />
  )
}
