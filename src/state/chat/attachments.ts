import { Api, type MessageContentType, type MessageDto } from '#/api'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { planExercises } from '#/workout/plans/planDays'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useChatStore } from './chatStore'
import type { ChatAttachment } from './types'

/** They look on the device first: what the user has sent is mostly there. */
const fetchers: Partial<Record<MessageContentType, (id: string) => Promise<ChatAttachment>>> = {
  async Workout(id) {
    const [own] = useWorkoutLogStore.getState().getWorkoutsByIds([id])
    return own ?? Api.Workout.workoutIdGet(id)
  },
  async Routine(id) {
    const own = useRoutineStore.getState().routines.find((routine) => routine.id === id)
    return own ?? Api.Routine.routineIdGet(id)
  },
  WorkoutProgram: (id) => Api.WorkoutProgram.workoutProgramIdGet(id),
}

/** Fetches the record that a message names, and keeps it for good. */
export async function fetchAttachment({ chatId, id, contentType, content }: MessageDto) {
  const fetcher = fetchers[contentType]
  if (!fetcher || !content) throw new Error(`Message ${id} has no attachment`)
  const record = await fetcher(content)
  // The sender chooses the content: a word in place of an id may reach another operation.
  if (record.id !== content) throw new Error(`Message ${id} names no record`)
  useChatStore.getState().setAttachment(chatId, id, record)
}

export function rowsOf(record: ChatAttachment): readonly { exerciseId: string }[] {
  if ('blocks' in record) return planExercises(record)
  return 'exercises' in record ? record.exercises : record.workoutExercises
}
