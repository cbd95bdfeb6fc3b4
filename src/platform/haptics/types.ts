/**
 * Names the effects that can be asked for; a new one also needs an entry in `feedback`.
 */
export type HapticKind =
  | 'impactLight'
  | 'impactMedium'
  | 'impactHeavy'
  | 'keyboardTap'
  | 'selection'
  | 'effectTick'
  | 'notificationSuccess'
  | 'notificationError'
  | 'notificationWarning'

export interface Haptics {
  trigger(kind: HapticKind): void
  vibrate(milliseconds: number): void
}
