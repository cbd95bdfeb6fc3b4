import {
  mapMuscleInvolvementDtoToSelection,
  mapMuscleSelectionToCommand,
  mapMuscleSelectionToDictionary,
} from './muscleMapping'
import {
  mapWorkoutPlanInitialProgresses,
  mapWorkoutProgramDtoToState,
  mapWorkoutProgramToCreateCommand,
  mapWorkoutProgramToEditCommand,
} from './planMapping'
import {
  mapPupilDtoToCreateCommand,
  mapPupilFormToCreateCommand,
  mapTrainerPupilDtoToFormData,
} from './pupilMapping'
import { mapProgress, mapProgressFromHistory, mapWorkoutProgressMap } from './recordMapping'
import { mapNotificationIdToSettingsType } from './reminderMapping'
import { WorkoutDtoToRoutineDto } from './routineMapping'
import { mapSet, mapWorkoutStateToCreateWorkout } from './workoutMapping'

/** From what screens and stores edit to what the backend is sent, and back. */
export const Mapper = {
  mapPupilFormToCreateCommand,
  mapTrainerPupilDtoToFormData,
  mapPupilDtoToCreateCommand,
  mapWorkoutProgramToCreateCommand,
  mapWorkoutProgramDtoToState,
  mapWorkoutProgramToEditCommand,
  mapWorkoutStateToCreateWorkout,
  mapSet,
  mapWorkoutPlanInitialProgresses,
  mapProgress,
  mapProgressFromHistory,
  mapWorkoutProgressMap,
  mapNotificationIdToSettingsType,
  mapMuscleSelectionToDictionary,
  WorkoutDtoToRoutineDto,
  mapMuscleSelectionToCommand,
  mapMuscleInvolvementDtoToSelection,
}
