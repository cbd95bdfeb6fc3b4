/*
 * Lays out one exercise for editing: its sets from top to bottom, then the notes, then the button
 * for adding a set. A header goes in wherever a set's type differs from that of the set before it,
 * so the first set brings one too, having nothing before it. No edits are kept here: they leave
 * through `actions` with the exercise's index and, where a set is meant, its index in `sets`.
 */
import { Fragment, memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto, ProgramLoadIndicator, SetType } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { AddSetButton } from '#/features/sets/AddSetButton'
import { weRowStyles } from '#/features/sets/cellStyles'
import { useExerciseNotes } from '#/features/sets/ExerciseNotes'
import { SetSequenceContextMenu } from '#/features/sets/SetSequenceContextMenu'
import { typeGroupAt } from '#/state/generator/batches'
import type { CycleExercise, CycleSet } from '#/state/generator/records'
import type { UnitActions } from '#/state/generator/unitEdits'
import { getSetSequence } from '#/workout/validation/setLabels'
import { InputsRow } from './InputsRow'
import { TypeGroupHeader } from './TypeGroupHeader'

interface Props extends Pick<ExerciseDto, 'weightType'> {
  exercise: CycleExercise
  exerciseIndex: number
  loadIndicator?: ProgramLoadIndicator
  disabled: boolean
  actions: UnitActions
}

/** The sets of an exercise, in groups of one type, with its notes. */
export const CycleExerciseRow = memo(function CycleExerciseRow(props: Props) {
  const { exercise, weightType, ...shared } = props
  const { exerciseIndex, disabled, actions } = shared
  const { sets, units, isSuperset } = exercise
  const notes = useExerciseNotes({
    notes: exercise.notes,
    disabled,
    clearsAtOnce: true,
    onChange: (text) => actions.setExerciseNotes(exerciseIndex, text),
    // The keyboard of the set cells is put away before the page scrolls to the first row of this
    // exercise.
    onFocus() {
      keyboardCommands.dismiss()
      keyboardCommands.scrollToRow(exerciseIndex, 0)
    },
  })
  // Feeds the menu's disable flags, so a type that already has sets here is not offered for adding
  // again.
  const has = (type: SetType) => sets.some((set) => set.type === type)

  function addSet(type: SetType) {
    // A warm-up moves the sets below it, and the focus would stay behind.
    if (type === 'WARM_UP') keyboardCommands.dismiss()
    keyboardCommands.follow(() => actions.addSet(exerciseIndex, type))
  }

  return (
    <>
      {sets.map((set, setIndex) => {
        // Index and type both belong to the key. With a warm-up put before a normal set, index 0
        // goes from `-0-NORMAL` to `-0-WARM_UP`, so a fresh row is mounted instead of one that
        // carries over the state of the other set.
        const itemKey = `${exercise.key}-${setIndex}-${set.type}`
        return (
          <Fragment key={itemKey}>
            {set.type !== sets[setIndex - 1]?.type && (
              <TypeGroupHeader
                {...shared}
                {...{ setIndex, units, weightType }}
                type={set.type}
                split={splitShare(typeGroupAt(sets, setIndex))}
                hasIntensity={sets.some(({ intensity }) => intensity)}
              />
            )}
            <InputsRow
              {...shared}
              {...{ set, setIndex, itemKey, isSuperset }}
              exerciseUnits={units}
              visibleSequence={getSetSequence({ type: set.type, sequence: setIndex + 1 }, exercise)}
            />
          </Fragment>
        )
      })}
      {notes.field}
      <View style={weRowStyles.notesContainer}>
        <View style={styles.addSet}>
          {!isSuperset && (
            <SetSequenceContextMenu
              dropdownMenuMode
              disabled={disabled}
              disableWarmUp={has('WARM_UP')}
              disableWorkingSet={has('NORMAL')}
              disableDropSet={has('DROPSET')}
              onSetTypeChange={addSet}
            >
              <AddSetButton disabled={disabled} />
            </SetSequenceContextMenu>
          )}
        </View>
        {notes.button}
      </View>
    </>
  )
})

/**
 * Sums up a group for its header: split flags of true and false give 'some', two times false gives
 * 'none'. `every` must be asked first, since `some` also holds when all are split.
 */
function splitShare(group: CycleSet[]) {
  if (group.every(({ isSplit }) => isSplit)) return 'all'
  return group.some(({ isSplit }) => isSplit) ? 'some' : 'none'
}

const styles = StyleSheet.create({ addSet: { flex: 1, alignItems: 'flex-start' } })
