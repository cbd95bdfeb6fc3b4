/*
 * Turns the API's enums into lists of their values, in the order the enums declare them, and pairs
 * some of those values with emojis. A value added to an enum therefore turns up in its list
 * without a change here.
 */
import {
  AccountType,
  AdvancementLevel,
  BodyPart,
  OperatingMode,
  TrainerServices,
  WeightType,
  WorkoutGoal,
  WorkoutType,
} from '#/api'

export const bodyParts = Object.values(BodyPart)
/** @public @alias */
export const muscleGroups = bodyParts
export const weightTypes = Object.values(WeightType)
export const advancementLevels = Object.values(AdvancementLevel)
export const workoutGoals = Object.values(WorkoutGoal)
export const workoutTypes = Object.values(WorkoutType)

export const trainerServices = Object.values(TrainerServices)

/**
 * The Record type demands an entry for each service, so a new one fails the type check until it
 * has an emoji.
 */
export const trainerServiceEmojis: Record<TrainerServices, string> = {
  ONLINE_GUIDANCE: '📱',
  TRAINING_PLAN: '📋',
  DIET_PLAN: '🍎',
  PERSONAL_TRAINING: '🏋️‍♂️',
  CONSULTATION: '🗣️',
  RESEARCH_ANALYSIS: '📊',
  PREPARATION_FOR_COMPETITION: '🏆',
  LEARNING_TO_POSE: '🕺',
}

export const operatingModes = Object.values(OperatingMode)

export const operatingModeEmojis: Record<OperatingMode, string> = {
  STATIONARY: '🏢',
  ONLINE: '💻',
  HYBRID: '🔀',
}

/** Nobody chooses a demo account. */
export const accountTypes: readonly AccountType[] = [AccountType.USER, AccountType.TRAINER]

/**
 * Demo accounts need an entry here although `accountTypes` leaves them out, because the type
 * covers the whole enum.
 */
export const accountTypeEmojis: Record<AccountType, string> = {
  USER: '🏋️‍♂️',
  TRAINER: '👨‍🏫',
  DEMO: '👤',
}
