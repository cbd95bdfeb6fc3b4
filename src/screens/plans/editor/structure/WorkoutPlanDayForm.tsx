/*
 * Draws the card of a day in one of two modes. Normally it lists the exercises with their sets,
 * opens the day on a press and offers cloning and removal in a context menu. While the week is
 * reordered it shrinks to a line of names, drops the menu and the press, and shows move buttons
 * and a drag handle. The list that owns the order passes in drag, count and step, and this card
 * hands them on to the wrapper, the buttons and the handle.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { useLocalize } from '#/localization/LocalizationContext'
import { toList } from '#/localization/sentence'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import type { DayPlace } from '#/state/plans/draft/places'
import {
  contextMenuLongPressFix,
  Divider,
  type DraggableRowInfo,
  Icon,
  Spacing,
  Text,
  ThemedTouchable,
  useTheme,
  WrappedContextMenu,
} from '#/ui'
import { DraggableItemScale } from '#/ui/components/gestures/DraggableItemScale'
import { MOVE_BUTTONS_WIDTH, MoveButtons } from '#/ui/lists/MoveButtons'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import type {
  WorkoutPlanDraft,
  WorkoutPlanDraftDay,
  WorkoutPlanDraftExercise,
} from '#/workout/plans/draft'
import { getWorkoutName } from '#/workout/plans/planTexts'
import { useWorkoutProgramContextStore } from '../editorStore'
import { useEditorNavigation } from '../useEditorNavigation'
import { menuEntry } from './menuEntries'
import { prettyPrintSets } from './prettyPrintSets'

type InPlan = Pick<WorkoutPlanDraft, 'loadIndicator'>

/**
 * The part of the list's row info that the card passes on; the type of the item does not matter
 * here, hence unknown.
 */
type Dragged = Pick<DraggableRowInfo<unknown>, 'drag' | 'isActive' | 'count' | 'step'>

interface Props extends DayPlace, InPlan, Dragged {
  workout: WorkoutPlanDraftDay
  isReordering: boolean
}

/**
 * The icon is 30 wide with the horizontal spacing on both sides. The card's padding and the offset
 * of the move buttons are built on it too, so the three stay in line.
 */
const HANDLE_WIDTH = 30 + 2 * Spacing.Horizontal

/** The card of a day. It opens the day, or is dragged while the week is being reordered. */
export function WorkoutPlanDayForm(props: Props) {
  // What is left after the named props is the place of the day, which goes as a whole to the store
  // and to navigation. A new prop must be named here, or it would slip into that place.
  const { workout, loadIndicator, isReordering, drag, isActive, count, step, ...at } = props
  const { colors } = useTheme()
  // The actions are taken without a subscription; the card redraws when its props change.
  const { cloneWorkout, removeWorkout } = useWorkoutProgramContextStore().getState()
  const { openDay } = useEditorNavigation()
  // Numbered by position, so workoutIndex 0 reads "1." and the number follows the day when it is
  // moved.
  const title = `${at.workoutIndex + 1}. ${getWorkoutName(workout)}`
  const place = { index: at.workoutIndex, count, step }

  // Shared by both modes, so the heading stays the same while what lies under it and around it
  // changes.
  const summary = (
    <View style={[styles.card, isReordering && styles.besideHandle]}>
      <Text variant="headline" weight="600">
        {title}
      </Text>
      {isReordering ? (
        <ExerciseNames rows={workout.exercises} />
      ) : (
        <View>
          {workout.exercises.map((row) => (
            <ExerciseSummary key={row.key} row={row} loadIndicator={loadIndicator} />
          ))}
        </View>
      )}
    </View>
  )

  return (
    <DraggableItemScale
      aria-label={title}
      drag={drag}
      isActive={isActive}
      disabled={!isReordering}
      place={isReordering ? place : undefined}
      style={{ backgroundColor: colors.Gray(6) }}
    >
      {isReordering ? (
        summary
      ) : (
        <WrappedContextMenu
          actions={[
            menuEntry.clone(() => cloneWorkout(at)),
            menuEntry.remove(() => removeWorkout(at)),
          ]}
        >
          <ThemedTouchable
            {...contextMenuLongPressFix}
            testID="draft-day"
            onPress={() => openDay(at)}
            style={styles.day}
          >
            {summary}
          </ThemedTouchable>
        </WrappedContextMenu>
      )}
      {isReordering && (
        <View style={styles.buttons}>
          <MoveButtons name={title} {...place} />
        </View>
      )}
      <Handle isShown={isReordering} drag={drag} />
      <Divider />
    </DraggableItemScale>
  )
}

