import type { ExerciseDto, WorkoutDto, WorkoutProgramDto } from '#/api'
import type { CurrentWorkout } from './state/types'

/** The rest before the next set, as the lock screen shows it. */
export interface LiveActivity {
  exercise: ExerciseDto
  workoutName: string
  timerEndTime: number
  setSequence: number
}

/**
 * What the engine asks of the parts built on top of it. Each of them takes its place with
 * `surround` when it starts; without it the engine works, only less is seen of it.
 */
export interface Surroundings {
  /** Puts the cursor into a set's first missing value. */
  focusInput(exerciseIndex: number, setIndex: number, inputIndex: number): void
  dismissKeyboard(): void
  startActivity(activity: LiveActivity): void
  stopActivity(): void
  /** Hands a finished workout to the phone's health records. */
  exportToHealth(workout: WorkoutDto): void
  cancelNotifications(ids: string[]): void
  /** The user's newest body weight in kilograms. */
  bodyWeight(): number | undefined
  pupilHistory(pupilId: string): readonly WorkoutDto[]
  confirmRemoval(title: string, remove: () => void): void
  /** Fills the plan editor: with the plan itself, or with its content for a new plan. */
  loadPlan(plan: WorkoutProgramDto, editor: 'edit' | 'new'): void
  navigate: WorkoutNavigation
  goBack(): void
}

interface WorkoutNavigation {
  (route: 'NewWorkout' | 'EditWorkoutPlan' | 'NewWorkoutPlan'): void
  (route: 'Tabs', parameters: object): void
  (route: 'EditWorkout', parameters: { workout: WorkoutDto }): void
  (route: 'NewPupilWorkout', parameters: { pupilId: string; isEditMode: boolean }): void
  (route: 'WorkoutSubmit', parameters: { workout: CurrentWorkout }): void
  (route: 'RoutineDetails', parameters: { routineId: string }): void
}

const nothing = () => {}

export const surroundings: Surroundings = {
  focusInput: nothing,
  dismissKeyboard: nothing,
  startActivity: nothing,
  stopActivity: nothing,
  exportToHealth: nothing,
  cancelNotifications: nothing,
  bodyWeight: () => undefined,
  pupilHistory: () => [],
  confirmRemoval: nothing,
  loadPlan: nothing,
  navigate: nothing,
  goBack: nothing,
}

export function surround(parts: Partial<Surroundings>) {
  Object.assign(surroundings, parts)
}
