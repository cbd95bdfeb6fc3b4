import { Refusal } from '../../utils/refusal'

/** A caller can be a whole gym behind one router. */
const longestLine = 50

type Task = () => Promise<void>

/** Runs heavy tasks one at a time. The callers take turns, however many tasks one of them has. */
export class Turns {
  /** What waits, by caller; whose turn it is next comes first. */
  private readonly lines = new Map<string, Task[]>()
  private isRunning = false

  take<T>(caller: string, work: () => Promise<T>): Promise<T> {
    const line = this.lines.get(caller) ?? []
    if (line.length === longestLine) throw new Refusal('busy')
    return new Promise((resolve, reject) => {
      line.push(() => work().then(resolve, reject))
      this.lines.set(caller, line)
      void this.next()
    })
  }

  private async next() {
    const [first] = this.lines
    if (!first || this.isRunning) return
    const [caller, [task, ...others]] = first
    this.lines.delete(caller)
    if (others.length > 0) this.lines.set(caller, others)
    this.isRunning = true
    await task?.()
    this.isRunning = false
    void this.next()
  }
}
