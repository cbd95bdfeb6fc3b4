import { type SetStateAction, useState } from 'react'

/**
 * The state of a form: what is saved, with the user's own changes on top. What another device saves
 * meanwhile thus gets into the form, which would undo it from an old copy.
 */
export function useChanged<Value>(saved: Value) {
  const [changes, setChanges] = useState<((value: Value) => Value)[]>([])
  const value = changes.reduce((changed, change) => change(changed), saved)

  const change = (next: SetStateAction<Value>) =>
    setChanges((before) => (next instanceof Function ? [...before, next] : [() => next]))

  return [value, change] as const
}
