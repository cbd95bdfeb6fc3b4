/*
 * Lists the recently performed exercises that work the muscle group named in the route, for the
 * user or for a coach's pupil. The presence of `pupilId` decides whose log and whose gender are
 * used. Rows from useVisualizationData are filtered by group, and each gets the group's share of
 * the exercise, which is calculated as the row is rendered.
 */
import { useMemo } from 'react'
import { useUserStore } from '#/auth/userStore'
import { worksGroup } from '#/features/charts/muscles/performed'
import { useVisualizationData } from '#/features/charts/muscles/useVisualizationData'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { pupilRelationSelector, usePupilStore } from '#/state/coach/pupilStore'
import { useAwaitsPupilLog } from '#/state/coach/pupilWorkoutLog'
import { DividerSeparator, EmptyListPlaceholder, ScreenDivider, ScreenFlatList } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { calculateMuscleInvolvementForMuscleGroup } from '#/workout/muscles/involvement'
import { BodySchema } from '#/workout/muscles/muscleGroups'
import { PerformedExerciseRow } from './PerformedExerciseRow'

/** What has worked a muscle group in the last seven days. */
export default function PerformedExercisesScreen({
  route,
}: ScreenProps<'AnalyticsPerformedExercises'>) {
  const { muscleGroup, pupilId } = route.params
  const { t } = useLocalize()
  const user = useUserStore((store) => store.user)
  // Runs without a pupil too, since hooks may not be called conditionally. The next line ignores
  // the result in that case.
  const pupil = usePupilStore(pupilRelationSelector(pupilId ?? ''))?.pupil
  // With a `pupilId` the user's own gender is not a fallback: it stays undefined while the pupil
  // is not in the store.
  const gender = (pupilId ? pupil : user)?.gender
  const lastWeek = useVisualizationData(pupilId)
  const rows = useMemo(
    () => lastWeek.filter((row) => worksGroup(row, muscleGroup)),
    [lastWeek, muscleGroup],
  )

  // An address may name anything.
  useHeader({
    title: t(muscleGroup in BodySchema ? `enums.muscle_group.${muscleGroup}` : 'analytics.header'),
  })

  // This condition is itself a hook, so it has to stay below the others and above any return. An
  // early return placed before it would change the number of hooks between renders.
  if (useAwaitsPupilLog(pupilId)) return <EmptyListPlaceholder loading />
  return (
    <ScreenFlatList
      data={rows}
      keyExtractor={({ id }) => id}
      scrollEnabled={rows.length > 0}
      ListHeaderComponent={rows.length > 0 ? ScreenDivider : null}
      ItemSeparatorComponent={DividerSeparator}
      ListEmptyComponent={<EmptyListPlaceholder />}
      renderItem={({ item }) => (
        <PerformedExerciseRow
          row={item}
          pupilId={pupilId}
          share={calculateMuscleInvolvementForMuscleGroup(
            gender,
            muscleGroup,
            item.exercise?.exerciseMuscles,
          )}
        />
      )}
    />
  )
}
