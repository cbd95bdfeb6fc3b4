/*
 * Turns a plan from the API into a draft for its editor, and the draft into a command to create or
 * update it. Both directions walk down from blocks over weeks and days to exercises and sets, with
 * one small function for each level that changes something. In the editor, numbers of a set are
 * text and exercises and sets carry keys; on the way out the text is read as numbers and those
 * keys are removed.
 */
import type { CreateWorkoutProgram, UpdateWorkoutProgram, WorkoutProgramDto } from '#/api'
import { getCurrentUserId } from '#/auth/userStore'
import { randomId } from '#/utils/ids'
import { readNumber } from '../arithmetic/numbers'
import type {
  WorkoutPlanDraft,
  WorkoutPlanDraftBlock,
  WorkoutPlanDraftDay,
  WorkoutPlanDraftExercise,
  WorkoutPlanDraftSet,
} from '../plans/draft'
import { normalizeTempo } from '../rows/tempo'

interface PlanEditor {
  workoutPlan: WorkoutPlanDraft
}

type Plan = WorkoutProgramDto
type Block = Plan['blocks'][number]
type Day = Block['weeks'][number]['days'][number]
type Exercise = Day['exercises'][number]
type PlannedSet = Exercise['sets'][number]

/**
 * Id and picture are taken out of the draft, and the owner is whoever is signed in at this moment.
 */
export function mapWorkoutProgramToCreateCommand({
  workoutPlan,
}: PlanEditor): CreateWorkoutProgram {
  const { id: _id, image: _image, blocks, ...plan } = workoutPlan
  return { ...plan, userId: getCurrentUserId(), blocks: blocks.map(writeBlock) }
}

/**
 * Builds on the create command, which leaves the id out, and puts it back. An empty id counts as
 * missing too.
 */
export function mapWorkoutProgramToEditCommand(editor: PlanEditor): UpdateWorkoutProgram {
  const { id } = editor.workoutPlan
  if (!id) throw new Error('Workout program id is missing')
  return { ...mapWorkoutProgramToCreateCommand(editor), id }
}

const writeBlock = (block: WorkoutPlanDraftBlock): Block => ({
  ...block,
  weeks: block.weeks.map((week) => ({ ...week, days: week.days.map(writeDay) })),
})

/**
 * A day keeps its key when it is sent, unlike exercises and sets.
 */
const writeDay = ({ exercises, ...day }: WorkoutPlanDraftDay): Day => ({
  ...day,
  exercises: exercises.map(writeExercise),
})

const writeExercise = ({ key: _, sets, ...exercise }: WorkoutPlanDraftExercise): Exercise => ({
  ...exercise,
  sets: sets.map(writeSet),
})

/**
 * Empty text becomes undefined, not 0, but a typed '0' is text that isn't empty and is sent as 0.
 */
const writeSet = ({ key: _, ...set }: WorkoutPlanDraftSet): PlannedSet => ({
  ...set,
  tempo: normalizeTempo(set.tempo),
  goalPercent: set.goalPercent ? readNumber(set.goalPercent) : undefined,
  additionalWeight: set.additionalWeight ? readNumber(set.additionalWeight) : undefined,
})

/** For an editor, which doesn't show the plan's picture. */
export function mapWorkoutProgramDtoToState(plan: Plan): PlanEditor {
  // The fields are named one by one, so what isn't listed, such as the owner or the creation time,
  // doesn't enter the draft.
  return {
    workoutPlan: {
      id: plan.id,
      loadIndicator: plan.loadIndicator,
      name: plan.name,
      description: plan.description,
      advancementLevels: plan.advancementLevels,
      workoutGoals: plan.workoutGoals,
      workoutTypes: plan.workoutTypes,
      preferredGender: plan.preferredGender,
      isFeatured: plan.isFeatured,
      workoutProgramFolderId: plan.workoutProgramFolderId,
      image: null,
      blocks: plan.blocks.map(readBlock),
    },
  }
}

const readBlock = (block: Block): WorkoutPlanDraftBlock => ({
  ...block,
  weeks: block.weeks.map((week) => ({ ...week, days: week.days.map(readDay) })),
})

/**
 * Without a stored key the day's sequence serves as one, so it is the same each time the plan is
 * read.
 */
const readDay = (day: Day): WorkoutPlanDraftDay => ({
  ...day,
  key: day.key ?? String(day.sequence),
  exercises: day.exercises.map(readExercise),
})

/**
 * The key is new on each reading, so it can't be used to find an exercise again after the plan was
 * mapped anew.
 */
const readExercise = (exercise: Exercise): WorkoutPlanDraftExercise => ({
  ...exercise,
  key: randomId(),
  isSuperset: exercise.isSuperset ?? false,
  supersetStarts: exercise.supersetStarts ?? null,
  sets: exercise.sets.map(readSet),
})

/**
 * A percentage of 75 becomes '75', and a missing one stays undefined. The tempo is normalized here
 * as well, so the editor starts with its full form.
 */
const readSet = (set: PlannedSet): WorkoutPlanDraftSet => ({
  ...set,
  key: randomId(),
  tempo: normalizeTempo(set.tempo),
  goalPercent: set.goalPercent?.toString(),
  additionalWeight: set.additionalWeight?.toString(),
})

/**
 * `Value` is text or a number as it comes in, and a number once it has been read.
 */
interface PlanProgress<Value> {
  exerciseId: string
  reps: Value
  weight: Value
}

/**
 * Text may hold a decimal comma: '62,5' becomes 62.5.
 */
export const mapWorkoutPlanInitialProgresses = (
  progresses: readonly PlanProgress<string | number>[],
): PlanProgress<number>[] =>
  progresses.map(({ exerciseId, reps, weight }) => ({
    exerciseId,
    reps: readNumber(reps),
    weight: readNumber(weight),
  }))
