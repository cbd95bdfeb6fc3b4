import { create } from 'zustand'
import { Api, type WorkoutDto } from '#/api'
import { DATE_IN_MILIS } from '#/utils/dates'
import { max } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { type PupilPages, pupilPages } from '../pupilPages'

const PAGE_SIZE = 50

type Logs = PupilPages<WorkoutDto>

export const usePupilWorkoutLog = create<Logs>()(
  pupilPages<WorkoutDto>({
    pageSize: PAGE_SIZE,
    timeOf: ({ startedAt }) => startedAt,
    async load(pupilId, page) {
      const answer = await Api.Workout.v2WorkoutGet(pupilId, undefined, undefined, page, PAGE_SIZE)
      const rows = answer.items.flatMap(({ workoutExercises }) => workoutExercises)
      const exerciseIds = rows.map(({ exerciseId }) => exerciseId)
      void useExerciseStore.getState().batchGetOrFetchAsync(exerciseIds, true)
      return answer
    },
  }),
)

/**
 * Takes in a workout that the backend has stored. Every change but a new latest one can move the
 * records of the others. Never rejects.
 */
export async function takePupilWorkout(pupilId: string, workout: WorkoutDto) {
  const { add, getOrDefault, refresh } = usePupilWorkoutLog.getState()
  const isNew = !getOrDefault(pupilId).items.some(({ id }) => id === workout.id)
  add(pupilId, workout)
  if (!isNew || getOrDefault(pupilId).items[0] !== workout) await refresh(pupilId)
}

/** The same for a deleted workout. */
export async function dropPupilWorkout(pupilId: string, id: string) {
  const { refresh, remove } = usePupilWorkoutLog.getState()
  remove(pupilId, id)
  await refresh(pupilId)
}

export const pupilWorkoutLogSelector = (pupilId: string) => (logs: Logs) =>
  logs.getOrDefault(pupilId)

export const pupilWorkoutSelector = (pupilId: string, workoutId: string) => (logs: Logs) =>
  logs.getOrDefault(pupilId).items.find(({ id }) => id === workoutId)

/** The workout that ended last. */
export const pupilLastWorkoutSelector = (pupilId: string) => (logs: Logs) =>
  lastEnded(logs.getOrDefault(pupilId).items)

export const endOf = ({ startedAt, durationInMinutes }: WorkoutDto) =>
  startedAt + durationInMinutes * DATE_IN_MILIS.ONE_MIN

// Asked by the rows of all pupils whenever the page of one of them arrives.
const lastEnded = oncePerObject((workouts: WorkoutDto[]) => max(workouts, endOf))

/** The pupil's workouts as far as they are loaded; without a pupil, the user's own. */
export function useUserOrPupilLog(pupilId?: string): WorkoutDto[] {
  const own = useWorkoutLogStore(({ history }) => history)
  const pupils = usePupilWorkoutLog((logs) => logs.getOrDefault(pupilId ?? '').items)
  return pupilId ? pupils : own
}

/** Whether a pupil's log is only empty because nothing of it has arrived yet. */
export const useAwaitsPupilLog = (pupilId = '') =>
  usePupilWorkoutLog((logs) => {
    const { items, totalPages } = logs.getOrDefault(pupilId)
    return pupilId !== '' && items.length + totalPages === 0
  })

export function getUserOrPupilLog(pupilId?: string): WorkoutDto[] {
  if (!pupilId) return useWorkoutLogStore.getState().history
  return usePupilWorkoutLog.getState().getOrDefault(pupilId).items
}
