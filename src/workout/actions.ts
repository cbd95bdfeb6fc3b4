/*
 * Leads workouts from a screen's request to the store and on to the next screen. Starting one
 * first asks whether an unfinished workout may go, then creates the new one, dispatches it and
 * shows it. The user's running workout lives in `useWorkoutStore`, while logs and pupils' workouts
 * get editors of their own, so these can be open beside it. Finishing passes through validation,
 * and giving up through a confirmation. Navigation goes through `surroundings`, which must have
 * been set up by then.
 */
import type { RoutineDto, WorkoutDto, WorkoutProgramDto } from '#/api'
import { dayText } from '#/localization/dayText'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { dialogs } from '#/platform/dialogs'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { Toast } from '#/services/feedback/toast'
import { logger } from '#/services/logging/logger'
import { randomId } from '#/utils/ids'
import { sum } from '#/utils/lists'
import { loadAllExercises } from './creation/knownRows'
import { WorkoutCreator } from './creation/workoutCreator'
import { useWorkoutLogStore } from './history/historyStore'
import { useFeaturedRoutineStore } from './routines/featuredRoutineStore'
import { useRoutineStore } from './routines/routineStore'
import { useWorkoutStore, type WorkoutStore } from './state/stores'
import type { CurrentWorkout, PlanSessionMeta } from './state/types'
import { pupilWorkouts } from './state/unfinishedWorkouts'
import { editorOf } from './state/workoutEditors'
import { surroundings } from './surroundings'
import { withoutIncompleteSets } from './validation/incompleteSets'
import { validateWorkout } from './validation/validateWorkout'
import { WorkoutDtoToRoutineDto } from './wire/routineMapping'
import { RoutineUtils } from './write/routineUtils'
import { WorkoutUtils } from './write/workoutUtils'

interface PupilStart {
  pupil: { id: string }
  sessionMeta?: PlanSessionMeta
  /**
   * Left out, the pupil starts with an empty workout.
   */
  workout?: CurrentWorkout
}

/** How screens start, edit, finish and give up workouts. What fails rejects. */
export const WorkoutActions = {
  async startNewWorkout(log?: WorkoutDto, lastLogs?: readonly WorkoutDto[]) {
    // Asked before anything is built, so a refusal leaves the store and the screen as they are.
    if (!(await shouldCreateNewWorkoutAlert())) return
    const workout = log
      ? await WorkoutCreator.createRepeatedTraining(log, lastLogs)
      : WorkoutCreator.createEmptyWorkout()
    // The store takes the new workout before the screen that shows it is opened.
    useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
    analytics.logEvent(log ? 'create_workout_from_logs' : 'create_empty_workout')
    surroundings.showRunningWorkout()
  },

  async startNewRoutineWorkout(routineOrId: RoutineDto | string, previousLog?: WorkoutDto) {
    // An unknown id gives `undefined` here and is reported only after the wait and the question.
    const routine = typeof routineOrId === 'string' ? findRoutine(routineOrId) : routineOrId
    // Before the question: another workout may begin while this one waits.
    await surroundings.historyRestored()
    if (!(await shouldCreateNewWorkoutAlert())) return
    // Returns before the dispatch, so a running workout survives an unknown routine even if the
    // user has agreed to replace it.
    if (!routine) {
      logger.warn(`Routine with id: ${routineOrId} does not exists`)
      return dialogs.alert('Routine does not exists')
    }
    const workout = await WorkoutCreator.createRoutineWorkout(routine, previousLog)
    useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
    surroundings.showRunningWorkout()
    analytics.logEvent('create_workout_from_routine')
  },

  async startWorkout(workout: CurrentWorkout) {
    if (!(await shouldCreateNewWorkoutAlert())) return
    useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
    analytics.logEvent('create_empty_workout')
    surroundings.showRunningWorkout()
  },

  async editWorkout(workout: WorkoutDto) {
    // The editor needs the exercises of all rows; if one cannot be loaded, no screen opens.
    if (!(await loadAllExercises(workout.workoutExercises))) return
    surroundings.showWorkoutEditor({ workout, editor: editorOf(workout) })
  },

  /** The coach's own running workout goes on. */
  async startPupilWorkout(start: PupilStart) {
    // Called by the object's name and not through `this`, so the action also works when it is
    // passed on as a bare function.
    if (await shouldCreateNewWorkoutAlert(start.pupil)) WorkoutActions.openPupilWorkout(start)
  },

  /** Like `startPupilWorkout`, but without a question: the pupil's unsaved workout gives way. */
  openPupilWorkout({
    pupil,
    sessionMeta,
    workout = WorkoutCreator.createEmptyWorkout(),
  }: PupilStart) {
    // Spread last below, so that the pupil and the fresh workout id replace whatever a given
    // workout brought along.
    const own = { pupilId: pupil.id, reservedIds: { workoutId: randomId() } }
    const editor = pupilWorkouts.createEditor()
    editor.dispatch({ type: '@workout/CREATE', workout: { ...workout, ...own }, sessionMeta })
    surroundings.showPupilWorkoutEditor({ pupilId: pupil.id, isEditMode: false, editor })
  },

  /** `kept` is the device's copy of it. */
  returnToPupilWorkout(pupilId: string, kept: string) {
    // Builds the editor from the kept text and dispatches no creation, which would put a new
    // workout in its place.
    const editor = pupilWorkouts.createEditor(kept)
    surroundings.showPupilWorkoutEditor({ pupilId, isEditMode: false, editor })
  },

  async editPupilWorkout(workout: WorkoutDto, pupilId: string) {
    if (!(await loadAllExercises(workout.workoutExercises))) return
    // `isEditMode` sets a logged workout apart from a new or unsaved one, which open the same
    // screen with `false`.
    surroundings.showPupilWorkoutEditor({ pupilId, isEditMode: true, editor: editorOf(workout) })
  },

  editWorkoutProgram(plan: WorkoutProgramDto) {
    surroundings.showPlanEditor(plan, 'edit')
  },

  cloneWorkoutProgram(plan: WorkoutProgramDto) {
    // The copy is opened as new and outside the original's folder; the given plan itself is not
    // altered.
    surroundings.showPlanEditor({ ...plan, workoutProgramFolderId: undefined }, 'new')
  },

  removeCurrentWorkout(store: WorkoutStore) {
    surroundings.dismissKeyboard()
    // Runs only once the sheet is confirmed. The screen is left first and the workout given up
    // after that.
    function giveUp() {
      surroundings.goBack()
      store.dispatch({ type: '@workout/GIVE_UP_WORKOUT' })
    }
    confirmDestructive({
      title: i18n.t('alerts.delete_workout_description'),
      button: i18n.t('common.button.delete'),
      onConfirm: giveUp,
    })
  },

  finishCurrentWorkout(store: WorkoutStore) {
    surroundings.dismissKeyboard()
    // Checked ahead of the validation, which would otherwise be asked about a workout without
    // rows.
    if (store.getState().workout.exercises.length === 0) {
      return dialogs.alert(i18n.t('workout.can_not_save_empty_workout'))
    }
    validateWorkout(store, () => {
      // The last set's record would lie over the workout's title, and stands in the summary.
      Toast.hide()
      // Read from the store at this moment, because validation may have waited for the user's
      // answer in between.
      surroundings.showSubmit(store.getState().workout)
    })
  },

  saveWorkoutAsRoutine(shown: WorkoutDto) {
    const routine = WorkoutDtoToRoutineDto(shown)
    RoutineUtils.create(routine)
    surroundings.showRoutine(routine.id)
    // The log is taken from the history again, so the stored version gets the link and not the one
    // on the screen. If the history does not hold it, the routine is still created and nothing is
    // linked.
    const [workout] = useWorkoutLogStore.getState().getWorkoutsByIds([shown.id])
    if (workout) WorkoutUtils.update({ ...workout, routineId: routine.id })
  },
}

