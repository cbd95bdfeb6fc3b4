import { errorReporter } from '#/services/logging/errorReporter'
import { Emitter } from '#/utils/emitter'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { getWorkoutFlag, setWorkoutFlag, trackSettingChange } from './workoutFlags'

/** More optional columns than this don't fit beside weight and repetitions on a phone. */
const MOST_COLUMNS = 4

const columns = [
  'goalVisible',
  'prevSetTimerVisible',
  'showTempo',
  'showMetrics',
  'showRpe',
] as const

export type Column = (typeof columns)[number]

/** These two belong to the account, the others to the device. */
const accountEvents = {
  goalVisible: 'show_previous_results',
  prevSetTimerVisible: 'show_rest_time',
}

/** The configuration sheet listens here: it explains the limit and offers itself. */
export const columnEvents = new Emitter<{ limitReached: { goBackFirst: boolean } }>()

/** Shows or hides an optional column of the set rows, unless there is no room for one more. */
export function setColumn(column: Column, isOn: boolean, goBackFirst = false) {
  if (isOn === isColumnOn(column)) return
  if (isOn && columns.filter(isColumnOn).length >= MOST_COLUMNS) {
    return columnEvents.emit('limitReached', { goBackFirst })
  }
  if (!isOfAccount(column)) return setWorkoutFlag(column, isOn)
  useWorkoutLocalSettings
    .getState()
    .update({ [column]: isOn })
    .catch(errorReporter.capture)
  trackSettingChange(accountEvents[column], String(isOn))
}

export const enableTempo = () => setColumn('showTempo', true)
export const enableIntensity = () => setColumn('showRpe', true)

function isColumnOn(column: Column) {
  if (!isOfAccount(column)) return getWorkoutFlag(column)
  return useWorkoutLocalSettings.getState().settings[column] ?? true
}

function isOfAccount(column: Column): column is keyof typeof accountEvents {
  return column in accountEvents
}
