// The tour (e2e/tour) says who visits a route and at which address. Where it goes on from there with
// a mouse, this table goes on as the app's own code would.
import { screen } from '@testing-library/react-native'
import { AccountType } from '#/api'
import type { RouteTable } from '#/app/routes/all'
import { Navigation } from '#/navigation/navigationService'
import type { Destination, ScreenName } from '#/navigation/params/all'
import { Text } from '#/ui'
import { WorkoutActions } from '#/workout/actions'
import { useWorkoutStore } from '#/workout/state/stores'
import type { Sample } from '../e2e/tour/sample'
import { perform, press, tap } from './app'

/**
 * The promise must cover all that the steps do, since `inTurn` starts the next ones as soon as it
 * resolves.
 */
type Steps = (sample: Sample) => Promise<unknown>

/**
 * Each route is mapped to its own name if its address is `null`, and to `never` otherwise.
 * Indexing by all keys then makes a union, from which `never` drops out, so only the names without
 * an address are left.
 */
type WithoutAddress = {
  [Name in keyof RouteTable]: RouteTable[Name] extends { address: null } ? Name : never
}[keyof RouteTable]

/** A route that no link leads to does not compile without its steps. */
type Table = Record<Exclude<WithoutAddress, 'Auth' | 'Placeholder'>, Steps> &
  Partial<Record<ScreenName, Steps>>

const nothing = () => {}

/**
 * The screen's name and its params come as one tuple, so the compiler checks that they belong
 * together.
 */
const go = (...destination: Destination) => perform(() => Navigation.navigate(...destination))

/**
 * Only prepares the step: nothing navigates until the returned function is called. The params are
 * fixed when this module loads, so a route that needs something from the sample calls `go` in a
 * function of its own.
 */
const to =
  (...destination: Destination): Steps =>
  () =>
    go(...destination)

const inTurn =
  (...all: Steps[]): Steps =>
  async (sample) => {
    // One after the other, not at once: a later step presses what an earlier one has brought to
    // the screen. If one fails, the rest are not run.
    for (const steps of all) await steps(sample)
  }

/**
 * Counts on a sample workout with at least one exercise; with none, reading `exerciseId` would
 * throw.
 */
const exerciseIdOf = ({ workout }: Sample) => workout.workoutExercises[0]!.exerciseId
/**
 * Reads the store at the moment of the call. `WorkoutSubmit` therefore calls it inside a step
 * after `inWorkout`; called while the table is built, it would miss the workout that step starts.
 */
const running = () => useWorkoutStore.getState().workout

/** The last workout once more, in place of one that an earlier stop has left running. */
const inWorkout: Steps = ({ workout }) =>
  perform(() => {
    // Giving up has to come first, or it would hit the workout that has just been started.
    useWorkoutStore.dispatch({ type: '@workout/GIVE_UP_WORKOUT' })
    return WorkoutActions.startNewWorkout(workout)
  })

const inPlanEditor: Steps = ({ plan }) => perform(() => WorkoutActions.editWorkoutProgram(plan))

const cycle = { isEditMode: false, blockIndex: 0, weekIndex: null }
const next = () => press('common.button.next')
/**
 * One `next` from the generator. `MicrocycleDetails` adds two exercises there, and
 * `MesocycleDetails` presses `next` once more after that.
 */
const microcycle = inTurn(to('PlanCycleGenerator', cycle), next)
/**
 * Each step looks up its control only when its turn comes, as the checkboxes are not there before
 * the first press. The list must offer at least two.
 */
const withTwoExercises = inTurn(
  () => press('exercise.add_exercise'),
  () => tap(screen.getAllByRole('checkbox')[0]!),
  () => tap(screen.getAllByRole('checkbox')[1]!),
  () => tap(screen.getByTestId('add-exercises')),
)

/**
 * Route params for the onboarding screens, not the sample's lifter. Entries that destructure
 * `lifter` from the sample hide this one.
 */
const lifter = { data: { accountType: AccountType.USER } }
const coach = { data: { accountType: AccountType.TRAINER } }

/**
 * `as const` keeps the literal types, such as 'gain' instead of `string`. Each screen after
 * `TROverallGoal` gets the full set, however early it comes.
 */
const answers = {
  overallGoal: 'gain',
  specificGoal: 'stronger',
  focus: 'legs',
  height: 180,
  weight: 80,
  age: 30,
  trainingPlace: 'home',
  daysPerWeek: 3,
} as const

/**
 * An entry that starts with `press` or `tap` needs the tour to have stopped at a screen with that
 * control. One that starts with `go` or `to` names its destination itself.
 */
