/*
 * Builds the plain text of a logged workout for sharing. The chained methods each append their
 * part to one string and return the builder, so the order of the calls is the order of the text,
 * and a part that is asked for twice is written twice. The history and the last body weight given
 * at construction feed the comparison of volumes, while the weight unit of the records is read
 * from the user's settings at the time of the call.
 */
import dayjs from 'dayjs'
import localizedFormat from 'dayjs/plugin/localizedFormat.js'
import type { ExerciseDto, WorkoutDto } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { i18n } from '#/localization/i18n'
import { labelled } from '#/localization/labelled'
import { analytics } from '#/platform/analytics'
import { share } from '#/platform/share'
import { sum } from '#/utils/lists'
import { calculateVolume } from '../arithmetic/calculations'
import { displayDuration } from '../arithmetic/durations'
import { units } from '../arithmetic/units'
import { getUnitValue } from '../arithmetic/unitTexts'
import { useExerciseStore } from '../exercises/exerciseStore'
import { getExerciseName } from '../exercises/names'
import {
  type DetailedRecord,
  type ExerciseComparison,
  findParentWorkout,
  getDetailedRecords,
  getWorkoutComparison,
} from '../validation/logComparison'

// The 'LL' format used below, a long date such as 17 December 2026, needs this plugin.
dayjs.extend(localizedFormat)

type Exercises = Readonly<Record<string, ExerciseDto>>

/** Writes a logged workout as a text to share, part by part. */
export class WorkoutStringBuilder {
  readonly workout: WorkoutDto
  readonly exercises: Exercises
  readonly history: readonly WorkoutDto[]
  readonly lastMeasure: number | undefined
  stringWorkout = ''

  /** Body weights and history are newest first. */
  constructor(
    workout: WorkoutDto,
    exercises: Exercises,
    bodyWeights: readonly { weight: number }[],
    history: readonly WorkoutDto[],
  ) {
    this.workout = workout
    this.exercises = exercises
    this.history = history
    // Stays undefined when no body weight was ever entered.
    this.lastMeasure = bodyWeights[0]?.weight
  }

  withWorkoutInfo(withDuration = true, withName = true, withDate = true): this {
    const { startedAt, name, durationInMinutes } = this.workout
    if (withDate) this.stringWorkout += `${dayjs(startedAt).format('LL')}\n`
    if (withName) this.stringWorkout += `${name}\n`
    // A duration of 0 also leaves out the blank line, so the next part follows the name directly.
    if (withDuration && durationInMinutes !== 0) {
      const duration = displayDuration(durationInMinutes)
      this.stringWorkout += `${labelled(i18n.t('workout.duration_time'), duration)}\n\n`
    }
    return this
  }

  withRecords(): this {
    const records = getDetailedRecords(this.workout, this.exercises, this.lastMeasure)
    if (records.length) {
      this.stringWorkout += `${WorkoutStringBuilder.getRecordsString(records)}\n\n`
    }
    return this
  }

  /** The exercises, each with the change of its volume since the workout that this one repeats. */
  withWorkout(): this {
    // The callback gives the volume of one exercise as the sum over its sets, and the comparison
    // derives each valueDiff from it. The parent is looked up in the history with the help of the
    // exercise store's oldMapping.
    const comparison = getWorkoutComparison(
      this.workout,
      findParentWorkout(this.workout, this.history, useExerciseStore.getState().oldMapping),
      this.exercises,
      ({ sets, exerciseId }) =>
        sum(sets, (set) => calculateVolume(set, this.lastMeasure, this.exercises[exerciseId])),
    )
    // Each block ends with a line break and the join adds another, which leaves a blank line
    // between exercises.
    this.stringWorkout += `${comparison.map(exerciseBlock).join('\n')}\n`
    return this
  }

  toWorkoutString(): string {
    return `${this.stringWorkout}\n`
  }

  async share(): Promise<void> {
    const outcome = await share.open({ message: this.stringWorkout })
    // Any other outcome, such as a closed share dialog, is not counted as a share.
    if (outcome !== 'shared') return
    analytics.logShare({
      content_type: 'share_workout_text',
      item_id: this.workout.id,
      method: 'unknown',
    })
  }

  /**
   * An arrow function keeps its builder when it is passed on as a bare callback. The records are
   * left out of this text.
   */
  shareWorkout = (): Promise<void> => this.withWorkoutInfo().withWorkout().share()

  static getRecordsString(
    records: readonly Pick<DetailedRecord, 'exerciseName' | 'reps' | 'weight'>[],
  ): string {
    const { weightUnit } = useUserStore.getState().user
    const lines = records.map(
      ({ exerciseName, reps, weight }) =>
        `${exerciseName}\n${reps} x ${units.printUnits(weightUnit, weight)}`,
    )
    return [i18n.t('workout.records'), ...lines].join('\n')
  }

  static getWorkoutHeaderInfo({ startedAt, name }: WorkoutDto): string {
    return `${dayjs(startedAt).format('DD MMM YYYY')}\n${name}\n`
  }
}

function exerciseBlock({ exercise, currEx, valueDiff }: ExerciseComparison): string {
  // A bench set with the units WEIGHT and REPS becomes "100 kg x 5". A unit without a value
  // becomes an empty text but keeps its place.
  const sets = currEx.sets.map((set) =>
    currEx.units.map((unit) => getUnitValue(unit, set) ?? '').join(' x '),
  )
  const lines = [`${currEx.sequence}. ${getExerciseName(exercise)}`, sets.join(', ')]
  // An undefined difference writes no volume line, while 0 is still written. A negative number
  // brings its own sign, so only the plus is added.
  if (valueDiff !== undefined) {
    lines.push(labelled(i18n.t('exercise.volume'), `${valueDiff > 0 ? '+' : ''}${valueDiff}kg`))
  }
  return `${lines.join('\n')}\n`
}
