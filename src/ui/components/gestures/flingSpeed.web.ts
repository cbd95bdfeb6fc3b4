/** In milliseconds. */
const REST = 120

let movedAt = 0
let rested = 0

// By the events' own times: a busy page hears of a move and of the release at once.
const options = { capture: true, passive: true }
addEventListener('pointermove', (event) => (movedAt = event.timeStamp), options)
addEventListener('pointerup', (event) => (rested = event.timeStamp - movedAt), options)

/** The speed with which a pointer lets go. After a rest, gestures still tell that of its last move. */
export const flingSpeed = (speed: number) => (rested > REST ? 0 : speed)
