import { memo, useRef } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/shallow'
import { PlanName } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useKeyboardClearance } from '#/features/keyboard/measures'
import { WorkoutKeyboard } from '#/features/keyboard/WorkoutKeyboard'
import { isolation } from '#/features/sets/isolation'
import { sheetIcons } from '#/features/workoutPanel/sheets/sheetIcons'
import { useLocalize } from '#/localization/LocalizationContext'
import { type DayPlace, dayAt } from '#/state/plans/draft/places'
import { icons, readableWidth, SingleSwipeableProvider, Spacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { countExercises } from '#/workout/arithmetic/counts'
import { getBlockTitle, getWeekTitle } from '#/workout/plans/planTexts'
import { useWorkoutProgramContextStore, useWorkoutProgramStore } from '../editorStore'
import { useDayScreens } from './useDayScreens'
import { WorkoutPlanExerciseForm } from './WorkoutPlanExerciseForm'

const itself = (key: string) => key

export const WorkoutPlanWorkoutForm = memo(function WorkoutPlanWorkoutForm(at: DayPlace) {
  const useEditor = useWorkoutProgramContextStore()
  const rowsIn = ({ workoutPlan } = useEditor.getState()) => dayAt(workoutPlan, at)?.exercises ?? []
  // Only the order of the rows: the list itself has nothing to redraw when a key is pressed.
  const keys = useEditor(useShallow((state) => rowsIn(state).map(({ key }) => key)))
  const list = useRef<FlatList<string>>(null)
  const paddingBottom = useKeyboardClearance()
  return (
    <WorkoutKeyboard.Provider>
      <View style={styles.screen}>
        <SingleSwipeableProvider>
          <FlatList
            ref={list}
            style={isolation.box}
            data={keys}
            keyExtractor={itself}
            renderItem={({ index }) => <WorkoutPlanExerciseForm {...at} exerciseIndex={index} />}
            ListHeaderComponent={<WorkoutProgramFormHeader {...at} />}
            ListFooterComponent={<WorkoutProgramFormFooter {...at} />}
            initialNumToRender={2}
            maxToRenderPerBatch={1}
            updateCellsBatchingPeriod={0}
            keyboardShouldPersistTaps="handled"
            contentInsetAdjustmentBehavior="automatic"
            automaticallyAdjustKeyboardInsets
            contentContainerStyle={[readableWidth, { paddingBottom }]}
          />
        </SingleSwipeableProvider>
        <WorkoutKeyboard list={list} autoNavigation getExercises={() => rowsIn()} />
      </View>
    </WorkoutKeyboard.Provider>
  )
})

function WorkoutProgramFormHeader(at: DayPlace) {
  const { t } = useLocalize()
  const useEditor = useWorkoutProgramContextStore()
  const name = useEditor(({ workoutPlan }) => dayAt(workoutPlan, at)?.name)
  const blockTitle = useEditor(({ workoutPlan }) => {
    const block = workoutPlan.blocks[at.blockIndex]
    return block && getBlockTitle(block)
  })
  return (
    <>
      <Row.Group largeTitle={`${blockTitle}, ${getWeekTitle({ sequence: at.weekIndex + 1 })}`}>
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

const styles = StyleSheet.create({ screen: { flex: 1 } })
