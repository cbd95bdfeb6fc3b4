/*
 * Shows one day of the draft as a list of exercises, with the day's name above it and the buttons
 * to add or reorder below. The three parts are given the same place in the plan, and each reads
 * what it needs from the editor store of the context, so no plan data passes between them as
 * props. Typing and button presses go back to that store, whose new state then redraws the parts
 * that selected the changed value.
 */
import { memo } from 'react'
import { useShallow } from 'zustand/shallow'
import { PlanName } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { ExerciseList } from '#/features/sets/ExerciseList'
import { sheetIcons } from '#/features/workoutPanel/sheets/sheetIcons'
import { useLocalize } from '#/localization/LocalizationContext'
import { toList } from '#/localization/sentence'
import { type DayPlace, dayAt } from '#/state/plans/draft/places'
import { icons, Spacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { countExercises } from '#/workout/arithmetic/counts'
import { getBlockTitle, getWeekTitle } from '#/workout/plans/planTexts'
import { useWorkoutProgramContextStore, useWorkoutProgramStore } from '../editorStore'
import { useDayScreens } from './useDayScreens'
import { WorkoutPlanExerciseForm } from './WorkoutPlanExerciseForm'

export const WorkoutPlanWorkoutForm = memo(function WorkoutPlanWorkoutForm(at: DayPlace) {
  const useEditor = useWorkoutProgramContextStore()
  // Called without an argument it reads the state of that moment, which is how getExercises gets
  // the current rows and not those of the last render. A place that no longer has a day gives an
  // empty list.
  const rowsIn = ({ workoutPlan } = useEditor.getState()) => dayAt(workoutPlan, at)?.exercises ?? []
  // The map builds a new array on each run, so without the shallow comparison the selector would
  // never return an equal result. With it, an edit that leaves the keys and their order alone does
  // not redraw the list.
  const keys = useEditor(useShallow((state) => rowsIn(state).map(({ key }) => key)))
  const paddingBottom = useKeyboardClearance()
  return (
    <ExerciseList
      keys={keys}
      renderRow={(_, index) => <WorkoutPlanExerciseForm {...at} exerciseIndex={index} />}
      header={<WorkoutProgramFormHeader {...at} />}
      footer={<WorkoutProgramFormFooter {...at} />}
      contentContainerStyle={{ paddingBottom }}
      autoNavigation
      getExercises={() => rowsIn()}
    />
  )
})

function WorkoutProgramFormHeader(at: DayPlace) {
  const { t } = useLocalize()
  const useEditor = useWorkoutProgramContextStore()
  const name = useEditor(({ workoutPlan }) => dayAt(workoutPlan, at)?.name)
  // A block that is gone gives undefined, and the title then starts from an empty string. The week
  // is named from its index plus one: weekIndex 0 is titled as week 1.
  const blockTitle = useEditor(({ workoutPlan }) => {
    const block = workoutPlan.blocks[at.blockIndex]
    return block && getBlockTitle(block)
  })
  return (
    <>
      <Row.Group
        largeTitle={toList([blockTitle ?? '', getWeekTitle({ sequence: at.weekIndex + 1 })])}
      >
        <Row.Input
          placeholder={t('workout.workout_name')}
          clearButtonMode="while-editing"
          maxLength={PlanName.maxLength}
          value={name ?? ''}
          onFocus={() => keyboardCommands.dismiss()}
          onChangeText={(text) => useEditor.getState().setWorkoutName(at, text)}
        />
      </Row.Group>
      <Spacer />
    </>
  )
}

function WorkoutProgramFormFooter(at: DayPlace) {
  const { t } = useLocalize()
  const screens = useDayScreens(at)
  // The selector returns a boolean, so the footer redraws when the count crosses from one to two
  // or back, not on each added exercise.
  const canReorder = useWorkoutProgramStore(
    ({ workoutPlan }) => countExercises(dayAt(workoutPlan, at)?.exercises ?? []) > 1,
  )
  return (
    <Row.Group variant="primary">
      <Row.Button
        isPreferred
        testID="add-exercise-button"
        title={t('exercise.add_exercise')}
        icon={icons.plus}
        onPress={() => screens.addExercises()}
      />
      <Row.Button
        isPreferred
        testID="add-superset-button"
        title={t('workout.add_superset')}
        icon={icons.plus}
        onPress={screens.addSuperset}
      />
      {canReorder && (
        <Row.Button
          title={t('workout.reorder_exercises')}
          icon={sheetIcons.reorder}
          onPress={screens.reorder}
        />
      )}
    </Row.Group>
  )
}
