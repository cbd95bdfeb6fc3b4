/** The speed with which a finger lets go. Phones already tell 0 if it has stopped before. */
export function flingSpeed(speed: number) {
  'worklet'
  return speed
}
