import { Refusal } from '../utils/refusal'

/** What only the host can mend. The message names the file or the setting, and the next step. */
export class HostProblem extends Error {
  override readonly name = 'HostProblem'
}

const IN_USE = 5

const full = 'has no room left on its disk. Free some space.'
const closed =
  'can’t be opened and written. Check the folder that DATA_DIR names, whether its disk is ' +
  'mounted, and the rights of the user who runs the backend.'
const damaged = 'is damaged. Stop the backend, and put your last copy of the whole folder in place.'

/** By SQLite's own numbers, and by the system's names. */
const remedies: Record<number | string, string> = {
  [IN_USE]: 'is in use by another process. Stop that one first.',
  8: closed,
  10: 'can’t be read or written: its disk is full or failing. Free some space, or change the disk.',
  11: damaged,
  13: full,
  14: closed,
  26: damaged,
  EACCES: closed,
  EDQUOT: full,
  EEXIST: closed,
  EISDIR: closed,
  ENOENT: closed,
  ENOSPC: full,
  ENOTDIR: closed,
  EPERM: closed,
  EROFS: closed,
}

/** SQLite's higher bits only tell the place. */
const kindOf = (errcode: number) => errcode & 0xff

export const isInUse = (failure: unknown) =>
  kindOf((failure as { errcode?: number }).errcode ?? 0) === IN_USE

/** SQLite names no file, and the system no way out. Any other failure stays what it is. */
export function explained<Failure>(failure: Failure, file: string): Failure | HostProblem {
  const { errcode, code = '' } = failure as { errcode?: number; code?: string }
  const remedy = remedies[errcode === undefined ? code : kindOf(errcode)]
  return remedy ? new HostProblem(`${file} ${remedy}`, { cause: failure }) : failure
}

let last = { text: '', at: 0 }

/** In the log, but not for every app that meets the same problem again. */
export function tellHost(text: string) {
  const now = Date.now()
  if (text === last.text && now - last.at < 60_000) return
  last = { text, at: now }
  console.error(text)
}

/** For commands, whose host is told what to do. Only a fault of ours shows its place in the code. */
export async function orExplain(work: () => Promise<void> | void) {
  try {
    await work()
  } catch (failure) {
    console.error(
      failure instanceof HostProblem || failure instanceof Refusal ? failure.message : failure,
    )
    // What a backend had begun before it failed would keep the process alive.
    process.exit(1)
  }
}
