/*
 * Shows the exercises of a unit as a list whose entries can be dragged, swiped and marked. The
 * flat exercises are nested first, so an entry is either a lone exercise or the array of a
 * superset's members, and a superset holds a second draggable list of its own. Both paths end in
 * `Exercise`, which looks up the record for the title and hands the sets to `CycleExerciseRow`. A
 * position in one of these lists is not the same as an index in the unit, and the edits sent to
 * `actions` need the latter.
 */
import { StyleSheet, View } from 'react-native'
import type { ProgramLoadIndicator } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { SupersetStyledContainer, SupersetWrapper } from '#/features/sets/ExerciseStyledContainer'
import { useOpenOver } from '#/features/workoutPanel/useOpenOver'
import { useLocalize } from '#/localization/LocalizationContext'
import type { CycleExercise, CycleUnit } from '#/state/generator/records'
import type { UnitActions } from '#/state/generator/unitEdits'
import { Divider, type DraggableRowInfo, SingleSwipeableProvider } from '#/ui'
import { DraggableItemScale } from '#/ui/components/gestures/DraggableItemScale'
import { BottomTab } from '#/ui/components/pieces/BottomTab'
import { LargeHeaderRow } from '#/ui/components/rows/LargeHeaderRow'
import { Row } from '#/ui/components/rows/Row'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { MoveButtons } from '#/ui/lists/MoveButtons'
import { type ListPlace, moveActions } from '#/ui/lists/moveActions'
import { NestableDraggableFlatList } from '#/ui/lists/NestableDraggableFlatList'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { mapSupersetsToNestedArray } from '#/workout/rows/moveRows'
import { CycleExerciseRow } from './CycleExerciseRow'
import { ExerciseListItemBase } from './ExerciseListItemBase'
import type { Selection } from './useSelection'

export interface UnitEditing {
  loadIndicator?: ProgramLoadIndicator
  /** As long as they stay the same, a key redraws the cells of one set alone. */
  actions: UnitActions
  /**
   * May be left out; select mode then counts as off and no exercise as selected.
   */
  selection?: Selection
}

interface Entry {
  exercise: CycleExercise
  /**
   * Position among all exercises of the unit, also for a member of a superset. Removal and the
   * cells' edits are addressed by it.
   */
  index: number
}

interface Dragged extends Pick<DraggableRowInfo<unknown>, 'drag' | 'isActive'> {
  /**
   * Position within the list that directly holds the row, together with that list's length. Move
   * buttons appear only when `count` is above 1.
   */
  place: ListPlace
}

/** A list takes the finger just after it has lifted an entry: before, it is free to swipe. */
const afterLongPress = { panActivateAfterLongPress: 520, onDragBegin: keyboardCommands.dismiss }

/** A dragged entry scrolls the page before it has gone behind the bottom bar. */
const aboveBar = { end: BottomTab.insets }

/** The exercises of a unit. A superset is dragged as one, and its members within it. */
export function CycleUnitRow({ day, ...editing }: UnitEditing & { day: CycleUnit }) {
  const { t } = useLocalize()
  const items = mapSupersetsToNestedArray(day.exercises)

  // Turns positions of entries into the unit indexes they cover. With A at 0 and a superset of B
  // and C at 1 and 2, dragging the superset to the top gives from 1 and to 0, which become `[1,
  // 2]` and `[0]`.
  function move({ from, to }: { from: number; to: number }) {
    const [fromIndexes, toIndexes] = [items[from]?.indexes, items[to]?.indexes]
    // A position without an entry has no indexes, and the move is then dropped.
    if (fromIndexes && toIndexes) editing.actions.reorderExercises({ fromIndexes, toIndexes })
  }

  return (
    <SingleSwipeableProvider>
      <LargeHeaderRow hideSeparator title={t('exercise.exercises')} />
      <NestableDraggableFlatList
        data={items}
        keyExtractor={({ key }) => key}
        {...afterLongPress}
        autoscrollThresholdOffset={aboveBar}
        onDragEnd={move}
        renderItem={({ item: { entity }, index, count, step, ...dragged }) => {
          // `index` counts a superset as one entry here, so it serves for moving entries, not for
          // addressing an exercise in the unit.
          const place = { index, count, step }
          return Array.isArray(entity) ? (
            <Superset {...editing} {...dragged} place={place} members={entity} />
          ) : (
            <Exercise {...editing} {...dragged} place={place} {...entity} />
          )
        }}
      />
    </SingleSwipeableProvider>
  )
}