/** In one line, so that a whole week is in sight while a day is dragged. */
function ExerciseNames({ rows }: { rows: WorkoutPlanDraftExercise[] }) {
  // Takes the whole exercise map, since the line needs a name for each row; a change to any
  // exercise in the store therefore redraws it.
  const exercises = useExerciseStore((state) => state.exercises)
  return (
    <Text variant="footnote" color="inactive" numberOfLines={1}>
      {toList(rows.map(({ exerciseId }) => getExerciseName(exercises[exerciseId])))}
    </Text>
  )
}

/**
 * Memoised so that an edit to one exercise does not redraw the summaries of the others, provided
 * their row objects stay the same.
 */
const ExerciseSummary = memo(function ExerciseSummary({
  row,
  loadIndicator,
}: InPlan & { row: WorkoutPlanDraftExercise }) {
  // The result is not used. The call ties the memoised summary to the localization context, so
  // that its names and set texts are written anew when the language changes, although no prop did.
  useLocalize()
  const { unit } = useUnits()
  // Selects this one exercise, so changes to others in the store do not redraw the row.
  const exercise = useExerciseStore(({ exercises }) => exercises[row.exerciseId])
  return (
    <ExerciseStyledContainer
      hideDivider
      isSuperset={row.isSuperset}
      supersetStarts={row.supersetStarts}
      style={[styles.exercise, row.isSuperset && styles.inSuperset]}
    >
      <Text variant="footnote" weight="500">
        {`${row.sequence}. ${getExerciseName(exercise)}`}
      </Text>
      <Text tabular variant="footnote" color="inactive" style={styles.indented}>
        {prettyPrintSets(row, unit, loadIndicator)}
      </Text>
      {row.notes ? (
        <Text variant="footnote" color="inactive" style={[styles.indented, styles.notes]}>
          {row.notes}
        </Text>
      ) : null}
    </ExerciseStyledContainer>
  )
})

/** In a browser it lifts the card at once. */
function Handle({ isShown, drag }: { isShown: boolean; drag: () => void }) {
  // The handle stays mounted in both modes, because it could not fade and slide out if it were
  // removed at once.
  const { colors } = useTheme()
  // The handle sits at the end edge, which is on the right or, in right-to-left layouts, on the
  // left. The sign makes it leave across that edge in both cases.
  const outward = app.isRTL() ? -40 : 40
  // Runs from 0 to 1 in 200 ms when the handle is to be shown, and back when it is hidden.
  const progress = useDerivedValue(() => withTiming(isShown ? 1 : 0, { duration: 200 }))
  // At progress 0 the icon is transparent and 40 outward, at 0.5 it is half visible and 20
  // outward, and at 1 it rests in place. The parent clips what slides past its edge.
  const sliding = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: outward * (1 - progress.get()) }],
  }))
  // Off the web there is no pointer handler here, and dragging is left to the wrapper, which gets
  // the same drag. While hidden, the handle ignores touches, so a press on that strip reaches the
  // card beneath.
  return (
    <View
      testID="drag-handle"
      onPointerDown={isWeb ? drag : undefined}
      style={[styles.handle, !isShown && styles.untouchable]}
    >
      <Animated.View style={sliding}>
        <Icon name="reorder-three-outline" size={30} color={colors.Gray(2)} />
      </Animated.View>
    </View>
  )
}

/**
 * The handle and the move buttons are positioned absolutely and take no room of their own. The
 * besideHandle padding keeps the text clear of both, and it is applied just while reordering so
 * that the full width is free otherwise.
 */
const styles = StyleSheet.create({
  day: { width: '100%' },
  card: { gap: 4, paddingVertical: 12, paddingHorizontal: Spacing.Horizontal },
  besideHandle: { paddingEnd: HANDLE_WIDTH + MOVE_BUTTONS_WIDTH },
  buttons: { position: 'absolute', top: 0, bottom: 0, end: HANDLE_WIDTH, justifyContent: 'center' },
  exercise: { paddingVertical: 3, backgroundColor: 'transparent' },
  inSuperset: { paddingHorizontal: Spacing.Base },
  indented: { marginStart: 14 },
  notes: { fontStyle: 'italic' },
  handle: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: HANDLE_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  untouchable: { pointerEvents: 'none' },
})
