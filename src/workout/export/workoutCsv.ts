import dayjs from 'dayjs'
import type { SetUnit, WorkoutDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { files } from '#/platform/files'
import { share } from '#/platform/share'
import { reportFailure } from '#/services/feedback/reportFailure'
import { displayDuration, displayDurationSeconds } from '../arithmetic/durations'
import { millisToMMSS } from '../arithmetic/timeMask'
import { units } from '../arithmetic/units'
import { useExerciseStore } from '../exercises/exerciseStore'
import { getExerciseName } from '../exercises/names'
import { useWorkoutLogStore } from '../history/historyStore'

/** Without it, spreadsheets take the file for Western European and garble every other letter. */
const BYTE_ORDER_MARK = '\uFEFF'
const DATE = 'YYYY-MM-DD HH:mm:ss'

interface LoggedSet {
  workout: WorkoutDto
  row: WorkoutExerciseDto
  set: WorkoutSetDto
}

type Field = string | number | null | undefined
type Column = [header: string, read: (logged: LoggedSet) => Field]

/** Every set that was logged between two times, both included. */
export function convertWorkoutToCsv(from: number, to: number): string {
  const columns = createColumns()
  const header = columns.map(([title]) => title)
  const lines = useWorkoutLogStore
    .getState()
    .history.filter(({ startedAt }) => startedAt >= from && startedAt <= to)
    .flatMap(setsOf)
    .map((logged) => `${line(columns.map(([, read]) => read(logged)))}\r\n`)
  return `${line(header)}\n${lines.join('')}`
}

/** Never rejects: a failure is told here. */
export async function shareWorkoutDataCsv(from: number, to: number): Promise<void> {
  try {
    const file = await files.write('Trenvo.csv', BYTE_ORDER_MARK + convertWorkoutToCsv(from, to))
    await share.open({ file })
  } catch (failure) {
    reportFailure(failure)
  }
}

function createColumns(): Column[] {
  const { weightUnit } = useUserStore.getState().user
  const { exercises } = useExerciseStore.getState()
  /** A field that stays empty for exercises with other units. */
  const inUnits =
    (wanted: readonly SetUnit[], read: (set: WorkoutSetDto) => Field) =>
    ({ row, set }: LoggedSet) =>
      row.units.some((unit) => wanted.includes(unit)) ? read(set) : null

  return [
    [i18n.t('common.date'), ({ workout }) => dayjs(workout.startedAt).format(DATE)],
    [i18n.t('workout.workout_name'), ({ workout }) => workout.name],
    [i18n.t('workout.duration_time'), ({ workout }) => displayDuration(workout.durationInMinutes)],
    [i18n.t('workout.order_of_exercise'), ({ row }) => row.sequence],
    [i18n.t('exercise.exercise_name'), ({ row }) => getExerciseName(exercises[row.exerciseId])],
    [i18n.t('workout.order_of_series'), ({ set }) => set.sequence],
    [i18n.t('workout.rest_time'), ({ set }) => displayDurationSeconds(set.timer ?? 0)],
    [
      i18n.t('exercise.weight'),
      inUnits(['WEIGHT', 'BAND'], ({ weight }) => units.printUnits(weightUnit, weight, false)),
    ],
    [i18n.t('exercise.repetitions'), inUnits(['REPS'], ({ reps }) => reps)],
    [i18n.t('workout.time'), inUnits(['TIME'], ({ reps }) => (reps ? millisToMMSS(reps) : null))],
    ['RPE', ({ set }) => set.rpe],
    [i18n.t('workout.notes'), ({ row }) => row.notes],
    [i18n.t('workout.workout_notes'), ({ workout }) => workout.notes],
  ]
}

function setsOf(workout: WorkoutDto): LoggedSet[] {
  return workout.workoutExercises.flatMap((row) => row.sets.map((set) => ({ workout, row, set })))
}

function line(fields: readonly Field[]): string {
  return fields.map((field) => quote(defuse(String(field ?? '')))).join(',')
}

/** A spreadsheet would run such a text as a formula, and other people write names and notes too. */
function defuse(text: string): string {
  return /^[=+\-@\t\r]/.test(text) && !/^-[\d.,]+$/.test(text) ? `'${text}` : text
}

/** A comma, a quote or a line break of a name or note must not shift the fields after it. */
function quote(text: string): string {
  return /[",\r\n]/.test(text) ? `"${text.replaceAll('"', '""')}"` : text
}