/** Whether a new workout may take the place of the running one, or of the pupil's unsaved one. */
export async function shouldCreateNewWorkoutAlert(pupil?: { id: string }): Promise<boolean> {
  // For a pupil this is the device's copy of the unsaved workout, if there is one; without a pupil
  // it is `undefined`.
  const kept = pupil && pupilWorkouts.find(pupil.id)
  // The two kinds do not mix: a coach's own running workout raises no question for a pupil, nor a
  // pupil's unsaved one for the coach.
  if (!(pupil ? kept : useWorkoutStore.getState().inProgress)) return true

  // A pupil's copy is text, so an editor is made from it just to read the name, the start and the
  // sets.
  const { workout } = (kept ? pupilWorkouts.createEditor(kept) : useWorkoutStore).getState()
  function goBackToIt() {
    if (pupil && kept) WorkoutActions.returnToPupilWorkout(pupil.id, kept)
    else surroundings.showRunningWorkout()
  }
  // Counts only complete sets: rows of 100x8, 100x8 and a 100 without repetitions are announced as
  // 2.
  const finished = withoutIncompleteSets(workout).exercises
  return new Promise((answer) =>
    dialogs.alert(
      i18n.t('workout.workout_in_progress'),
      i18n.t('alerts.workout_in_progress_description', {
        workout: workout.name || i18n.t('workout.new_workout'),
        day: dayText(workout.startedAt ?? Date.now()),
        count: sum(finished, ({ sets }) => sets.length),
      }),
      [
        {
          text: i18n.t('workout.start_new_workout'),
          style: 'destructive',
          // The only answer that resolves to `true`; callers create their workout on nothing else.
          onPress: () => answer(true),
        },
        {
          text: i18n.t('workout.return_to_current_workout'),
          style: 'default',
          // The waiting caller resumes only after this handler has run, and then stops at the
          // `false`. So the old workout is shown and no new one follows it.
          onPress() {
            answer(false)
            goBackToIt()
          },
        },
        { text: i18n.t('common.button.cancel'), style: 'cancel', onPress: () => answer(false) },
      ],
    ),
  )
}

/**
 * Own routines come first, so one of them wins over a featured routine with the same id. Featured
 * ones are unwrapped, since their outer id is not the routine's.
 */
function findRoutine(id: string): RoutineDto | undefined {
  const own = useRoutineStore.getState().routines
  const featured = useFeaturedRoutineStore.getState().routines.map(({ routine }) => routine)
  return [...own, ...featured].find((routine) => routine.id === id)
}
