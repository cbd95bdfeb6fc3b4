import { Api, type MessageContentType, type MessageDto } from '#/api'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { planExercises } from '#/workout/plans/planDays'
import { useChatStore } from './chatStore'
import type { ChatAttachment } from './types'

type Fetcher = (id: string) => Promise<[ChatAttachment, readonly { exerciseId: string }[]]>

const fetchers: Partial<Record<MessageContentType, Fetcher>> = {
  async Workout(id) {
    const workout = await Api.Workout.workoutIdGet(id)
    return [workout, workout.workoutExercises]
  },
  async Routine(id) {
    const routine = await Api.Routine.routineIdGet(id)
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
