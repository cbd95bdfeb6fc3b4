import { Api, type MessageContentType, type MessageDto } from '#/api'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { planExercises } from '#/workout/plans/planDays'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useChatStore } from './chatStore'
import type { ChatAttachment } from './types'

type Fetcher = (id: string) => Promise<[ChatAttachment, readonly { exerciseId: string }[]]>

/** They look on the device first: what the user has sent is mostly there. */
const fetchers: Partial<Record<MessageContentType, Fetcher>> = {
  async Workout(id) {
    const [own] = useWorkoutLogStore.getState().getWorkoutsByIds([id])
    const workout = own ?? (await Api.Workout.workoutIdGet(id))
    return [workout, workout.workoutExercises]
  },
  async Routine(id) {
    const own = useRoutineStore.getState().routines.find((routine) => routine.id === id)
    const routine = own ?? (await Api.Routine.routineIdGet(id))
    return [routine, routine.exercises]
  },
  async WorkoutProgram(id) {
    const plan = await Api.WorkoutProgram.workoutProgramIdGet(id)
    return [plan, planExercises(plan)]
  },
}

/** Fetches the record that a message names, keeps it for good, and asks for its exercises. */
export async function fetchAttachment({ chatId, id, contentType, content }: MessageDto) {
  const fetcher = fetchers[contentType]
  if (!fetcher || !content) throw new Error(`Message ${id} has no attachment`)
  const [record, rows] = await fetcher(content)
  // The sender chooses the content: a word in place of an id may reach another operation.
  if (record.id !== content) throw new Error(`Message ${id} names no record`)
  useChatStore.getState().setAttachment(chatId, id, record)
  const exerciseIds = rows.map(({ exerciseId }) => exerciseId)
  // Silently: a spinner over the whole app would interrupt reading and typing.
  void useExerciseStore.getState().batchGetOrFetchAsync(exerciseIds, true)
}