export const steps: Table = {
  PupilAddWeight: ({ lifter }) => go('PupilAddWeight', { pupilId: lifter.id }),
  PupilAddBodyMeasurement: ({ lifter }) =>
    go('PupilAddBodyMeasurement', { pupilId: lifter.id, bodyPart: 'WRIST', onSubmit: nothing }),
  NewPupilWorkout: ({ lifter, workout }) =>
    perform(() => WorkoutActions.editPupilWorkout(workout, lifter.id)),
  WorkoutPlansModal: to('WorkoutPlansModal', { onSelect: nothing }),

  ExerciseChart: () => press('exercise.show_exercise_statistics'),
  NewExercise: to('NewExercise', { exerciseName: 'Sandbag Toss', onCreate: nothing }),
  EditExercise: () => press('exercise.edit_exercise'),
  AddNewTranslation: to('AddNewTranslation', { expect: ['en'], onSelect: nothing }),
  SelectMuscle: inTurn(
    () => press('exercise.edit_exercise'),
    () => press('exercise_form.muscle_groups'),
  ),
  ExerciseDescription: inTurn(
    () => press('exercise.edit_exercise'),
    () => press('exercise_form.description'),
  ),
  // The id comes from the sample, so this cannot be a ready-made `to`.
  ExerciseMappingManager: (sample) =>
    go('ExerciseMappingManager', { exerciseId: exerciseIdOf(sample) }),

  GenericList: to('GenericList', {
    items: ['Push'],
    // The template turns an item of whatever type into text, here 'Push'.
    renderItem: ({ item }) => <Text>{`${item}`}</Text>,
  }),
  CheckboxList: async () => {
    const title = 'Move Workouts from Week 12'
    await go('CheckboxList', { title, options: [{ key: 1, title: 'Push' }], onSubmit: nothing })
    // Throws unless exactly one element shows the title, so the stop fails if the list has not
    // opened with it.
    screen.getByText(title)
  },
  ReorderList: to('ReorderList', { items: [{ name: 'Push', index: 0 }], onSave: nothing }),
  Inputs: to('Inputs', {
    title: 'Name',
    inputs: { en: { value: 'Push' } },
    onChangeInput: nothing,
  }),
  Notes: () => press('workout.add_notes'),
  VisualizationPreview: () => press('share_workout.full_screen'),
  AttachmentPreview: to('AttachmentPreview', { attachment: 'https://trenvo.example/picture.png' }),

  PlanCycleGenerator: to('PlanCycleGenerator', cycle),
  PlanCycleTemplates: to('PlanCycleTemplates', cycle),
  MicrocycleDetails: inTurn(microcycle, withTwoExercises),
  MesocycleDetails: inTurn(microcycle, withTwoExercises, next),
  ParametersList: to('ParametersList', {}),
  UnitGeneratorWorkoutType: to('UnitGeneratorWorkoutType', { onGenerate: nothing }),
  UnitGenerator: inTurn(
    to('UnitGenerator', { workoutType: 'strength', onGenerate: nothing }),
    withTwoExercises,
  ),
  TROverallGoal: to('TROverallGoal'),
  TRSpecificGoal: to('TRSpecificGoal', answers),
  TRFocus: to('TRFocus', answers),
  TRHeight: to('TRHeight', answers),
  TRWeight: to('TRWeight', answers),
  TRAge: to('TRAge', answers),
  TRTrainingPlace: to('TRTrainingPlace', answers),
  TRDaysPerWeek: to('TRDaysPerWeek', answers),
  TRSummary: to('TRSummary', answers),

  EditWorkout: ({ workout }) => perform(() => WorkoutActions.editWorkout(workout)),

  Ov3AccountType: to('Ov3AccountType'),
  Ov3Gender: to('Ov3Gender', coach),
  Ov3OperatingMode: to('Ov3OperatingMode', coach),
  Ov3Services: to('Ov3Services', coach),
  Ov3UserName: to('Ov3UserName', lifter),
  Ov3SignUp: to('Ov3SignUp', lifter),
  OnboardingWelcome: to('OnboardingWelcome'),
  OnboardingAccountType: to('OnboardingAccountType'),
  OnboardingOperatingMode: to('OnboardingOperatingMode', coach),
  OnboardingServices: to('OnboardingServices', coach),
  OnboardingGender: to('OnboardingGender', lifter),
  OnboardingWorkoutType: to('OnboardingWorkoutType', lifter),
  OnboardingWorkoutLevel: to('OnboardingWorkoutLevel', lifter),
  OnboardingMotivation: to('OnboardingMotivation', lifter),
  OnboardingBirth: to('OnboardingBirth', lifter),
  OnboardingWeight: to('OnboardingWeight', lifter),
  OnboardingGoalWeight: to('OnboardingGoalWeight', lifter),
  OnboardingUserName: to('OnboardingUserName', lifter),

  // The last of the days shown. With none on the screen `getAllByTestId` itself throws, so the `!`
  // only satisfies the compiler.
  WorkoutPlanDayDetails: () => tap(screen.getAllByTestId('plan-day').at(-1)!),
  EditWorkoutPlan: inPlanEditor,
  EditWorkoutPlanWorkout: inTurn(inPlanEditor, () => tap(screen.getAllByTestId('draft-day')[0]!)),
  SelectPlanFolder: to('SelectPlanFolder', { onSelect: nothing }),

  UpdateWeight: to('UpdateWeight'),
  PlateInventory: to('PlateInventory'),

  NewRoutine: ({ routine }) => go('NewRoutine', { routine }),
  EditRoutine: ({ routine }) => go('EditRoutine', { routine }),
  SelectRoutineGroup: to('SelectRoutineGroup', { onSelect: nothing }),

  NotificationInterval: () => press('push_notification.repeat'),
  SearchUser: to('SearchUser', { onSelect: nothing }),
  InfoModal: to('InfoModal', {
    title: 'Intensity',
    content: [{ title: 'RPE', description: 'Effort' }],
  }),

  NewWorkout: inWorkout,
  LoadGoal: (sample) => go('LoadGoal', { exerciseId: exerciseIdOf(sample), onLoadGoal: nothing }),
  ReorderWorkoutExercises: inTurn(inWorkout, () => press('workout.reorder_exercises')),
  SelectWorkout: to('SelectWorkout', { onSelect: nothing }),
  SelectRoutineWorkout: to('SelectRoutineWorkout', { onSelect: nothing }),
  // Takes a list of ids, unlike `LoadGoal`, so the one exercise is wrapped in an array.
  OneRepMaxTest: (sample) =>
    go('OneRepMaxTest', { exerciseIds: [exerciseIdOf(sample)], onSubmit: nothing }),
  WorkoutSubmit: inTurn(inWorkout, () => go('WorkoutSubmit', { workout: running() })),
  NewTrainingBand: to('NewTrainingBand'),
}
