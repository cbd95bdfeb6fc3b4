/*
 * Offers the ways to fill a plan week with a new day: an empty one, a generated one, or a copy of
 * a day from this draft, from the workout log or from a routine. The empty day and the copies go
 * through addWorkout with the week's place in `at`, while generating is handed to the editor's
 * navigation. Copies from the log and from routines are built by a promise first, and copying from
 * the draft leads through lists of blocks, weeks and days. The parent opens the sheet through the
 * `bottomSheet` ref.
 */
import type { Ref } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { reportFailure } from '#/services/feedback/reportFailure'
import { allDays, type WeekPlace } from '#/state/plans/draft/places'
import { icons } from '#/ui'
import type { NavigationRowProps } from '#/ui/components/rows/NavigationRow'
import { Row } from '#/ui/components/rows/Row'
import type { GenericListParams } from '#/ui/components/screens/params'
import { BottomActionSheet } from '#/ui/components/sheets/BottomActionSheet'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'
import type { WorkoutPlanDraftWeek } from '#/workout/plans/draft'
import { getBlockTitle, getWeekTitle, getWorkoutName } from '#/workout/plans/planTexts'
import type { CurrentWorkout } from '#/workout/state/types'
import { useWorkoutProgramContextStore } from '../editorStore'
import { useEditorNavigation } from '../useEditorNavigation'

interface Props extends WeekPlace {
  week: WorkoutPlanDraftWeek
  bottomSheet: Ref<SheetHandle>
}

/** The ways of adding a day to a week. */
export function WorkoutPlanWeekBottomSheet({ week, bottomSheet, ...at }: Props) {
  const { t } = useLocalize()
  const navigation = useStackNavigation()
  const screens = useEditorNavigation()
  const useEditor = useWorkoutProgramContextStore()
  // The selector gives a boolean, so the sheet renders again when the first day appears or the
  // last one goes, not on each edit of the draft.
  const hasDays = useEditor(({ workoutPlan }) => allDays(workoutPlan).length > 0)
  const { addWorkout } = useEditor.getState()

  // The catch stands after the then, so a failed build and an error thrown by addWorkout are both
  // reported.
  const addCopy = (building: Promise<CurrentWorkout>) =>
    building.then((workout) => addWorkout(at, workout)).catch(reportFailure)

  function pick<Item>(
    title: string,
    items: Item[],
    nameOf: (item: Item) => string,
    onPick: (item: Item) => void,
  ) {
    const list: GenericListParams<Item> = {
      title,
      items,
      renderItem: ({ item }) => <Row.Button title={nameOf(item)} onPress={() => onPick(item)} />,
    }
    // Each call has to put another list on top of the last; navigate could reuse the GenericList
    // already in front, and the count in pickDay would no longer fit.
    navigation.push('GenericList', list)
  }

  function copyFromPlan() {
    // Read on the tap, so the lists show the draft as it is then and not as it was at the last
    // render.
    const { blocks } = useEditor.getState().workoutPlan
    pick(t('workout_blocks.select_block'), blocks, getBlockTitle, (block) => {
      // A week without days would only lead to an empty list.
      const weeks = block.weeks.filter(({ days }) => days.length > 0)
      pick(getBlockTitle(block), weeks, getWeekTitle, pickDay)
    })
  }

  function pickDay(source: WorkoutPlanDraftWeek) {
    // The lists of blocks, weeks and days lie over the form by now, hence 3. A further step in
    // this path has to raise the number.
    pick(getWeekTitle(source), source.days, getWorkoutName, (day) =>
      screens.finishWith(3, () => addWorkout(at, day)),
    )
  }

  const fromPlan: NavigationRowProps = {
    title: t('workout_blocks.copy_from_current_plan'),
    icon: { name: 'copy-outline' },
    onPress: copyFromPlan,
  }
  const buttons: NavigationRowProps[] = [
    {
      title: t('workout_plans.create_empty_unit'),
      icon: icons.plus,
      // addWorkout runs while the argument is built and returns the new day's index, so the day is
      // in the draft before its screen opens.
      onPress: () => screens.openDay({ ...at, workoutIndex: addWorkout(at) }),
    },
    {
      title: t('new_workout_sheet.generate_schema'),
      label: t('new_workout_sheet.generate_schema_desc'),
      icon: { name: 'sparkles-sharp' },
      onPress: () => screens.generateDay(at),
    },
    ...(hasDays ? [fromPlan] : []),
    {
      title: t('workout_plans.copy_from_workout_log'),
      label: t('workout_plans.copy_from_workout_log_description'),
      icon: icons.clockOutline,
      onPress: () =>
        navigation.navigate('SelectWorkout', {
          onSelect: (log) => addCopy(WorkoutCreator.createRepeatedTraining(log)),
        }),
    },
    {
      title: t('workout_plans.copy_from_routine'),
      label: t('workout_plans.copy_from_routine_description'),
      icon: { name: 'clipboard-outline' },
      onPress: () =>
        navigation.navigate('SelectRoutineWorkout', {
          onSelect: (routine) => addCopy(WorkoutCreator.createRoutineWorkout(routine)),
        }),
    },
  ]

  // The block's index counts from zero and the week's sequence is shown as it is: blockIndex 0
  // appears as block 1.
  const subtitle = [
    labelled(t('workout_plans.current_block'), at.blockIndex + 1),
    labelled(t('workout_plans.current_week'), week.sequence),
  ].join('\n')
  return (
    <BottomActionSheet
      ref={bottomSheet}
      headerOptions={{ title: t('workout_plans.new_workout_unit'), subtitle }}
      buttons={buttons}
    />
  )
}
