import { storage } from '#/platform/storage'
import { restoreStore } from './persisted'

/** As the backend's sign-in names them: no two accounts of a provider have the same address. */
export interface Person {
  id: string
  email?: string
  provider?: string
}

const { stateStorage } = storage
const PREFIX = 'put-aside/'

const nameFor = ({ id, email = '', provider }: Person) =>
  `${PREFIX}${provider}/${email.toLowerCase()}/${id}`
const idIn = (name: string) => name.slice(name.lastIndexOf('/') + 1)
const storeOf = (key: string) => key.split('/')[0]!
const places = () => stateStorage.names().filter((name) => name.startsWith(PREFIX))

/** Copies what these stores hold to where only its owner finds it. One text can't be cut in half. */
export function putAside(owner: Person, stores: string[]) {
  const keys = stateStorage.names().filter((key) => stores.includes(storeOf(key)))
  const snapshots = keys.map((key) => [key, stateStorage.getItem(key)])
  stateStorage.setItem(nameFor(owner), JSON.stringify(snapshots))
}

/**
 * What waits under a user's id, such as a running workout, has to be found by their address, too. Where
 * nothing waits, the address must not stay on the device.
 */
export function nameOwner(owner: Person) {
  const isWaiting = (name: string) =>
    !name.startsWith(PREFIX) && (name + stateStorage.getItem(name)).includes(owner.id)
  if (stateStorage.getItem(nameFor(owner)) === null && stateStorage.names().some(isWaiting)) {
    putAside(owner, [])
  }
}

/** The users for whom something waits here. The backend can't be asked about more at once. */
export const awaitedUsers = () => places().slice(0, 100).map(idIn)

export function forgetAside(userId: string) {
  for (const name of places().filter((name) => idIn(name) === userId)) stateStorage.removeItem(name)
}

/**
 * Brings it back. A backend that has lost an account knows its owner by another id once they have
 * registered anew: `rename` hears of both. What is cut short begins again at the next start.
 */
export function takeBack(person: Person, rename: (from: string, to: string) => void) {
  const names = places()
  const isTheirs = (name: string) => name === nameFor({ ...person, id: idIn(name) })
  const name =
    names.find((name) => idIn(name) === person.id) ?? (person.email && names.find(isTheirs))
  if (!name) return
  const id = idIn(name)
  if (id !== person.id) rename(id, person.id)
  const snapshots: [string, string][] = JSON.parse(stateStorage.getItem(name)!)
  for (const [key, text] of snapshots) stateStorage.setItem(key, text.replaceAll(id, person.id))
  new Set(snapshots.map(([key]) => storeOf(key))).forEach(restoreStore)
  stateStorage.removeItem(name)
}

/** For all else that waits under a user's id. Ids are unique texts, wherever they stand. */
export function renameWaiting(from: string, to: string) {
  for (const name of stateStorage.names().filter((name) => name.includes(`.${from}`))) {
    stateStorage.setItem(name.replace(from, to), stateStorage.getItem(name)!.replaceAll(from, to))
    stateStorage.removeItem(name)
  }
}
