import { Emitter } from '#/utils/emitter'

export const configSheetEvents = new Emitter<{
  'workout-log-cells-settings': { visible: boolean }
}>()

/** Opens and closes the switches of the optional columns, from anywhere. */
export const workoutLogConfigSheet = {
  show: () => configSheetEvents.emit('workout-log-cells-settings', { visible: true }),
  hide: () => configSheetEvents.emit('workout-log-cells-settings', { visible: false }),
}
