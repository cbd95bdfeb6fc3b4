/** In milliseconds. */
const QUIET = 120

let movedAt = 0
let stillFor = 0

// By the events' own times: a busy page hears of a move and of the release at once.
const options = { capture: true, passive: true }
addEventListener('pointermove', (event) => (movedAt = event.timeStamp), options)
addEventListener('pointerup', (event) => (stillFor = event.timeStamp - movedAt), options)

/** A pointer that has stopped is still said to have the speed of its last move (react-native-gesture-handler 3.3). */
export const flingSpeed = (speed: number) => (stillFor > QUIET ? 0 : speed)
