import type { WorkoutDto, WorkoutProgramDto } from '#/api'
import type { LiveActivity } from './state/context'
import type { WorkoutStore } from './state/stores'
import type { CurrentWorkout } from './state/types'

/** What the engine asks of the floors above it. The app hands all of it down at its start. */
export interface Surroundings {
  /** Puts the cursor into a set's first missing value. */
  focusInput(exerciseIndex: number, setIndex: number, place: number): void
  dismissKeyboard(): void
  startActivity(activity: LiveActivity): void
  stopActivity(): void
  exportToHealth(workout: WorkoutDto): void
  /** The user's newest body weight in kilograms. */
  bodyWeight(): number | undefined
  hasBands(): boolean
  /** A browser shows the hub, with its routines, before it has read the logged workouts. */
  historyRestored(): Promise<void>
  pupilHistory(pupilId: string): readonly WorkoutDto[]
  /** Opens the plan editor: with the plan itself, or with its content for a new plan. */
  showPlanEditor(plan: WorkoutProgramDto, editor: 'edit' | 'new'): void
  showRunningWorkout(): void
  showWorkoutEditor(opened: { workout: WorkoutDto; editor: WorkoutStore }): void
  showPupilWorkoutEditor(opened: {
    pupilId: string
    isEditMode: boolean
    editor: WorkoutStore
  }): void
  showSubmit(workout: CurrentWorkout): void
  showRoutine(routineId: string): void
  goBack(): void
}

const nothing = () => {}

/** For tests and scripts, which run the engine with nothing around it. */
export const headless: Surroundings = {
  focusInput: nothing,
  dismissKeyboard: nothing,
  startActivity: nothing,
  stopActivity: nothing,
  exportToHealth: nothing,
  bodyWeight: () => undefined,
  hasBands: () => true,
  historyRestored: async () => {},
  pupilHistory: () => [],
  showPlanEditor: nothing,
  showRunningWorkout: nothing,
  showWorkoutEditor: nothing,
  showPupilWorkoutEditor: nothing,
  showSubmit: nothing,
  showRoutine: nothing,
  goBack: nothing,
}

export const surroundings = { ...headless }

export function surround(ports: Surroundings) {
  Object.assign(surroundings, ports)
}
