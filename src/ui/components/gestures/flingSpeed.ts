/** The speed with which a finger lets go. Phones already tell 0 after a rest. */
export function flingSpeed(speed: number) {
  'worklet'
  return speed
}
