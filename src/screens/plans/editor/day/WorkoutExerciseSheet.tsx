/*
 * Offers what can be done with one exercise of a plan day: rest times, order, replacing, adding
 * above and deleting. The rest timer and deletion write straight into the draft of the context's
 * store, while the others open a screen through `useDayScreens`. `OptionsSheet` supplies
 * `closing`, which wraps each action except the choice of a rest time, as that goes on within the
 * sheet.
 */
import type { ExerciseDto } from '#/api'
import { OptionsSheet } from '#/features/workoutPanel/sheets/OptionsSheet'
import { sheetIcons } from '#/features/workoutPanel/sheets/sheetIcons'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { type ExercisePlace, exerciseAt } from '#/state/plans/draft/places'
import { icons, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { getExerciseName } from '#/workout/exercises/names'
import { useWorkoutProgramContextStore } from '../editorStore'
import { useDayScreens } from './useDayScreens'

interface Props {
  at: ExercisePlace
  exercise: ExerciseDto
  onClose: () => void
}

export function WorkoutExerciseSheet({ at, exercise, onClose }: Props) {
  const { t } = useLocalize()
  const useEditor = useWorkoutProgramContextStore()
  // Undefined once the exercise is no longer at this place, for instance after `remove`, which is
  // why the reads below allow for it.
  const row = useEditor(({ workoutPlan }) => exerciseAt(workoutPlan, at))
  const screens = useDayScreens(at)
  const { removeExercise, setMinRestTimers } = useEditor.getState()
  // One value stands for all the sets: with rests of 90000 and 60000 ms the sheet shows 90000, and
  // a choice goes to the exercise as a whole.
  const rest = {
    value: row?.sets[0]?.minRestTimeMs,
    onChange: (restTimeMs: number) => setMinRestTimers(at, restTimeMs),
  }

  function remove() {
    HapticFeedback.TriggerIos('keyboardTap')
    removeExercise(at)
  }

  // Adding above is offered for a single exercise and for the first of a superset. In a superset
  // at indexes 2 to 4 that starts at 2, only index 2 has it, since at 3 or 4 the new exercise
  // would land between its members.
  return (
    <OptionsSheet title={getExerciseName(exercise)} rest={rest} onClose={onClose}>
      {({ closing, chooseRest }) => (
        <>
          <Row.Button
            title={t('workout.set_all_rest_timers')}
            icon={sheetIcons.rest}
            onPress={chooseRest}
          />
          <Row.Button
            title={t('order.reorder')}
            icon={sheetIcons.reorder}
            onPress={closing(screens.reorder)}
          />
          <Row.Button
            title={t('workout.replace_exercise')}
            icon={sheetIcons.replace}
            onPress={closing(() => screens.replace(at.exerciseIndex, exercise))}
          />
          {(!row?.isSuperset || row.supersetStarts) && (
            <Row.Button
              title={t('workout.add_exercise_above')}
              icon={sheetIcons.above}
              onPress={closing(() => screens.addExercises(at.exerciseIndex))}
            />
          )}
          <SectionSpacer />
          <Row.Button
            title={t('exercise.delete_exercise')}
            variant="danger"
            icon={icons.trash}
            onPress={closing(remove)}
          />
        </>
      )}
    </OptionsSheet>
  )
}
