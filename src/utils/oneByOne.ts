/** Gives a function that starts each task when the one before has ended, however that went. */
export function oneByOne() {
  let last: Promise<unknown> = Promise.resolve()
  return function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
    const run = last.then(task, task)
    last = run
    return run
  }
}
