/*
 * Draws a button that opens a made-up workout over the gallery, to try the workout keyboard on.
 * Each opening first refills one store, kept at module level, with thirty exercises of two sets,
 * then mounts the list and the keyboard inside the contexts that hand down this store and its
 * settings. Cells write to the store, which redraws the list, while the keyboard reads the same
 * exercises through a getter. Closing unmounts it all, and the cleanup of the lent bands runs with
 * it.
 */
import { memo, useEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import type { SetUnit } from '#/api'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { Button, Colors, readableWidth, Spacing, Text, useTheme } from '#/ui'
import { Portal } from '#/ui/components/portal/Portal'
import type { GallerySection } from '#/ui/gallery/section'
import { randomId } from '#/utils/ids'
import { range, toMap } from '#/utils/lists'
import { createRow, createSet } from '#/workout/state/building'
import { workoutInitState } from '#/workout/state/initialState'
import type { WorkoutExerciseState } from '#/workout/state/types'
import { createWorkoutEditor } from '#/workout/state/workoutEditors'
import { WorkoutStoreContext } from '#/workout/WorkoutStoreContext'
import { useKeyboardClearance } from '../measures'
import { WorkoutConfigContext, type WorkoutPanelConfig } from '../WorkoutConfigContext'
import { WorkoutKeyboard } from '../WorkoutKeyboard'
import { SampleSetRow } from './SampleSetRow'

const sampleStore = createWorkoutEditor()

/**
 * Made once, outside the components, so that the context keeps one value and its readers are not
 * redrawn on its account.
 */
const config: WorkoutPanelConfig = {
  goalVisible: false,
  prevSetTimerVisible: true,
  autoWorkoutNavigation: true,
  autofillSetsEnabled: false,
  checkProgressEnabled: false,
}

const WEIGHTED: SetUnit[] = ['WEIGHT', 'REPS']
/**
 * The third entry tells three cases apart: left out means no superset, true begins one, and false
 * belongs to one without beginning it. Curl and Dip make such a pair, so they have to stay next to
 * each other.
 */
const plan: [name: string, units: SetUnit[], supersetStarts?: boolean][] = [
  ['Bench press', WEIGHTED],
  ['Curl', WEIGHTED, true],
  ['Dip', WEIGHTED, false],
  ['Plank', ['TIME']],
  ['Pull-apart', ['BAND', 'REPS']],
  ...range(25).map((index): [string, SetUnit[]] => [`Row ${index + 1}`, WEIGHTED]),
]

function loadSample() {
  // An entry that was left out becomes null here, so Bench press gets `isSuperset` false, while
  // Dip with its false still gets true.
  const exercises = plan.map(([exerciseId, units, supersetStarts = null], index) => ({
    ...createRow(randomId, {
      exerciseId,
      units,
      metric: 'NOT_SET',
      isSuperset: supersetStarts !== null,
      supersetStarts,
      sequence: index + 1,
    }),
    sets: [1, 2].map((sequence) => ({ ...createSet(randomId, sequence), timer: 90_000 })),
  }))
  // `setState` merges, so the whole initial state is spread in to undo what an earlier opening has
  // changed.
  sampleStore.setState({ ...workoutInitState, workout: { ...workoutInitState.workout, exercises } })
}

/** Sample bands, unless there are those of a signed-in user. */
function lendBands() {
  // The cleanup does nothing in this case: a reset would throw away bands that the sample has not
  // put there.
  if (Object.keys(useTrainingBandStore.getState().trainingBands).length > 0) return () => {}
  const bands = [
    { weight: 10, color: Colors.GREEN_DARK },
    { weight: 25, color: Colors.RED_DARK },
    { weight: 5, color: Colors.YELLOW_DARK },
  ].map((band) => ({ ...band, id: randomId(), name: '', createdAt: 0 }))
  useTrainingBandStore.setState({ trainingBands: toMap(bands, ({ weight }) => weight) })
  // Becomes the cleanup of the effect, so it runs when the sample unmounts.
  return useTrainingBandStore.getState().reset
}

/**
 * Reads the store when it is called, so the keyboard gets the sets as they are then and not as
 * they were last drawn.
 */
const getExercises = () => sampleStore.getState().workout.exercises

/**
 * With 30 exercises, "To the last set" asks for exercise 29 and set 1, both counted from 0. The
 * list starts with six exercises, so that set is usually not mounted yet when the button is
 * pressed.
 */
function SampleWorkout({ onClose }: { onClose: () => void }) {
  const { colors } = useTheme()
  const list = useRef<FlatList<WorkoutExerciseState>>(null)
  const exercises = useStore(sampleStore, ({ workout }) => workout.exercises)
  const paddingBottom = useKeyboardClearance()
  useEffect(lendBands, [])
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: colors.Background }]}>
      <View style={styles.header}>
        <Button title="Close" onPress={onClose} />
        <Button
          title="To the last set"
          onPress={() => WorkoutKeyboard.focusNextTrackedInput(plan.length - 1, 1, 0)}
        />
      </View>
      <FlatList
        ref={list}
        data={exercises}
        initialNumToRender={6}
        windowSize={3}
        strictMode
        contentContainerStyle={[readableWidth, { paddingBottom }]}
        renderItem={renderExercise}
      />
      <WorkoutKeyboard list={list} getExercises={getExercises} autoNavigation showTimer />
    </View>
  )
}

interface Listed {
  item: WorkoutExerciseState
  index: number
}

/**
 * Stays the same function for each drawing, and passes on just `item` and `index`, so that the
 * memo below compares nothing else.
 */
const renderExercise = ({ item, index }: Listed) => <Exercise item={item} index={index} />

const Exercise = memo(function Exercise({ item, index }: Listed) {
  return (
    <View>
      <Text variant="headline" style={styles.name}>
        {item.exerciseId}
      </Text>
      {item.sets.map((set, setIndex) => (
        <SampleSetRow
          key={set.key}
          set={set}
          setUnits={item.units}
          isSecondary={item.isSuperset}
          exerciseIndex={index}
          setIndex={setIndex}
        />
      ))}
    </View>
  )
})

function Content() {
  const [isShown, setShown] = useState(false)
  function show() {
    // Comes before the change of state, so that the first drawing finds the exercises.
    loadSample()
    setShown(true)
  }
  if (!isShown) return <Button title="Log a sample workout" onPress={show} />
  return (
    <Portal>
      <WorkoutStoreContext value={sampleStore}>
        <WorkoutConfigContext value={config}>
          <WorkoutKeyboard.Provider>
            <SampleWorkout onClose={() => setShown(false)} />
          </WorkoutKeyboard.Provider>
        </WorkoutConfigContext>
      </WorkoutStoreContext>
    </Portal>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: Spacing.Base, padding: Spacing.Base },
  name: { margin: Spacing.Base },
})

export const keyboardSection: GallerySection = { title: 'Workout keyboard', Content }