function Superset({
  members,
  drag,
  isActive,
  place,
  ...editing
}: UnitEditing & Dragged & { members: Entry[] }) {
  const { t } = useLocalize()
  // Members stand next to each other in the unit, so `first` plus a position in this list is a
  // unit index. In a superset that begins at 2, dragging the first member to the third place moves
  // 2 to 4. The fallback of 0 covers an empty list, which has nothing to drag.
  const first = members[0]?.index ?? 0
  return (
    <DraggableItemScale aria-label={t('workout.superset')} drag={drag} isActive={isActive}>
      <SupersetStyledContainer
        titleEnd={place.count > 1 && <MoveButtons name={t('workout.superset')} {...place} />}
      >
        <NestableDraggableFlatList
          isWithinRow
          data={members}
          keyExtractor={({ exercise }) => exercise.key}
          {...afterLongPress}
          onDragEnd={({ from, to }) =>
            editing.actions.reorderSuperset(
              { fromIndexes: [first + from], toIndexes: [first + to] },
              first,
            )
          }
          renderItem={({ item, index, count, step, ...dragged }) => (
            <Exercise
              {...editing}
              {...dragged}
              place={{ index, count, step }}
              supersetPlace={place}
              {...item}
            />
          )}
        />
      </SupersetStyledContainer>
    </DraggableItemScale>
  )
}

/**
 * Draws one exercise, alone or as a member. With `supersetPlace` its further actions hold two
 * groups of moves: the exercise within its superset, and the whole superset within the unit.
 */
function Exercise(props: UnitEditing & Dragged & Entry & { supersetPlace?: ListPlace }) {
  const { exercise, index, drag, isActive, place, supersetPlace } = props
  const { loadIndicator, actions, selection } = props
  const { key, exerciseId } = exercise
  const { t } = useLocalize()
  const openOver = useOpenOver()
  // The unit refers to an exercise by id; its name, caption and weight type come from this record.
  const record = useExerciseStore(({ exercises }) => exercises[exerciseId])
  // An exercise whose record is not in the store still gets a row, so that it can be swiped away.
  // The hooks stand above this return because React needs them called in the same order on every
  // render.
  if (!record) {
    const remove = () => actions.removeExercise(index)
    return <Row.Item title={t('exercise.not_found')} onRightSwipe={remove} />
  }

  const name = getExerciseName(record)
  // While selecting, a press marks the exercise instead of opening its details, and swiping, the
  // move buttons and the set cells are switched off.
  const isSelectMode = selection?.isSelectMode ?? false
  const showDetails = () => openOver({ screen: 'ExerciseDetails', params: { id: exerciseId } })

  return (
    <DraggableItemScale aria-label={name} drag={drag} isActive={isActive}>
      <SupersetWrapper isSuperset={exercise.isSuperset}>
        <SwipeToRemove
          itemKey={key}
          name={name}
          disabled={isSelectMode}
          byRightClick="right"
          onOpen={keyboardCommands.dismiss}
          onRightSwipe={() => actions.removeExercise(index)}
          moreActions={[
            ...moveActions(name, place),
            ...(supersetPlace ? moveActions(t('workout.superset'), supersetPlace) : []),
          ]}
        >
          <View testID={`exercise-row-e${index}`}>
            <Divider />
            <View style={styles.titleLine}>
              <ExerciseListItemBase
                exercise={record}
                isSelectMode={isSelectMode}
                isSelected={selection?.marked.includes(key) ?? false}
                onPress={() => (isSelectMode ? selection?.toggle(key) : showDetails())}
                onLongPress={drag}
              />
              {!isSelectMode && place.count > 1 && <MoveButtons name={name} {...place} />}
            </View>
            <CycleExerciseRow
              {...{ exercise, loadIndicator, actions }}
              exerciseIndex={index}
              weightType={record.weightType}
              disabled={isSelectMode}
            />
          </View>
        </SwipeToRemove>
      </SupersetWrapper>
    </DraggableItemScale>
  )
}

const styles = StyleSheet.create({ titleLine: { flexDirection: 'row', alignItems: 'center' } })
