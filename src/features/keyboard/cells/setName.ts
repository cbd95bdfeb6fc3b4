import { createContext } from 'react'
import { isWeb } from '#/platform/flags'

/** "Set 2", for a phone's screen reader at each cell of the set. A browser has it from the group around. */
export const SetName = createContext('')

export const spokenWith = (setName: string, cell: string) =>
  isWeb || !setName ? cell : `${cell}, ${setName}`
