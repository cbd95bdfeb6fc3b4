/*
 * Edits one day of a plan draft and steps to the day before or after it without leaving the
 * screen. The route holds the day's place and says which draft store to use. The store is passed
 * down by context, and the arrows in the header write a new place into the route, from which the
 * screen renders again.
 */
import { useShallow } from 'zustand/shallow'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import type { ScreenProps } from '#/navigation/params/all'
import { planEditorStore } from '#/state/plans/draft/draftStores'
import { type DayPlace, dayAt } from '#/state/plans/draft/places'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import type { WorkoutPlanDraft } from '#/workout/plans/draft'
import { getNextWorkout, getPreviousWorkout } from '#/workout/plans/planDays'
import { WorkoutProgramStoreContext } from '../editorStore'
import { WorkoutPlanWorkoutForm } from './WorkoutPlanWorkoutForm'

type Step = typeof getNextWorkout

/** Every change goes into the draft at once, so there is nothing to save or to cancel here. */
export default function EditWorkoutPlanWorkoutScreen(props: ScreenProps<'EditWorkoutPlanWorkout'>) {
  const { isEditMode, ...at } = props.route.params
  const { t } = useLocalize()
  const useEditor = planEditorStore(isEditMode)
  // The selector builds a new object at each call, so `useShallow` compares its five fields. A
  // change inside the day that touches none of them doesn't render this screen.
  const { key, name, sequence, isFirst, isLast } = useEditor(
    useShallow(({ workoutPlan }) => {
      // The day may be missing from the draft. `key` is then undefined and no form is drawn.
      const { key, name, sequence } = dayAt(workoutPlan, at) ?? {}
      const isFirst = !neighbour(workoutPlan, at, getPreviousWorkout)
      return { key, name, sequence, isFirst, isLast: !neighbour(workoutPlan, at, getNextWorkout) }
    }),
  )

  function go(step: Step) {
    // Read at the press, so the step starts from the draft as it is now. `setParams` merges, which
    // keeps `isEditMode` in the route.
    const place = neighbour(useEditor.getState().workoutPlan, at, step)
    if (place) props.navigation.setParams(place)
  }

  useHeader({
    title: name || labelled(t('logs.trainings.one'), sequence ?? '-'),
    headerRight: () => (
      <Header.UpDown
        upDisabled={isFirst}
        downDisabled={isLast}
        onUpPress={() => go(getPreviousWorkout)}
        onDownPress={() => go(getNextWorkout)}
      />
    ),
  })

  // The day's key makes React mount a fresh form for each day, so nothing typed or opened in one
  // day carries over to the next.
  return (
    <WorkoutProgramStoreContext value={useEditor}>
      {key && <WorkoutPlanWorkoutForm key={key} {...at} />}
    </WorkoutProgramStoreContext>
  )
}

/**
 * Translates between two names for the same index. From block 0, week 1, `workoutIndex` 2 the step
 * gets `dayIndex` 2; if it finds week 2, day 0, the result has `weekIndex` 2 and `workoutIndex` 0.
 * A place found without a workout counts as none.
 */
function neighbour({ blocks }: WorkoutPlanDraft, at: DayPlace, step: Step): DayPlace | undefined {
  const found = step({ blocks, ...at, dayIndex: at.workoutIndex })
  if (!found?.workout) return undefined
  return { blockIndex: found.blockIndex, weekIndex: found.weekIndex, workoutIndex: found.dayIndex }
}
