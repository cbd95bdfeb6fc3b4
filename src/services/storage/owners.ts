// Every snapshot of a user's data is stamped with the user for whom it was written.

let current = ''
const unstamped = new Set<string>()
const owners = new Map<string, Set<string>>()

/** Empty: nobody is signed in. */
export function setOwner(userId: string) {
  current = userId
}

export const leaveUnstamped = (name: string) => void unstamped.add(name)

export const stampFor = (name: string) => (unstamped.has(name) ? '' : current)

/** Whose data a store holds, by the stamps it has read and written. */
export const ownersOf = (name: string) => [...(owners.get(name) ?? [])]

export function noteOwner(name: string, owner: string) {
  if (owner) owners.set(name, (owners.get(name) ?? new Set<string>()).add(owner))
}

export const forgetOwners = (name: string) => void owners.delete(name)
