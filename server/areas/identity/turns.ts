import { Refusal } from '../../refusal'

/** The rest of the machine is for whoever is signed in. */
const atATime = 2

/** A caller can be a whole gym behind one router. */
const longestLine = 50

type Task = () => Promise<void>

/** For work that takes a processor for a while. The callers take turns, however much one of them asks for. */
export class Turns {
  /** What waits, by caller; whose turn it is next comes first. */
  private readonly lines = new Map<string, Task[]>()
  private running = 0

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
    if (!first || this.running === atATime) return
    const [caller, [task, ...others]] = first
    this.lines.delete(caller)
    if (others.length > 0) this.lines.set(caller, others)
    this.running += 1
    await task?.()
    this.running -= 1
    void this.next()
  }
}
