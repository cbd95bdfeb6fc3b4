import { SessionEndedError } from '#/api'
import { showRefusal } from './showRefusal'

interface Switch {
  show(value: boolean): void
  /** Resolves to what the backend has then. */
  send(value: boolean): Promise<boolean>
}

/** The latest position of each switch that has a request under way. */
const wanted = new Map<string, boolean>()

/**
 * Turns a switch of the account at once, and back if the backend does not take it: nobody may take
 * a profile for private, or a consent for withdrawn, that the backend still has. Its requests go
 * one at a time, so that what the backend has is always known.
 */
export async function flip(name: string, value: boolean, { show, send }: Switch) {
  const isUnderWay = wanted.has(name)
  wanted.set(name, value)
  show(value)
  if (isUnderWay) return

  let kept = !value
  try {
    let sent = kept
    while (sent !== wanted.get(name)) {
      sent = !sent
      kept = await send(sent)
    }
    show(kept)
  } catch (failure) {
    if (!(failure instanceof SessionEndedError)) show(kept)
    wanted.delete(name)
    return showRefusal(failure)
  }
  wanted.delete(name)
}
